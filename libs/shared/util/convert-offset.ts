import { Weight } from '@sylva/types';

const TONNE = 1_000_000;
const HUNDRED_KILOGRAMS = 100_000;

/** Grams of CO2 as people like to read them. The unit ends the key of the text that shows them. */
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
