/*
 * Pins the results of the footprint formulas for a few made-up people, from single habits up to a
 * whole year. Small builders make the profiles and journeys, and one table pairs each result with
 * the numbers expected. The results are worked out while that table is built, so an error thrown
 * there stops the whole file and not just one case.
 */
import { BuildingAge, Category, Habit, type Profile, ShoppingFrequency, type Timestamp } from '@sylva/types';
import dayjs from 'dayjs';
import { calculateFootprint, type Journey } from './calculate-footprint';
import {
  calculateCategoryContribution,
  calculateHabitContribution,
  calculateHabitImpact,
} from './habit-impact';

/** Nothing is known of this person. */
const stranger = { footprintBaseline: { travel: {} } } as Profile;

/**
 * Reviews lie directly on the profile under the habit's name. `aggregateCounts / count`, rounded,
 * picks the entry of the impact: 0 stands for always kept, 4 for never.
 */
const reviewed = (habits: Habit[], count: number, aggregateCounts: number) =>
  Object.fromEntries(habits.map((habit) => [habit, { count, aggregateCounts }]));

const contributionOf = (habit: Habit, count: number, aggregateCounts: number) =>
  calculateHabitContribution(habit, { ...stranger, ...reviewed([habit], count, aggregateCounts) });

/**
 * Without a car type the average of 170 g per km applies: 10 km * 365 * 170 = 620,500 g saved by
 * bike.
 */
const commuter = { footprintBaseline: { travel: { dailyCommuteKM: 10 } } } as Profile;

/** Lives in Germany and keeps every habit. */
const berliner: Profile = {
  country: 'DE',
  offset: { seedlings: 5, HAITI: 3 },
  footprintBaseline: {
    baseline: 0,
    offset: 0,
    housing: {
      baseline: 0,
      homeSize: 100,
      householdSize: 2,
      buildingAge: BuildingAge.naughties,
      heatingSource: 'GAS_BOILER',
      percentageRenewables: 0.5,
    },
    travel: { baseline: 0, kmDrivenPerYear: 10_000, carType: 'SMALL_SIZED_VEHICLE' },
    food: { baseline: 0, caloriesPerDay: 2000 },
    consumption: { baseline: 0, shoppingFrequency: ShoppingFrequency.rarely },
  },
  ...reviewed(Object.values(Habit), 5, 0),
};

/**
 * Only `toMillis` is there, as the calculation reads nothing else of a timestamp.
 */
const journey = (daysAgo: number, travelType: string, distanceTravelled: number): Journey => ({
  travelType,
  distanceTravelled,
  timestamp: { toMillis: () => dayjs().subtract(daysAgo, 'days').valueOf() } as Timestamp,
});
/**
 * The latest comes first, because the age is taken from the last entry. Over 20 days, 120 km by
 * car become 120 * 365 / 20 = 2190 a year.
 */
const journeys = [journey(3, 'bike', 20), journey(12, 'publicTransport', 60), journey(20, 'car', 120)];

/**
 * The cases cut out parts by position: four categories, then offset, total and kilometres.
 */
function figuresOf(profile: Profile, latest: Journey[] = []) {
  const { housing, travel, food, consumption, offset, baseline } = calculateFootprint(profile, latest);
  const amounts = [housing, travel, food, consumption].map((category) => category.baseline);
  return [...amounts, offset, baseline, travel.kmDrivenPerYear];
}

/**
 * Replaces a category as a whole, so a case that changes one answer must spread the others in
 * again.
 */
const withAnswers = (changes: object): Profile => ({
  ...berliner,
  footprintBaseline: { ...berliner.footprintBaseline!, ...changes },
});
const { housing } = berliner.footprintBaseline!;

/**
 * Seven significant digits hide floating-point noise. A missing amount becomes NaN and so matches
 * no expected number.
 */
const digits = (amount?: number) => Number(amount?.toPrecision(7));

// In the first case 12 / 8 = 1.5 rounds to entry 2, a quarter saved: 219,000 - 54,750 = 164,250.
// With 4 reviews the full 219,000 stays. The Berliner's habits add nothing, since each saves all
// that it could, which leaves the plain amounts, such as 10,000 km * 140 g.
it.each<[string, (number | undefined)[], number[]]>([
  ['a habit kept now and then', [contributionOf('beWaterAware', 8, 12)], [164_250]],
  ['a habit with too few reviews', [contributionOf('beWaterAware', 4, 16)], [219_000]],
  [
    'a way to work of 10 km',
    calculateHabitImpact('greenCommuter', commuter),
    [-620_500, -620_500, -511_000, -310_250, 0],
  ],
  [
    'habits of which nothing is known',
    [Category.housing, Category.food, Category.consumption, Category.travel].map((category) =>
      calculateCategoryContribution(category, stranger),
    ),
    [3_443_288.775, 1_903_765.97, 1_807_513.6, 1.257534],
  ],
  [
    'a year by the answers',
    figuresOf(berliner),
    [1_240_840.095, 1_400_000, 1_058_500, 1_000_000, -37_500, 4_661_840.095, 10_000],
  ],
  [
    'a year by the latest journeys',
    figuresOf(berliner, journeys),
    [1_240_840.095, 367_920, 1_058_500, 1_000_000, -37_500, 3_629_760.095, 2190],
  ],
  [
    'a year by the answers while the journeys are new',
    figuresOf(berliner, journeys.slice(0, 1)).slice(1, 2),
    [1_400_000],
  ],
  [
    'a household of nobody as one of average size',
    figuresOf(withAnswers({ housing: { ...housing, householdSize: 0 } })).slice(0, 1),
    [1_170_603.863],
  ],
  [
    'a missing answer as 0',
    figuresOf(withAnswers({ consumption: {} })).slice(3, 6),
    [0, -37_500, 3_661_840.095],
  ],
])('reckons %s', (_, actual, expected) => {
  expect(actual.map(digits)).toEqual(expected.map(digits));
});
