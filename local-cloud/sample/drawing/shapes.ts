/** The pieces from which all pictures of the sample world are put together. Each is SVG around the point (0, 0). */

export const INK = '#2b3a42';

/**
 * Scaling happens around the shape's own zero point, so the size leaves the place alone: at size
 * 2, the point (10, -20) of a shape placed at (100, 300) lands at (120, 260).
 */
export const at = (x: number, y: number, size: number, shape: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${shape}</g>`;

const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const line = (d: string, stroke: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const box = (x: number, y: number, width: number, height: number, r: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"/>`;

export const sun = (fill = '#ffd98a') =>
  circle(0, 0, 46, fill) + `<circle r="66" fill="${fill}" opacity=".3"/>`;

/**
 * The opacity is set on the group, because on the single parts their overlaps would show as denser
 * patches.
 */
export const cloud = (fill = '#ffffff') =>
  `<g opacity=".85">${circle(-34, 0, 24, fill)}${circle(0, -14, 32, fill)}${circle(36, 0, 22, fill)}${box(-52, 0, 104, 23, 11, fill)}</g>`;

/**
 * Grows upwards from the foot at zero, as up is negative in SVG.
 */
const trunk = (height: number, width = 9) => line(`M0 0V${-height}`, '#8a5a3b', width);
/**
 * A flat shadow, which comes first so that the plant is painted over it.
 */
const ground = (width: number) =>
  `<ellipse rx="${width}" ry="${width / 6}" cy="2" fill="#23594a" opacity=".18"/>`;

/**
 * The crown reaches down to y -50 and so covers the top of the trunk at -60.
 */
export const leafTree = (leaf = '#4fae63') =>
  ground(30) +
  trunk(60) +
  path('M0-150c40 26 48 84 0 100-48-16-40-74 0-100z', leaf) +
  line('M0-58V-112M0-76l14-14M0-88l-14-14', '#ffffff55', 3);

export const roundTree = (leaf = '#2f9e6e') =>
  ground(36) +
  trunk(64, 10) +
  circle(-20, -84, 30, leaf) +
  circle(22, -88, 28, leaf) +
  circle(0, -112, 32, leaf) +
  circle(10, -118, 12, '#ffffff2e');

/**
 * The second path retraces the right half in a very faint black, which shades that side.
 */
export const pine = (leaf = '#1f7a5c') =>
  ground(26) +
  trunk(76) +
  path('M0-166l30 52h-14l26 44h-84l26-44h-14z', leaf) +
  path('M0-166l30 52h-14l26 44H0z', '#0000000f');

/**
 * One leaf is turned to five angles around (24, -112), the point where the curved trunk ends.
 */
export const palm = (leaf = '#3aa76d') =>
  ground(26) +
  line('M0 0c2-46 8-78 24-112', '#9a6a45', 9) +
  [-160, -120, -60, -20, 20]
    .map(
      (angle) =>
        `<path transform="translate(24 -112) rotate(${angle})" d="M0 0c22-16 46-14 62 8-24-6-44-4-62-8z" fill="${leaf}"/>`,
    )
    .join('');

/**
 * The branches end between y -84 and -92, inside the lower ellipse, so none stops in the open.
 */
export const acacia = (leaf = '#6f9f3c') =>
  ground(44) +
  line('M0 0V-52M0-50l-34-34M0-50l30-38M0-52v-40', '#7d5236', 8) +
  `<ellipse cx="-2" cy="-98" rx="68" ry="18" fill="${leaf}"/><ellipse cx="14" cy="-110" rx="44" ry="14" fill="${leaf}"/>`;

/**
 * Four roots part at y -44 and spread down to y 4, so the stem stands on stilts.
 */
export const mangrove = (leaf = '#2f9e6e') =>
  line(
    'M0-44c-10 14-22 26-26 48M0-44c10 14 22 26 26 48M0-44c-4 16-8 30-9 48M0-44c4 16 8 30 9 48M0-40v-24',
    '#7d5236',
    6,
  ) +
  circle(-24, -78, 24, leaf) +
  circle(24, -80, 24, leaf) +
  circle(0, -98, 28, leaf) +
  circle(8, -104, 10, '#ffffff2e');

/**
 * Also the mark on the cup, the laptop and other things below, so a change here shows on all of
 * them.
 */
export const sprout = () =>
  line('M0 0V-52', '#8a5a3b', 7) +
  path('M0-40c-34 0-42-22-42-44 28 0 42 16 42 44z', '#6ebe47') +
  path('M0-28c0-26 14-40 42-40 0 26-14 40-42 40z', '#04b581');

export const bush = (leaf = '#8fcf7a') =>
  circle(-18, -10, 18, leaf) + circle(16, -12, 20, leaf) + circle(0, -24, 18, leaf);

/**
 * Stems lean outwards and get shorter towards the sides: the one for 24 runs from (12, 0) to (24,
 * -22), while the middle one reaches -34.
 */
export const heather = (flower = '#b083c9') =>
  [-24, -12, 0, 12, 24].map((x) => line(`M${x / 2} 0L${x}-${34 - Math.abs(x) / 2}`, flower, 7)).join('');

/**
 * The factor 1.28 keeps the brown head on the leaning stalk, which moves sideways by x / 3 over
 * its height of 70 and so is at about 1.29 * x when it reaches y -60.
 */
export const reed = () =>
  [-14, -4, 8]
    .map((x) => line(`M${x} 0l${x / 3} -70`, '#7da453', 4) + line(`M${x * 1.28}-60v-16`, '#8a5a3b', 8))
    .join('');

/**
 * The white cap follows the slopes: at x 42 the mountain's edge lies at about y -143, and the cap
 * ends at -144.
 */
export const mountain = (fill = '#9db8c9') =>
  path('M-170 0L0-190 170 0z', fill) + path('M-42-144L0-190l42 46-22-8-20 16-20-16z', '#fff');

export const house = (wall = '#fff4e0', roof = '#e0775c') =>
  box(-44, -62, 88, 62, 4, wall) +
  path('M-56-58L0-104l56 46z', roof) +
  box(-10, -34, 22, 34, 3, '#8a5a3b') +
  box(-34, -46, 16, 16, 2, '#8ccbe6') +
  box(20, -46, 16, 16, 2, '#8ccbe6');

/**
 * Each floor takes 30 and the roof 12 more, so 5 floors make a tower 162 high whose top windows
 * start at y -150.
 */
export const tower = (fill = '#b9ccd6', floors = 5) =>
  box(-26, -floors * 30 - 12, 52, floors * 30 + 12, 4, fill) +
  Array.from(
    { length: floors },
    (_, i) =>
      box(-16, -floors * 30 + i * 30, 12, 16, 2, '#ffffff99') +
      box(5, -floors * 30 + i * 30, 12, 16, 2, '#ffffff99'),
  ).join('');

/**
 * The radius of 32 and half the stroke of 6 make 35 around y -34, so the wheel touches the ground
 * at y 1.
 */
const wheel = (x: number) =>
  `<g transform="translate(${x} -34)"><circle r="32" fill="none" stroke="${INK}" stroke-width="6"/>${line('M-30 0H30M0-30V30', '#2b3a4255', 2)}${circle(0, 0, 5, INK)}</g>`;

/**
 * The frame comes after the wheels and ends at their hubs, at x -58 and 58; moving a wheel means
 * moving the frame's points too.
 */
export const bicycle = (frame = '#04b581') =>
  wheel(-58) +
  wheel(58) +
  line('M-58-34L-22-92H36L4-34H-58M4-34L-28-104M58-34L32-112h14M-40-106h22', frame, 7) +
  box(44, -104, 40, 26, 5, '#c98d5b') +
  at(64, -102, 0.55, bush());

/**
 * The wheels reach from y -27 to -1 and overlap the body, which ends at -18, so no gap shows.
 */
export const train = (body = '#0290c9') =>
  `${box(-170, -96, 340, 78, 30, body)}${box(-170, -44, 340, 8, 0, '#ffffffaa')}${[-136, -84, -32, 20, 72].map((x) => box(x, -82, 38, 28, 6, '#dff3fa')).join('')}${box(124, -82, 34, 30, 12, '#dff3fa')}${[-120, -60, 60, 120].map((x) => circle(x, -14, 13, INK)).join('')}`;

/**
 * Zero is the middle of the plate, not a foot to stand on.
 */
export const plate = () =>
  `<ellipse rx="120" ry="44" fill="#fff"/><ellipse rx="92" ry="32" fill="#eef4ea"/>` +
  circle(-40, -10, 20, '#f2785c') +
  circle(-4, -20, 22, '#f8b84e') +
  circle(34, -10, 20, '#8fcf7a') +
  circle(10, 6, 18, '#6ebe47') +
  circle(-26, 8, 16, '#b083c9') +
  at(52, -8, 0.5, bush('#2f9e6e'));

export const cup = (fill = '#fff') =>
  line('M44-52c34-4 34 40 0 36', fill, 10) +
  path('M-46-70h92l-8 62c-1 6-5 8-10 8h-56c-5 0-9-2-10-8z', fill) +
  at(0, -30, 0.5, sprout()) +
  line('M-18-88c-10-12 10-18 0-32M10-88c-10-12 10-18 0-32', '#ffffffb0', 6);

/**
 * The cone of light comes first, so that cord and shade lie over it. The lamp hangs from y -190,
 * which leaves its zero point in the air below the shade.
 */
export const lamp = (isOn = false) =>
  (isOn ? path('M-34-78L-120 60h240L34-78z', '#ffe9a855') : '') +
  line('M0-190v76', INK, 5) +
  path('M-52-72c0-28 24-46 52-46s52 18 52 46z', '#0290c9') +
  `<ellipse cy="-72" rx="52" ry="9" fill="${isOn ? '#ffe9a8' : '#4a6b7c'}"/>`;

export const laptop = () =>
  box(-96, -118, 192, 118, 10, INK) +
  box(-86, -108, 172, 98, 4, '#dff3fa') +
  box(-122, -2, 244, 14, 7, '#90a4ae') +
  at(0, -24, 1, sprout());

export const headphones = () =>
  line('M-70-40c0-96 140-96 140 0', INK, 12) +
  box(-88, -52, 34, 62, 16, '#04b581') +
  box(54, -52, 34, 62, 16, '#04b581') +
  at(0, 6, 1, sprout());

/**
 * Each height takes the colour at the same index, so both lists need the same length. The sprout
 * stands on the last bar, whose middle is at x 70.
 */
export const bars = () =>
  [30, 54, 84, 120]
    .map((height, i) =>
      box(-92 + i * 48, -height, 36, height, 8, ['#bfe5c9', '#8fd3a4', '#4fae63', '#00805b'][i]!),
    )
    .join('') + at(70, -118, 0.6, sprout());

/**
 * The drop starts at (20, -22), straight below the end of the pipe at (20, -44).
 */
export const tap = () =>
  line('M-90-90h70c30 0 40 16 40 40v6', '#90a4ae', 24) +
  line('M-36-104v-20M-62-126h52', '#0290c9', 12) +
  path('M20-22c16 22 20 30 20 38a20 20 0 0 1-40 0c0-8 4-16 20-38z', '#66cceb');

/**
 * The fruit reaches below the rim at y -52, and the basket painted over it hides that part, so it
 * seems to lie inside.
 */
export const basket = () =>
  line('M-70-50c0-80 140-80 140 0', '#a8703f', 9) +
  circle(-40, -58, 24, '#f2785c') +
  circle(0, -66, 26, '#f8b84e') +
  circle(40, -58, 24, '#6ebe47') +
  at(-16, -76, 0.7, sprout()) +
  path('M-92-52H92L74 18c-2 8-6 10-14 10H-60c-8 0-12-2-14-10z', '#c98d5b') +
  line('M-84-28H84M-78-4H78', '#a8703f', 5);

export const toolbox = () =>
  line('M-30-60c0-30 60-30 60 0', INK, 9) +
  box(-90, -60, 180, 84, 12, '#f89944') +
  box(-90, -34, 180, 10, 0, '#d67a27') +
  box(-14, -42, 28, 26, 5, '#ffe9c9') +
  at(64, -62, 0.7, sprout());

export const bin = (fill = '#04b581') =>
  path('M-54-90H54L44 20c-1 6-5 10-12 10h-64c-7 0-11-4-12-10z', fill) +
  box(-64, -106, 128, 20, 10, INK) +
  at(0, 2, 0.9, sprout());

/**
 * The filling shares the glass's corner radius of 18 and its bottom at y 16, so it fits without a
 * gap.
 */
export const jar = () =>
  box(-46, -96, 92, 112, 18, '#dff3fa') +
  path('M-46-40h92v38a18 18 0 0 1-18 18h-56a18 18 0 0 1-18-18z', '#f8b84e') +
  circle(-16, -42, 13, '#f2785c') +
  circle(16, -44, 14, '#6ebe47') +
  box(-40, -112, 80, 20, 7, '#8a5a3b');

export const bird = (fill = '#2b3a42') =>
  path('M-30-6C-18-26-6-18 0-4 6-18 18-26 30-6 16-12 8-6 0 8-8-6-16-12-30-6z', fill);

/**
 * Each step starts 48 further right and is 48 narrower, so all end at x 120. The tree stands on
 * the middle of the top one, at (96, -136).
 */
export const stairs = () =>
  [0, 1, 2, 3, 4]
    .map((i) => box(-120 + i * 48, -24 - i * 28, 240 - i * 48, 28, 3, i % 2 ? '#cfdfe6' : '#e3edf1'))
    .join('') + at(96, -136, 0.8, leafTree());
