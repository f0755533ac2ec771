import { CLOSEST } from './style';
import type { Place } from './types';

/** How far down the map a latitude lies, from 0 to 1, and the way back. */
const downTo = (latitude: number) => 0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI);
const latitudeAt = (down: number) => (Math.atan(Math.sinh((0.5 - down) * 2 * Math.PI)) * 180) / Math.PI;

/** The land ends there, and the sea may. */
const NORTH = downTo(80);
const SOUTH = downTo(-75);

/** The world is cut between Siberia and Alaska: that way no land is. */
const EDGE = -169;

/** Moves a centre so that nothing beyond the edges is in sight, or all that lies between them. */
function between(edge: number, other: number, center: number, inSight: number) {
  const limits = [edge + inSight / 2, other - inSight / 2];
  return Math.min(Math.max(center, Math.min(...limits)), Math.max(...limits));
}

/**
 * Keeps the land in what is in sight of the map, and lets all of the world's width be seen at once. Left alone, the
 * library fills the whole height with land, and a phone held upright shows half of the world at most.
 */
export function withinWorld(
  { center: [longitude, latitude], zoom }: Place,
  sight: { width: number; height: number },
  narrowestWorld: number,
): Place {
  const width = Math.max(sight.width, narrowestWorld);
  const sound = Math.min(Math.max(zoom, Math.log2(width / 512)), CLOSEST);
  const size = 512 * 2 ** sound;
  const fromEdge = (((longitude - EDGE) % 360) + 360) % 360;
  const right = between(0, 1, fromEdge / 360, width / size);
  const down = between(NORTH, SOUTH, downTo(latitude), sight.height / size);
  return { center: [right * 360 + EDGE, latitudeAt(down)], zoom: sound };
}
