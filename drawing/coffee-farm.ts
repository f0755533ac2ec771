/*
 * Builds one landscape as a string when the module loads. The helpers draw around their own
 * origin, with the ground at y = 0, and `at` puts them into the scene. The scene is listed from
 * back to front: volcano, trees, a row of smaller coffee bushes, a row of larger ones, then the
 * basket.
 */
import { at, circle, ellipse, line, path, shadow, soft, turned } from './pen';
import { acacia, bush, palm, roundTree } from './plants';
import { scene } from './scene';
import { bird } from './things';

/**
 * Both paths share the points and the lower curve of the rim, so a change to one needs the same
 * change in the other.
 */
const volcano = () =>
  soft(path('M-230 0C-130-30-78-110-40-168-26-160 18-160 32-168 74-108 134-30 240 0z', '#9fbdb6')) +
  path('M-40-168C-26-160 18-160 32-168 22-178-30-178-40-168z', '#7f9f99');

/**
 * The stalk is at the origin and the tip points right, so turning a leaf swings it around its
 * stalk.
 */
const LEAF = 'M0 0C8-13 26-15 42-3 30 8 12 9 0 0z';

const leaf = (x: number, y: number, angle: number, colour: string) =>
  at(x, y, 1, turned(angle, soft(path(LEAF, colour)), line('M7-2C16-5 24-5 33-2', '#ffffff4d', 1.6)));

const cherries = (x: number, y: number) =>
  at(x, y, 1, circle(-5, 0, 5, '#d9482f'), circle(4, -3, 5, '#ee6a50'), circle(1, 5, 5, '#e2523d'));

/**
 * The angles are in degrees, and dividing by 57 gives roughly radians. Leaves start on an oval
 * around (0, -42) and point outwards: -92 starts near (-0.7, -56) and points almost straight up.
 * The cherries come last, or leaves would cover them.
 */
const coffee = () =>
  shadow(44) +
  line('M0 0V-40M0-10L-14-34M0-14L15-36', '#8a5f43', 5) +
  [-172, -146, -120, -92, -62, -36, -8]
    .map((angle, i) =>
      leaf(Math.cos(angle / 57) * 16, -42 + Math.sin(angle / 57) * 14, angle, i % 2 ? '#3f9a5a' : '#2f9560'),
    )
    .join('') +
  leaf(-6, -34, 158, '#4aa56c') +
  leaf(6, -34, 22, '#4aa56c') +
  leaf(-4, -48, -132, '#5fb574') +
  leaf(4, -48, -48, '#5fb574') +
  leaf(0, -46, -90, '#6ebe47') +
  cherries(-22, -40) +
  cherries(20, -46) +
  cherries(-2, -30) +
  cherries(3, -62);

/**
 * The fruit comes first, so that the basket, whose rim is at y = -26, hides its lower part.
 */
const basket = () =>
  ellipse(0, 2, 34, 5, '#1f4a4a2e') +
  [-18, -7, 5, 16].map((x, i) => circle(x, -27 - (i % 3), 7, i % 2 ? '#e2523d' : '#ee6a50')).join('') +
  soft(path('M-29-26H29L22-2C21 1 19 2 16 2H-16C-19 2-21 1-22-2z', '#d19a66')) +
  line('M-26-17H26M-24-8H24', '#b37c4a', 2.6);

/** Coffee in the shade of old trees. */
export const COFFEE_FARM = scene(
  'meadow',
  at(380, 316, 1.16, volcano()),
  at(290, 120, 1, bird()),
  at(330, 396, 0.9, acacia('#6fae4c')),
  at(76, 404, 1.05, palm()),
  at(182, 414, 1.75, roundTree('#2a9d6c')),
  at(676, 418, 1.9, roundTree('#3aa76d')),
  at(560, 398, 0.66, bush('#4aa56c')),
  [290, 386, 482, 576].map((x, i) => at(x, 408 + (i % 2) * 4, 0.82, coffee())).join(''),
  [238, 352, 588].map((x, i) => at(x, 456 + (i % 2) * 4, 1.16, coffee())).join(''),
  at(448, 460, 1.1, basket()),
);
