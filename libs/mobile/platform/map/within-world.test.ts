import { withinWorld } from './within-world';

const PHONE = { width: 390, height: 466 };
const WHOLE = Math.log2(390 / 512);

it.each([
  ['shows the whole world, however far out one wants to go', [20, 4], -1, [11, 4], WHOLE],
  ['shows it also to whoever comes from its end', [178, 4], -1, [11, 4], WHOLE],
  ['keeps a place in the middle of the land', [46, -17], 8, [46, -17], 8],
  ['keeps a place on either side of 180°', [-175, 0], 8, [185, 0], 8],
  ['stops where nothing is to be seen any more', [46, -17], 20, [46, -17], 16],
] as const)('%s', (_what, center, zoom, soundCenter, soundZoom) => {
  const place = withinWorld({ center: [...center], zoom }, PHONE, 360);
  expect(place.zoom).toBeCloseTo(soundZoom);
  expect(place.center[0]).toBeCloseTo(soundCenter[0]);
  expect(place.center[1]).toBeCloseTo(soundCenter[1]);
});

it('lets nobody leave the world in the north', () => {
  const { center } = withinWorld({ center: [0, 89], zoom: 3 }, PHONE, 360);
  expect(center[1]).toBeGreaterThan(70);
  expect(center[1]).toBeLessThan(80);
});

it('leaves the letters of pins at both edges in sight of a narrow phone', () => {
  const { center, zoom } = withinWorld({ center: [20, 4], zoom: -1 }, { width: 320, height: 188 }, 360);
  expect(512 * 2 ** zoom).toBeCloseTo(360);
  expect(center[0]).toBeCloseTo(11);
});
