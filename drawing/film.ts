import { at } from './pen';
import { birch, leafTree, pine, roundTree } from './plants';
import { scene } from './scene';
import { bird } from './things';

export const FRAMES_A_SECOND = 12;
const SECONDS = 8;

/** Each tree with its place, its height and when it begins to grow, from 0 to 1. */
const TREES = [
  [pine, 120, 398, 1.3, 0],
  [birch, 660, 410, 1.4, 0.1],
  [roundTree, 260, 424, 1.4, 0.2],
  [leafTree, 540, 432, 1.5, 0.35],
  [roundTree, 400, 446, 1.9, 0.5],
] as const;

/** Quick at first, then slower and slower. */
const grown = (time: number) => 1 - (1 - Math.min(Math.max(time, 0), 1)) ** 3;

const frame = (time: number) =>
  scene(
    'meadow',
    at(900 - time * 1000, 120 + Math.sin(time * 9) * 14, 0.8, bird()),
    ...TREES.map(([tree, x, y, size, start]) =>
      at(x, y, Math.max(size * grown((time - start) * 2), 0.01), tree()),
    ),
  );

/** A forest that grows, for wherever the app shows a video. After a change delete `growing.mp4`, then draw. */
export const FILM = Array.from({ length: SECONDS * FRAMES_A_SECOND }, (_, index) =>
  frame(index / (SECONDS * FRAMES_A_SECOND)),
);
