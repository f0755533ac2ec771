import type { Timestamp } from '@sylva/types';
import dayjs from 'dayjs';
import { pictures } from '../assets';

/** How a tree looks as it grows. */
export const TREE_STAGES = [
  { name: 'Seedling', picture: pictures.seedling },
  { name: 'Sapling', picture: pictures.sapling },
  { name: 'Young tree', picture: pictures.youngTree },
  { name: 'Mature tree', picture: pictures.matureTree },
] as const;

/** The same stages of a tree that is selected on the map. */
export const SELECTED_TREE = [
  pictures.seedlingSelected,
  pictures.saplingSelected,
  pictures.youngTreeSelected,
  pictures.matureTreeSelected,
] as const;

/** The ages in whole months at which a tree reaches its next stage. */
const STAGE_MONTHS = [1, 3, 6];

/** The stage of a tree, from 1 to 4. */
export function stageOf(planted: Timestamp, now = dayjs()): number {
  const months = now.diff(planted.toDate(), 'month');
  return 1 + STAGE_MONTHS.filter((from) => months >= from).length;
}
