/** The pen that draws all pictures. Every shape is SVG around the point (0, 0). */

export const INK = '#2b3a42';

export const at = (x: number, y: number, size: number, ...shapes: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${shapes.join('')}</g>`;

export const turned = (degrees: number, ...shapes: string[]) =>
  `<g transform="rotate(${degrees})">${shapes.join('')}</g>`;

export const mirrored = (...shapes: string[]) => `<g transform="scale(-1 1)">${shapes.join('')}</g>`;

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const line = (d: string, stroke: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const circle = (x: number, y: number, r: number, fill: string) => ellipse(x, y, r, r, fill);

export const box = (x: number, y: number, width: number, height: number, r: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"/>`;

/** A shape with light on it from the upper left. */
export const soft = (shape: string) => shape + shape.replace(/fill="[^"]*"/g, 'fill="url(#light)"');

/** The shadow of something that stands on the ground. */
export const shadow = (width: number) => ellipse(0, 1, width, width / 7, '#1f4a4a2e');

const GRADIENTS = `<defs>
<linearGradient id="light" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".28"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#123" stop-opacity=".14"/></linearGradient>
<linearGradient id="mist" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".35"/><stop offset=".6" stop-color="#fff" stop-opacity="0"/></linearGradient>
<linearGradient id="beam" x2="0" y2="1"><stop stop-color="#fff0b8" stop-opacity=".85"/><stop offset="1" stop-color="#fff0b8" stop-opacity="0"/></linearGradient>
</defs>`;

export const drawing = (width: number, height: number, ...shapes: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${GRADIENTS}${shapes.join('')}</svg>`;
