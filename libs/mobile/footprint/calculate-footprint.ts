import {
  BuildingAge,
  type Category,
  Diet,
  type FootprintBaseline,
  Habit,
  type Profile,
  type ShoppingFrequency,
  type Timestamp,
} from '@sylva/types';
import { sum, units } from '@sylva/util';
import dayjs from 'dayjs';
import { type Figures, figuresOf } from './countries';
import { CO2_PER_TREE_YEARLY, footprintMap } from './footprint-map';
import { calculateCategoryContribution, calculateHabitContribution } from './habit-impact';
import { energyOf, shareOf } from './housing';

const { buildingAgeAndType, consumptionEmissions, dietEmissions, vehicleEmissions } = footprintMap;

export interface Journey {
  travelType?: string;
  /** In kilometres. */
  distanceTravelled?: number;
  timestamp?: Timestamp;
}

/** The oldest journey must be more than this many days ago. Fewer days say too little about a year. */
const ENOUGH_DAYS = 7;
const MONTH = 30;

/** Kilometres in a year by each means, projected from the latest 30 days. `journeys` begins with the latest. */
function yearOf(journeys: Journey[]) {
  const age = dayjs().diff(journeys.at(-1)?.timestamp?.toMillis(), units.DAYS);
  if (!(age > ENOUGH_DAYS)) return undefined;
  const days = age > 25 ? MONTH : age;
  const by = (means: string) => {
    const trips = journeys.filter(({ travelType }) => travelType === means);
    return (sum(trips.map(({ distanceTravelled = 0 }) => distanceTravelled)) * units.DAYS_YEAR) / days;
  };
  return { car: by('car'), carPool: by('carPool'), publicTransport: by('publicTransport') };
}

function homeOf({ housing }: FootprintBaseline, figures: Figures) {
  const { buildingAge = BuildingAge.nineties, buildingType = 'rowhouse', homeSize = NaN } = housing;
  return shareOf(energyOf(housing, homeSize, buildingAgeAndType[buildingAge][buildingType], figures));
}

/** Counts all food as vegan. The food habits add what animal products cause. */
function mealsOf({ food }: FootprintBaseline, figures: Figures) {
  const calories = food.caloriesPerDay ?? figures.caloriesConsumedKcalcapita;
  return calories * dietEmissions[Diet.vegan] * units.DAYS_YEAR;
}

function purchasesOf({ consumption }: FootprintBaseline, profile: Profile) {
  const { monthlyProductExpenses, monthlyServiceExpenses, shoppingFrequency } = consumption;
  if (!monthlyProductExpenses || !monthlyServiceExpenses)
    return consumptionEmissions[shoppingFrequency as ShoppingFrequency];
  const secondHand = calculateHabitContribution(Habit.secondHandShopping, profile, profile.country);
  return 0.3 * monthlyProductExpenses * 250 * 12 + secondHand + monthlyServiceExpenses * 500 * 12;
}

/** A user's yearly footprint, from what they have told, their habits, their latest journeys and their trees. */
export function calculateFootprint(profile: Profile, journeys: Journey[]): FootprintBaseline {
  const { footprintBaseline: answers, country, offset = {} } = profile;
  if (!answers) throw new Error('There are no answers to reckon a footprint from');
  const { travel } = answers;
  const figures = figuresOf(country);
  const year = yearOf(journeys);
  const kilometres = year
    ? year.car + 0.5 * year.carPool + 0.4 * year.publicTransport
    : travel.kmDrivenPerYear;
  const { seedlings: _, ...planted } = offset;

  const habitsOf = (category: Category) => calculateCategoryContribution(category, profile, country);
  // A missing answer makes an amount NaN, which then counts as 0.
  const housing = homeOf(answers, figures) + habitsOf('housing') || 0;
  const driven = (kilometres ?? NaN) * vehicleEmissions[travel.carType ?? 'AVG'] || 0;
  const food = mealsOf(answers, figures) + habitsOf('food') || 0;
  const consumption = purchasesOf(answers, profile) + habitsOf('consumption') || 0;
  const takenBack = 0 - sum(Object.values(planted)) * CO2_PER_TREE_YEARLY;

  return {
    baseline: sum([housing, driven, food, consumption, takenBack]),
    offset: takenBack,
    housing: { ...answers.housing, baseline: housing },
    travel: { ...travel, baseline: driven, ...(year?.car && { kmDrivenPerYear: year.car }) },
    food: { ...answers.food, baseline: food },
    consumption: { ...answers.consumption, baseline: consumption },
  };
}
