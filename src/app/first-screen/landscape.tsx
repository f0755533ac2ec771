/*
 * Draws a decorative picture from plain shapes, hidden from screen readers. Later shapes cover
 * earlier ones, so the order matters: sky, sun, far hill, near hill, trees, and last a strip of
 * ground in the background colour of the screen, which lets the picture run into the page.
 */
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Stop } from 'react-native-svg';

/** Where each tree stands and how tall it has grown. */
const TREES = [
  { x: 46, y: 196, size: 0.7, leaf: '#2f9e6e' },
  { x: 92, y: 206, size: 1.1, leaf: '#6ebe47' },
  { x: 292, y: 190, size: 0.8, leaf: '#2f9e6e' },
  { x: 334, y: 206, size: 1.25, leaf: '#04b581' },
  { x: 250, y: 214, size: 0.55, leaf: '#8ccf62' },
];

/** The valley that a company's people plant together. */
export function Landscape() {
  // The view box is 390 by 260, which is the aspect ratio of 1.5, so no gaps appear at the sides;
  // change both together. Each tree is drawn with its foot at 0,0 and grows towards negative y, so
  // scaling leaves the foot in place. With y 206 and size 1.1, the crown ends at 206 - 78 × 1.1 =
  // 120.2. `x` is also the React key, so no two trees may share it.
  return (
    <Svg viewBox="0 0 390 260" width="100%" style={{ aspectRatio: 1.5 }} aria-hidden>
      <Defs>
        <LinearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#dff3fa" />
          <Stop offset="1" stopColor="#f7f7f7" />
        </LinearGradient>
      </Defs>
      <Path d="M0 0h390v260H0z" fill="url(#sky)" />
      <Circle cx="196" cy="104" r="34" fill="#ffd98a" />
      <Path d="M0 170c70-62 128-60 196-18s130 20 194-30v138H0z" fill="#bfe5c9" />
      <Path d="M0 202c90-44 150-26 214-6s120 14 176-16v80H0z" fill="#8fd3a4" />
      {TREES.map(({ x, y, size, leaf }) => (
        <G key={x} transform={`translate(${x} ${y}) scale(${size})`}>
          <Ellipse cx="0" cy="2" rx="16" ry="3.5" fill="#4f9a6a" opacity="0.35" />
          <Path d="M0 2v-34" stroke="#8a5a3b" strokeWidth="5" strokeLinecap="round" />
          <Path d="M0-78c22 14 26 46 0 54-26-8-22-40 0-54z" fill={leaf} />
        </G>
      ))}
      <Path d="M0 234c110-30 200 10 390-14v40H0z" fill="#f7f7f7" />
    </Svg>
  );
}
