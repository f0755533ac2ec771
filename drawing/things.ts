/*
 * Draws single objects as pieces of SVG text, without an `svg` element around them, so that a
 * caller can place and scale them with `at`. Each has its own origin, and `y` grows downwards, so
 * parts above the origin have a negative `y`. The pieces are joined with `+` in painting order:
 * what comes later covers what came before, and many shapes rely on this to hide a loose end.
 * Small helpers such as `wheel`, `pane`, `tomato`, `carrot` and `shirt` draw parts that are
 * repeated.
 */
import { at, box, circle, ellipse, INK, line, path, shadow, soft, turned } from './pen';
import { bush, flower, sprout } from './plants';

/**
 * The snow follows the edges of the rock, so a changed peak has to be changed in both paths. On
 * the left slope of the high peak, from -44 -100 to 0 -176, x -28 lies at about -128, which is
 * where the snow begins.
 */
export const mountain = (rock = '#9db8c9') =>
  soft(path('M-190 0L-70-118-44-100 0-176 52-96 74-112 180 0z', rock)) +
  path('M-28-128L0-176 36-120 22-126 10-114-4-126-14-118z', '#fff') +
  path('M-84-104L-70-118-52-105-62-98-70-104z', '#fff');

/**
 * The chimney is drawn first, so that the roof covers its lower end and only the top stands out.
 */
export const house = (wall = '#fff4e0', roof = '#e0775c', glass = '#8ccbe6') =>
  shadow(60) +
  box(22, -104, 14, 34, 2, '#c98d6b') +
  soft(box(-46, -64, 92, 66, 4, wall)) +
  soft(path('M-62-58c-4 0-5-4-2-7L-5-106c3-2 7-2 10 0l59 41c3 3 2 7-2 7z', roof)) +
  path('M-12 2v-30a12 12 0 0 1 24 0V2z', '#8a5a3b') +
  box(-38, -46, 18, 18, 3, glass) +
  box(20, -46, 18, 18, 3, glass);

/**
 * With 5 floors the wall is 5 * 30 + 14 = 164 high and ends at 0, and the rows of windows start at
 * -150, -120, -90, -60 and -30. A window is lit where `(i + x) % 4` is zero. On the left, -17 + 1
 * = -16 lights the second row from the top; on the right, 5 + 3 = 8 lights the fourth. The
 * remainder may be negative, which does no harm, as it is only compared with zero.
 */
export const tower = (fill = '#b9ccd6', floors = 5) =>
  soft(box(-28, -floors * 30 - 14, 56, floors * 30 + 14, 5, fill)) +
  Array.from({ length: floors }, (_, i) =>
    [-17, 5]
      .map((x) => box(x, -floors * 30 + i * 30, 12, 16, 2, (i + x) % 4 ? '#ffffff8c' : '#ffe9a8'))
      .join(''),
  ).join('');

/**
 * Each line crosses the whole wheel, so six of them make twelve spokes. An angle of 180 would
 * repeat the first line.
 */
const spokes = [0, 30, 60, 90, 120, 150]
  .map((angle) => turned(angle, line('M-28 0H28', '#2b3a4233', 1.6)))
  .join('');
/**
 * The hub is at -36, and the tyre reaches 34 plus half its stroke, 3.25, so it touches the ground
 * at about 0.
 */
const wheel = (x: number) =>
  at(
    x,
    -36,
    1,
    `<circle r="34" fill="#ffffff2b" stroke="${INK}" stroke-width="6.5"/><circle r="29" fill="none" stroke="#ffffff8c" stroke-width="2"/>`,
    spokes,
    circle(0, 0, 5, INK),
  );

/**
 * The frame and the fork end at the hubs, -62 -36 and 62 -36, so the wheels cannot move without
 * them. Scales multiply inside the basket: a flower at 1.2 within 0.5 is drawn at 0.6. The basket
 * itself comes after the plants and hides their lower part.
 */
export const bicycle = (frame = '#00a078') =>
  ellipse(0, 0, 104, 9, '#1f4a4a2e') +
  wheel(-62) +
  wheel(62) +
  line('M-62-36L-26-94H36L-4-36H-62', frame, 8) +
  line('M-4-36L-32-110M62-36L32-112', frame, 8) +
  line('M32-112l-6-14h20', INK, 6) +
  path('M-50-116c0-6 6-8 16-8s20 2 20 7-10 6-18 6-18 2-18-5z', '#8a5a3b') +
  circle(-4, -36, 11, INK) +
  line('M-4-36l10 16M0-20h12', INK, 5) +
  at(
    70,
    -112,
    0.5,
    bush(),
    at(-20, -30, 1.2, flower('#f9a487')),
    at(12, -36, 1.2, flower('#fff')),
    at(34, -26, 1.1, flower('#ffd56b')),
  ) +
  soft(path('M44-114h54l-6 30c-1 3-3 4-6 4H56c-3 0-5-1-6-4z', '#d19a66')) +
  line('M48-104H94M50-94H92', '#a8703f', 2.5);

const pane = (x: number) =>
  box(x, -88, 42, 30, 7, '#e8f7fc') + path(`M${x + 8}-88h12l-12 30h-8v-12z`, '#ffffffb0');

/**
 * `map` also hands `pane` an index, which it ignores; a second parameter there would receive it.
 * The windows are 42 wide and 52 apart, so the last one ends at 72, before the driver's window at
 * 92.
 */
export const train = (body = '#0290c9') =>
  box(-260, -14, 560, 6, 3, '#5f7f78') +
  ellipse(0, 2, 210, 9, '#1f4a4a2e') +
  soft(path('M-196-20v-70c0-12 8-18 20-18H120c50 0 78 40 84 74 2 10-4 14-14 14z', body)) +
  path('M-196-46H200c3 6 5 12 5 18H-196z', '#fff') +
  [-178, -126, -74, -22, 30].map(pane).join('') +
  path('M92-90h24c30 0 48 16 60 34H98c-4 0-6-2-6-6z', '#e8f7fc') +
  [-150, -104, 70, 116].map((x) => circle(x, -16, 14, INK) + circle(x, -16, 5, '#90a4ae')).join('') +
  line('M-60-108l14-22h26l14 22', INK, 4);

const tomato = (x: number, y: number, r = 13) =>
  soft(circle(x, y, r, '#ee6a50')) + path(`M${x - 6} ${y - r}l6 5 6-5-3 7h-6z`, '#3f9a5a');
/**
 * The carrot is turned about its own origin first and moved afterwards. The other way round, the
 * turn would swing it away from `x` and `y`.
 */
const carrot = (x: number, y: number, angle: number) =>
  at(
    x,
    y,
    1,
    turned(
      angle,
      soft(path('M-8-16c6-6 10-6 16 0l-6 34c-1 4-3 4-4 0z', '#f8964e')),
      path('M-6-18c-6-8-4-14 0-14s4 6 6 12c2-8 4-14 8-12s0 10-6 14z', '#6ebe47'),
    ),
  );

/**
 * The bowl is painted after the food, and its rim at -16 cuts off whatever hangs lower. A tomato
 * at -22 with radius 13 would reach -9, so its lowest part disappears.
 */
export const bowl = (fill = '#fff') =>
  ellipse(0, 12, 96, 12, '#5b3a2633') +
  soft(bush('#5fb574')) +
  at(-44, 4, 0.8, bush('#8cc152')) +
  at(46, 4, 0.8, bush('#3f9a5a')) +
  tomato(-52, -22) +
  tomato(26, -34) +
  carrot(-10, -40, 24) +
  carrot(62, -30, -28) +
  soft(ellipse(-26, -26, 12, 9, '#ffe39a')) +
  circle(52, -18, 8, '#b083c9') +
  soft(path('M-104-16h208c0 22-28 46-56 50h-96c-28-4-56-28-56-50z', fill)) +
  line('M-88-4H-40', '#ffffffa0', 4);

/**
 * The handle is a thick line in the colour of the cup. It is drawn before the body, which covers
 * both of its ends.
 */
export const cup = (fill = '#fff') =>
  ellipse(0, 4, 62, 8, '#5b3a2633') +
  line('M44-58c36-6 34 40-4 38', fill, 11) +
  soft(path('M-50-76H50l-9 68c-1 8-6 12-13 12h-56c-7 0-12-4-13-12z', fill)) +
  ellipse(0, -76, 50, 9, '#8a5f43') +
  at(0, -16, 0.46, sprout()) +
  line('M-18-96c-12-14 12-22 0-38M14-96c-12-14 12-22 0-38', '#ffffffcc', 6);

/**
 * The beam is filled from `url(#beam)`, so the picture that holds a lit lamp has to supply that
 * id. A lamp that is off leaves out both the beam and the bulb.
 */
export const lamp = (isOn = true) =>
  (isOn ? path('M-44-70L-150 150H150L44-70z', 'url(#beam)') : '') +
  line('M0-260V-120', INK, 5) +
  (isOn ? circle(0, -66, 20, '#fff6d0') : '') +
  soft(path('M-60-70c2-34 26-56 60-56s58 22 60 56c0 4-4 4-60 4s-60 0-60-4z', '#0290c9')) +
  box(-10, -136, 20, 14, 4, INK);

export const laptop = () =>
  ellipse(0, 10, 140, 9, '#5b3a2633') +
  soft(box(-104, -136, 208, 138, 12, INK)) +
  box(-94, -126, 188, 116, 5, '#e3f5ee') +
  soft(box(-34, -98, 68, 48, 6, '#fff')) +
  line('M-30-94L0-70 30-94', '#04b581', 5) +
  circle(38, -100, 12, '#ee6a50') +
  line('M-60-32H60M-40-20H40', '#a7dfc2', 6) +
  soft(path('M-132 0H132c0 8-6 12-14 12h-236c-8 0-14-4-14-12z', '#b4c3cb'));

export const microphone = () =>
  ellipse(0, 4, 60, 8, '#5b3a2633') +
  box(-44, -8, 88, 12, 6, INK) +
  line('M0-8V-54M-44-110c0 72 88 72 88 0', INK, 8) +
  soft(box(-30, -174, 60, 104, 30, '#04b581')) +
  [-146, -130, -114, -98].map((y) => line(`M-18 ${y}H18`, '#ffffff73', 4)).join('') +
  at(64, 0, 0.9, sprout()) +
  line(
    'M-76-138c-10 16-10 36 0 52M76-138c10 16 10 36 0 52M-96-152c-18 26-18 54 0 80M96-152c18 26 18 54 0 80',
    '#04b58199',
    5,
  );

const COLUMNS = ['#bfe5c9', '#8fd3a4', '#4fae63', '#00805b'];

/**
 * Each column starts 26 higher than the one before and is 26 taller, so all of them end at -14.
 * The last one covers x 54 to 88 and begins at -122, so the sprout at 71 stands on its middle. A
 * fifth colour would give a column from 104 to 138, beyond the card's edge at 128.
 */
export const bars = () =>
  soft(box(-128, -196, 256, 200, 14, '#fff')) +
  line('M-104-44H104M-104-84H104M-104-124H104', '#e6efe8', 3) +
  COLUMNS.map((colour, i) => soft(box(-96 + i * 50, -44 - i * 26, 34, 30 + i * 26, 7, colour))).join('') +
  at(71, -122, 0.56, sprout()) +
  line('M-104-172H-20', '#43525b', 8) +
  line('M-104-154H-50', '#c3ced3', 6);

const shirt = (x: number, fill: string) =>
  at(
    x,
    0,
    1,
    soft(
      path(
        'M-20-2h12c4 8 12 8 16 0h12l26 22-14 16-12-8v56c0 3-2 4-4 4h-36c-2 0-4-1-4-4V28l-12 8-14-16z',
        fill,
      ),
    ),
    box(-14, -8, 5, 13, 2, '#8a5a3b'),
    box(10, -8, 5, 13, 2, '#8a5a3b'),
  );

/**
 * The heights follow the sagging cord, which is at about -8 where x is -196 and at 1 in the
 * middle. Whoever changes the curve has to move the clothes too. The shirts are given x 0 because
 * the outer `at` places them; an x inside it would be scaled by 1.25.
 */
export const washing = () =>
  line('M-300 130V-30M300 130V-30', '#8a5f43', 10) +
  line('M-300-20Q0 22 300-20', '#ffffffd9', 4) +
  at(-196, -8, 1.25, shirt(0, '#f2785c')) +
  at(-84, 0, 1.25, shirt(0, '#fff')) +
  at(30, 1, 1.25, shirt(0, '#66cceb')) +
  at(128, -2, 1, soft(path('M-4 2h88l-6 96H2z', '#ffe39a')), line('M6 30H78M5 52H77', '#f8b84e', 4)) +
  at(248, -12, 1, soft(path('M-18 0h22v46l18 22c4 8-8 18-16 10l-24-28z', '#8a7ebb')));

/**
 * The upright strips end at 0.8 of their upper x, for example from 60 to 48, because the basket
 * narrows from 98 to 78 in the same proportion.
 */
export const basket = () =>
  ellipse(0, 32, 110, 11, '#5b3a2633') +
  line('M-74-48c0-96 148-96 148 0', '#a8703f', 10) +
  at(-56, -40, 1, turned(-16, soft(path('M-14 10c-4-40 0-60 14-78 14 18 18 38 14 78z', '#8cc152')))) +
  soft(circle(-24, -60, 27, '#ee6a50') + circle(24, -64, 28, '#f8b84e')) +
  carrot(60, -58, 20) +
  carrot(78, -50, 38) +
  line('M-24-86l4-10M24-92l3-10', '#6b4630', 4) +
  soft(path('M-98-52H98L78 22c-2 8-7 12-15 12H-63c-8 0-13-4-15-12z', '#d19a66')) +
  line('M-90-30H90M-84-8H84M-79 14H79', '#b37c4a', 5) +
  [-60, -20, 20, 60].map((x) => line(`M${x}-48L${x * 0.8} 30`, '#b37c4a66', 4)).join('');

export const toolbox = () =>
  ellipse(0, 28, 110, 10, '#5b3a2633') +
  at(
    -50,
    -56,
    1,
    turned(-14, soft(box(-7, -70, 14, 70, 4, '#8a5f43')), soft(box(-22, -88, 44, 22, 5, '#90a4ae'))),
  ) +
  at(44, -56, 1, turned(16, soft(box(-8, -58, 16, 40, 7, '#04b581')), box(-3, -92, 6, 36, 2, '#90a4ae'))) +
  at(4, -52, 0.86, sprout()) +
  soft(box(-100, -60, 200, 88, 14, '#f89944')) +
  box(-100, -32, 200, 10, 0, '#d67a27') +
  soft(box(-16, -42, 32, 30, 6, '#ffe9c9'));

/** Tomatoes on a roof. */
export const garden = () =>
  ellipse(0, 26, 170, 11, '#1f4a4a2e') +
  [-110, -36, 40, 114]
    .map((x, i) =>
      at(
        x,
        -34,
        1,
        line('M0 0V-112', '#a8703f', 5),
        at(0, -20, 0.66, bush()),
        at(0, -58, 0.54, bush('#3f9a5a')),
        at(0, -88, 0.4, bush()),
        tomato(-14, -34, 11),
        tomato(15, -56, 10 + (i % 2)),
        tomato(-9, -78, 9),
      ),
    )
    .join('') +
  soft(box(-164, -42, 328, 68, 8, '#c98d5b')) +
  line('M-160-20H160M-160 4H160', '#a8703f', 4);

/**
 * Here `pieces` is the list of shapes passed in, and hides the function of the same name below.
 * They are drawn over the filling but under the lid and the gleam.
 */
export const jar = (fill: string, ...pieces: string[]) =>
  ellipse(0, 18, 50, 7, '#5b3a2633') +
  soft(box(-48, -98, 96, 116, 20, '#e8f7fcd9')) +
  soft(path('M-42-50h84v46a16 16 0 0 1-16 16h-52a16 16 0 0 1-16-16z', fill)) +
  pieces.join('') +
  soft(box(-42, -116, 84, 22, 7, '#8a5a3b')) +
  line('M-34-80v50', '#ffffffc0', 6);

export const pieces = (one: string, other: string) =>
  [
    circle(-20, -32, 11, one),
    circle(10, -24, 12, other),
    circle(26, -42, 9, one),
    circle(-10, -6, 10, other),
  ].join('');

export const bulb = () =>
  path('M-50-34a50 50 0 0 1 100 0c0 28-22 36-26 62h-48c-4-26-26-34-26-62z', '#fffdf0') +
  line('M-50-34a50 50 0 0 1 100 0c0 28-22 36-26 62h-48c-4-26-26-34-26-62z', '#f8b84e', 6) +
  at(0, 24, 0.74, sprout()) +
  soft(box(-26, 30, 52, 28, 8, '#7f929c')) +
  line('M-20 40H20M-20 49H20', '#5f727c', 4);

export const spade = () =>
  line('M0-96V-6', '#a8703f', 11) +
  line('M-20-104h40', INK, 11) +
  soft(path('M-30-14h60v30c0 22-14 38-30 48-16-10-30-26-30-48z', '#90a4ae'));

export const bird = (fill = INK) =>
  path('M-34-4C-24-26-8-24 0-6 8-24 24-26 34-4 22-14 10-10 0 6-10-10-22-14-34-4z', fill);

/**
 * The beak comes before the head, which covers its root.
 */
export const goose = () =>
  ellipse(0, 16, 66, 5, '#ffffff8c') +
  line('M34-6C52-22 30-44 40-62', '#8d7b6b', 15) +
  soft(path('M-72-22c16 8 34-10 62-10 32 0 52 10 54 24 0 16-24 24-54 24-34 0-56-12-62-38z', '#a8978a')) +
  path('M-44-10c18-16 48-16 66-2-10 18-46 20-66 2z', '#8d7b6b') +
  line('M-32-4C-16 4 0 4 14-4', '#c9bcb0', 3) +
  path('M52-70l20 8-19 6z', '#f2936a') +
  soft(ellipse(43, -64, 14, 11, '#6f5f52')) +
  circle(47, -67, 2.6, '#fff');
