import type { MapFocus } from '@sylva/data-access';
import type { maps } from '@sylva/platform';
import type { Positions } from './tree-coordinates';

interface Provider {
  isHalden: boolean;
  isRestoring: boolean;
}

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
/** One island, whose trees stand closer together. */
const ISLAND: Zooms = { overview: 12, project: 14, tree: 15 };

/** On screens lower than this, a sheet leaves so little of the map visible that it has to zoom out further. */
const SMALL = 600;

function usualZoomsOf({ isHalden, isRestoring }: Provider) {
  if (isHalden) return ISLAND;
  return isRestoring ? COUNTRY : WORLD;
}

export function zoomsOf(provider: Provider, screenHeight: number): Zooms {
  const zooms = usualZoomsOf(provider);
  return screenHeight < SMALL ? { ...zooms, overview: zooms.overview - 0.5 } : zooms;
}

/** Where the map moves. Undefined, so that it stays where it is, until the user has chosen something. */
export function targetOf(
  focus: MapFocus | null | undefined,
  zooms: Zooms,
  positions: Positions,
): Partial<maps.Place> | undefined {
  if (focus === null) return { zoom: zooms.overview };
  if (focus?.tree?.center) return { center: focus.tree.center, zoom: zooms.tree };
  const center = focus && positions[focus.project];
  return center && { center, zoom: zooms.project };
}
