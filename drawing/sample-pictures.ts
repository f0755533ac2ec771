import { ALDER, BIRCH, QUENDA } from '../local-cloud/sample/people';
import { at } from './pen';
import { acacia, birch, heather, leafTree, mangrove, palm, pine, reed, roundTree, sprout } from './plants';
import { COFFEE_FARM } from './coffee-farm';
import { portrait } from './portrait';
import { disc, room, scene } from './scene';
import { SIGNS } from './signs';
import {
  bars,
  basket,
  bicycle,
  bird,
  bowl,
  cup,
  garden,
  goose,
  house,
  jar,
  lamp,
  laptop,
  microphone,
  mountain,
  pieces,
  toolbox,
  tower,
  train,
  washing,
} from './things';

const grove = (
  tree: (leaf?: string) => string,
  ...places: [x: number, y: number, size: number, leaf?: string][]
) => places.map(([x, y, size, leaf]) => at(x, y, size, tree(leaf))).join('');

const town =
  at(540, 300, 0.8, tower('#b9ccd6', 6)) +
  at(592, 300, 0.8, tower('#a3bccb', 4)) +
  at(644, 300, 0.8, tower('#c7d6de', 5));

const leftovers = (middle: number, size: number) =>
  room(
    'mint',
    at(
      middle,
      438,
      size,
      at(-66, -9, 0.77, jar('#f8c46b', pieces('#ee6a50', '#fff3b8'))),
      at(68, -7, 0.82, jar('#b7dd8a', pieces('#4fae63', '#fff'))),
      jar('#f2a07a', pieces('#f8964e', '#8cc152')),
    ),
  );

const CHALLENGES = {
  'challenge-greenCommuter': disc(
    scene(
      'meadow',
      town,
      grove(leafTree, [332, 398, 1.1], [394, 384, 0.8, '#8cc152']),
      at(506, 430, 1.3, bicycle()),
    ),
  ),
  'challenge-climateLunch': disc(room('cream', at(500, 150, 1, lamp()), at(500, 412, 1.5, bowl()))),
  'challenge-lightsOff': disc(
    scene(
      'night',
      '',
      at(394, 400, 1.1, house('#a9bbc9', '#5c6f96', '#3d566b')),
      at(582, 406, 1.3, house('#ffe9b8', '#c9735f', '#ffc94d')),
      grove(pine, [488, 398, 0.8, '#1f5a5c'], [680, 404, 1, '#1f5a5c']),
    ),
  ),
  'challenge-wasteLessFood': disc(leftovers(500, 1.6)),
  'challenge-quick-start': disc(
    scene('meadow', '', grove(roundTree, [330, 390, 1], [680, 400, 1.1]), at(500, 430, 2.4, sprout())),
  ),
};

const ARTICLES = {
  bicycle: scene(
    'evening',
    '',
    grove(pine, [96, 404, 1.2], [176, 390, 0.9], [706, 410, 1.4]),
    at(420, 450, 1.45, bicycle('#0290c9')),
  ),
  train: scene(
    'meadow',
    at(190, 300, 1, mountain()) + at(420, 310, 0.8, mountain('#b3c8d3')),
    grove(roundTree, [700, 390, 1], [70, 396, 1.1]),
    at(400, 446, 1.45, train()),
  ),
  market: room('mint', at(420, 408, 1.8, basket())),
  lunch: room('sky', at(360, 424, 1.7, bowl('#ffd98f')), at(582, 430, 0.95, cup())),
  lamp: room('cream', at(410, 250, 1.25, lamp()), at(410, 420, 0.9, laptop())),
  laptop: room('rose', at(420, 418, 1.75, laptop())),
  podcast: room('sky', at(410, 430, 1.75, microphone())),
  leftovers: leftovers(428, 1.95),
  report: room('mint', at(420, 424, 1.55, bars())),
  washing: scene('meadow', '', grove(birch, [730, 410, 1.1]), at(400, 260, 1.12, washing())),
  repair: room('sky', at(420, 412, 1.7, toolbox())),
  garden: scene('meadow', town, at(400, 436, 1.7, garden())),
  coffee: room('rose', at(410, 430, 1.85, cup())),
  forest: scene(
    'meadow',
    '',
    grove(pine, [80, 396, 1.2], [170, 384, 1], [640, 396, 1.2], [730, 410, 1.5]),
    grove(birch, [270, 414, 1.2], [560, 420, 1.3, '#6ebe47']),
    grove(roundTree, [410, 436, 1.7]),
  ),
  tutorial: scene(
    'evening',
    '',
    at(230, 424, 1.35, house()),
    grove(leafTree, [470, 436, 1.7], [590, 418, 1.2, '#8cc152'], [686, 424, 0.9]),
  ),
  invite: scene(
    'meadow',
    '',
    grove(leafTree, [250, 418, 1.2, '#8cc152'], [400, 440, 1.8], [550, 420, 1.2, '#04b581']),
  ),
};

const PROJECTS = {
  'project-MADAGASCAR': scene(
    'coast',
    '',
    grove(mangrove, [120, 384, 1.2], [690, 396, 1.3], [300, 430, 1.75], [508, 426, 1.5]),
  ),
  'project-NEPAL': scene(
    'meadow',
    at(200, 310, 1.3, mountain('#aac3d1')) + at(470, 320, 1.7, mountain('#8fafc2')),
    grove(pine, [110, 410, 1.3], [200, 394, 0.9], [600, 410, 1.4], [704, 400, 1]),
  ),
  'project-MOZAMBIQUE': scene(
    'coast',
    '',
    grove(palm, [150, 424, 1.5], [706, 414, 1.2]),
    grove(mangrove, [350, 416, 1.5], [520, 434, 1.7]),
  ),
  'project-KENYA': scene(
    'savanna',
    at(520, 314, 1.4, mountain('#cbb59a')),
    grove(acacia, [610, 412, 1.1], [718, 392, 0.7], [240, 436, 2]),
  ),
  'project-HONDURAS': scene(
    'evening',
    '',
    grove(pine, [120, 410, 1.4], [220, 394, 1], [620, 412, 1.6], [720, 400, 1.1]),
    grove(roundTree, [400, 440, 1.6, '#4fae63']),
  ),
  'project-HAITI': scene(
    'coast',
    at(330, 310, 1.1, mountain('#9cc4a6')),
    grove(mangrove, [260, 430, 1.6]),
    grove(palm, [560, 430, 1.6], [690, 416, 1.2]),
  ),
  'project-INDONESIA': scene(
    'coast',
    '',
    grove(palm, [110, 416, 1.3], [660, 430, 1.6]),
    grove(mangrove, [250, 394, 1.2], [400, 436, 1.75], [540, 410, 1.2]),
  ),
  'project-NICARAGUA': COFFEE_FARM,
  'project-farnham_heath': scene(
    'heath',
    '',
    grove(pine, [110, 390, 1.2], [180, 384, 0.8], [700, 396, 1.4]),
    grove(
      heather,
      [270, 432, 1.5],
      [390, 452, 2, '#c57bd0'],
      [520, 436, 1.6],
      [630, 460, 1.8, '#a566bb'],
      [130, 466, 1.7],
    ),
  ),
  'project-loch_leven': scene(
    'lake',
    at(240, 290, 1.2, mountain('#b8cdd6')),
    at(330, 380, 0.9, goose()),
    at(510, 364, 0.66, goose()),
    grove(reed, [110, 470, 1.4], [690, 480, 1.7], [746, 470, 1.2]),
  ),
  'project-middleton_lakes': scene(
    'lake',
    '',
    grove(roundTree, [660, 344, 0.9], [120, 340, 0.7]),
    grove(reed, [120, 480, 1.7], [200, 484, 1.2], [590, 490, 1.5]),
    at(350, 150, 1.3, bird()),
    at(440, 196, 0.9, bird()),
    at(410, 386, 0.8, goose()),
  ),
  'project-ruegen_1': scene(
    'coast',
    '',
    grove(roundTree, [190, 424, 1.7, '#5fb574'], [330, 440, 1.4], [640, 430, 1.8, '#8cc152']),
    at(470, 160, 1.2, bird()),
    at(530, 200, 0.8, bird()),
  ),
  'project-ruegen_2': scene(
    'lake',
    '',
    grove(birch, [180, 440, 1.3], [270, 430, 1, '#6ebe47'], [640, 440, 1.4]),
    at(420, 380, 0.8, goose()),
  ),
};

/** Every picture of the sample world by its name. */
export const PICTURES: Record<string, string> = {
  ...CHALLENGES,
  ...ARTICLES,
  ...PROJECTS,
  ...SIGNS,
  ...Object.fromEntries(
    [...BIRCH, ...QUENDA, ...ALDER]
      .filter(({ hasPicture }) => hasPicture)
      .map(({ id, look }, index) => [`face-${id}`, portrait(look, index)]),
  ),
};
