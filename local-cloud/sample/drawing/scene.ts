/*
 * Builds whole pictures as SVG strings: scene paints a wide one on a named ground, and badge puts
 * one thing on a coloured square. SVG paints in the order of its elements, so the order in which
 * the layers are joined decides what covers what.
 */
import { at, cloud, sun } from './shapes';

const WIDTH = 800;
const HEIGHT = 500;

/**
 * The height counts up from the bottom edge, against the direction of SVG's y.
 */
type Hill = [height: number, colour: string];

interface Ground {
  sky: [string, string];
  /** From the back to the front. */
  hills: Hill[];
  /**
   * Without it, the sun keeps its own default colour.
   */
  light?: string;
}

const wave = ([height, colour]: Hill, index: number) => {
  // A height of 230 puts the edge around y 500 - 230 = 270.
  const y = HEIGHT - height;
  // Every second hill swings the other way, so that neighbouring edges do not run in parallel.
  const lift = index % 2 ? 36 : -36;
  // The path closes along the bottom, so each hill covers whatever was painted behind it down
  // there.
  return `<path d="M0 ${y}C${WIDTH * 0.28} ${y + lift * 1.6} ${WIDTH * 0.44} ${y + lift} ${WIDTH * 0.6} ${y}S${WIDTH * 0.86} ${y - lift * 1.5} ${WIDTH} ${y - lift * 0.4}V${HEIGHT}H0z" fill="${colour}"/>`;
};

/**
 * `satisfies` checks each entry but keeps the literal keys, so scene accepts only names that exist
 * here.
 */
export const GROUNDS = {
  meadow: {
    sky: ['#cdeef7', '#f6fbf2'],
    hills: [
      [230, '#c6e9ce'],
      [170, '#9ddaad'],
      [90, '#74c68d'],
    ],
  },
  evening: {
    sky: ['#fbd9b5', '#fff3e2'],
    hills: [
      [230, '#f1c9a6'],
      [165, '#a9c99a'],
      [88, '#6fae7f'],
    ],
    light: '#f5a05c',
  },
  night: {
    sky: ['#27425c', '#5b7f95'],
    hills: [
      [220, '#3a6072'],
      [160, '#2f5463'],
      [86, '#264653'],
    ],
    light: '#fdf0c4',
  },
  coast: {
    sky: ['#c9ecf5', '#fdf8ea'],
    hills: [
      [220, '#8fd0e3'],
      [150, '#66bfd8'],
      [76, '#eed9a8'],
    ],
  },
  savanna: {
    sky: ['#fde2b0', '#fff6de'],
    hills: [
      [210, '#eacb86'],
      [150, '#d9b566'],
      [80, '#c39b4c'],
    ],
    light: '#f6a04d',
  },
  heath: {
    sky: ['#d7e6f5', '#faf4f9'],
    hills: [
      [220, '#d9c3e4'],
      [160, '#c2a0d4'],
      [86, '#8fb37f'],
    ],
  },
  lake: {
    sky: ['#d3ecf3', '#f4faf5'],
    hills: [
      [230, '#a9cfb4'],
      [170, '#8ccbe0'],
      [70, '#7fbf86'],
    ],
  },
  room: { sky: ['#fdf1dc', '#fdf1dc'], hills: [[120, '#e9c79c']], light: '#fdf1dc' },
  mint: { sky: ['#d8f3e6', '#d8f3e6'], hills: [[120, '#a7dfc2']], light: '#d8f3e6' },
  sky: { sky: ['#d3ebf8', '#d3ebf8'], hills: [[120, '#a3d2ea']], light: '#d3ebf8' },
} satisfies Record<string, Ground>;

/** A wide picture: a landscape or a table, what rises behind it and what stands on it. */
export function scene(name: keyof typeof GROUNDS, behind: string, ...things: string[]): string {
  const { sky, hills, light }: Ground = GROUNDS[name];
  // Grounds with a single layer count as indoors and get neither sun nor clouds.
  const isOutside = hills.length > 1;
  // The drawing script reads the picture's size from this viewBox, so it has to start at 0 0 and
  // hold whole numbers.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient></defs>
<path d="M0 0h${WIDTH}v${HEIGHT}H0z" fill="url(#sky)"/>
${isOutside ? at(620, 120, 1, sun(light)) + at(190, 110, 1, cloud()) + at(430, 70, 0.6, cloud()) : ''}
${behind}${(hills as Hill[]).map(wave).join('')}
${things.join('\n')}
</svg>`;
}

/** A round-ish badge for teams, companies and figures. */
export const badge = (colour: string, thing: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><path d="M0 0h200v200H0z" fill="${colour}"/><circle cx="100" cy="100" r="78" fill="#ffffff40"/>${thing}</svg>`;
