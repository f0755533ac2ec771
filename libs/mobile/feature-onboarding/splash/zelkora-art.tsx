/*
 * Draws a tree of people on a hill as one scalable picture of 360 by 800 units. `Person` renders
 * itself again for each hand until `GENERATIONS` runs out, at half the size each time: one large
 * figure, two on its hands and four on theirs, which hold eight leaves.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

const WHITE = '#fff';
const INK = '#143dc3';
const BLUE = '#0066e0';
const LIME = '#8bd843';
const SKY = '#4fddec';

/** Stands on one leg at (0, 0), arms up like branches. */
const BODY =
  'M-9 0C-9-54-22-90-22-138-22-154-18-160-18-174-18-196-34-204-58-217-84-231-100-250-100-280A10 10 0 0 1-80-280C-80-242-50-227 0-227 54-227 80-262 80-332A10 10 0 0 1 100-332C100-272 88-233 58-217 34-203 18-196 18-174 18-160 30-156 44-148 58-140 69-131 78-122 87-113 84-102 73-96L15-64C11-46 9-22 9 0zM18-129C18-116 17-103 16-91L52-110C43-119 31-126 18-129z';
const LEAF = 'M0 0C-170-100-170-350 0-520 170-350 170-100 0 0z';
const SPROUT = 'M-4 6V-32C-40-34-64-56-66-98-28-98-2-76 0-42 2-84 30-114 76-116 76-66 46-34 4-32V6z';

/**
 * Colours from the largest person to the smallest. The length also sets the depth: a fourth colour
 * would give 15 people instead of 7.
 */
const GENERATIONS = [INK, WHITE, INK];
/**
 * A `side` of -1 mirrors what the hand carries. Mirroring also reverses a rotation, so `turn` is
 * multiplied by `side`: 4 becomes -4 and shows as 4 again.
 */
const HANDS = [
  { x: -90, y: -287, turn: -7, side: 1, leaf: LIME },
  { x: 90, y: -339, turn: 4, side: -1, leaf: SKY },
];
/**
 * The hill is drawn later and covers the foot of each sprout: at x 24 its edge is near 707.5, just
 * above the sprout's 708.
 */
const SPROUTS = [
  { x: 24, y: 708, size: 0.16 },
  { x: 58, y: 700, size: 0.26 },
  { x: 112, y: 690, size: 0.43 },
];

/** Each person carries two smaller ones. The smallest carry leaves. */
const Person = ({ generation = 0 }) => (
  <>
    {HANDS.map(({ x, y, turn, side, leaf }) => (
      <G key={x} transform={`translate(${x} ${y}) scale(${side / 2} 0.5)`}>
        {generation + 1 < GENERATIONS.length ? (
          <Person generation={generation + 1} />
        ) : (
          <Path d={LEAF} fill={leaf} transform={`rotate(${turn * side})`} />
        )}
      </G>
    ))}
    <Path d={BODY} fill={GENERATIONS[generation]} />
    <Circle cy={-265} r={27} fill={GENERATIONS[generation]} />
  </>
);

/** People who grow into a tree together. */
export const ZelkoraArt = (props: SvgProps) => (
  <Svg viewBox="0 0 360 800" aria-hidden {...props}>
    <Rect width={360} height={800} fill="#00bc42" />
    {SPROUTS.map(({ x, y, size }) => (
      <Path key={x} d={SPROUT} fill={LIME} transform={`translate(${x} ${y}) scale(${size})`} />
    ))}
    {/* On screens of other proportions the hill goes on beside the frame. */}
    <Path d="M-90 752.5Q180 617.5 450 752.5V900H-90z" fill={INK} />
    <Path d="M-90 782.5Q180 647.5 450 782.5V900H-90z" fill={BLUE} />
    <G transform="translate(180 690) scale(0.96)">
      <Person />
    </G>
  </Svg>
);
