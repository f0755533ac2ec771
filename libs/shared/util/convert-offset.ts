import { Weight } from '@sylva/types';

const TONNE = 1_000_000;
const HUNDRED_KILOGRAMS = 100_000;

/** Converts grams of CO2 to a rounded value in a larger unit. */
export function convertOffset(grams: number, usesMetricSystem: boolean): { value: number; unit: Weight } {
  if (Math.abs(grams) >= TONNE)
    return { value: Math.round(grams / 100_000) / 10, unit: usesMetricSystem ? Weight.t : Weight.tUS };
  // Half a kilogram counts as a pound: the figures are estimates.
  const amount = usesMetricSystem ? grams : grams * 2;
  return {
    value: Math.abs(amount) >= HUNDRED_KILOGRAMS ? Math.round(amount / 1000) : Math.round(amount / 10) / 100,
    unit: usesMetricSystem ? Weight.kg : Weight.lb,
  };
}
