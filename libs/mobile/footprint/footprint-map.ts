import {
  BuildingAge,
  type BuildingType,
  type CarType,
  Diet,
  type FootprintBaseline,
  type HeatingSource,
  ShoppingFrequency,
  type TravelType,
} from '@sylva/types';
import { countries, countriesAvg } from './countries';

/** Reference figures of the footprint model. Unless they say otherwise, in grams of CO2. */

const initialFootprintBaseline: FootprintBaseline = {
  baseline: 0,
  offset: 0,
  housing: { baseline: 0, homeSize: 150, habitContribution: 0 },
  travel: { baseline: 0, kmDrivenPerYear: 15000, dailyCommuteKM: 5 },
  food: { baseline: 0, dietType: Diet.meatOncePerWeek, habitContribution: 0 },
  consumption: {
    baseline: 0,
    shoppingFrequency: ShoppingFrequency.rarely,
    monthlyProductExpenses: 0,
    monthlyServiceExpenses: 0,
    habitContribution: 0,
  },
};

/** kWh per square metre and year. */
const buildingAgeAndType: Record<BuildingAge, Record<BuildingType, number>> = {
  [BuildingAge.pre1980]: { appartment: 192, rowhouse: 219, freestanding: 236 },
  [BuildingAge.eighties]: { appartment: 155, rowhouse: 168, freestanding: 175 },
  [BuildingAge.nineties]: { appartment: 127, rowhouse: 127, freestanding: 131 },
  [BuildingAge.naughties]: { appartment: 80, rowhouse: 88, freestanding: 83 },
  [BuildingAge.tens]: { appartment: 46, rowhouse: 46, freestanding: 48 },
  [BuildingAge.twenties]: { appartment: 46, rowhouse: 46, freestanding: 48 },
};

/** Per kWh of heat. */
const heatingSources: Record<HeatingSource, number> = {
  AVG: 205,
  COAL_BOILER: 630,
  OIL_BOILER: 430,
  GAS_BOILER: 295,
  GAS_MICRO_COMBINED_HEAT_AND_POWER: 260,
  GAS_ABSORPTION_HEAT_PUMP: 175,
  BIOSOURCED_GASES: 60,
  BIOMASS_BOILER: 10,
  GEOTHERMAL: 10,
  SOLAR_THERMAL: 2.2,
  DISTRICT_HEATING: 176,
};

/** Per kilometre. */
const vehicleEmissions: Record<CarType | 'AVG', number> = {
  NO_CAR: 170,
  ELECTRIC_VEHICLE_CHARGING_ON_GRID: 86,
  ELECTRIC_VEHICLE_CHARGING_ON_RENEWABLES: 0,
  HYBRID_VEHICLE: 80,
  SMALL_SIZED_VEHICLE: 140,
  MEDIUM_SIZED_VEHICLE: 170,
  LARGE_SIZED_VEHICLE: 200,
  AVG: 170,
};

/** Per kilocalorie. */
const dietEmissions: Record<Diet, number> = {
  [Diet.vegan]: 1.45,
  [Diet.vegetarian]: 1.91,
  [Diet.pescetarian]: 1.96,
  [Diet.meatOncePerWeek]: 2.1,
  [Diet.meatOften]: 2.34,
  [Diet.meatDaily]: 2.82,
  [Diet.meatEveryMeal]: 3.6,
};

/** Per year. */
const consumptionEmissions: Record<ShoppingFrequency, number> = {
  [ShoppingFrequency.rarely]: 1_000_000,
  [ShoppingFrequency.sometimes]: 2_000_000,
  [ShoppingFrequency.regularly]: 3_000_000,
  [ShoppingFrequency.weekly]: 5_000_000,
  [ShoppingFrequency.daily]: 7_000_000,
};

/** Tonnes per kilometre. */
const moTFactors: Record<TravelType, number> = {
  bike: 0,
  bus: 0.00014,
  car: 0.00018,
  carPool: 0.00009,
  rail: 0.00005,
  plane: 0.000115,
};

export const footprintMap = {
  initialFootprintBaseline,
  buildingAgeAndType,
  heatingSources,
  vehicleEmissions,
  dietEmissions,
  consumptionEmissions,
  countriesAvg,
  countries,
  moTFactors,
};

/** Grams of CO2 that one person may cause in a year. */
export const unGoal = 2_000_000;

/** Grams of CO2 that one tree takes out of the air in a year. */
export const CO2_PER_TREE_YEARLY = 12_500;
