/*
 * Holds the mail page's drawings as inline SVG, built once when the module loads and then reused
 * as constants. They are decoration, so each is hidden from screen readers. Shapes are painted in
 * the order written, so moving one can cover another.
 */
import { html } from '../website/page';

/**
 * `x` and `y` mark the foot of the trunk, and `size` scales the tree around that point. The crown
 * ends 68 units above the foot, so the first tree reaches up to about 147 - 68 * 0.62 = 105.
 */
const TREES = [
  { x: 34, y: 147, size: 0.62, leaf: '#2f9e6e' },
  { x: 62, y: 152, size: 0.86, leaf: '#6ebe47' },
  { x: 336, y: 151, size: 0.7, leaf: '#04b581' },
  { x: 360, y: 146, size: 0.5, leaf: '#2f9e6e' },
];

/** Behind the page's title. The hills are as wide as the window, the trees keep their shape. */
export const VALLEY = html`
  <svg class="hills" viewBox="0 0 390 120" preserveAspectRatio="none" aria-hidden="true">
    <path d="M0 62C62 18 118 24 190 52s132 14 200-30v98H0z" fill="#c9e8cf" />
    <path d="M0 84c92-38 156-14 216 0s112 6 174-22v58H0z" fill="#a5d9b2" />
  </svg>
  <svg class="trees" viewBox="0 0 390 200" aria-hidden="true">
    <circle cx="340" cy="24" r="15" fill="#ffd98a" />
    ${TREES.map(
      ({ x, y, size, leaf }) =>
        html`<g transform="translate(${x} ${y}) scale(${size})">
          <path d="M0 0v-30" stroke="#8a5a3b" stroke-width="5" stroke-linecap="round" />
          <path d="M0-68c20 12 24 40 0 48-24-8-20-36 0-48z" fill="${leaf}" />
        </g>`,
    )}
  </svg>
`;

/**
 * The dashes have length 0, but their round caps turn each into a dot 5 wide, one every 7.5 units.
 * The white rectangle after them covers their inner parts, which leaves a perforated edge.
 */
export const STAMP = html`<svg viewBox="0 0 60 72" aria-hidden="true">
  <rect
    x="3"
    y="3"
    width="54"
    height="66"
    fill="#fff"
    stroke="#cfe3d2"
    stroke-width="5"
    stroke-dasharray="0 7.5"
    stroke-linecap="round"
  />
  <rect x="5" y="5" width="50" height="62" fill="#fff" />
  <rect x="9" y="9" width="42" height="54" rx="2" fill="#e5f4e8" />
  <circle cx="38" cy="22" r="7" fill="#ffd98a" />
  <path d="M9 52c14-9 28-9 42-1v10a2 2 0 0 1-2 2H11a2 2 0 0 1-2-2z" fill="#8fd3a4" />
  <path d="M29 54V34" stroke="#8a5a3b" stroke-width="2.6" stroke-linecap="round" />
  <path d="M29 40c-11 0-14-7-14-15 9 0 14 5 14 15z" fill="#6ebe47" />
  <path d="M29 45c0-9 5-13 14-13 0 8-5 13-14 13z" fill="#04b581" />
</svg>`;

/** An open envelope out of which something grows. */
export const GROWING_LETTER = html`<svg viewBox="0 0 200 150" fill="none" aria-hidden="true">
  <ellipse cx="100" cy="138" rx="84" ry="9" fill="#dcefdf" />
  <path d="M44 74 100 38l56 36v58a6 6 0 0 1-6 6H50a6 6 0 0 1-6-6z" fill="#bfe0c6" />
  <path d="M100 104V34" stroke="#8a5a3b" stroke-width="5" stroke-linecap="round" />
  <path d="M100 50c-24 0-31-16-31-34 20 0 31 12 31 34z" fill="#6ebe47" />
  <path d="M100 62c0-19 10-29 31-29 0 19-11 29-31 29z" fill="#04b581" />
  <path
    d="M44 76l56 34 56-34v56a6 6 0 0 1-6 6H50a6 6 0 0 1-6-6z"
    fill="#fffdf6"
    stroke="#e4eadb"
    stroke-width="2"
  />
  <path d="M46 136l42-34M154 136l-42-34" stroke="#e4eadb" stroke-width="2" />
</svg>`;
