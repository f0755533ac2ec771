import { CLOSEST } from './style';
import { flatten, latitudeAt, longitudeAt } from './flatten';
import type { Place } from './types';

/** The northern and southern edge of the map. Hardly any land lies beyond them. */
const [, NORTH] = flatten([0, 80]);
const [, SOUTH] = flatten([0, -75]);

/** Moves a centre so that nothing beyond the two edges is visible. If more fits on the screen, it shows both edges. */
function between(edge: number, other: number, center: number, inSight: number) {
  const limits = [edge + inSight / 2, other - inSight / 2];
  return Math.min(Math.max(center, Math.min(...limits)), Math.max(...limits));
}

/**
 * Keeps land in the visible part of the map, and lets users zoom out until they see the whole width of the world. The
 * library's own limit would fill the whole height with land, and a phone held upright would show half of the world at
 * most.
 */
export function withinWorld(
  { center, zoom }: Place,
  sight: { width: number; height: number },
  narrowestWorld: number,
): Place {
  const width = Math.max(sight.width, narrowestWorld);
  const allowedZoom = Math.min(Math.max(zoom, Math.log2(width / 512)), CLOSEST);
  const size = 512 * 2 ** allowedZoom;
  const [x, y] = flatten(center);
  const right = between(0, 1, x, width / size);
  const down = between(NORTH, SOUTH, y, sight.height / size);
  return { center: [longitudeAt(right), latitudeAt(down)], zoom: allowedZoom };
}
