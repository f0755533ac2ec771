/*
 * Composes finished SVG pictures, stored under the path that `draw.mts` completes with a density
 * and `.png`. The scenes go through `view`, which opens a clipped group, paints the sky, adds the
 * given things from back to front and closes the group. The small cloud is a plain `drawing`
 * without that window.
 */
import { wren } from './animals';
import { at, box, circle, drawing, ellipse, line, path, soft } from './pen';
import { flower, leafTree, roundTree, sprout } from './plants';
import { cloud } from './scene';

/** A round window on the land. */
const view = (size: number, ...things: string[]) =>
  drawing(
    size,
    size,
    `<clipPath id="view">${circle(size / 2, size / 2, size / 2, '#fff')}</clipPath><g clip-path="url(#view)">`,
    box(0, 0, size, size, 0, '#dff3fa'),
    ...things,
    '</g>',
  );

/**
 * Stands on y = 0, so `at` places its feet. The board reaches from y = -70 to -20.
 */
const easel = () =>
  ellipse(0, 2, 40, 5, '#1f4a4a2e') +
  line('M0-74L0-6M-12-74L-30 0M12-74L30 0', '#a8703f', 5) +
  soft(box(-34, -70, 68, 50, 4, '#fff')) +
  line('M-36-18H36', '#8a5f43', 5);

/**
 * The scenes share the clip id `view` although their sizes differ, so two of them in one document
 * would both use the first window. `draw.mts` loads one drawing at a time. In `notPublished` the
 * plant is drawn in coordinates of the picture, not of the easel: with its feet at y = 104 the
 * board covers 34 to 84, and the plant 41 to 80. Whoever moves the easel must move the plant too.
 */
export const CHALLENGE_PICTURES: Record<string, string> = {
  'assets/dashingAway': drawing(
    24,
    24,
    line('M2.6 6.4H7M1.2 11.8H4.2M2.2 17.2H4', '#8fbdd2', 2.2),
    soft(path('M10.6 20.4A4.5 4.5 0 0 1 9.6 11.5 5.4 5.4 0 0 1 19.4 10 5.2 5.2 0 0 1 18.2 20.4z', '#6fabc8')),
    circle(13.2, 9.8, 1.3, '#ffffff40'),
  ),
  'assets/questionInBubble': view(
    200,
    path('M0 140C50 118 120 130 200 114V200H0z', '#bfe5c6'),
    path('M0 158C60 140 130 156 200 148V200H0z', '#7cc893'),
    at(64, 139, 0.54, wren()),
    soft(
      path(
        'M92 18H142C158 18 168 28 168 44V72C168 88 158 98 142 98H130L112 114C114 108 114 102 112 98H92C76 98 66 88 66 72V44C66 28 76 18 92 18z',
        '#fff',
      ),
    ),
    line('M101 46C101 26 134 26 133 47 132 60 117 58 117 70', '#04b581', 9),
    circle(117, 84, 5.4, '#04b581'),
  ),
  'assets/challengeOverviewDefault': view(
    200,
    circle(46, 48, 17, '#ffd56b'),
    at(168, 86, 0.3, cloud()),
    path('M0 120C50 90 100 130 200 92V200H0z', '#bfe5c6'),
    path('M-10 172C40 152 66 84 104 84S166 146 210 160V210H-10z', '#7cc893'),
    path(
      'M60 204C50 176 128 160 116 138 106 122 84 112 102 86H107C96 112 126 118 138 136 152 162 90 176 112 204z',
      '#f6e3bd',
    ),
    line('M104 88V28', '#8a5f43', 4),
    soft(path('M105 28C120 20 130 36 150 28V58C130 66 120 50 105 58z', '#f2785c')),
    at(127, 55, 0.24, sprout('#fff', '#fff', '#fff')),
    at(38, 164, 0.4, leafTree('#04b581')),
    at(170, 160, 0.34, roundTree()),
    at(52, 186, 0.7, flower()),
    at(150, 184, 0.7, flower('#ffd56b')),
  ),
  'assets/notPublished': view(
    120,
    circle(28, 30, 10, '#ffd56b'),
    path('M0 72C30 56 70 80 120 56V120H0z', '#bfe5c6'),
    path('M0 92C40 78 80 90 120 84V120H0z', '#7cc893'),
    at(60, 104, 1, easel()),
    line(
      'M60 80C61 72 59 66 60 59M60 61C45 62 39 53 40 42 52 41 61 49 60 61M60 68C60 55 67 48 81 50 81 62 73 69 60 68',
      '#9fb4be',
      2,
    ),
  ),
};
