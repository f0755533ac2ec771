import { named } from './named';

/** The climate habits. An id names a challenge, its content, its reviews and its texts. */
export const Habit = named(
  'onlineStreamer',
  'climateSurfer',
  'paperSaver',
  'emailMaster',
  'dataCleaner',
  'dataCleaner2',
  'dataHero',
  'newsletter',
  'upcycling',
  'climateLunch',
  'noMoreStandby',
  'stairClimber',
  'secondHandShopping',
  'greenTravel',
  'greenCommuter',
  'replaceRedMeat',
  'lightsOff',
  'eatingSeasonally',
  'chooseToRefuse',
  'replaceDairyProduce',
  'eatMoreOrganic',
  'reduceThePackaging',
  'beWaterAware',
  'eatLessMeat',
  'beEnergyAware',
  'electricMaster',
  'knowYourLabels',
  'wasteLessFood',
  'eatingRegionally',
  'recycling',
  'foodOrigin',
  'compostAtHome',
  'eatingPlantBased',
  'zeroWasteHero',
);
export type Habit = keyof typeof Habit;

/** What a habit is measured by. */
export enum Ranking {
  cost,
  difficulty,
  impact,
}

/** The kinds of tips for a habit. */
export enum HabitTipCategory {
  orv = 'ORV',
  tip = 'tip',
  schedule = 'schedule',
  explanation = 'explanation',
  place = 'place',
  social = 'social',
  product = 'product',
  movie = 'movie',
}

/** Where a habit can be practised. */
export const EcoType = named(
  'farmersMarket',
  'secondHandStore',
  'organicStore',
  'organicRetailer',
  'freeWaterRefill',
  'vegetarianRestaurant',
  'veganRestaurant',
  'organicRestaurant',
  'recyclingPoint',
  'zeroWasteStore',
  'eCharger',
  'bikeStation',
  'carSharing',
);
export type EcoType = keyof typeof EcoType;
