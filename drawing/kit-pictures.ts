import { at, box, circle, drawing, line, path, soft, turned } from './pen';
import { heather, leafTree, sprout } from './plants';
import { type Look, portrait } from './portrait';
import { SIGNS } from './signs';

/** Somebody who looks at a phone, which hides the shoulders. */
const reader = (look: Look, tilt: number) =>
  `<svg x="-100" y="-150" width="200" height="200" viewBox="0 0 200 200">${portrait(look, 0).replace(/<path d="M0 0h200v200H0z"[^>]*>/, '')}</svg>` +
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

/** What the app itself shows, each as wide as on the screen. */
export const KIT_PICTURES: Record<string, string> = {
  'assets/streak': drawing(12, 8, line('M1.4 4.2L4.6 7 10.6 1', '#fff', 1.9)),
  // The colour comes when it is shown.
  'assets/information': drawing(
    24,
    24,
    `<circle cx="12" cy="12" r="10" fill="none" stroke="#000" stroke-width="2"/>`,
    circle(12, 7.4, 1.4, '#000'),
    line('M12 11.4V17', '#000', 2.2),
  ),
  'assets/seedling': drawing(32, 32, at(16, 30, 0.31, sprout())),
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
  'tokens/loremPic': SIGNS['team-otters']!,
};
