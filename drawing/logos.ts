import { at, circle, drawing, ellipse, INK, line, mirrored, path, turned } from './pen';

type Leaf = [light: string, shade: string];

/** From its stalk to its tip, folded along the middle. */
const leaf = ([light, shade]: Leaf) =>
  path('M0 0C-96-44-106-166-5-266Q0-270 5-266C106-166 96-44 0 0z', light) +
  path('M0 0Q22-130 0-269 3-268 5-266C106-166 96-44 0 0z', shade);

const sprout = (left: Leaf, right: Leaf, ...marks: string[]) =>
  drawing(
    768,
    768,
    path('M374 400H394C393 470 396 540 401 608A16 16 0 0 1 369 610C373 540 375 470 374 400z', '#8a5a3b'),
    at(385, 414, 1, mirrored(turned(43, leaf(left)))),
    at(384, 468, 0.92, turned(48, leaf(right))),
    ...marks,
  );

const ladybird =
  circle(0, -22, 17, INK) +
  circle(0, 4, 30, '#ee6a50') +
  line('M0-24V32', INK, 5) +
  [-15, 15].map((x) => circle(x, -5, 6, INK) + circle(x * 0.8, 16, 6, INK)).join('');

const blossom =
  [0, 72, 144, 216, 288].map((angle) => turned(angle, ellipse(0, -23, 15, 19, '#ee6a50'))).join('') +
  circle(0, 0, 12, '#fff');

/** What each environment shows while the app starts. Phones may cut off all outside the inner circle. */
export const LOGOS: Record<string, string> = {
  dev: sprout(['#66cceb', '#45b5dc'], ['#0290c9', '#027bb0'], at(294, 312, 1, turned(-44, ladybird))),
  staging: sprout(['#ffd56b', '#f8c04e'], ['#f89944', '#ea8330'], at(294, 312, 1, blossom)),
  production: sprout(['#7cca55', '#62b53c'], ['#04b581', '#02a072']),
};
