/*
 * Turns drawn things, animals and plants into finished pictures and keeps them in one table,
 * looked up by name. The table is filled once, when the module loads, so a picture is a fixed
 * string from then on. Most of the work is placing: `at` moves and scales a shape, and `badge`,
 * `icon`, `banner` or `land` gives it a canvas and background. Shapes are painted in the order of
 * the arguments, so later ones cover earlier ones.
 */
import { badger, otter, owl, wren } from './animals';
import { kingfisher } from './birds';
import { at, box, circle, drawing, ellipse, line, path, soft } from './pen';
import { birch, heather, houseplant, leafTree, reed, roundTree, sprout, tuft } from './plants';
import { badge, icon } from './scene';
import { bicycle, bowl, bulb, goose, spade, toolbox } from './things';

/**
 * The cloud comes first and the letters after it, or the cloud would hide them.
 * `text-anchor="middle"` at x 100 centres the letters on the 200 wide canvas of `icon`. They are
 * real text and not a path, so their width depends on the font that the viewer has.
 */
const carbon =
  soft(path('M34 142c-30 0-38-44-6-52-2-40 50-54 70-26 20-34 80-18 74 22 32 6 28 56-6 56z', '#a9bcc6')) +
  `<text x="100" y="124" text-anchor="middle" font-family="Nunito" font-weight="700" font-size="46" fill="#fff">CO₂</text>`;

/** A company's picture across the top of a screen. Its upper edge stays empty, because the phone's clock covers it. */
const banner = (name: string, letters: string, colours: [string, string, string], ...things: string[]) =>
  drawing(
    1200,
    390,
    box(0, 0, 1200, 390, 0, colours[0]),
    path('M0 300C260 210 420 330 700 280S1060 220 1200 270V390H0z', colours[1]),
    path('M0 350C300 290 560 390 840 330S1100 320 1200 340V390H0z', colours[2]),
    ...things,
    `<text x="600" y="256" text-anchor="middle" font-family="Nunito" font-weight="700" font-size="86" fill="${letters}">${name}</text>`,
  );

/** A piece of restored land. The map puts them side by side, so each fills its picture from edge to edge. */
const land = (colour: string, ...things: string[]) => {
  const edge = 'M90 5L175 54V154L90 203 5 154V54z';
  return drawing(
    180,
    208,
    `<clipPath id="edge"><path d="${edge}"/></clipPath><g clip-path="url(#edge)">`,
    soft(path(edge, colour)),
    ...things,
    '</g>',
    line(edge, '#fff', 9),
  );
};

/**
 * The type allows any string as a key, so the compiler does not notice a lookup that goes wrong
 * after a key is renamed. The `y` given to `at` depends on where a shape has its origin. The
 * bicycle's is on the ground: with `y` 146 and scale 0.82 its saddle, at -124, lands near 44 and
 * its shadow ends near 153, which centres it in the badge. In a banner the plants keep to the two
 * sides, because the name is written across the middle at x 600.
 */
export const SIGNS: Record<string, string> = {
  'team-commuters': badge('#bfe5c9', at(98, 146, 0.82, bicycle())),
  'team-lunch': badge('#fde2b0', at(100, 116, 0.7, bowl())),
  'team-otters': badge('#bfe3f2', at(100, 106, 1, otter())),
  'team-owls': badge('#d8d1ee', at(100, 108, 1, owl())),
  'team-watts': badge('#ffdf8f', at(100, 106, 0.95, bulb())),
  'team-moss': badge(
    '#d5ecbf',
    at(
      100,
      142,
      1,
      soft(path('M-62 8c-20 0-18-70 44-70 50 0 84 24 80 54-2 12-8 16-18 16z', '#a9bcc6')),
      soft(
        path(
          'M-72-16c4-30 28-48 54-48s72 12 80 42c-8 8-20-6-32 4s-20-8-34 2-24-8-36 2-18-10-32-2z',
          '#6ebe47',
        ),
      ),
      at(-22, -58, 0.62, sprout()),
      at(26, -54, 0.9, tuft()),
    ),
  ),
  'team-kingfishers': badge('#ffe3c2', at(100, 100, 1, kingfisher())),
  'team-menders': badge('#d6ecf6', at(100, 128, 0.7, toolbox())),
  'team-rooftop': badge('#fbdfe3', at(100, 158, 1.1, houseplant())),
  'team-wrens': badge('#d8f0c4', at(96, 92, 0.92, wren())),
  'team-badgers': badge('#cfeaf7', at(100, 102, 1, badger())),

  'birch-small': icon(circle(100, 100, 96, '#d9f0e2'), at(100, 174, 0.8, birch())),
  'birch-large': banner(
    'birch & co',
    '#23594a',
    ['#e3f4ea', '#c3e6cf', '#9fd6b2'],
    at(130, 372, 1.25, birch()),
    at(240, 366, 0.9, birch('#6ebe47')),
    at(1010, 366, 1, birch('#6ebe47')),
    at(1100, 372, 1.3, birch()),
  ),
  'quenda-small': icon(soft(circle(100, 100, 96, '#00a351')), at(100, 158, 1.2, sprout('#c5ee6f', '#fff'))),
  'quenda-large': banner(
    'ZELKORA',
    '#fff',
    ['#00a351', '#0b9350', '#0a8048'],
    at(160, 360, 2, sprout('#c5ee6f', '#8bd843')),
    at(290, 374, 1.2, sprout('#8bd843', '#c5ee6f')),
    at(1020, 372, 1.4, sprout('#c5ee6f', '#8bd843')),
  ),

  'alder-small': icon(
    circle(100, 100, 96, '#fbe6cd'),
    ellipse(100, 168, 62, 12, '#8fcde4'),
    line('M62 170H82M120 173H140', '#ffffffb0', 3),
    at(100, 162, 1, roundTree('#4fae63')),
  ),
  'alder-large': banner(
    'alder studio',
    '#6b4630',
    ['#fdf3e4', '#f9dfbe', '#f1c795'],
    at(130, 372, 1.3, roundTree('#4fae63')),
    at(236, 366, 0.9, roundTree('#8cc152')),
    at(990, 366, 0.9, roundTree('#8cc152')),
    at(1090, 372, 1.3, roundTree('#4fae63')),
  ),

  'figure-carbon': icon(carbon),
  'figure-habitat': icon(at(100, 160, 2.3, heather())),
  'figure-tree': icon(at(100, 190, 1.22, roundTree('#4fae63'))),
  'figure-diversity': icon(at(68, 190, 1.15, leafTree()), at(140, 190, 0.95, roundTree())),
  'figure-jobs': icon(at(100, 118, 1.08, spade())),

  'land-farnham_heath': land(
    '#d9ead0',
    path('M0 86C50 70 120 92 180 76V208H0z', '#bcdcae'),
    at(42, 100, 0.94, heather('#c793d8')),
    at(136, 96, 0.94, heather()),
    at(90, 150, 1.4, heather()),
    path('M0 140C60 146 130 134 180 144V208H0z', '#86b07b'),
    at(46, 160, 0.9, tuft()),
    at(128, 166, 1, tuft()),
  ),
  'land-loch_leven': land(
    '#a8d7ea',
    path('M0 140C50 120 120 150 180 128V208H0z', '#8cc152'),
    line('M20 170L56 150M54 188L104 154M102 196L150 164', '#6ea544', 6),
    at(82, 108, 0.9, goose()),
  ),
  'land-middleton_lakes': land(
    '#8fcde4',
    ellipse(90, 152, 62, 18, '#86bf78'),
    at(66, 154, 0.86, reed()),
    at(118, 150, 0.7, reed()),
    line('M20 76h34M110 58h40', '#ffffff99', 5),
  ),
};
