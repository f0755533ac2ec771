import { useState } from 'react';

const STEP = 0.9;

/** How far the phone may enlarge a label. More would not fit into the height of a button. */
export const LARGEST = 2;

interface Held {
  /** What the label last began with. */
  start: number;
  /** The largest that it ever began with. */
  largest: number;
  size: number;
}

/** The next smaller size for a label that runs over several lines, but never much less than a third. */
export const shrunk = ({ size, largest }: Held, lines: number) =>
  lines > 1 && size > largest / 3 ? size * STEP : size;

/**
 * The size at which a label fits on one line. `onLines` takes how many it has; once they no longer
 * change anything, `onSettle` is told. A label with another `start` has to be measured anew.
 */
export function useLabelSize(start: number, asked: number | undefined, onSettle?: (size: number) => void) {
  const first = asked || start;
  const [held, setHeld] = useState<Held>({ start: first, largest: first, size: first });
  if (asked && asked !== held.start)
    setHeld({ start: asked, largest: Math.max(asked, held.largest), size: asked });

  const onLines = (lines: number) => {
    const size = shrunk(held, lines);
    if (size === held.size) onSettle?.(size);
    else setHeld({ ...held, size });
  };
  return { ...held, onLines };
}
