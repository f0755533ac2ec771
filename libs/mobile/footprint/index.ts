export type { CountryType } from './countries';
export { footprintMap, unGoal } from './footprint-map';
