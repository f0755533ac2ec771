import { named } from './named';

export const UnitSystem = named('metric', 'customary');
export type UnitSystem = keyof typeof UnitSystem;

/** Keys of texts that show a weight end in its unit, as "co2-removed-yearly-kg" does. */
export enum Weight {
  kg = 'kg',
  t = 't',
  lb = 'lb',
  tUS = 'ton',
}

export const Area = named('squareMeters', 'squareFeet');
export type Area = keyof typeof Area;

export const Distance = named('kilometers', 'miles');
export type Distance = keyof typeof Distance;
