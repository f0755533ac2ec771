import { box, circle, drawing, INK, line } from './pen';

/** A sign beside a text. Edges of shapes must lie on whole points, which keeps them sharp. */
const sign = (...shapes: string[]) => drawing(22, 22, ...shapes);
const ring = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${INK}" stroke-width="2"/>`;

/** A sign in a menu. Its lines are thinner, as the text there is smaller. */
const menuSign = (d: string) => drawing(18, 18, line(d, INK, 1.5));

const ROUND = 'M9 1.25a7.75 7.75 0 1 0 .01 0';

const TEETH = 8;
/** The outline of a gear, with four points for each tooth. */
const GEAR = Array.from({ length: TEETH * 4 }, (_, i) => {
  const angle = (Math.floor(i / 4) + [-0.3, -0.18, 0.18, 0.3][i % 4]!) * ((2 * Math.PI) / TEETH);
  const r = [6, 8, 8, 6][i % 4]!;
  return `${(9 + r * Math.sin(angle)).toFixed(2)} ${(9 - r * Math.cos(angle)).toFixed(2)}`;
}).join('L');

/** Small signs beside a line of text, for facts and menus. */
export const KIT_ICONS: Record<string, string> = {
  'assets/buildingType': sign(
    line('M5 20V4a1 1 0 0 1 1-1H16a1 1 0 0 1 1 1V20M2 20H20', INK, 2),
    ...[8, 12].flatMap((x) => [box(x, 6, 2, 2, 0.4, INK), box(x, 10, 2, 2, 0.4, INK)]),
    box(9, 14, 4, 6, 0.6, INK),
  ),
  'assets/pin': sign(
    line('M11 20C7 16 4 12.6 4 9a7 7 0 0 1 14 0C18 12.6 15 16 11 20z', INK, 2),
    circle(11, 9, 2.4, INK),
  ),
  'assets/members': sign(
    ring(8, 7, 3),
    line('M2 19V18a6 5 0 0 1 12 0V19M15 4.2a3 3 0 0 1 0 5.6M17 13.4c2 .7 3 2.3 3 4.6V19', INK, 2),
  ),
  'assets/bullseye': sign(ring(11, 11, 9), ring(11, 11, 5), circle(11, 11, 1.8, INK)),

  'assets/gear': menuSign(`M${GEAR}zM9 6.5a2.5 2.5 0 1 0 .01 0`),
  'assets/questionMark': menuSign(`${ROUND}M6.9 7A2.15 2.15 0 1 1 9.7 9.1C9.2 9.3 9 9.6 9 10.2M9 12.8v.1`),
  'assets/help': menuSign(
    `${ROUND}M9 6a3 3 0 1 0 .01 0M3.5 3.5L6.8 6.8M14.5 3.5L11.2 6.8M3.5 14.5L6.8 11.2M14.5 14.5L11.2 11.2`,
  ),
  'assets/receipt': menuSign(
    'M3.25 1.75H14.75V16.25L12.8 14.9 10.9 16.25 9 14.9 7.1 16.25 5.2 14.9 3.25 16.25zM6.25 5.75H11.75M6.25 9.75H11.75',
  ),
  'assets/door': menuSign(
    'M3.75 16.25V2.75a1 1 0 0 1 1-1H13.25a1 1 0 0 1 1 1V16.25M1.25 16.25H16.75M10.9 9v.4',
  ),
  'assets/cross': menuSign('M3.5 3.5L14.5 14.5M14.5 3.5L3.5 14.5'),
};
