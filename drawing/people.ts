import { at, circle, ellipse, line, path, soft, turned } from './pen';
import { pot, sprout } from './plants';
import { bust, coloursOf, type Look } from './portrait';

const TORSO = 'M78 148h44c22 2 34 14 34 36l-4 92c0 6-4 10-10 10H58c-6 0-10-4-10-10l-4-92c0-22 12-34 34-36z';

const arm = (look: Look, d: string, x: number, y: number) => {
  const { skin, top } = coloursOf(look);
  const shade = `<g opacity=".45" style="mix-blend-mode:multiply">${line(d, top, 27)}</g>`;
  return circle(x, y, 14, skin) + line(d, top, 27) + shade;
};

/** A whole person with the feet at (0, 0). `held` is drawn before the arms, which cover it. */
const standing = (look: Look, trousers: string, held: string, ...arms: [string, number, number][]) =>
  ellipse(0, 2, 74, 11, '#1f4a4a2e') +
  at(
    -100,
    -408,
    1,
    line('M80 270L78 384M120 270L122 384', trousers, 38),
    path('M50 408c0-16 14-20 46-20v16c0 3-1 4-4 4zM150 408c0-16-14-20-46-20v16c0 3 1 4 4 4z', '#3c4950'),
    bust(look, TORSO),
    held,
    ...arms.map((each) => arm(look, ...each)),
  );

const kneeling = (look: Look, trousers: string, held: string, ...arms: [string, number, number][]) =>
  ellipse(0, 2, 90, 11, '#1f4a4a2e') +
  at(
    -100,
    -308,
    1,
    line('M84 268L60 286M116 268L140 286', trousers, 44),
    bust(look, TORSO),
    line('M84 282L60 286M116 282L140 286', trousers, 44),
    held,
    ...arms.map((each) => arm(look, ...each)),
  );

const wateringCan = () =>
  line('M-30 6L-68-28', '#0279a8', 9) +
  path('M-82-24l18-20 9 11-15 16z', '#0279a8') +
  line('M28-22c34-6 34 40 0 34', '#0279a8', 8) +
  soft(path('M-32-32h62l6 56c0 6-3 8-8 8h-58c-5 0-8-2-8-8z', '#0290c9')) +
  line('M-22-16H20', '#ffffff73', 5);

const spade = () =>
  line('M0 200V360', '#a8703f', 11) +
  line('M-17 196H17', '#3c4950', 11) +
  soft(path('M-24 350h48v26c0 16-12 26-24 32-12-6-24-16-24-32z', '#90a4ae'));

export const digger = (look: Look) =>
  standing(
    look,
    '#35607a',
    at(12, 0, 1, spade()),
    ['M58 182C44 210 36 220 26 220', 14, 218],
    ['M142 182C176 206 176 226 152 246', 142, 254],
  );

export const carrier = (look: Look) =>
  standing(
    look,
    '#6b5d99',
    at(100, 274, 1, at(0, -40, 0.9, sprout()), pot('#fff8ec')),
    ['M58 184C42 216 44 240 62 252', 76, 254],
    ['M142 184C158 216 156 240 138 252', 124, 254],
  );

export const planter = (look: Look) =>
  kneeling(
    look,
    '#35607a',
    '',
    ['M58 184C40 212 40 238 54 260', 60, 270],
    ['M142 184C160 214 176 240 196 268', 204, 282],
  );

export const waterer = (look: Look) =>
  kneeling(
    look,
    '#8a5f43',
    at(8, 206, 1, turned(-42, wateringCan())) +
      [-70, -54, -62, -46].map((x, i) => ellipse(x, 236 + i * 14, 3.4, 6, '#66cceb')).join(''),
    ['M58 184C40 196 34 200 30 204', 26, 204],
    ['M142 184C160 212 160 240 144 262', 138, 272],
  );
