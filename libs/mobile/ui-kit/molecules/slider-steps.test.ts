/*
 * Checks how values round to steps and how they turn into places on the track and back.
 */
import { placeOf, stepAt, stepUpTo } from './slider-steps';

it.each([
  // value, minimum, maximum, step; what it shows
  [250, 0, 200, 100, 200],
  [199, 0, 200, 100, 100],
  [-5, 0, 200, 100, 0],
  [7, 1, 10, 2, 7],
  [3, 0, 0, 1, 0],
  [1, 1, 1, 1, 1],
])('shows %d from %d to %d in steps of %d as %d', (value, min, max, step, shown) => {
  expect(stepUpTo(value, { min, max, step })).toBe(shown);
});

// At 0.2, 40 plus half a step is 90, which rounds down to 0. At 0.3, 60 + 50 = 110 gives 100.
it.each([
  [0, 0],
  [0.2, 0],
  [0.3, 100],
  [0.8, 200],
  [1.4, 200],
  [-1, 0],
])('finds the closest step at %d', (place, value) => {
  expect(stepAt(place, { min: 0, max: 200, step: 100 })).toBe(value);
});

it('puts the thumb at the start of a track without length', () => {
  expect(placeOf(0, { min: 0, max: 0, step: 1 })).toBe(0);
  expect(placeOf(150, { min: 100, max: 300, step: 50 })).toBe(0.25);
});
