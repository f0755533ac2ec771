export {
  Category as HabitCategory,
  EcoType as PlaceTypeCategory,
  Ranking as HabitRanking,
} from '@sylva/types';
export { calculateFootprint, type Journey } from './calculate-footprint';
export type { CountryType } from './countries';
export { CO2_PER_TREE_YEARLY, footprintMap, unGoal } from './footprint-map';
export { calculateHabitImpact } from './habit-impact';
export { habitStatics } from './habit-statics';
