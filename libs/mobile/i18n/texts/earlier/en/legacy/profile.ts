/** Texts of the oldest screens: no lookup finds them. */

import { pick } from '../../../pick';
import { profile as later } from '../profile';

/**
 * Derives an older layout of the profile texts from the later one, so that most wording is kept in
 * one place. The sections are taken apart first, then the exported object picks the keys it needs
 * by name, and a new key in a later section does not turn up in those lists by itself. Some texts
 * move to another key: home-title_kg reads housing-title_kg, goods-title_kg reads
 * consumption-title_kg, and units_metric reads language_metric. Others are written out here, such
 * as legend-shopping. In reset-password-modal the spread comes first, so that the "Reset" after it
 * wins.
 */
const { consumption, food, header, housing, permissions, preferences, travel } = later;
/**
 * The key contains hyphens and cannot serve as a variable name, hence the separate line. The
 * legend, unit, month and bar chart texts are picked from here, while legend-shopping is added by
 * hand between them.
 */
const history = later['footprint-history'];
/**
 * Source of the labels, placeholders, buttons and titles under sign-up-in. The error texts do not
 * come from here: sign-up-error is a section of its own and is passed on whole.
 */
const form = later['sign-up-in'];
/**
 * Splits the section in two: notSet is the single text picker-not-set, and settings is a new
 * object with everything else. The split matters because picker-not-set also starts with "picker-"
 * and would otherwise pass the filter below. Kept apart, it can be placed by hand at the head of
 * footprint-settings, ahead of the titles.
 */
const { 'picker-not-set': notSet, ...settings } = later['footprint-settings'];

/**
 * Names the keys that remain after the split, so picker-not-set is not among them. Object.keys is
 * typed as returning plain strings, and the cast below uses this type to get the exact keys back.
 */
type Setting = keyof typeof settings;
/**
 * Collects the picker keys at run time instead of listing them, so a picker added to the later
 * settings is carried over without an edit here. The type predicate tells the compiler what
 * startsWith checks: both must name the same prefix, or the type would promise keys that the list
 * does not hold. The exported object sorts this list in place before picking. That disturbs no one
 * else, as filter returned a fresh array. The default sort compares character codes, so capitals
 * come before small letters.
 */
const pickers = (Object.keys(settings) as Setting[]).filter(
  (key): key is Extract<Setting, `picker-${string}`> => key.startsWith('picker-'),
);

// prettier-ignore
export const profile = {
  'footprint-history': {
    ...pick(history, 'legend-housing', 'legend-food', 'legend-travel'),
    'legend-shopping': 'Shopping',
    ...pick(history, 'units-kg', 'units-t', 'units-lb', 'units-tUS'),
    ...pick(history, 'month-1', 'month-2', 'month-3', 'month-4', 'month-5', 'month-6'),
    ...pick(history, 'month-7', 'month-8', 'month-9', 'month-10', 'month-11', 'month-12'),
    ...pick(history, 'previous-month-title', 'current-month-title'),
    ...pick(history, 'bar-chart-units-t', 'bar-chart-units-tUS', 'bar-chart-units-kg', 'bar-chart-units-lb'),
    ...pick(history, 'data-unavailable-title'),
  },
  preferences: {
    ...pick(preferences, 'language-title', 'language_de', 'language_en', 'language_es', 'language_fr'),
    ...pick(preferences, 'language_it', 'language_nl'),
    language_ja: 'Japanese (MT)',
    'units-title': preferences['units-title'],
    units_metric: preferences.language_metric,
    units_customary: preferences.language_customary,
    ...pick(preferences, 'language_metric', 'language_customary', 'subtitle', 'caption'),
  },
  'footprint-settings': {
    'picker-not-set': notSet,
    'home-title_kg': settings['housing-title_kg'],
    'home-title_t': settings['housing-title_t'],
    'home-title_lb': settings['housing-title_lb'],
    'home-title_tUS': settings['housing-title_tUS'],
    'home-title_percent': settings['housing-title_percent'],
    ...pick(settings, 'food-title_kg', 'food-title_t', 'food-title_lb', 'food-title_tUS', 'food-title_percent'),
    'goods-title_kg': settings['consumption-title_kg'],
    'goods-title_t': settings['consumption-title_t'],
    'goods-title_lb': settings['consumption-title_lb'],
    'goods-title_tUS': settings['consumption-title_tUS'],
    'goods-title_percent': settings['consumption-title_percent'],
    ...pick(settings, 'travel-title_kg', 'travel-title_t', 'travel-title_lb', 'travel-title_tUS', 'travel-title_percent'),
    ...pick(settings, ...pickers.sort()),
  },
  consumption: pick(
    consumption,
    'footprint-baseline-kg', 'footprint-baseline-t', 'footprint-baseline-lb', 'footprint-baseline-tUS', 'title',
  ),
  housing: pick(
    housing,
    'habit-progress-5', 'habit-progress-4', 'habit-progress-3', 'habit-progress-2', 'habit-progress-1',
    'habit-progress-Great', 'habit-progress-Good', 'habit-progress-Alright', 'habit-progress-Uhmm',
    'habit-progress-Oops', 'habit-progress-subtitle', 'settings-subtitle', 'title',
    'settings-title-carType', 'settings-title-kmDrivenPerYear', 'settings-title-dailyCommuteKM',
    'settings-title-buildingAge', 'settings-title-buildingType', 'settings-title-countries',
    'settings-title-heatingSource', 'settings-title-homeSize', 'settings-title-householdSize',
    'settings-title-percentageRenewables',
    'footprint-baseline-kg', 'footprint-baseline-lb', 'footprint-baseline-t', 'footprint-baseline-tUS',
  ),
  consumptions: later.consumptions,
  food: pick(
    food,
    'footprint-baseline-kg', 'footprint-baseline-t', 'footprint-baseline-lb', 'footprint-baseline-tUS',
    'title', 'settings-title-dietType', 'settings-title-calories',
  ),
  travel: pick(
    travel,
    'footprint-baseline-kg', 'footprint-baseline-t', 'footprint-baseline-lb', 'footprint-baseline-tUS',
    'title', 'tracking-subtitle', 'tracking-label-yearlyTravel', 'tracking-label-bikeRides',
    'tracking-label-publicTransport', 'tracking-label-carPool', 'tracking-moreData',
    'tracking-%', 'tracking-km', 'tracking-mi', 'activate-auto-track',
  ),
  'delete-account': later['delete-account'],
  ...pick(later, 'name-placeholder', 'bio-placeholder'),
  header: pick(
    header,
    'impact-button', 'friends-button', 'friends-button_plural', 'trees-button', 'trees-button_plural',
    'seedlings-button', 'seedlings-button_plural',
    'name-placeholder', 'bio-placeholder', 'default-name', 'default-bio',
  ),
  ...pick(later, 'title', 'byline', 'sign-up-button', 'sign-in-button'),
  'reset-password-modal': { ...later['reset-password-modal'], 'reset-button': 'Reset' },
  'help-button': 'Help',
  'faq-button': 'FAQ',
  'settings-button': 'Settings',
  'feedback-button': later['feedback-button'],
  'logout-button': 'Log Out',
  'delete-account-button': 'Delete My Account',
  'privacy-policy-button': 'Privacy Policy',
  'privacy-terms-and-conditions': 'Terms and Conditions',
  'delete-team-button': later['delete-team-button'],
  permissions: pick(
    permissions,
    'location-tracking', 'location', 'background-location', 'motion', 'notifications', 'camera', 'photo-library',
  ),
  'profile-signup': pick(
    later['profile-signup'],
    'title', 'subtitle', 'sign-in-button', 'create-profile-button',
  ),
  'sign-up-in': pick(
    form,
    'email-label', 'email-placeholder', 'password-label', 'password-placeholder-sign-in',
    'password-placeholder-sign-up', 'confirm-label', 'repeat-password-placeholder',
    'button-sign-in', 'button-sign-up', 'top-title-sign-in', 'top-title-sign-up',
  ),
  'sign-up-error': later['sign-up-error'],
  ...pick(later, 'profile-screen-header', 'profile-screen-title', 'profile-subtitle', 'top-title'),
  ...pick(later, 'footprint-history-screen-title', 'footprint-history-subtitle'),
  ...pick(later, 'footprint-settings-screen-title', 'footprint-settings-subtitle', 'screen-title'),
};
