/*
 * Draws animals as strings of SVG markup joined with `+`. SVG paints in the order of the text, so
 * the order of the terms decides which shape covers which. The owl, the otter and the badger face
 * the viewer around x = 0: one half is drawn at negative x and `mirrored` supplies the other. The
 * wren stands sideways and has no such half.
 */
import { at, circle, ellipse, INK, line, mirrored, path, soft, turned } from './pen';

/** The animals after which teams are named. Each fills a badge. */

const eye = (x: number, y: number, r = 7) =>
  circle(x, y, r, INK) + circle(x + r * 0.3, y - r * 0.35, r * 0.32, '#fff');

export const owl = () => {
  // The discs of the eye share one centre, so they must go from large to small: 27, 18, then 11.
  const half =
    soft(path('M0-62C-14-66-34-70-52-84c-2 16 0 26 2 34z', '#7b6a9e')) +
    circle(-25, -18, 27, '#fff6e4') +
    circle(-25, -18, 18, '#f8b84e') +
    eye(-25, -18, 11);
  // The two white discs reach past the middle, as -25 + 27 = 2, and overlap down to about y = -8.
  // The beak starts there, so it must come after both halves.
  return (
    soft(path('M-58-26c0-34 26-44 58-44s58 10 58 44v50c0 36-26 58-58 58s-58-22-58-58z', '#8a7ebb')) +
    ellipse(0, 40, 34, 38, '#e8e0f3') +
    line('M-14 24l7 8 7-8 7 8 7-8M-14 44l7 8 7-8 7 8 7-8', '#b9aed6', 4) +
    half +
    mirrored(half) +
    path('M-9-8h18L0 10z', '#f2785c') +
    soft(
      path('M-58-8c-14 26-10 54 6 68 6-22 6-46-6-68z', '#6b5d99') +
        path('M58-8c14 26 10 54-6 68-6-22-6-46 6-68z', '#6b5d99'),
    )
  );
};

export const otter = () => {
  const half =
    soft(circle(-50, -34, 15, '#8a5f43')) +
    circle(-50, -34, 7, '#d9a884') +
    line('M-26 24l-34-6M-26 30l-34 4', '#fff', 3);
  // The head is painted over both halves and hides most of their whiskers, so the last line draws
  // whiskers again on top. The eyes stay out of `half`: mirroring would flip the highlight, which
  // sits right of the centre in both.
  return (
    half +
    mirrored(half) +
    soft(path('M-64-2c0-40 28-60 64-60s64 20 64 60c0 42-28 62-64 62s-64-20-64-62z', '#a5744e')) +
    path('M-44 22c0-20 18-30 44-30s44 10 44 30c0 24-20 38-44 38s-44-14-44-38z', '#f3dcc2') +
    eye(-26, -12) +
    eye(26, -12) +
    path('M-13 4c0-8 26-8 26 0 0 8-8 13-13 13S-13 12-13 4z', INK) +
    line('M0 16v8M-14 26c4 8 12 6 14-2 2 8 10 10 14 2', INK, 4) +
    line('M-26 24l-34-6M-26 30l-34 4M26 24l34-6M26 30l34 4', '#ffffffb0', 3)
  );
};

export const badger = () => {
  const half =
    soft(circle(-46, -46, 16, '#4c5a62')) +
    circle(-46, -46, 8, '#fff') +
    path('M-20-62c-22 4-36 24-40 46 8 28 24 44 42 52 0-34 4-66-2-98z', '#3c4950');
  // The stripes run across the eyes. The white discs of radius 9 under eyes of radius 7 leave a
  // ring of 2 points, without which dark eyes would vanish in dark stripes.
  return (
    soft(path('M-64-8c2-36 30-56 64-56s62 20 64 56c0 22-30 76-64 76S-64 14-64-8z', '#fff')) +
    half +
    mirrored(half) +
    circle(-30, -8, 9, '#fff') +
    circle(30, -8, 9, '#fff') +
    eye(-30, -8) +
    eye(30, -8) +
    path('M-15 34c0-9 30-9 30 0 0 9-9 15-15 15s-15-6-15-15z', INK) +
    line('M-10 56c6 5 14 5 20 0', INK, 4)
  );
};

/**
 * Painted from back to front: the body hides the tops of the legs, and the perch, 9 thick around y
 * = 80, hides their ends at y = 78.
 */
export const wren = () =>
  line('M-8 52l-4 26M14 52l4 26', '#8a5a3b', 5) +
  line('M-40 80H46', '#8a5f43', 9) +
  at(
    -44,
    6,
    1,
    turned(
      -34,
      soft(path('M-12 10c-6-34-4-62 8-78 14 16 16 46 12 78z', '#8a5a3b')),
      line('M-10-20h18M-10-36h16M-6-52h10', '#6b4630', 4),
    ),
  ) +
  soft(
    path(
      'M-56 20c0-30 26-40 48-44 4-26 22-40 44-38 22 0 36 16 36 36 0 50-28 82-66 82-36 0-62-12-62-36z',
      '#b37c4a',
    ),
  ) +
  path('M2 50c24 0 46-20 54-52-8-12-28-10-36 4C10 14-2 34 2 50z', '#f3dcc2') +
  soft(path('M-44 18c14-16 38-18 52-8-4 22-28 34-46 28-8-4-10-12-6-20z', '#8a5a3b')) +
  path('M70-36l24 6-24 8z', '#f8b84e') +
  line('M30-46c10-4 20-4 30 0', '#f3dcc2', 5) +
  eye(48, -32, 6);
