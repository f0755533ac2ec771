import type { HousingBaseline } from '@sylva/types';
import type { Figures } from './countries';
import { footprintMap } from './footprint-map';

const { heatingSources } = footprintMap;

/**
 * What a home's energy causes in a year: `power` if all of it were electricity, `heat` if all of it were heating.
 * `need` is in kWh per square metre.
 */
export function energyOf(
  { householdSize, heatingSource, percentageRenewables }: Partial<HousingBaseline>,
  homeSize: number,
  need: number,
  { averageHouseholdSize, electricityEmissions2013gco2eKwh }: Figures,
) {
  const isHousehold = typeof householdSize === 'number' && householdSize > 0;
  return {
    power: homeSize * need * electricityEmissions2013gco2eKwh * (1 - (percentageRenewables ?? 0)),
    heat: homeSize * need * heatingSources[heatingSource ?? 'AVG'],
    persons: isHousehold ? householdSize : averageHouseholdSize,
  };
}

/** One person's share of what the home causes. */
export const shareOf = ({ power, heat, persons }: ReturnType<typeof energyOf>) =>
  (0.25 * power + 0.75 * heat) / persons;
