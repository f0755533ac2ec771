import { useState } from 'react';

const STEP = 0.9;

/** How far the phone may enlarge a label. More would not fit into the height of a button. */
export const LARGEST = 2;

interface Held {
  /** The size from which the label last began to shrink. */
  start: number;
  /** The largest `start` so far. */
  largest: number;
  size: number;
}

/** The next smaller size for a label that runs over several lines, but never much less than a third. */
export const shrunk = ({ size, largest }: Held, lines: number) =>
  lines > 1 && size > largest / 3 ? size * STEP : size;

/**
 * Finds the size at which a label fits on one line. After each layout, `onLines` takes the label's number of lines, and
 * shrinks the label or calls `onSettle` with the final size. When `start` changes, the label needs a new layout.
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
