import { maps } from '@sylva/platform';

interface Pill {
  at: maps.Position;
  name: string;
  amount: number;
}

/** Of a pill. A longer name is cut. */
export const WIDEST = 220;

/** In points. A narrower world has no room for all pills. */
export const NARROWEST_WORLD = 360;

/** Between the middles of two pills, one above the other. */
const ROOM = 35;
/** Of a pill, but for its name and amount. */
const EDGES = 60;
const LETTER = 7;
const DIGIT = 8;

const widthOf = ({ name, amount }: Pill) =>
  Math.min(EDGES + LETTER * name.length + DIGIT * `${amount}`.length, WIDEST);

/** Beside the pills that would reach over the screen's edge. */
const MARGIN = 4;

/**
 * How far right of its place and below it each pill has to lie so that none covers another or is cut by the screen's
 * edge, on a map that shows the world at this width. Closer in there is only more room between them.
 */
export function pillOffsets(pills: Pill[], worldWidth: number, screenWidth: number): maps.Offset[] {
  const isWhole = worldWidth <= Math.max(screenWidth, NARROWEST_WORLD);
  const placed = pills.map((pill) => {
    const [right, down] = maps.flatten(pill.at);
    const y = down * worldWidth;
    const width = widthOf(pill);
    // From the middle of the screen, while it shows the whole world.
    const x = (right - 0.5) * worldWidth;
    const furthest = isWhole ? (screenWidth - width) / 2 - MARGIN : Infinity;
    return { x, right: Math.min(Math.max(x, -furthest), furthest) - x, y, now: y, width };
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
  return placed.map(({ right, y, now }) => [Math.round(right), Math.round(now - y)]);
}
