import { box, circle, drawing, INK, line } from './pen';

const sign = (...shapes: string[]) => drawing(22, 22, ...shapes);
const ring = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${INK}" stroke-width="2"/>`;

const menuSign = (...shapes: string[]) => drawing(18, 18, ...shapes);

const TEETH = 8;
/** Its edge goes out to each tooth and back. */
const GEAR = Array.from({ length: TEETH * 4 }, (_, i) => {
  const angle = (Math.floor(i / 4) + [-0.3, -0.18, 0.18, 0.3][i % 4]!) * ((2 * Math.PI) / TEETH);
  const r = [6, 8, 8, 6][i % 4]!;
  return `${(9 + r * Math.sin(angle)).toFixed(2)} ${(9 - r * Math.cos(angle)).toFixed(2)}`;
}).join('L');

const MENU = {
  'assets/gear': menuSign(line(`M${GEAR}z`, INK, 1.8), ring(9, 9, 2.4)),
  'assets/questionMark': menuSign(
    ring(9, 9, 8),
    line('M6.8 7A2.2 2.2 0 1 1 9.6 9.1C9.2 9.3 9 9.6 9 10.2', INK, 1.8),
    circle(9, 12.8, 1.1, INK),
  ),
  'assets/help': menuSign(
    ring(9, 9, 8),
    ring(9, 9, 3),
    line('M3.6 3.6L6.6 6.6M14.4 3.6L11.4 6.6M3.6 14.4L6.6 11.4M14.4 14.4L11.4 11.4', INK, 1.8),
  ),
  'assets/receipt': menuSign(
    line('M3 2H15V16L13 14.6 11 16 9 14.6 7 16 5 14.6 3 16zM6 6H12M6 10H12', INK, 1.8),
  ),
  'assets/door': menuSign(
    line('M4 16V3A1 1 0 0 1 5 2H13A1 1 0 0 1 14 3V16M1 16H17', INK, 2),
    circle(11, 9.4, 1.2, INK),
  ),
  'assets/cross': menuSign(line('M3 3L15 15M15 3L3 15', INK, 2)),
};

/** Small signs beside a line of text. Their edges lie on whole points, which keeps them sharp. */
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

  ...MENU,
};
