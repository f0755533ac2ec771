import type { Seedling } from '@sylva/data-access';
import type { maps } from '@sylva/platform';
import type { ProjectId } from '@sylva/types';
import { stageOf } from '../trees/tree-stages';

/** A tree, or a square metre. */
interface Plant extends Pick<Seedling, 'timestamp'> {
  /** The planting that it belongs to. */
  id: string;
  project: ProjectId;
  treeStage: number;
}

export interface PlacedPlant extends Plant {
  center: maps.Position;
}

export type Positions = Partial<Record<ProjectId, maps.Position>>;

/** The distances between rows and between columns of plants, in degrees. */
const ROW = 0.126;
const COLUMN = Math.sqrt(3) * 0.105 * 1.2;

/** The ways from one cell of a honeycomb to the next, in the order in which they lead around a ring. */
const TURNS = [
  [1, -1],
  [0, -1],
  [-1, 0],
  [-1, 1],
  [0, 1],
  [1, 0],
] as const;

/** The cells of a honeycomb from the middle outwards, ring by ring. */
function* cells(): Generator<[x: number, z: number], never> {
  yield [0, 0];
  for (let ring = 1; ; ring++) {
    let x = 0;
    let z = ring;
    for (const [right, up] of TURNS)
      for (let step = 0; step < ring; step++) {
        yield [x, z];
        x += right;
        z += up;
      }
  }
}

/** Lays plants out around a place, closer to one another at a smaller scale. */
export function calculateMarkerCoordinates(
  plants: Plant[],
  [longitude, latitude]: maps.Position,
  scale = 1,
): PlacedPlant[] {
  const free = cells();
  return plants.map((plant) => {
    const [x, z] = free.next().value;
    return { ...plant, center: [longitude + scale * COLUMN * (z / 2 + x), latitude + scale * ROW * z] };
  });
}

function plantsOf({ id, amount, cost, timestamp }: Seedling, project: ProjectId): Plant[] {
  const plant = { id, project, timestamp, treeStage: stageOf(timestamp) };
  return Array<Plant>(cost ? Math.ceil(-amount / cost) : 1).fill(plant);
}

/** Lays out the user's plants around the place of each project, with the largest plantings in the middle. */
export function selectTreeCoordinatesPerProject(
  plantings: Seedling[],
  positions: Positions,
  scale?: number,
): Partial<Record<ProjectId, PlacedPlant[]>> {
  const largestFirst = [...plantings].sort((one, other) => one.amount - other.amount);
  return Object.fromEntries(
    (Object.entries(positions) as [ProjectId, maps.Position][]).map(([project, position]) => {
      const plants = largestFirst.flatMap((planting) =>
        planting.offsetProject === project ? plantsOf(planting, project) : [],
      );
      return [project, calculateMarkerCoordinates(plants, position, scale)];
    }),
  );
}
