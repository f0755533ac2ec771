import { heron, kingfisher } from './birds';
import { bell, card, letter, phone, sparkle } from './notices';
import { at, box, circle, drawing, ellipse, line, path, shadow, soft, turned } from './pen';
import { carrier, digger, planter, waterer } from './people';
import { birch, bush, flower, heather, leafTree, pine, reed, roundTree, sprout, tuft } from './plants';
import { air, cloud, lawn } from './scene';

/** A dotted line behind something that flies. */
const trail = ([x0, y0, x1, y1, x2, y2]: [number, number, number, number, number, number], colour: string) =>
  Array.from({ length: 12 }, (_, i) => {
    const t = i / 11;
    const along = (a: number, b: number, c: number) => a * (1 - t) ** 2 + 2 * b * t * (1 - t) + c * t ** 2;
    return circle(along(x0, x1, x2), along(y0, y1, y2), 1.5 + t * 1.3, colour);
  }).join('');

export const ONBOARDING_PICTURES: Record<string, string> = {
  'assets/checkEmail': drawing(
    300,
    240,
    air('#e0f2f8'),
    at(92, 62, 0.36, cloud()),
    at(242, 152, 0.46, cloud()),
    lawn(),
    at(38, 206, 0.36, leafTree('#8cc152')),
    at(62, 210, 0.5, leafTree('#04b581')),
    at(246, 208, 1, shadow(22), at(0, 0, 0.46, bush('#a5cf5f'))),
    trail([84, 184, 132, 206, 150, 160], '#0290c9'),
    at(164, 112, 0.84, turned(-7, letter())),
    at(58, 88, 0.7, sparkle()),
    at(226, 50, 0.9, sparkle()),
  ),
  'assets/welcomeToSylva': drawing(
    300,
    240,
    air('#e0f4ee'),
    circle(196, 54, 14, '#ffd56b'),
    at(104, 62, 0.34, cloud()),
    at(212, 62, 0.28, cloud()),
    lawn(),
    at(150, 200, 0.92, leafTree('#04b581')),
    at(53, 204, 0.37, digger('4 bald grey sun beard')),
    at(252, 204, 0.37, carrier('2 scarf black rose plain')),
    at(101, 216, 0.37, planter('0 bun red coral glasses')),
    at(205, 216, 0.37, waterer('3 curly black sky plain')),
    at(154, 230, 0.46, flower()),
    at(144, 227, 0.36, flower('#ffd56b')),
    at(24, 218, 0.5, tuft()),
    at(280, 214, 0.5, tuft()),
  ),
  'assets/zelkoraCircle': drawing(
    300,
    240,
    `<clipPath id="round">${circle(150, 120, 114, '#fff')}</clipPath><g clip-path="url(#round)">`,
    circle(150, 120, 114, '#dff5fd'),
    circle(92, 64, 20, '#fff'),
    at(216, 58, 0.42, cloud()),
    path('M20 128C80 96 140 122 190 112S260 104 290 116V240H20z', '#c5eca0'),
    path('M20 150C80 130 150 144 200 134S270 130 290 136V240H20z', '#8bd843'),
    path('M20 174C90 160 210 164 290 170V240H20z', '#4fddec'),
    line('M108 180H132M186 180H206M118 204H142', '#ffffffb0', 3),
    at(80, 186, 0.95, reed()),
    ellipse(80, 188, 32, 5, '#00a351'),
    ellipse(160, 194, 24, 4.5, '#ffffff8c'),
    at(148, 193, 1, heron()),
    at(236, 198, 0.8, heather('#143dc3')),
    at(202, 212, 0.66, heather()),
    path('M20 214C80 200 110 216 160 212S230 186 290 190V240H20z', '#00a351'),
    '</g>',
  ),
  'assets/notifications': drawing(
    300,
    240,
    air('#e0f4ee'),
    at(86, 82, 0.36, cloud()),
    lawn(),
    at(54, 210, 1, shadow(22), at(0, 0, 0.46, bush('#a5cf5f'))),
    at(258, 206, 0.42, leafTree('#8cc152')),
    at(140, 208, 1, shadow(50)),
    at(136, 138, 0.86, turned(9, bell())),
    line(
      'M72 104c-9 13-10 30-4 44M58 98c-12 17-13 39-5 57M204 118c5 13 4 28-4 40M219 114c6 17 5 36-5 51',
      '#0290c9',
      4,
    ),
    at(238, 74, 1, card(96, at(0, 12, 0.26, sprout()))),
  ),
  'assets/quendaNotification': drawing(
    300,
    240,
    air('#dff5fd'),
    lawn('#8bd843'),
    at(84, 206, 1, shadow(30), at(0, 0, 0.96, reed())),
    at(
      150,
      134,
      0.94,
      phone(
        '#143dc3',
        box(-40, -80, 80, 160, 0, '#b8e9f8'),
        circle(20, 0, 9, '#f8b84e'),
        path('M-40 26C-10 6 14 22 40 12V80H-40z', '#c5eca0'),
        path('M-40 40C-14 30 14 42 40 32V80H-40z', '#8bd843'),
        path('M-40 56C-10 48 14 58 40 52V80H-40z', '#4fddec'),
      ),
    ),
    at(126, 40, 0.46, kingfisher()),
    at(176, 104, 1, card(124, at(0, 8, 0.32, heather()))),
    at(216, 214, 1, shadow(38), at(0, 0, 0.86, heather())),
    at(100, 218, 1, shadow(26), at(0, 0, 0.58, heather('#143dc3'))),
  ),
  'assets/trees': drawing(
    240,
    160,
    soft(path('M6 138C16 122 70 118 120 118s104 4 114 20c4 14-54 20-114 20S2 152 6 138z', '#7cc893')),
    at(56, 134, 0.66, pine()),
    at(188, 133, 0.66, birch()),
    at(92, 140, 0.64, leafTree('#04b581')),
    at(142, 142, 0.78, roundTree()),
    at(34, 145, 1, shadow(18), at(0, 0, 0.4, bush())),
    at(210, 145, 1, shadow(18), at(0, 0, 0.38, bush('#a5cf5f'))),
    at(114, 152, 0.5, flower()),
    at(172, 151, 0.5, flower('#ffd56b')),
  ),
};
