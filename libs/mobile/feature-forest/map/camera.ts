import type { MapFocus } from '@sylva/data-access';
import type { maps } from '@sylva/platform';
import type { Positions } from './tree-coordinates';

/** How close the map looks at all projects, at one of them and at a tree. */
interface Zooms {
  overview: number;
  project: number;
  tree: number;
}

/** The whole world, as far out as the map goes. */
const WORLD: Zooms = { overview: -1, project: 8, tree: 9 };
/** One country. */
const COUNTRY: Zooms = { ...WORLD, overview: 4 };
/** The same where a sheet leaves little of the map in sight. */
const SMALL_COUNTRY: Zooms = { ...WORLD, overview: 3.5 };
/** One island, whose trees stand closer together. */
const ISLAND: Zooms = { overview: 12, project: 14, tree: 15 };

/** Below this height a phone is a small one. */
const SMALL = 600;

export function zoomsOf(provider: { isHalden: boolean; isRestoring: boolean }, screenHeight: number): Zooms {
  if (provider.isHalden) return ISLAND;
  if (!provider.isRestoring) return WORLD;
  return screenHeight < SMALL ? SMALL_COUNTRY : COUNTRY;
}

/** Where the map is to look. Nowhere else as long as nobody has chosen anything. */
export function targetOf(
  focus: MapFocus | null | undefined,
  zooms: Zooms,
  positions: Positions,
): Partial<maps.Place> | undefined {
  if (focus === null) return { zoom: zooms.overview };
  if (focus?.tree) return { center: focus.tree.center, zoom: zooms.tree };
  const center = focus && positions[focus.project];
  return center && { center, zoom: zooms.project };
}
