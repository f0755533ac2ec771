/*
 * Gathers the pictures for the forest, some drawn here and others taken from finished drawings.
 * `inside` nests a whole SVG by giving its first tag a place and a size, and the outer drawing
 * cuts off whatever reaches beyond its edge. The result goes to `draw.mts`, which uses the keys as
 * file names.
 */
import { COFFEE_FARM } from './coffee-farm';
import { MEADOW } from './meadow';
import { sparkle } from './notices';
import { at, box, circle, drawing, line, path, soft, turned } from './pen';
import { sprout, tuft } from './plants';
import { air, lawn } from './scene';
import { SIGNS } from './signs';
import { TREE_STAGES } from './tree-stages';

/** Another drawing as a part of this one. */
const inside = (x: number, y: number, width: number, height: number, picture: string) =>
  picture.replace('<svg', `<svg x="${x}" y="${y}" width="${width}" height="${height}"`);

/**
 * Heights of the holes in the voucher, 12 points apart. The voucher reaches from -44 to 44, which
 * leaves 14 above the first and below the last.
 */
const HOLES = [-30, -18, -6, 6, 18, 30];

/** A voucher. Its right edge is torn, because pieces of it turn into seedlings. */
const voucher = () =>
  soft(
    path(
      'M-66-44H50L56-37 49-30 57-22 50-14 57-7 50 1 57 9 50 17 56 24 50 32 55 38 50 44H-66C-71 44-74 41-74 36V14A14 14 0 0 0-74-14V-36C-74-41-71-44-66-44z',
      '#0290c9',
    ),
  ) +
  HOLES.map((y) => circle(-40, y, 2, '#ffffff99')).join('') +
  at(4, 21, 0.62, sprout('#fff', '#d6f1fb', '#fff')) +
  line('M-22 33H30', '#ffffff80', 4);

/** Smoke that rises and spreads. */
const PUFFS = [
  [4.4, 21, 1.9],
  [7.4, 17.4, 2.8],
  [9.8, 11.6, 4.4],
  [13.6, 6.6, 4.8],
  [18.6, 8.4, 4.2],
  [15.6, 12.4, 4.2],
]
  .map(([x = 0, y = 0, r = 0]) => `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`)
  .join('');

/**
 * `redeemSeedlings` is laid out on 300 by 240 and shrunk by 14/15 to 280 by 224, so its inner
 * coordinates may exceed the size of the picture. `NICARAGUA` moves a scene 240 high up by 24, so
 * the cut falls on the sky and the bottom edge still fits 216. A missing sign would throw on
 * import, as `!` checks nothing at run time.
 */
export const FOREST_PICTURES: Record<string, string> = {
  ...TREE_STAGES,
  'assets/hexagon': drawing(120, 120, inside(8, 0, 104, 120, SIGNS['land-farnham_heath']!)),
  'assets/meadow': MEADOW,
  'assets/redeemSeedlings': drawing(
    280,
    224,
    at(
      0,
      0,
      14 / 15,
      air('#e0f2f8'),
      lawn(),
      at(104, 96, 1, turned(-12, voucher())),
      at(174, 82, 1, turned(20, box(-6, -5, 12, 10, 2, '#0290c9'))),
      at(194, 80, 1, turned(50, box(-5, -4, 10, 8, 3, '#27a0b4'))),
      at(212, 88, 1, turned(70, box(-5, -3.5, 10, 7, 3.5, '#3fae8a'))),
      at(224, 103, 1, turned(100, path('M-7 0C-3-6 4-6 8 0 4 6-3 6-7 0z', '#6ebe47'))),
      [
        [92, 0.42],
        [150, 0.64],
        [222, 0.92],
      ]
        .map(([x = 0, size = 0]) =>
          at(
            x,
            206,
            size,
            soft(path('M-32 4C-26-9-12-12 0-12S26-9 32 4C20 9-20 9-32 4z', '#8a5f43')),
            at(0, -8, 1, sprout()),
          ),
        )
        .join(''),
      at(40, 44, 0.9, sparkle()),
      at(232, 52, 1.1, sparkle()),
      at(36, 214, 0.6, tuft()),
      at(268, 212, 0.5, tuft()),
    ),
  ),
  'assets/NICARAGUA': drawing(384, 216, inside(0, -24, 384, 240, COFFEE_FARM)),
  'assets/smoke': drawing(
    24,
    24,
    soft(path(PUFFS, '#8aa5b3')),
    line('M9.6 9.4A3.6 3.6 0 0 1 12.2 6M15.6 12.4A3 3 0 0 0 18.8 11', '#ffffff80', 1.3),
  ),
};
