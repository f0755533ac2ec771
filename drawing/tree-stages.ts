/*
 * Draws a tree in four stages of growth, each once plain and once selected, and collects the
 * pictures by asset path. A stage function returns only shapes, with the foot of the plant at 0 0.
 * `standing` then puts that point at 60 102 on a canvas of 120 by 120, and `chosen` adds the ring
 * and the glow before it does the same.
 */
import { at, circle, drawing, ellipse, line, path, shadow, soft, turned } from './pen';
import { sprout } from './plants';

const BARK = '#8a5f43';
/**
 * The outline begins and ends at 0 0, where the leaf meets the stem, so turning a leaf keeps it
 * attached. At -90 degrees the tip near 27 -20 moves to about -20 -27, the upper left.
 */
const LEAF = 'M0 0C2-13 12-21 27-20 28-6 17 4 0 0z';

/** A leaf that points to the upper right at 0 degrees. */
const leaf = (x: number, y: number, degrees: number, size: number, colour: string) =>
  at(x, y, size, turned(degrees, soft(path(LEAF, colour)), line('M5-4L18-14', '#ffffff66', 1.6)));

const seedling = () =>
  shadow(27) + soft(path('M-21 3C-17-6-8-8 0-8S17-6 21 3C13 6-13 6-21 3z', BARK)) + at(0, -5, 0.68, sprout());

const sapling = () =>
  shadow(24) +
  line('M0 1C1-16-1-34 0-50', BARK, 4.4) +
  leaf(0, -20, 8, 0.8, '#55b96a') +
  leaf(0, -26, -98, 0.86, '#8cc84f') +
  leaf(0, -36, 0, 0.95, '#3fae72') +
  leaf(0, -42, -90, 0.95, '#6ebe47') +
  leaf(0, -48, -45, 1.12, '#8cc84f');

const youngTree = () =>
  shadow(30) +
  path('M-4.8 2L-2.8-44H2.8L4.8 2z', BARK) +
  soft(path('M0-96C31-76 36-36 0-24-36-36-31-76 0-96z', '#5cb85a')) +
  line('M0-28V-72M0-39L12-51M0-48L-12-60M0-58L8-66', '#ffffff66', 2.2);

const CROWN =
  'M-36-34C-50-38-53-55-42-62-45-78-30-88-18-83-10-99 14-99 20-85 34-89 46-77 42-63 54-55 50-37 35-35 28-26 14-19 2-27-8-24-28-25-36-34z';

const matureTree = () =>
  shadow(42) +
  path('M-8.5 3C-5-6-5-20-5-42H5C5-20 5-6 8.5 3 3 5-3 5-8.5 3z', BARK) +
  soft(path(CROWN, '#2a9d6c')) +
  circle(-17, -66, 6.5, '#ffffff2b') +
  circle(8, -78, 5, '#ffffff2b') +
  circle(24, -58, 6, '#ffffff22') +
  circle(-4, -50, 4, '#ffffff22');

/** Every stage stands at the same place, so that a tree grows without moving. */
const standing = (...shapes: string[]) => drawing(120, 120, at(60, 102, 1, ...shapes));

/** A selected tree, with a glow around it. The ring on the ground helps people who cannot tell the colours apart. */
const chosen = (tree: string) =>
  standing(
    `<defs><filter id="glow" x="-50%" y="-50%" width="200%" height="200%"><feMorphology in="SourceAlpha" operator="dilate" radius="2.6"/><feGaussianBlur stdDeviation="2.2"/><feComponentTransfer result="edge"><feFuncA type="linear" slope="2.2"/></feComponentTransfer><feFlood flood-color="#ffd56b"/><feComposite in2="edge" operator="in"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter></defs>`,
    ellipse(0, 0, 52, 15.5, '#f58d23'),
    ellipse(0, 0, 47.5, 12, '#fff2c9'),
    `<g filter="url(#glow)">${tree}</g>`,
  );

const STAGES = { seedling, sapling, youngTree, matureTree };

/**
 * The keys come from the property names in `STAGES`, so renaming a stage function there renames
 * its assets too. `seedling` gives `assets/seedling` and `assets/seedlingSelected`.
 */
export const TREE_STAGES: Record<string, string> = Object.fromEntries(
  Object.entries(STAGES).flatMap(([name, tree]) => [
    [`assets/${name}`, standing(tree())],
    [`assets/${name}Selected`, chosen(tree())],
  ]),
);
