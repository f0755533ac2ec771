/*
 * Recomputes the stored means from the country rows, so that a changed figure in a tested column
 * shows up, and pins the size of the table and a few of its rows.
 */
import { countries, countriesAvg, type CountryType } from './countries';

type Column = Exclude<keyof CountryType, 'measurementSystem'>;

function mean(column: Column, without: string[]) {
  const rows = Object.entries(countries).filter(([code]) => !without.includes(code));
  // A missing figure becomes an empty list, which `flatMap` drops, so the divisor counts only the
  // countries that have one.
  const figures = rows.flatMap(([, row]) => row[column] ?? []);
  return figures.reduce((sum, figure) => sum + figure, 0) / figures.length;
}

it.each([
  ['electricityEmissions2013gco2eKwh', []],
  ['consumerFoodWaste2011KgA', []],
  ['caloriesConsumedKcalcapita', []],
  // The stored mean was made before this country's figure came.
  ['averageHouseholdSize', ['GB']],
] satisfies [Column, string[]][])('has the figures from which the mean of %s was made', (column, without) => {
  // Twelve decimals allow for rounding in the sum and for little else.
  expect(mean(column, without)).toBeCloseTo(countriesAvg[column], 12);
});

it('knows every country but one, and who measures in miles', () => {
  expect(Object.keys(countries)).toHaveLength(217);
  expect(countries.AC).toBeUndefined();
  expect(countries.GB?.measurementSystem).toBe('customary');
  expect(countries.IE?.measurementSystem).toBe('metric');
  expect(countries.FR).not.toHaveProperty('electricityEmissions2013gco2eKwh');
});
