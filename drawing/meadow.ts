import { at, circle, drawing, line } from './pen';

const GRASS = '#4f7a3a2e';
const FLOWER = '#4f7a3a26';

const blades = line('M-5-7C-4-3-2-1 0 0 0-4 0-7 1-10M0 0C2-2 4-4 6-6', GRASS, 1.6);
const flower = [
  [0, -3],
  [3, 0],
  [0, 3],
  [-3, 0],
]
  .map(([x = 0, y = 0]) => circle(x, y, 1.7, FLOWER))
  .join('');

/** Grass and flowers for a background that repeats this picture. They are scattered so that nobody sees its edges. */
export const MEADOW = drawing(
  240,
  240,
  ...[
    [28, 40, 1],
    [96, 22, 0.8],
    [170, 52, 1.1],
    [222, 104, 0.8],
    [64, 108, 0.9],
    [132, 126, 1],
    [20, 178, 0.8],
    [92, 196, 1.1],
    [186, 188, 0.9],
    [148, 224, 0.7],
  ].map(([x = 0, y = 0, size]) => at(x, y, size!, blades)),
  ...[
    [126, 66],
    [36, 82],
    [196, 146],
    [56, 226],
  ].map(([x = 0, y = 0]) => at(x, y, 1, flower)),
);
