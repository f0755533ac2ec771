/** Texts of the oldest screens: no lookup finds them. */

import { family } from '../../../family';

/**
 * Holds the German profile texts and generates the repetitive ones. family combines a table with a
 * key pattern: the star stands for the table's key, and the callback turns its value into the
 * text. The keys of UNITS thus become key endings, so t and tUS both need an entry although they
 * read the same.
 */
const UNITS = { kg: 'kg CO₂', t: 't CO₂', lb: 'lbs CO₂', tUS: 't CO₂', percent: '%' };

/** Answers that the calculator offers, too. */
export const diets = {
  VEGAN: 'Ich ernähre mich vegan',
  VEGETARIAN: 'Ich ernähre mich vegetarisch',
  PESCETARIAN: 'Ich ernähre mich pescetarisch',
};

/**
 * In the template strings just the unit is filled in at load; the double braces stay for the
 * lookup. home-title_percent becomes '{{housingBaseline}}%', a line break and 'Wohnen', so a
 * baseline of 40 shows as "40%" above the label.
 */
export const profile = {
  'footprint-history': {
    'legend-housing': 'Wohnen',
    'legend-food': 'Essen',
    'legend-shopping': 'Einkaufen',
    'units-lb': 'lb CO₂ pro Jahr',
    'bar-chart-units-lb': 'lb CO₂',
  },
  preferences: {
    language_ja: 'Japanisch (MT)',
    units_metric: 'Metrisch',
    units_customary: 'US-Gewohnheit',
  },
  'footprint-settings': {
    ...family(UNITS, 'home-title_*', (unit) => `{{housingBaseline}}${unit}\nWohnen`),
    ...family(UNITS, 'food-title_*', (unit) => `{{foodBaseline}}${unit}\nEssen`),
    ...family(UNITS, 'goods-title_*', (unit) => `{{consumptionBaseline}}${unit}\nEinkaufen`),
    ...family(diets, 'picker-*', (diet) => diet),
  },
  consumption: { 'footprint-baseline-lb': '{{consumption}}lbs CO₂' },
  housing: {
    'habit-progress-Alright': 'Okay',
    'habit-progress-Uhmm': 'Ähm',
    title: 'Wohnen',
    'footprint-baseline-lb': '{{housing}}lb CO₂',
  },
  food: { 'footprint-baseline-lb': '{{food}}lb CO₂', title: 'Essen' },
  travel: { 'footprint-baseline-lb': '{{travel}}lbs CO₂', 'tracking-mi': '{{value}} mi' },
  'reset-password-modal': { 'reset-button': 'Zurücksetzen' },
  'help-button': 'Hilfe',
  'faq-button': 'FAQ',
  'settings-button': 'Einstellungen',
  'logout-button': 'Ausloggen',
  'delete-account-button': 'Mein Konto löschen',
  'privacy-policy-button': 'Datenschutzerklärung',
  'privacy-terms-and-conditions': 'Allgemeine Geschäftsbedingungen',
};
