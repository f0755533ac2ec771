import { CLOSEST } from './style';
import { flatten, latitudeAt, longitudeAt } from './flatten';
import type { Place } from './types';

/** The land ends there, and the sea may. */
const [, NORTH] = flatten([0, 80]);
const [, SOUTH] = flatten([0, -75]);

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
  { center, zoom }: Place,
  sight: { width: number; height: number },
  narrowestWorld: number,
): Place {
  const width = Math.max(sight.width, narrowestWorld);
  const sound = Math.min(Math.max(zoom, Math.log2(width / 512)), CLOSEST);
  const size = 512 * 2 ** sound;
  const [x, y] = flatten(center);
  const right = between(0, 1, x, width / size);
  const down = between(NORTH, SOUTH, y, sight.height / size);
  return { center: [longitudeAt(right), latitudeAt(down)], zoom: sound };
}
