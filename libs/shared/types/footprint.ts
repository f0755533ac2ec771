/*
 * Describes a footprint as a total, an offset and four parts, each part with a baseline of its own
 * and the optional answers behind it. The lists and enums above the interfaces limit what some of
 * those answers may be. Enums serve where the stored string differs from the name in code.
 * Renaming a stored string would leave existing records unmatched.
 */
import { named } from './named';

/** The values of a footprint record as they are stored, misspellings included. */

export const Category = named('food', 'travel', 'housing', 'consumption');
export type Category = keyof typeof Category;

export const HeatingSource = named(
  'AVG',
  'COAL_BOILER',
  'OIL_BOILER',
  'GAS_BOILER',
  'GAS_MICRO_COMBINED_HEAT_AND_POWER',
  'GAS_ABSORPTION_HEAT_PUMP',
  'BIOSOURCED_GASES',
  'BIOMASS_BOILER',
  'GEOTHERMAL',
  'SOLAR_THERMAL',
  'DISTRICT_HEATING',
);
export type HeatingSource = keyof typeof HeatingSource;

/**
 * The spelling 'appartment' is part of the stored data and has to stay.
 */
export const BuildingType = named('appartment', 'rowhouse', 'freestanding');
export type BuildingType = keyof typeof BuildingType;

/**
 * Names in code cannot start with a digit, hence `eighties` for the stored '80s'.
 */
export enum BuildingAge {
  pre1980 = 'pre1980',
  eighties = '80s',
  nineties = '90s',
  naughties = '00s',
  tens = '10s',
  twenties = '20s',
}

export const CarType = named(
  'ELECTRIC_VEHICLE_CHARGING_ON_GRID',
  'ELECTRIC_VEHICLE_CHARGING_ON_RENEWABLES',
  'HYBRID_VEHICLE',
  'SMALL_SIZED_VEHICLE',
  'MEDIUM_SIZED_VEHICLE',
  'LARGE_SIZED_VEHICLE',
  'NO_CAR',
);
export type CarType = keyof typeof CarType;

/**
 * Compare stored data with the values and not the member names: `meatEveryMeal` is stored as
 * 'MEAT_WITH_MEAT'.
 */
export enum Diet {
  vegan = 'VEGAN',
  vegetarian = 'VEGETARIAN',
  pescetarian = 'PESCETARIAN',
  meatOncePerWeek = 'MEAT_ONCE_PER_WEEK',
  meatOften = 'MEAT_OFTEN',
  meatDaily = 'MEAT_DAILY',
  meatEveryMeal = 'MEAT_WITH_MEAT',
}

export enum ShoppingFrequency {
  rarely = 'RARELY',
  sometimes = 'SOMETIMES',
  regularly = 'REGULARLY',
  weekly = 'WEEKLY',
  daily = 'DAILY',
}

export const TravelType = named('bike', 'bus', 'car', 'carPool', 'rail', 'plane');
export type TravelType = keyof typeof TravelType;

/**
 * `baseline` is required and the rest may be missing, as in the other three parts.
 */
export interface HousingBaseline {
  baseline: number;
  habitContribution?: number;
  homeSize?: number;
  householdSize?: number;
  buildingType?: BuildingType;
  buildingAge?: BuildingAge;
  heatingSource?: HeatingSource;
  percentageRenewables?: number;
}

export interface TravelBaseline {
  baseline: number;
  kmDrivenPerYear?: number;
  dailyCommuteKM?: number;
  /**
   * 0 is an answer and differs from a missing one, so test for `undefined` and not for truthiness.
   */
  shortFlights?: number;
  longFlights?: number;
  carType?: CarType;
  /**
   * Spelled as in the stored records; a corrected name would find nothing there.
   */
  percentageBuisnessClass?: number;
}

export interface FoodBaseline {
  baseline: number;
  habitContribution?: number;
  dietType?: Diet;
  caloriesPerDay?: number;
}

export interface ConsumptionBaseline {
  baseline: number;
  habitContribution?: number;
  shoppingFrequency?: ShoppingFrequency;
  monthlyProductExpenses?: number;
  monthlyServiceExpenses?: number;
}

/** A user's yearly footprint in grams of CO2, and what it was worked out from. */
export interface FootprintBaseline {
  baseline: number;
  /** What the user's trees take back; 0 or below. */
  offset: number;
  housing: HousingBaseline;
  travel: TravelBaseline;
  food: FoodBaseline;
  consumption: ConsumptionBaseline;
}
