import { Area, Distance } from '@sylva/types';

/** Units and rounding of an earlier footprint calculator. Nothing in the app calls them. */

export const CONVERSIONS = {
  [Area.squareMeters]: 1,
  [Area.squareFeet]: 10.7639,
  [Distance.kilometers]: 1,
  [Distance.miles]: 0.621371,
  perc: 1,
  usd: 1,
  none: 1,
};

export const convertUnits = (value: number, unit: keyof typeof CONVERSIONS, inverse = false): number =>
  inverse ? value / CONVERSIONS[unit] : value * CONVERSIONS[unit];

export const syRound = (value: number, precision = 1): number =>
  precision < 1
    ? Math.round(value)
    : Math.round((value + Number.EPSILON) * 10 * precision) / (10 * precision);
