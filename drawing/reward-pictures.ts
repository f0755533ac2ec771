import { sparkle } from './notices';
import { at, circle, drawing, ellipse, INK, line, path, soft, turned } from './pen';
import { sprig, sprout, tuft } from './plants';

/** Rays around a light. The first one points to the left, the next ones follow clockwise. */
const rays = (colour: string, count = 12) =>
  Array.from({ length: count }, (_, i) => turned((i - 3) * 30, line('M0-62V-70', colour, 5))).join('');

/** A mound in front of a light, with something to be happy about on it. */
const reward = ([light, ray, earth, grass]: [string, string, string, string], ...things: string[]) =>
  drawing(
    160,
    160,
    at(80, 78, 1, circle(0, 0, 54, light), rays(ray)),
    soft(path('M22 140C30 122 56 116 80 116s50 6 58 24c2 10-26 14-58 14s-60-4-58-14z', earth)),
    ...things,
    at(46, 140, 0.7, tuft(grass)),
    at(116, 142, 0.6, tuft(grass)),
  );

const ladybird = () =>
  circle(0, -9, 5, INK) +
  soft(circle(0, 0, 9, '#ee6a50')) +
  line('M0-9V9', INK, 1.8) +
  [-4, 4].map((x) => circle(x, -2, 1.8, INK) + circle(x, 4, 1.5, INK)).join('');

/** A hand that reaches in from the left and holds something. */
const hand = (...held: string[]) =>
  path('M16 92C25 90 28 82 32 76c3-5 10-5 11.5 0 .8 3-.5 5.5-2 8.5C39 89 39 94 40 100z', '#c98a62') +
  line('M50 97C64 96 73 89 80 78', '#c98a62', 10) +
  line('M50 100C66 100 79 93 87 83', '#d5986f', 10) +
  held.join('') +
  soft(
    path(
      'M8 87C20 85 26 93 38 97 52 101 68 100 80 90a5 5 0 0 1 7 7.5C76 108 62 114 44 114 30 114 22 111 8 111z',
      '#e8b08a',
    ),
  ) +
  soft(path('M-4 80H12c4 0 6 2 6 6V111c0 4-2 6-6 6H-4z', '#0290c9')) +
  line('M12 85.5V111.5', '#66cceb', 5);

export const REWARD_PICTURES: Record<string, string> = {
  'assets/hand': drawing(
    96,
    120,
    at(54, 48, 0.56, circle(0, 0, 54, '#fff2c9'), rays('#fff', 7)),
    hand(ellipse(54, 98, 17, 8, '#8a5f43'), at(54, 93, 0.58, sprout())),
  ),
  'assets/seedling': reward(
    ['#fff2c9', '#ffd56b', '#8a5f43', '#3f9a5a'],
    ellipse(80, 126, 18, 3.6, '#6b4630'),
    at(80, 126, 0.98, sprout()),
    at(112, 70, 0.62, turned(48, ladybird())),
    at(26, 24, 1, sparkle()),
    at(134, 24, 1.1, sparkle('#66cceb')),
    at(152, 58, 0.6, sparkle('#f9a487')),
  ),
  'assets/quendaSeedling': reward(
    ['#dff5fd', '#4fddec', '#00a351', '#8bd843'],
    ellipse(80, 126, 18, 3.6, '#0a8048'),
    at(76, 127, 0.78, turned(-27, sprig('#143dc3', '#0066e0'))),
    at(84, 127, 0.78, turned(27, sprig('#143dc3', '#0066e0'))),
    at(80, 127, 0.88, sprig()),
    at(26, 24, 1, sparkle('#8bd843')),
    at(134, 24, 1.1, sparkle('#0066e0')),
    at(152, 58, 0.6, sparkle('#b36fc4')),
  ),
};
