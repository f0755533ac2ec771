import { at, box, circle, drawing, INK, line, path, soft } from './pen';
import { sprout } from './plants';

const sign = (...shapes: string[]) => drawing(22, 22, ...shapes);
const ring = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${INK}" stroke-width="2"/>`;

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
  'assets/email': drawing(
    32,
    32,
    at(16, 14, 0.145, sprout()),
    soft(box(2, 11, 28, 19, 3.5, '#0290c9')),
    path('M2 14.5A3.5 3.5 0 0 1 5.5 11H26.5A3.5 3.5 0 0 1 30 14.5L18 23.3a3.4 3.4 0 0 1-4 0z', '#66cceb'),
  ),
};
