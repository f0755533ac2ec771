import { wren } from './animals';
import { at, box, circle, drawing, ellipse, line, path, soft } from './pen';
import { crown, flower, leafTree, roundTree, sprout } from './plants';
import { cloud } from './scene';

const GOLD = '#f8b84e';
const DARK_GOLD = '#e39a2f';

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

const easel = () =>
  ellipse(0, 2, 40, 5, '#1f4a4a2e') +
  line('M0-74L0-6M-12-74L-30 0M12-74L30 0', '#a8703f', 5) +
  soft(box(-34, -70, 68, 50, 4, '#fff')) +
  line('M-36-18H36', '#8a5f43', 5);

export const CHALLENGE_PICTURES: Record<string, string> = {
  'assets/trophy': drawing(
    32,
    32,
    line('M9 6.2H3.8C3.8 11.5 6 14.4 10.5 15M23 6.2H28.2C28.2 11.5 26 14.4 21.5 15', DARK_GOLD, 2.4),
    path('M14 19H18L19 26H13z', DARK_GOLD),
    soft(path('M7.5 3H24.5V10C24.5 16.5 21 21 16 21S7.5 16.5 7.5 10z', GOLD)),
    soft(box(6.5, 1.5, 19, 3.4, 1.7, '#ffd77f')),
    at(16, 18.4, 0.135, sprout('#fff8e0', '#fff8e0', '#fff8e0')),
    soft(box(9, 25.4, 14, 5.2, 1.6, '#8a5f43')),
  ),
  'assets/dashingAway': drawing(
    24,
    24,
    line('M2.6 6.4H7M1.2 11.8H4.2M2.2 17.2H4', '#8fbdd2', 2.2),
    soft(path('M10.6 20.4A4.5 4.5 0 0 1 9.6 11.5 5.4 5.4 0 0 1 19.4 10 5.2 5.2 0 0 1 18.2 20.4z', '#6fabc8')),
    circle(13.2, 9.8, 1.3, '#ffffff40'),
  ),
  'assets/tree': drawing(
    24,
    24,
    path('M10.2 23.6L10.8 13H13.2L13.8 23.6z', '#8a5f43'),
    at(12.1, 28.4, 0.188, crown('#3fa564')),
  ),
  'assets/biceps': drawing(
    24,
    24,
    soft(
      path(
        'M4.8 5.4C4.6 3 6 1.4 8.2 1.4H11.4C13.4 1.2 14.6 2.6 14.4 4.4L14.2 6.2C14 7.8 12.8 8.6 11.2 8.6 10.6 10 10.4 11.2 10.6 12.4 12.6 9.6 16.4 9.2 19 11.2L21 11.8V21.6C16 22.8 10 23.2 5.6 22 2.2 21 1.2 18.4 1.6 15.4 2 11.4 3.6 8.6 4.8 5.4z',
        '#e0a57e',
      ),
    ),
    line('M8.6 4.4H11.4M8.8 6.6H11.2', '#b97a54', 0.9),
    line('M10.6 12.4C10.4 14 9.6 15 8.4 15.6', '#b97a54', 1),
    soft(path('M18 10L23.4 11.2V22L18 22.9z', '#0290c9')),
    path('M18 10L19.6 10.4V22.6L18 22.9z', '#66cceb'),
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
