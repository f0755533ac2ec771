import { at, box, circle, drawing, line, path, soft } from './pen';
import { flower, houseplant, leafTree, pine, roundTree, tuft } from './plants';

const WIDTH = 800;
const HEIGHT = 500;

interface Hill {
  top: number;
  /** The top of a hill is a wave: `swing` is its height, `phase` the place where it begins. */
  swing: number;
  phase: number;
  colour: string;
}

interface Ground {
  sky: [string, string];
  light: string;
  /** From the back to the front. */
  hills: [Hill, Hill, Hill];
  /** The trees far away, and the colours of the flowers close by. */
  far?: (leaf?: string) => string;
  near?: [string, string];
}

const heightOf = ({ top, swing, phase }: Hill, x: number) =>
  top - swing * Math.sin((x / WIDTH) * Math.PI * 2 + phase);

function hill(shape: Hill): string {
  const ridge = Array.from({ length: 41 }, (_, i) => `${i * 20} ${heightOf(shape, i * 20).toFixed(1)}`).join(
    'L',
  );
  const outline = `M${ridge}V${HEIGHT}H0z`;
  return path(outline, shape.colour) + path(outline, 'url(#mist)');
}

const sun = (light: string) =>
  circle(0, 0, 104, `${light}26`) + circle(0, 0, 74, `${light}40`) + circle(0, 0, 46, light);

export const cloud = () =>
  path('M-58 14c-16 0-20-22-2-26 0-20 26-26 36-12 10-18 42-12 42 10 22-8 36 10 30 20-2 6-6 8-12 8z', '#fff');

const GROUNDS = {
  meadow: {
    sky: ['#b9e4f2', '#f3fbf3'],
    light: '#ffd56b',
    hills: [
      { top: 290, swing: 26, phase: 0.4, colour: '#bfe5c6' },
      { top: 340, swing: 24, phase: 2.6, colour: '#92d3a3' },
      { top: 410, swing: 16, phase: 0.9, colour: '#66bd82' },
    ],
    far: roundTree,
    near: ['#fff', '#ffd56b'],
  },
  evening: {
    sky: ['#f9bf9b', '#fff0d9'],
    light: '#f58d52',
    hills: [
      { top: 285, swing: 24, phase: 3.4, colour: '#eec3a0' },
      { top: 340, swing: 26, phase: 1, colour: '#a6c795' },
      { top: 412, swing: 16, phase: 4, colour: '#63a878' },
    ],
    far: pine,
    near: ['#ffe3b8', '#f9a487'],
  },
  night: {
    sky: ['#1f3853', '#5c7f98'],
    light: '#fdf0c4',
    hills: [
      { top: 300, swing: 22, phase: 0.6, colour: '#3b6276' },
      { top: 350, swing: 22, phase: 2.8, colour: '#2d5264' },
      { top: 415, swing: 14, phase: 1.2, colour: '#234455' },
    ],
    far: () => pine('#2b5562'),
  },
  coast: {
    sky: ['#b5e3f1', '#fdf7e6'],
    light: '#ffd56b',
    hills: [
      { top: 296, swing: 8, phase: 0, colour: '#7fcbe2' },
      { top: 348, swing: 7, phase: 2, colour: '#56b3d3' },
      { top: 414, swing: 18, phase: 0.5, colour: '#f0d9a6' },
    ],
  },
  savanna: {
    sky: ['#fcd38f', '#fff5d9'],
    light: '#f5914a',
    hills: [
      { top: 300, swing: 14, phase: 0.3, colour: '#edcf8d' },
      { top: 350, swing: 14, phase: 2.4, colour: '#ddb869' },
      { top: 418, swing: 10, phase: 0.9, colour: '#c69f50' },
    ],
  },
  heath: {
    sky: ['#c9dcf2', '#fbf3f8'],
    light: '#ffdf9a',
    hills: [
      { top: 286, swing: 20, phase: 0.4, colour: '#dcc6e6' },
      { top: 338, swing: 20, phase: 2.8, colour: '#c19ad3' },
      { top: 402, swing: 14, phase: 1, colour: '#86b07b' },
    ],
    far: pine,
  },
  lake: {
    sky: ['#bfe2ee', '#f7faf0'],
    light: '#ffdb85',
    hills: [
      { top: 268, swing: 22, phase: 0.9, colour: '#a8d1ae' },
      { top: 330, swing: 3, phase: 0, colour: '#7cc4de' },
      { top: 430, swing: 20, phase: 3.6, colour: '#74ba7e' },
    ],
    far: leafTree,
    near: ['#fff', '#f7c7d9'],
  },
} satisfies Record<string, Ground>;

/** Where the small trees and plants stand, from left to right. Larger things are drawn later and may cover them. */
const FAR = [46, 84, 112, 318, 344, 522, 548, 742, 768];
const NEAR = [38, 210, 336, 498, 604, 764];

/** A landscape. `horizon` is drawn behind the hills, `things` in front of them. */
export function scene(name: keyof typeof GROUNDS, horizon: string, ...things: string[]): string {
  const { sky, light, hills, far, near }: Ground = GROUNDS[name];
  const [back, middle, front] = hills;
  return drawing(
    WIDTH,
    HEIGHT,
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".7" stop-color="${sky[1]}"/></linearGradient></defs>`,
    box(0, 0, WIDTH, HEIGHT, 0, 'url(#sky)'),
    at(636, 112, 1, sun(light)),
    `<g opacity="${name === 'night' ? 0.12 : 0.85}">${at(170, 112, 1, cloud())}${at(420, 70, 0.62, cloud())}${at(716, 176, 0.5, cloud())}</g>`,
    horizon,
    hill(back),
    far ? FAR.map((x, i) => at(x, heightOf(middle, x) + 6, 0.2 + (i % 3) * 0.05, far())).join('') : '',
    hill(middle),
    hill(front),
    near
      ? NEAR.map((x, i) => {
          const plant = i % 2 ? flower(near[i % 4 === 1 ? 0 : 1]) : tuft('#2f7d5580');
          return at(x, heightOf(front, x) + 26 + (i % 2) * 22, 0.8, plant);
        }).join('')
      : '',
    ...things,
  );
}

const WALLS = { cream: '#fbecd3', mint: '#d3efe0', sky: '#cfe7f4', rose: '#f9e0dc' };

const view = () =>
  `<clipPath id="pane">${box(-84, -104, 168, 208, 8, '#fff')}</clipPath>` +
  box(-96, -116, 192, 232, 14, '#fff') +
  `<g clip-path="url(#pane)">${box(-84, -104, 168, 208, 0, '#c4e8f4')}${circle(34, -50, 22, '#ffd56b')}${path('M-84 40C-40 0 0 20 84 10V104H-84z', '#a5d8b1')}${at(-44, 50, 0.5, roundTree())}${path('M-84 70C-20 40 30 70 84 50V104H-84z', '#7cc893')}</g>` +
  box(-4, -104, 8, 208, 0, '#fff') +
  box(-84, -14, 168, 8, 0, '#fff') +
  box(-108, 112, 216, 14, 6, '#fffaf0');

/** A table by a window, and what stands on it. */
export const room = (wall: keyof typeof WALLS, ...things: string[]): string =>
  drawing(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, 0, WALLS[wall]),
    box(0, 0, WIDTH, HEIGHT, 0, 'url(#mist)'),
    at(140, 180, 1, view()),
    at(708, 386, 1.05, houseplant()),
    box(0, 384, WIDTH, 116, 0, '#e2b27f'),
    box(0, 384, WIDTH, 116, 0, 'url(#mist)'),
    box(0, 384, WIDTH, 10, 0, '#f0c897'),
    line('M60 428H330M420 452H700M120 478H260', '#cf9a66', 3),
    ...things,
  );

/** Cuts a disc out of a wide picture, right of the middle: it shows the sun of a `scene`, but no window of a `room`. */
export const disc = (picture: string): string =>
  drawing(
    HEIGHT,
    HEIGHT,
    `<clipPath id="disc">${circle(HEIGHT / 2, HEIGHT / 2, HEIGHT / 2, '#fff')}</clipPath>`,
    `<g clip-path="url(#disc)">${picture.replace('<svg', `<svg x="${HEIGHT / 2 - 500}" width="${WIDTH}" height="${HEIGHT}"`)}</g>`,
  );

/** A light patch of colour behind a picture that has no frame. */
export const air = (colour: string) =>
  path('M22 190C-12 150 8 92 54 74 88 60 92 20 150 18 206 16 214 50 246 70 294 98 308 152 278 192z', colour);

/** An oval of grass. Things on it stand at a `y` of 200 or more. */
export const lawn = (colour = '#7cc893') =>
  soft(path('M8 204C20 184 84 178 150 178S282 184 292 204C296 224 226 232 150 232S2 224 8 204z', colour));

/** A sign for teams, companies and figures. */
export const badge = (colour: string, ...things: string[]): string =>
  drawing(200, 200, box(0, 0, 200, 200, 0, colour), circle(100, 100, 80, '#ffffff47'), ...things);

export const icon = (...things: string[]): string => drawing(200, 200, ...things);
