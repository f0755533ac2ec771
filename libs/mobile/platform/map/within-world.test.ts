import { withinWorld } from './within-world';

const PHONE = { width: 390, height: 466 };
const WHOLE = Math.log2(390 / 512);

it.each([
  ['shows the whole world, however far out one wants to go', [20, 4], -1, [11, 4], WHOLE],
  ['shows the whole world also after a look at its eastern end', [178, 4], -1, [11, 4], WHOLE],
  ['keeps a place in the middle of the land', [46, -17], 8, [46, -17], 8],
  ['keeps a place on either side of 180°', [-175, 0], 8, [185, 0], 8],
  ['zooms in only as far as there is something to see', [46, -17], 20, [46, -17], 16],
] as const)('%s', (_what, center, zoom, expectedCenter, expectedZoom) => {
  const place = withinWorld({ center: [...center], zoom }, PHONE, 360);
  expect(place.zoom).toBeCloseTo(expectedZoom);
  expect(place.center[0]).toBeCloseTo(expectedCenter[0]);
  expect(place.center[1]).toBeCloseTo(expectedCenter[1]);
});

it('lets nobody leave the world in the north', () => {
  const { center } = withinWorld({ center: [0, 89], zoom: 3 }, PHONE, 360);
  expect(center[1]).toBeGreaterThan(70);
  expect(center[1]).toBeLessThan(80);
});

it('keeps the world wide enough for its pins on a narrow phone', () => {
  const { center, zoom } = withinWorld({ center: [20, 4], zoom: -1 }, { width: 320, height: 188 }, 360);
  expect(512 * 2 ** zoom).toBeCloseTo(360);
  expect(center[0]).toBeCloseTo(11);
});
