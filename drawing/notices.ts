import { at, box, circle, ellipse, INK, line, mirrored, path, soft, turned } from './pen';
import { sprout } from './plants';

/** Things that bring news, and sparkles around them. */

export const sparkle = (fill = '#ffd56b') =>
  path('M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10z', fill);

const wing = (long: string, short: string) =>
  at(
    -54,
    6,
    1,
    turned(
      -62,
      soft(path('M0 0C-22-22-20-56 0-82 20-56 22-22 0 0z', long)),
      line('M0-8V-64', '#ffffff66', 2.5),
    ),
    turned(
      -102,
      soft(path('M0 0C-16-16-14-40 0-58 14-40 16-16 0 0z', short)),
      line('M0-6V-44', '#ffffff66', 2.5),
    ),
  );

/** An open letter that flies on leaves. */
export const letter = () =>
  wing('#04b581', '#6ebe47') +
  mirrored(wing('#04b581', '#6ebe47')) +
  path('M-60-32L-7-74c4-3 10-3 14 0L60-32V20H-60z', '#0279a8') +
  at(0, -44, 0.86, sprout()) +
  soft(box(-48, -56, 96, 84, 6, '#fff')) +
  line('M-32-38H32M-32-24H32M-32-10H8', '#cfe7f4', 5) +
  soft(path('M-60-32L0 12 60-32V40c0 6-4 10-10 10H-50c-6 0-10-4-10-10z', '#66cceb')) +
  soft(path('M-57 47L-8 4c5-4 11-4 16 0L57 47c-2 2-4 3-7 3H-50c-3 0-5-1-7-3z', '#8ddaf2'));

export const bell = () =>
  circle(0, 54, 15, '#0279a8') +
  at(0, -60, 0.72, sprout('#8cc152', '#6ebe47')) +
  soft(
    path(
      'M-68 42C-52 28-48 12-48-12-48-46-28-64 0-64s48 18 48 52c0 24 4 40 20 54 6 6 3 14-6 14H-62c-9 0-12-8-6-14z',
      '#04b581',
    ),
  ) +
  line('M-58 42H58', '#ffffff40', 5) +
  circle(-18, -14, 5, INK) +
  circle(18, -14, 5, INK) +
  line('M-11 4c6 8 16 8 22 0', INK, 4.5) +
  circle(-30, 0, 7, '#ffffff40') +
  circle(30, 0, 7, '#ffffff40');

export const phone = (body: string, ...screen: string[]) =>
  ellipse(0, 82, 56, 7, '#1f4a4a2e') +
  soft(box(-44, -82, 88, 164, 15, body)) +
  `<clipPath id="screen">${box(-37, -75, 74, 150, 9, '#fff')}</clipPath><g clip-path="url(#screen)">${screen.join('')}</g>` +
  box(-11, -71, 22, 5, 2.5, body);

/** A notice as on a phone: a white card with a sign and two lines of text. */
export const card = (width: number, ...sign: string[]) =>
  box(-width / 2 + 1, -15, width, 36, 10, '#12334a1f') +
  box(-width / 2, -18, width, 36, 10, '#fff') +
  at(-width / 2 + 18, 0, 1, ...sign) +
  line(`M${-width / 2 + 37}-6H${width / 2 - 14}`, '#43525b', 4.5) +
  line(`M${-width / 2 + 37} 6H${width / 2 - 28}`, '#c3ced3', 4.5);
