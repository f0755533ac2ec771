import { maps } from '@sylva/platform';

interface Pill {
  at: maps.Position;
  name: string;
  amount: number;
}

/** The greatest width of a pill. Longer names are cut. */
export const WIDEST = 220;

/** In points. A narrower world has no room for all pills. */
export const NARROWEST_WORLD = 360;

/** The least distance between the middles of two pills, one above the other. */
const ROOM = 35;
/** Width of a pill without its name and amount. */
const EDGES = 60;
const LETTER = 7;
const DIGIT = 8;

const widthOf = ({ name, amount }: Pill) =>
  Math.min(EDGES + LETTER * name.length + DIGIT * `${amount}`.length, WIDEST);

/** The gap between the screen's edge and pills that would reach over it. */
const MARGIN = 4;

/**
 * How far to move each pill to the right and down, so that none covers another or is cut by the screen's edge.
 * `worldWidth` is the width of the whole world on the map before the user zooms in, which only adds room.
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
  // A moved pill may come too close to a third one, so repeat this. Pills move more up than down: sheets lie below.
  for (let round = 0; round < 100; round++)
    for (const { upper, lower } of neighbours) {
      const missing = Math.max(0, ROOM - (lower.now - upper.now));
      upper.now -= missing * 0.6;
      lower.now += missing * 0.4;
    }
  return placed.map(({ right, y, now }) => [Math.round(right), Math.round(now - y)]);
}
