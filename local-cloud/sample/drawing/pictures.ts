/*
 * Composes the sample world's pictures as SVG strings and gathers them in one record by name. Wide
 * pictures go through scene, which takes a ground, what rises behind its hills and then the things
 * in front; square ones go through badge. Shapes are drawn around their own zero point, so `at`
 * and grove give them a place and a size, in coordinates that count from the top left with y
 * growing downwards. Everything is built once, when the module loads; the faces come last, from
 * those people in BIRCH and QUENDA who have a picture.
 */
import { BIRCH, QUENDA } from '../people';
import { portrait } from './portrait';
import { badge, scene } from './scene';
import {
  acacia,
  at,
  bars,
  basket,
  bicycle,
  bin,
  bird,
  bush,
  cup,
  headphones,
  heather,
  house,
  jar,
  lamp,
  laptop,
  leafTree,
  mangrove,
  mountain,
  palm,
  pine,
  plate,
  reed,
  roundTree,
  sprout,
  stairs,
  tap,
  toolbox,
  tower,
  train,
} from './shapes';

/**
 * Draws one kind of plant at several places. Without a leaf colour, undefined reaches the tree
 * function and its own default applies: grove(leafTree, [80, 400, 1.1], [150, 380, 0.8,
 * '#6ebe47']) gives a tree in leafTree's usual green at (80, 400) and a smaller one in the given
 * green at (150, 380). A place marks roughly the foot of the plant, as these shapes grow upwards
 * from zero. Later places are painted over earlier ones, so the order decides which of two
 * overlapping trees is in front. The pieces are joined with an empty separator, since the default
 * one would put commas between them.
 */
const grove = (
  tree: (leaf?: string) => string,
  ...places: [x: number, y: number, size: number, leaf?: string][]
) => places.map(([x, y, size, leaf]) => at(x, y, size, tree(leaf))).join('');

/**
 * A small skyline to pass to scene as what rises behind the hills. On the meadow, the edge of the
 * back hill dips to about y 307 near these buildings, while they stand at y 330 to 336, so the
 * hill hides their feet and they seem to rise from beyond it. Placed higher than that edge, they
 * would float in the sky. The tallest tower has 6 floors and is 6 * 30 + 12 = 192 high, about 154
 * at size 0.8, so it reaches up to about y 176. The const has to come before PICTURES, which uses
 * it while the module loads.
 */
const TOWN =
  at(560, 330, 0.8, tower('#b9ccd6', 6)) +
  at(616, 330, 0.8, tower('#a9c2cf', 4)) +
  at(668, 332, 0.8, tower('#c7d6de', 5)) +
  at(740, 336, 0.7, house());

/** Every picture of the sample world by its name. */
export const PICTURES: Record<string, string> = {
  // Challenges
  'challenge-greenCommuter': scene(
    'meadow',
    TOWN,
    grove(leafTree, [80, 400, 1.1], [150, 380, 0.8, '#6ebe47']),
    at(380, 440, 1.5, bicycle()),
  ),
  'challenge-climateLunch': scene('room', '', at(400, 390, 1.9, plate()), at(660, 400, 1.2, cup())),
  'challenge-lightsOff': scene(
    'night',
    '',
    at(560, 400, 1.2, house()),
    at(700, 410, 1, house('#e8eef2', '#8a7ebb')),
    at(280, 330, 1.5, lamp()),
  ),
  'challenge-wasteLessFood': scene(
    'mint',
    '',
    at(260, 420, 1.6, jar()),
    at(420, 420, 2, jar()),
    at(590, 420, 1.5, jar()),
  ),
  'challenge-quick-start': scene(
    'meadow',
    '',
    grove(roundTree, [120, 400, 1], [680, 410, 1.2]),
    at(400, 430, 2.4, sprout()),
  ),

  // Articles and things to learn
  bicycle: scene(
    'evening',
    '',
    grove(pine, [90, 400, 1], [170, 390, 0.8], [700, 400, 1.2]),
    at(420, 440, 1.5, bicycle('#0290c9')),
  ),
  train: scene(
    'meadow',
    at(160, 330, 0.9, mountain()),
    grove(roundTree, [690, 390, 1], [90, 400, 0.9]),
    at(420, 440, 1.5, train()),
  ),
  market: scene('mint', '', at(400, 410, 2.1, basket())),
  lunch: scene('sky', '', at(400, 390, 1.9, plate())),
  lamp: scene('room', '', at(400, 310, 1.7, lamp(true))),
  laptop: scene('sky', '', at(400, 410, 2, laptop())),
  podcast: scene('mint', '', at(400, 390, 2.1, headphones())),
  report: scene('room', '', at(400, 430, 2.1, bars())),
  tap: scene('sky', '', at(420, 300, 1.9, tap())),
  repair: scene('mint', '', at(400, 390, 2.1, toolbox())),
  compost: scene('room', '', at(400, 410, 1.9, bin())),
  stairs: scene('sky', '', at(380, 430, 1.7, stairs())),
  coffee: scene('room', '', at(400, 420, 2.4, cup())),
  forest: scene(
    'meadow',
    '',
    grove(pine, [110, 400, 1.2], [210, 380, 1], [300, 400, 1.3], [560, 390, 1.1], [660, 410, 1.4]),
    grove(leafTree, [420, 430, 1.6], [500, 410, 1.1, '#6ebe47']),
  ),
  tutorial: scene(
    'evening',
    '',
    at(230, 430, 1.2, house()),
    grove(leafTree, [480, 430, 1.7], [600, 410, 1.2, '#6ebe47'], [690, 420, 0.9]),
  ),
  invite: scene(
    'meadow',
    '',
    grove(leafTree, [260, 430, 1.2, '#6ebe47'], [400, 440, 1.7], [540, 430, 1.2, '#04b581']),
  ),

  // Planting projects
  'project-MADAGASCAR': scene(
    'coast',
    '',
    grove(mangrove, [190, 380, 1.3], [330, 420, 1.7], [520, 400, 1.5], [660, 370, 1.1]),
  ),
  'project-NEPAL': scene(
    'meadow',
    at(250, 330, 1.2, mountain()) + at(500, 340, 1.5, mountain('#8fafc2')),
    grove(pine, [130, 420, 1.2], [240, 400, 0.9], [580, 420, 1.3], [690, 400, 1]),
  ),
  'project-MOZAMBIQUE': scene(
    'coast',
    '',
    grove(palm, [150, 400, 1.4], [700, 390, 1.1]),
    grove(mangrove, [340, 410, 1.5], [500, 420, 1.6]),
  ),
  'project-KENYA': scene(
    'savanna',
    at(560, 330, 1.2, mountain('#cbb59a')),
    grove(acacia, [220, 400, 1.7], [560, 420, 1.3], [690, 380, 0.8]),
  ),
  'project-HONDURAS': scene(
    'evening',
    '',
    grove(pine, [130, 410, 1.4], [240, 390, 1], [620, 410, 1.5], [710, 390, 1]),
    grove(roundTree, [420, 430, 1.4, '#4fae63']),
  ),
  'project-HAITI': scene(
    'coast',
    at(300, 320, 1, mountain('#8fb9a3')),
    grove(palm, [580, 400, 1.5], [680, 390, 1.1]),
    grove(mangrove, [250, 410, 1.5]),
  ),
  'project-INDONESIA': scene(
    'coast',
    '',
    grove(palm, [120, 390, 1.2], [680, 400, 1.5]),
    grove(mangrove, [300, 420, 1.4], [440, 400, 1.2], [560, 420, 1.5]),
  ),
  'project-NICARAGUA': scene(
    'meadow',
    at(520, 330, 1.2, mountain('#a8bfae')),
    grove(roundTree, [170, 410, 1.5], [640, 410, 1.3]),
    grove(bush, [300, 430, 1.4, '#3f9a5a'], [400, 440, 1.5, '#3f9a5a'], [500, 430, 1.4, '#3f9a5a']),
  ),
  'project-farnham_heath': scene(
    'heath',
    '',
    grove(pine, [120, 390, 1.1], [690, 390, 1.3]),
    grove(heather, [260, 440, 1.5], [360, 455, 1.8, '#c793d8'], [470, 440, 1.6], [570, 455, 1.8, '#9b6fb8']),
  ),
  'project-loch_leven': scene(
    'lake',
    at(260, 330, 1.1, mountain('#b8cdd6')),
    grove(reed, [150, 460, 1.3], [650, 460, 1.5], [700, 450, 1.1]),
    at(430, 170, 1.3, bird()),
  ),
  'project-middleton_lakes': scene(
    'lake',
    '',
    grove(reed, [120, 460, 1.5], [180, 470, 1.2], [560, 470, 1.6], [630, 460, 1.3]),
    grove(roundTree, [720, 330, 0.9]),
    at(330, 150, 1.1, bird()),
    at(410, 190, 0.8, bird()),
  ),
  'project-ruegen_1': scene(
    'coast',
    '',
    grove(roundTree, [170, 360, 1.4], [300, 380, 1.7, '#4fae63'], [620, 370, 1.3]),
    at(480, 150, 1, bird()),
  ),
  'project-ruegen_2': scene(
    'lake',
    '',
    grove(roundTree, [200, 400, 1.6, '#6ebe47'], [340, 420, 1.4], [600, 410, 1.7, '#4fae63']),
    at(480, 140, 0.9, bird()),
  ),

  // Teams
  'team-commuters': badge('#bfe5c9', at(100, 142, 0.85, bicycle())),
  'team-lunch': badge('#fde2b0', at(100, 112, 0.62, plate())),
  'team-otters': badge('#bfe3f2', at(92, 160, 1.2, reed()) + at(124, 66, 0.9, bird())),
  'team-owls': badge('#c9c3e6', at(100, 104, 0.8, lamp(true))),
  'team-watts': badge('#ffe39a', at(100, 142, 0.78, laptop())),
  'team-moss': badge('#cfe8b8', at(72, 150, 0.8, pine()) + at(122, 152, 0.95, pine('#4fae63'))),
  'team-wrens': badge('#d8f0c4', at(100, 104, 1.9, bird('#00a351'))),
  'team-badgers': badge('#cfeaf7', at(100, 150, 1.5, heather())),

  // Companies
  'birch-small': badge('#ffffff', at(100, 172, 0.95, leafTree('#04b581'))),
  'quenda-small': badge('#00a351', at(100, 146, 1.2, sprout())),

  // Figures
  'figure-carbon': badge('#e3f1f8', at(100, 152, 0.95, roundTree())),
  'figure-habitat': badge('#eef4d9', at(100, 150, 1.7, heather())),
  'figure-tree': badge('#dff3e6', at(100, 160, 0.92, leafTree())),
  'figure-jobs': badge('#fdeedd', at(100, 128, 0.72, toolbox())),

  ...Object.fromEntries(
    [...BIRCH, ...QUENDA]
      .filter(({ hasPicture }) => hasPicture)
      .map(({ id, look }, index) => [`face-${id}`, portrait(look, index)]),
  ),
};
