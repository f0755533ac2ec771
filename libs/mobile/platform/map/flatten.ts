import type { Position } from './types';

/** The longitude of the flat map's left and right edge. It lies between Siberia and Alaska, so that no land is cut. */
const EDGE = -169;

export const latitudeAt = (down: number) =>
  (Math.atan(Math.sinh((0.5 - down) * 2 * Math.PI)) * 180) / Math.PI;
export const longitudeAt = (right: number) => right * 360 + EDGE;

/** How far right and how far down a place lies on the flat map, each from 0 to 1. */
export const flatten = ([longitude, latitude]: Position): [right: number, down: number] => [
  ((((longitude - EDGE) % 360) + 360) % 360) / 360,
  0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI),
];
