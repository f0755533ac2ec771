/*
 * Lists what helps with each habit and gives the tips with a page their addresses. Small builders
 * turn a category and a count into runs of tips, and the table strings these runs together per
 * habit. A last pass flattens the runs and makes each address from the habit and the position of
 * the tip, counted from 1. The order in the table is therefore part of the addresses: a tip
 * inserted early shifts the linked tips behind it to other pages.
 */
import { type Habit, HabitTipCategory } from '@sylva/types';

/** Something that helps with a habit. */
export interface HabitTip {
  habitTipCategory: HabitTipCategory;
  /** The address of a web page. */
  habitTipContent?: string;
  /** The id of a long text. */
  largeContentId?: string;
}

const { orv, tip, schedule, explanation, place, social, product, movie } = HabitTipCategory;

/** Tips that have only a category. */
const plain = (habitTipCategory: HabitTipCategory, count = 1): HabitTip[] =>
  Array.from({ length: count }, () => ({ habitTipCategory }));

/** Tips with a page each. `withPage` makes its address from the habit and the position of the tip. */
const linked = (habitTipCategory: HabitTipCategory, count = 1): HabitTip[] =>
  Array.from({ length: count }, () => ({ habitTipCategory, habitTipContent: '' }));

/**
 * Gives one tip per id, in the order given. Two habits may use the same id, as they do with
 * `preventManyVersions`.
 */
const explained = (...ids: string[]): HabitTip[] =>
  ids.map((largeContentId) => ({ habitTipCategory: explanation, largeContentId }));

/**
 * The record below demands a row for each of these habits, so a new habit does not compile until
 * it has one.
 */
type Others = Exclude<Habit, 'eatingPlantBased'>;

/**
 * Positions run on across the groups: `climateLunch` has its schedule at 1, its place at 2, six
 * linked tips at 3 to 8 and two social tips at 9 and 10.
 */
const tips: Record<Others, HabitTip[][]> = {
  onlineStreamer: [plain(orv, 3)],
  stairClimber: [plain(orv, 2)],
  climateSurfer: [plain(orv, 6)],
  paperSaver: [plain(tip), linked(tip), plain(tip)],
  emailMaster: [plain(orv, 4)],
  dataCleaner: [plain(orv, 3)],
  dataCleaner2: [
    plain(schedule),
    explained(
      'cleanPersonalFiles',
      'sharedResponsibility',
      'preventManyVersions',
      'cleanFiles',
      'deleteFiles',
    ),
  ],
  dataHero: [
    explained(
      'sharedDocuments',
      'collaborate',
      'beSmart',
      'useCloud',
      'preventManyVersions',
      'stopAttachments',
    ),
  ],
  newsletter: [plain(orv, 2)],
  upcycling: [linked(orv)],
  climateLunch: [plain(schedule), plain(place), linked(tip, 6), plain(social, 2)],
  noMoreStandby: [linked(orv), plain(orv)],
  secondHandShopping: [plain(place), plain(orv, 2)],
  greenTravel: [plain(orv), plain(place)],
  greenCommuter: [plain(tip, 2), plain(place)],
  beEnergyAware: [linked(tip, 6), linked(product), linked(movie)],
  electricMaster: [linked(tip, 7), linked(product), linked(movie)],
  beWaterAware: [linked(tip, 11), linked(product, 5), linked(movie)],
  compostAtHome: [linked(tip, 4), linked(product, 3), linked(movie)],
  chooseToRefuse: [plain(place), linked(tip, 4), linked(movie), linked(product, 5)],
  replaceDairyProduce: [plain(schedule), plain(place), linked(tip, 4), plain(social)],
  foodOrigin: [
    plain(schedule),
    plain(place, 2),
    linked(tip, 3),
    plain(tip),
    linked(tip, 2),
    plain(tip),
    linked(tip),
    linked(product),
    plain(social),
  ],
  eatingRegionally: [plain(schedule), plain(place), plain(social), linked(tip)],
  eatingSeasonally: [linked(tip), plain(place), linked(tip), plain(social)],
  replaceRedMeat: [
    plain(schedule),
    plain(place),
    linked(tip, 3),
    plain(tip),
    linked(product),
    linked(movie),
    plain(social),
  ],
  eatLessMeat: [
    plain(schedule),
    plain(place),
    linked(tip, 6),
    plain(tip, 3),
    linked(product),
    linked(movie),
    plain(social),
  ],
  eatMoreOrganic: [linked(tip), plain(place), plain(tip), linked(movie)],
  knowYourLabels: [plain(place), linked(tip), plain(tip), linked(tip, 2), plain(tip), linked(tip)],
  lightsOff: [plain(tip), linked(tip, 3), linked(product)],
  recycling: [linked(tip), plain(schedule), plain(place), linked(tip, 2), linked(product), linked(movie)],
  reduceThePackaging: [plain(place), linked(tip, 4), linked(movie)],
  wasteLessFood: [plain(place), linked(tip, 7), linked(product), linked(movie), plain(social)],
  zeroWasteHero: [plain(schedule), plain(place, 2), linked(tip, 6), linked(movie), linked(product, 4)],
};

/**
 * Has no slash at its end, because `withPage` adds one.
 */
const PAGES = 'https://tips.sylva.example';

/** Tips that share the page of another tip. */
const SAME_PAGE: Record<string, string> = {
  'climateLunch/4': 'climateLunch/3',
  'beWaterAware/5': 'beWaterAware/1',
  'beWaterAware/15': 'noMoreStandby/1',
  'electricMaster/8': 'noMoreStandby/1',
  'lightsOff/4': 'lightsOff/3',
};

/**
 * The parameters hide the categories `tip` and `place`: here `place` is a habit with a position,
 * such as "lightsOff/4".
 */
function withPage(tip: HabitTip, place: string): HabitTip {
  if (tip.habitTipContent === undefined) return tip;
  // This is one lookup, not a chain: "climateLunch/4" gets the page of "climateLunch/3", while
  // "climateLunch/5" has no entry and keeps its own.
  return { ...tip, habitTipContent: `${PAGES}/${SAME_PAGE[place] ?? place}` };
}

/**
 * Flattening comes before numbering, so that the index counts through the whole habit and not
 * through one group.
 */
const withPages = Object.fromEntries(
  Object.entries(tips).map(([habit, groups]) => [
    habit,
    groups.flat().map((tip, index) => withPage(tip, `${habit}/${index + 1}`)),
  ]),
) as Record<Others, HabitTip[]>;

/**
 * Both habits share one array, so a change to either list would show in the other, and their pages
 * have `climateLunch` in the address.
 */
export const habitTips: Record<Habit, HabitTip[]> = {
  ...withPages,
  eatingPlantBased: withPages.climateLunch,
};
