/*
 * Runs `pillOffsets` over eight projects in worlds of different widths. One test adds the offsets
 * to the projected places and lists the pairs that still overlap, so a failure names the pills;
 * the other expects no movement in a wide world.
 */
import type { maps } from '@sylva/platform';
import { pillOffsets } from './pill-offsets';

/** Pills with the widths that a browser gives them. */
const PILLS = (
  [
    ['Madagascar', 46, -17.2, 123456, 184],
    ['Nepal', 85.1, 27.6, 0, 105],
    ['Mozambique', 33.6, -24.2, 0, 147],
    ['Kenya', 36.6, -1.2, 0, 106],
    ['Honduras', -87, 15.2, 0, 128],
    ['Haiti', -72.1, 19.1, 0, 97],
    ['Indonesia', 116, -1.3, 0, 127],
    ['Nicaragua', -85.9, 12.9, 0, 130],
  ] as const
).map(([name, longitude, latitude, amount, width]) => ({
  name,
  at: [longitude, latitude] as maps.Position,
  amount,
  width,
}));

/**
 * The same height as the pill in `ProjectMarker`.
 */
const HEIGHT = 32;

it.each([
  [360, 320],
  [390, 390],
  [800, 800],
  [1280, 1280],
])('lets no pill cover another on a world %d points wide', (worldWidth, screenWidth) => {
  const offsets = pillOffsets(PILLS, worldWidth, screenWidth);
  const placed = PILLS.map(({ name, at: [longitude, latitude], width }, index) => ({
    name,
    x: (longitude / 360) * worldWidth + offsets[index]![0],
    // So close to the equator the map is hardly stretched.
    y: (-latitude / 360) * worldWidth + offsets[index]![1],
    width,
  }));
  // Two pills overlap only if they are too close in both directions. Nepal and Indonesia, 105 and
  // 127 wide, need 116 points sideways or 32 points up and down.
  const covered = placed.flatMap((one, index) =>
    placed
      .slice(index + 1)
      .filter(
        (other) =>
          Math.abs(one.x - other.x) < (one.width + other.width) / 2 && Math.abs(one.y - other.y) < HEIGHT,
      )
      .map((other) => `${one.name} and ${other.name}`),
  );
  expect(covered).toEqual([]);
});

it('leaves pills where they are when there is room', () => {
  // Honduras and Nicaragua are the closest pair here: about 51 points apart vertically, more than
  // they need.
  expect(pillOffsets(PILLS, 8000, 390)).toEqual(PILLS.map(() => [0, 0]));
});
