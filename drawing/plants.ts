import { at, circle, ellipse, line, mirrored, path, shadow, soft, turned } from './pen';

const BARK = '#8a5f43';

const trunk = (height: number, width = 10, bark = BARK) =>
  path(`M${-width / 2} 2L${-width / 3}${-height}h${(width / 3) * 2}L${width / 2} 2z`, bark);

export const leafTree = (leaf = '#4fae63') =>
  shadow(32) +
  trunk(70) +
  soft(path('M0-156c46 30 54 92 0 110-54-18-46-80 0-110z', leaf)) +
  line('M0-52V-118M0-72l16-16M0-86l-16-16M0-100l11-11', '#ffffff5c', 3);

export const crown = (leaf: string) =>
  soft(
    path(
      'M-46-72c-16-6-20-30-4-40-6-22 18-36 32-28 10-16 36-14 42 2 20-6 36 14 28 30 14 12 6 34-10 36-8 14-28 14-38 4-14 10-42 10-50-4z',
      leaf,
    ),
  ) +
  circle(-18, -112, 9, '#ffffff2b') +
  circle(12, -124, 6, '#ffffff2b') +
  circle(24, -96, 7, '#ffffff22');

export const roundTree = (leaf = '#2f9e6e') =>
  shadow(40) + trunk(76, 12) + line('M0-50l18-20M0-44l-16-18', BARK, 5) + crown(leaf);

export const birch = (leaf = '#8cc152') =>
  shadow(34) +
  trunk(130, 13, '#f3f1ea') +
  line('M-4-18h5M1-38h4M-4-56h6M0-76h4M-3-94h4', '#55606a', 3.5) +
  soft(path('M0-190c34 18 58 64 44 100-10 24-34 32-46 22-14 12-40 0-46-22-10-38 12-84 48-100z', leaf)) +
  [-26, -6, 16, 28, -14, 8].map((x, i) => ellipse(x, -150 + i * 14, 5, 3.4, '#ffffff4d')).join('');

export const pine = (leaf = '#1f7a5c') =>
  shadow(30) +
  trunk(50, 11) +
  soft(
    path('M0-84l44 46c2 4 0 6-4 6h-80c-4 0-6-2-4-6z', leaf) +
      path('M0-124l36 48c2 4 0 6-4 6h-64c-4 0-6-2-4-6z', leaf) +
      path('M0-164l28 50c2 4 0 6-4 6h-48c-4 0-6-2-4-6z', leaf),
  );

const frond = (leaf: string) =>
  path('M0 0C20-24 54-22 74 14 66 10 60 8 54 10 52 4 44 0 38 4 34-2 26-4 20 0 14-4 6-4 0 0z', leaf);

export const palm = (leaf = '#3aa76d') =>
  shadow(28) +
  line('M0 0c0-50 8-86 26-118', '#a5744e', 10) +
  line('M1-22l7 1M2-42l7 2M6-62l7 2M12-82l7 3', '#7d5236', 2.5) +
  at(
    26,
    -118,
    1,
    turned(-62, frond(leaf)),
    turned(-16, frond(leaf)),
    turned(28, frond('#2f9560')),
    mirrored(turned(-50, frond(leaf)), turned(-4, frond('#2f9560')), turned(36, frond(leaf))),
  ) +
  circle(22, -110, 6, '#7d5236') +
  circle(32, -110, 6, '#6b4630');

export const acacia = (leaf = '#6f9f3c') =>
  shadow(52) +
  line(
    'M0 0c2-20-2-36 0-50M0-48c-10-16-26-24-42-40M0-50c6-18 20-24 36-40M0-50c2-14 0-26 4-40',
    '#7d5236',
    8,
  ) +
  soft(
    path(
      'M-84-88c4-14 24-14 34-18 14-16 50-20 70-10 20-4 46 2 50 18 10 2 16 8 12 12-50 6-120 6-164 2-6 0-6-2-2-4z',
      leaf,
    ),
  );

export const mangrove = (leaf = '#2f9e6e') =>
  line(
    'M0-54C-8-34-28-24-34 2M0-54C8-34 28-24 34 2M0-50C-4-30-12-18-13 4M0-50C4-30 12-18 13 4',
    '#8a5f43',
    6,
  ) +
  line('M0-48v-30M0-66l18-16M0-62l-18-16', '#8a5f43', 9) +
  soft(
    path(
      'M-48-74c-16-8-14-32 2-36-2-20 22-30 36-20 12-14 38-8 42 8 20-2 30 20 18 32 8 14-8 26-22 22-12 12-30 8-38 2-10 8-32 6-38-8z',
      leaf,
    ),
  ) +
  circle(-14, -104, 8, '#ffffff2b') +
  circle(18, -112, 6, '#ffffff2b');

export const sprout = (left = '#6ebe47', right = '#04b581', stem = '#6b8f3a') =>
  line('M0 0C2-18-2-32 0-48', stem, 7) +
  soft(
    path('M0-42C-36-40-50-62-48-88-18-90 2-72 0-42z', left) +
      path('M0-28C0-58 18-74 50-70 50-42 32-26 0-28z', right),
  ) +
  line('M0-44C-10-58-22-68-34-76M2-32C14-46 26-56 38-62', '#ffffff66', 2.5);

export const bush = (leaf = '#5fb574') =>
  soft(path('M-46 2c-10-14 0-30 14-30 2-20 28-26 38-12 14-8 34 2 32 20 12 2 14 16 8 22z', leaf));

export const tuft = (blade = '#3f9a5a') =>
  path(
    'M-10 2C-12-10-16-18-20-24-10-20-6-10-5 0-4-16-2-26 3-36 5-24 4-12 4 0 8-10 12-18 20-22 16-14 12-6 11 2z',
    blade,
  );

export const flower = (petal = '#fff') =>
  line('M0 0v-22', '#3f9a5a', 2.5) +
  [0, 72, 144, 216, 288]
    .map((angle) => `<g transform="translate(0 -26) rotate(${angle})">${ellipse(0, -5, 3.6, 5, petal)}</g>`)
    .join('') +
  circle(0, -26, 3.2, '#f8b84e');

const HEATHER_STEMS = [-30, -18, -6, 7, 19, 31];

export const heather = (blossom = '#b36fc4') =>
  path('M-40 2C-34-16-20-24 0-24s34 8 40 26z', '#5f8f5a') +
  HEATHER_STEMS.map((x) => {
    const height = 52 - Math.abs(x) * 0.5;
    return (
      line(`M${x * 0.6} 0L${x}${-height}`, '#6f8f57', 3) +
      [0, 1, 2, 3]
        .map((step) =>
          circle(x - x * 0.06 * step, -height + step * 8, 5.4 - step * 0.3, step % 2 ? blossom : '#cf9add'),
        )
        .join('')
    );
  }).join('');

const BLOSSOM = 'M0-9C7-9 10-3 8 3 7 6 4 7 4 10L0 8-4 10C-4 7-7 6-8 3-10-3-7-9 0-9z';

/** One stem of heather, seen from close by. */
export const sprig = (dark = '#b36fc4', light = '#cf9add') =>
  line('M0 0V-112', '#5f8f5a', 3.5) +
  [0, 1, 2].map((i) => line(`M-8${-26 - i * 9}L0${-18 - i * 9} 8${-26 - i * 9}`, '#5fae4a', 4)).join('') +
  Array.from({ length: 11 }, (_, i) => {
    const side = i % 2 ? 1 : -1;
    const flower = soft(path(BLOSSOM, i % 4 < 2 ? dark : light));
    return at(side * (9 - i * 0.5), -50 - i * 5.8, 0.84 - i * 0.045, turned(side * -30, flower));
  }).join('') +
  ellipse(0, -116, 3, 5, light);

export const reed = () =>
  path('M-18 2C-24-30-34-50-44-62-26-52-14-30-10 2zM14 2C18-26 28-50 42-58 32-42 24-24 22 2z', '#7fae5f') +
  [-12, 2, 16]
    .map(
      (x, i) =>
        line(`M${x / 2} 0L${x}${-92 + i * 12}`, '#8fae5b', 3.5) +
        line(`M${x}${-80 + i * 12}v-22`, '#8a5a3b', 10),
    )
    .join('');

export const pot = (clay = '#d98a5f') =>
  soft(
    path('M-26-38h52l-6 38c0 3-2 4-5 4h-30c-3 0-5-1-5-4z', clay) +
      `<rect x="-30" y="-46" width="60" height="13" rx="4" fill="${clay}"/>`,
  );

export const houseplant = () =>
  [-64, -34, -8, 18, 46, 70]
    .map(
      (angle, i) =>
        `<g transform="translate(0 -44) rotate(${angle})">${soft(path('M0 0C-16-26-12-60 0-78 12-60 16-26 0 0z', i % 2 ? '#2f9e6e' : '#5fb574'))}${line('M0-4V-62', '#ffffff4d', 2)}</g>`,
    )
    .join('') + pot('#fff8ec');
