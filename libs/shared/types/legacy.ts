/*
 * Gathers lists of names, loosely typed records and the identifiers of single sign-on providers.
 * The two functions at the end work together: one checks a bare provider name, the other strips a
 * prefix and hands it the rest.
 */
import { named } from './named';

/** Names of stored or published values that nothing in the app reads. */

export const ChallengeType = named('TOLVIK', 'ORV', 'KEM');
export const BonusTask = named('climateCollage', 'neutralCarbonPassport', 'reuse');
export const Offers = named('greenCommute', 'energyAware', 'paperSaver', 'hybridWorking');
export const OffsetTypes = named('offset');
export const CardState = named('default', 'menu', 'reward', 'review', 'reviewNegative');

/**
 * Repeats the optional answers of `HousingBaseline` without `habitContribution`. Nothing ties the
 * two together, so a renamed field has to change in both.
 */
export const HousingFields = named(
  'homeSize',
  'householdSize',
  'buildingType',
  'buildingAge',
  'heatingSource',
  'percentageRenewables',
);
export const TravelFields = named(
  'kmDrivenPerYear',
  'dailyCommuteKM',
  'shortFlights',
  'longFlights',
  'carType',
  'percentageBuisnessClass',
);
export const FoodFields = named('dietType', 'caloriesPerDay');
export const ConsumptionFields = named(
  'shoppingFrequency',
  'monthlyProductExpenses',
  'monthlyServiceExpenses',
);

export const SeedlingOrigin = named(
  'CONTENT_REWARD',
  'SEEDLING_PLANTED',
  'SEEDLING_PLANTED_WEEKLY_OFFSET',
  'SEEDLING_PURCHASED',
  'FRIEND_INVITED',
  'PROMOTION',
  'VOQPROMOTION',
  'VOQPROMOTION2',
  'DAILY_REVIEW_REWARD',
  'CHALLENGE_REWARD',
);

/**
 * The values are `unknown`, so readers must narrow them before use.
 */
export type UserHabitSettings = Record<string, unknown>;
export type ScheduledDays = Record<string, unknown>;
export type PermissionsState = Record<string, unknown>;
export type PrimitiveFootprintBaseline = Record<string, unknown>;
export type AdditionalResource = Record<string, unknown>;

export enum SSOProvider {
  quendaDev = 'quenda-dev',
  quendaStaging = 'quenda-staging',
  quendaProduction = 'quenda',
}

/**
 * Compares with the values: 'quenda' passes, 'quendaProduction' does not.
 */
export const isSSOProvider = (text: string) => Object.values<string>(SSOProvider).includes(text);

/**
 * 'oidc.' has five characters, so 'oidc.quenda-dev' is checked as 'quenda-dev'. Without the prefix
 * the answer is false.
 */
export const isSSOProviderID = (text: string) => text.startsWith('oidc.') && isSSOProvider(text.slice(5));
