import { kingfisher } from './birds';
import { KIT_FIGURES } from './kit-figures';
import { KIT_ICONS } from './kit-icons';
import { at, box, circle, drawing, line, path, soft, turned } from './pen';
import { flower, heather, leafTree, reed, sprout } from './plants';
import { bust, type Look } from './portrait';
import { SIGNS } from './signs';

/** Somebody who looks at a phone, which hides the shoulders. */
const reader = (look: Look, tilt: number) =>
  `<svg x="-100" y="-150" width="200" height="200" viewBox="0 0 200 200">${bust(look)}</svg>` +
  turned(
    tilt,
    soft(box(-18, -16, 36, 56, 8, '#2b3a42')),
    box(-14, -11, 28, 46, 4, '#e9fbf3'),
    at(0, 24, 0.3, sprout()),
  );

/** A round picture for a team or a person who has none yet. */
const place = (sky: string, light: string, back: string, front: string, ...things: string[]) =>
  drawing(
    128,
    128,
    box(0, 0, 128, 128, 0, sky),
    circle(90, 40, 15, light),
    path('M0 78C30 58 60 66 84 76S116 78 128 70V128H0z', back),
    path('M0 96C40 82 84 92 128 100V128H0z', front),
    ...things,
  );

type Colours = [sky: string, light: string, back: string, middle: string, front: string];

/** A round piece of land for a notice; the tallest thing on it rises above its edge. */
const land = ([sky, light, back, middle, front]: Colours, ...things: string[]) =>
  drawing(
    160,
    160,
    circle(80, 86, 72, sky),
    circle(48, 50, 14, light),
    `<clipPath id="land"><path d="M8 0H152V86A72 72 0 0 1 8 86z"/></clipPath><g clip-path="url(#land)">`,
    path('M0 104C40 84 90 110 160 82V160H0z', back),
    path('M0 124C50 106 110 110 160 122V160H0z', middle),
    ...things,
    path('M0 132C50 140 100 120 160 134V160H0z', front),
    '</g>',
  );

/** What the app itself shows, each as wide as on the screen. */
export const KIT_PICTURES: Record<string, string> = {
  ...KIT_ICONS,
  ...KIT_FIGURES,
  'assets/streak': drawing(12, 8, line('M1.4 4.2L4.6 7 10.6 1', '#fff', 1.9)),
  // Drawn in black, because the app gives it another colour each time.
  'assets/information': drawing(
    24,
    24,
    `<circle cx="12" cy="12" r="10" fill="none" stroke="#000" stroke-width="2"/>`,
    circle(12, 7.4, 1.4, '#000'),
    line('M12 11.4V17', '#000', 2.2),
  ),
  'assets/peopleOnTheirPhones': drawing(
    180,
    180,
    box(0, 0, 180, 180, 0, '#dff3e6'),
    at(50, 143, 0.75, reader('3 curly black sun plain', 10)),
    at(130, 143, 0.75, reader('1 bob chestnut teal glasses', -10)),
  ),
  'assets/profileImage': place(
    '#dff3fa',
    '#ffd56b',
    '#bfe5c6',
    '#66bd82',
    at(40, 92, 0.42, leafTree('#8cc152')),
    at(72, 98, 0.56, leafTree('#04b581')),
  ),
  'assets/quendaProfileImage': place(
    '#dfe6fa',
    '#f8b84e',
    '#c5eca0',
    '#8bd843',
    at(38, 106, 0.62, heather()),
    at(82, 108, 0.8, heather('#143dc3')),
  ),
  'assets/treeGrow': land(
    ['#dff3fa', '#ffd56b', '#bfe5c6', '#7cc893', '#58b277'],
    at(32, 126, 0.3, sprout()),
    at(64, 124, 0.42, leafTree('#8cc152')),
    at(110, 124, 0.78, leafTree('#04b581')),
    at(85, 136, 0.56, flower()),
    at(135, 134, 0.48, flower('#ffd56b')),
  ),
  'assets/treeGrowQuenda': land(
    ['#dfe6fa', '#f8b84e', '#c5eca0', '#8bd843', '#56b3d3'],
    at(35, 135, 0.4, heather()),
    at(70, 134, 0.66, heather('#143dc3')),
    at(115, 134, 0.76, reed()),
    at(106, 34, 0.46, kingfisher()),
  ),
  'tokens/loremPic': SIGNS['team-otters']!,
};
