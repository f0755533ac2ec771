import type { maps } from '@sylva/platform';
import { pillOffsets } from './pill-offsets';

const PILLS = (
  [
    ['Madagascar', 46, -17.2],
    ['Nepal', 85.1, 27.6],
    ['Mozambique', 33.6, -24.2],
    ['Kenya', 36.6, -1.2],
    ['Honduras', -87, 15.2],
    ['Haiti', -72.1, 19.1],
    ['Indonesia', 116, -1.3],
    ['Nicaragua', -85.9, 12.9],
  ] as const
).map(([name, longitude, latitude]) => ({ name, at: [longitude, latitude] as maps.Position }));

const HEIGHT = 32;

it.each([360, 390, 800, 1280])('lets no pill cover another on a world %d points wide', (worldWidth) => {
  const offsets = pillOffsets(PILLS, worldWidth);
  const placed = PILLS.map(({ name, at: [longitude, latitude] }, index) => ({
    name,
    x: (longitude / 360) * worldWidth,
    // So close to the equator the map is hardly stretched.
    y: (-latitude / 360) * worldWidth + offsets[index]!,
    width: 60 + 8 * name.length,
  }));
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
  expect(pillOffsets(PILLS, 8000)).toEqual(PILLS.map(() => 0));
});
