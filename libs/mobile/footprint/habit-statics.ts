/*
 * Holds the fixed facts about each habit and joins them with its tips into one lookup by habit.
 * The facts are written as compact rows, which `entry` turns into objects; the lookup is built
 * from them once, when the module loads. The footprint calculation reads the category from it to
 * decide which habits belong to a total.
 */
import type { Category, EcoType, Habit, Ranking } from '@sylva/types';
import { type HabitTip, habitTips } from './habit-tips';

/**
 * The rows fill `ranking` with a list of three numbers, so a `Ranking` has to work as a position
 * in that list.
 */
export interface HabitStaticsEntry {
  /** From 0 to 1. */
  ranking: Record<Ranking, number>;
  /**
   * Moving a habit to another category moves its grams to that category's total.
   * `calculateFootprint` adds the habits of housing, food and consumption, but reckons travel from
   * kilometres alone, so the two travel habits do not change its result.
   */
  category: Category;
  /** A figure on the problem that the habit is about, in a unit of its own. */
  environmentalImpact: number;
  /** Where it can be practised. */
  placeTypeCategories: EcoType[];
  /**
   * Not part of the rows below: it is looked up in `habitTips` under the same habit name.
   */
  habitInfoSetting: HabitTip[];
}

/**
 * Spread into the rows as single arguments, which `entry` collects into a new array. The habits
 * therefore do not share this list, and a row can add places of its own after it.
 */
const ON_THE_WAY: EcoType[] = ['carSharing', 'bikeStation', 'eCharger'];
const PLANT_BASED: EcoType[] = ['veganRestaurant', 'organicStore', 'farmersMarket'];

/** `ranking` lists cost, difficulty and impact, in this order. */
const entry = (
  category: Category,
  ranking: [number, number, number],
  environmentalImpact: number,
  ...placeTypeCategories: EcoType[]
) => ({ ranking, category, environmentalImpact, placeTypeCategories });

/**
 * The type demands a row for every habit. That matters at runtime too, as
 * `calculateCategoryContribution` goes through all habits and reads the category of each without a
 * check. A row that names no places gets an empty list, not undefined. For example, `recycling`
 * counts towards housing, with cost 0.2, difficulty 0.5, impact 0.9, the figure 90 and one kind of
 * place.
 */
const facts: Record<Habit, ReturnType<typeof entry>> = {
  onlineStreamer: entry('housing', [0.5, 0.5, 0.2], 2),
  stairClimber: entry('housing', [0.2, 0.5, 0.2], 0.5),
  climateSurfer: entry('housing', [0.5, 0.5, 0.1], 3.5),
  paperSaver: entry('housing', [0.1, 0.5, 0.2], 17),
  emailMaster: entry('housing', [0.5, 0.5, 0.2], 65),
  dataCleaner: entry('housing', [0.5, 0.5, 0.2], 1),
  dataCleaner2: entry('housing', [0.5, 0.5, 0.2], 1),
  dataHero: entry('housing', [0.5, 0.5, 0.2], 3.7),
  newsletter: entry('housing', [0.2, 0.2, 0.2], 3.7),
  upcycling: entry('consumption', [0.2, 0.2, 0.2], 8),
  climateLunch: entry(
    'food',
    [0.2, 0.9, 0.9],
    50,
    'veganRestaurant',
    'vegetarianRestaurant',
    'farmersMarket',
  ),
  noMoreStandby: entry('housing', [0.5, 0.5, 0.2], 10),
  secondHandShopping: entry('consumption', [0.3, 0.5, 0.9], 8, 'secondHandStore'),
  greenTravel: entry('travel', [0.3, 0.5, 0.9], 16, ...ON_THE_WAY),
  greenCommuter: entry('travel', [0.3, 0.5, 0.9], 16, ...ON_THE_WAY),
  beEnergyAware: entry('housing', [0.5, 0.5, 0.9], 25, ...ON_THE_WAY),
  electricMaster: entry('housing', [0.5, 0.5, 0.9], 25, ...ON_THE_WAY),
  beWaterAware: entry('housing', [0.5, 0.5, 0.5], 66),
  compostAtHome: entry('housing', [0.5, 0.9, 0.9], 40),
  chooseToRefuse: entry('consumption', [0.1, 0.9, 0.7], 50, 'freeWaterRefill'),
  replaceDairyProduce: entry('food', [0.5, 0.5, 0.9], 3, ...PLANT_BASED),
  eatingPlantBased: entry('food', [0.2, 0.9, 0.9], 50, ...PLANT_BASED),
  foodOrigin: entry('food', [0.5, 0.9, 0.2], 5, 'farmersMarket', 'organicStore'),
  eatingRegionally: entry('food', [0.2, 0.9, 0.9], 2500, 'farmersMarket'),
  eatingSeasonally: entry('food', [0.2, 0.9, 0.9], 2500, 'farmersMarket'),
  replaceRedMeat: entry('food', [0.2, 0.2, 0.9], 60, ...PLANT_BASED, 'vegetarianRestaurant'),
  eatLessMeat: entry('food', [0.2, 0.5, 0.9], 18, ...PLANT_BASED, 'vegetarianRestaurant'),
  eatMoreOrganic: entry(
    'food',
    [0.5, 0.5, 0.5],
    90,
    'organicRetailer',
    'organicStore',
    'farmersMarket',
    'organicRestaurant',
  ),
  knowYourLabels: entry(
    'consumption',
    [0.5, 0.5, 0.5],
    460,
    'organicStore',
    'organicRetailer',
    'organicRestaurant',
  ),
  lightsOff: entry('housing', [0.2, 0.5, 0.9], 33),
  recycling: entry('housing', [0.2, 0.5, 0.9], 90, 'recyclingPoint'),
  reduceThePackaging: entry(
    'consumption',
    [0.2, 0.9, 0.9],
    33,
    'zeroWasteStore',
    'secondHandStore',
    'farmersMarket',
  ),
  wasteLessFood: entry('food', [0.2, 0.5, 0.9], 33, 'farmersMarket', 'zeroWasteStore'),
  zeroWasteHero: entry(
    'consumption',
    [0.5, 0.9, 0.9],
    2,
    'zeroWasteStore',
    'secondHandStore',
    'farmersMarket',
  ),
};

/** Facts about each habit. What it saves is in `habit-impact.ts`. */
export const habitStatics = Object.fromEntries<HabitStaticsEntry>(
  Object.entries(facts).map(([habit, fact]) => [
    habit,
    { ...fact, habitInfoSetting: habitTips[habit as Habit] },
  ]),
) as Record<Habit, HabitStaticsEntry>;
