import {
  BuildingAge,
  type Category,
  type CountryCode,
  Diet,
  type FootprintBaseline,
  Habit,
  type HabitReviews,
  type Profile,
} from '@sylva/types';
import { sum, units } from '@sylva/util';
import { figuresOf } from './countries';
import { footprintMap } from './footprint-map';
import { habitStatics } from './habit-statics';
import { energyOf, shareOf } from './housing';

const { buildingAgeAndType, dietEmissions, initialFootprintBaseline, moTFactors, vehicleEmissions } =
  footprintMap;
const { HALF, QUARTER, HUNDRED, DAYS_YEAR } = units;

/** What a habit changes in a year, in grams of CO2: first for those who always keep it, last for those who never do. */
type Impact = [number, number, number, number, number];

type Country = CountryCode | '' | undefined;

/** The user's answers. Every footprint has those on travel; all others may be missing. */
type Answers = { [Field in Category]?: Partial<FootprintBaseline[Field]> } & Pick<
  FootprintBaseline,
  'travel'
>;

const reviewsOf = (profile: Profile, habit: string): Partial<HabitReviews> =>
  (profile as Record<string, HabitReviews | undefined>)[habit] ?? {};

export const splitHabitImpacts = (amount: number): Impact => [
  -amount,
  -amount * HALF,
  -amount * QUARTER,
  amount * HALF,
  amount,
];

/** With fewer reviews, the answers do not count yet. */
const ENOUGH_REVIEWS = 5;

/** What a habit adds to the footprint: all that it could save, plus its impact according to the user's reviews. */
function contributionOf(impact: Impact, { count = 0, aggregateCounts = 0 }: Partial<HabitReviews>): number {
  const [, , , , whole] = impact;
  if (count < ENOUGH_REVIEWS) return whole;
  return whole + (impact[Math.round(aggregateCounts / count)] ?? 0);
}

/** All that the amounts below depend on. */
function lifeOf(profile: Profile, country: Country) {
  const { housing = {}, travel, food = {}, consumption = {} } = profile.footprintBaseline as Answers;
  const figures = figuresOf(country);
  const { buildingAge, buildingType } = housing;
  const age = (buildingType && buildingAge) || BuildingAge.nineties;
  const need = buildingAgeAndType[age][buildingType ?? 'appartment'];
  const calories = (food.caloriesPerDay ?? figures.caloriesConsumedKcalcapita) * DAYS_YEAR;
  return {
    ...energyOf(housing, housing.homeSize ?? 100, need, figures),
    perKWh: figures.electricityEmissions2013gco2eKwh,
    kilometres: travel.kmDrivenPerYear || 15_000,
    commute: travel.dailyCommuteKM || 0,
    perKilometre: vehicleEmissions[travel.carType ?? 'AVG'],
    diet: food.dietType || (initialFootprintBaseline.food.dietType as Diet),
    foodOf: (diet: Diet) => calories * dietEmissions[diet],
    foodWaste: figures.consumerFoodWaste2011KgA,
    productExpenses: consumption.monthlyProductExpenses || 300,
    meatReviews: reviewsOf(profile, Habit.eatLessMeat),
  };
}
type Life = ReturnType<typeof lifeOf>;

const dataKept = ({ perKWh }: Life) => HUNDRED * 7 * perKWh;
const PACKAGING = 180_000;
/** It stays at 356 days: footprints that are already stored were worked out with them. */
const REFUSED = (118 + 0.5 * 1.6) * 6 * 356;

/** Vegans have no animal products left to replace. */
const unlessVegan = (amount: (life: Life) => number) => (life: Life) =>
  life.diet === Diet.vegan ? 0 : amount(life);

const redMeat = unlessVegan(({ foodOf, diet }) => (foodOf(diet) - foodOf(Diet.vegetarian)) * 0.66);
const dairy = unlessVegan(({ foodOf }) => (foodOf(Diet.vegetarian) - foodOf(Diet.vegan)) * 0.7);

function lessMeat(life: Life): number {
  const amount = redMeat(life);
  return (amount / 0.66 + contributionOf(splitHabitImpacts(amount), life.meatReviews) * 0.66) * 0.7;
}

const plantBased = (life: Life) => (dairy(life) + lessMeat(life)) / 0.7;

type Split = Exclude<Habit, 'greenTravel' | 'greenCommuter'>;

/** What each habit can save in a year, in grams of CO2. */
const amounts: Record<Split, (life: Life) => number> = {
  onlineStreamer: () => 26_000,
  climateSurfer: () => 11_000,
  paperSaver: () => 62_000,
  emailMaster: () => 136_000,
  dataCleaner: dataKept,
  dataCleaner2: dataKept,
  dataHero: dataKept,
  newsletter: () => 12_500,
  noMoreStandby: ({ power, persons }) => (0.1 * power) / persons,
  stairClimber: () => 164_000,
  lightsOff: ({ power, persons }) => ((0.25 * power) / persons) * 0.2 * 0.33,
  beWaterAware: () => 219_000,
  beEnergyAware: (life) => shareOf(life) * 0.2,
  electricMaster: ({ power }) => 0.25 * power,
  recycling: () => 200_000,
  compostAtHome: ({ foodWaste }) => foodWaste * 3800,
  climateLunch: (life) => plantBased(life) * 0.1,
  replaceRedMeat: redMeat,
  eatingSeasonally: ({ foodOf, diet }) => foodOf(diet) * 0.11,
  replaceDairyProduce: dairy,
  eatMoreOrganic: () => 110_000,
  eatLessMeat: lessMeat,
  wasteLessFood: ({ foodWaste, diet }) =>
    (foodWaste * 4500 * dietEmissions[diet]) / dietEmissions[Diet.meatOften],
  eatingRegionally: ({ foodOf, diet }) => foodOf(diet) * 0.11,
  foodOrigin: ({ foodOf }) => foodOf(Diet.vegan) * 0.1,
  eatingPlantBased: (life) => plantBased(life) * 0.3,
  upcycling: () => 200_000,
  secondHandShopping: ({ productExpenses }) => 0.7 * productExpenses * 250 * 12,
  chooseToRefuse: () => REFUSED,
  reduceThePackaging: () => PACKAGING,
  knowYourLabels: () => 110_000,
  zeroWasteHero: () => REFUSED + PACKAGING,
};

/**
 * The user's car trips: left out for the first two entries, then made by rail, in a car pool and still by car. These
 * amounts are much too small for grams. They stay, as no screen shows them.
 */
function tripImpact({ kilometres, perKilometre }: Life): Impact {
  const daily = (kilometres * perKilometre) / DAYS_YEAR;
  const { car, rail, carPool } = moTFactors;
  return [-car * daily, -car * daily, rail * daily, carPool * daily, car * daily];
}

/** The way to work: by bike, on foot, by bus, sometimes by car, always by car. */
function commuteImpact({ commute, perKilometre }: Life): Impact {
  const kilometres = commute * DAYS_YEAR;
  const saved = -kilometres * perKilometre;
  return [saved, saved, -kilometres * moTFactors.bus * 1_000_000, saved * HALF, 0];
}

export function calculateHabitImpact(habit: Habit, profile: Profile, country?: Country): Impact {
  const life = lifeOf(profile, country);
  if (habit === Habit.greenTravel) return tripImpact(life);
  if (habit === Habit.greenCommuter) return commuteImpact(life);
  // A habit that this version of the app does not know changes nothing.
  return splitHabitImpacts(amounts[habit]?.(life) ?? 0);
}

export const calculateHabitContribution = (habit: Habit, profile: Profile, country?: Country): number =>
  contributionOf(calculateHabitImpact(habit, profile, country), reviewsOf(profile, habit));

export function calculateCategoryContribution(
  category: Category,
  profile: Profile,
  country?: Country,
): number {
  const habits = Object.values(Habit).filter((habit) => habitStatics[habit].category === category);
  return sum(habits.map((habit) => calculateHabitContribution(habit, profile, country)));
}
