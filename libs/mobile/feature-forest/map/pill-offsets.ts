import type { maps } from '@sylva/platform';

interface Pill {
  at: maps.Position;
  name: string;
}

/** In points. A narrower world has no room for all pills. */
export const NARROWEST_WORLD = 360;

/** Between the middles of two pills, one above the other. */
const ROOM = 35;
/** Of a pill, but for its letters. */
const EDGES = 66;
const LETTER = 8;

const widthOf = ({ name }: Pill) => EDGES + LETTER * name.length;

/**
 * How far below its place each pill has to lie so that none covers another, on a map that shows the world at this
 * width. Closer in there is only more room between them.
 */
export function pillOffsets(pills: Pill[], worldWidth: number): number[] {
  const placed = pills.map((pill) => {
    const [longitude, latitude] = pill.at;
    const y = (-Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI)) * worldWidth;
    return { x: (longitude / 360) * worldWidth, y, now: y, width: widthOf(pill) };
  });
  const northFirst = [...placed].sort((one, other) => one.y - other.y);
  const neighbours = northFirst.flatMap((upper, index) =>
    northFirst
      .slice(index + 1)
      .filter((lower) => Math.abs(lower.x - upper.x) < (lower.width + upper.width) / 2)
      .map((lower) => ({ upper, lower })),
  );
  // Whatever gives way may come close to a third. Rather up than down, where the sheets are.
  for (let round = 0; round < 100; round++)
    for (const { upper, lower } of neighbours) {
      const missing = Math.max(0, ROOM - (lower.now - upper.now));
      upper.now -= missing * 0.6;
      lower.now += missing * 0.4;
    }
  return placed.map(({ y, now }) => Math.round(now - y));
}
