import { fastStore } from '@sylva/platform';
import type { i18n, LanguageDetectorModule } from 'i18next';
import { deviceTag } from './device-tag';
import { codeOf, Locale } from './locale';

const CHOSEN = 'language';

/** Phones tell the two written forms of Norwegian apart; the app has one. */
const NORWEGIAN = ['nb', 'nn'];

/** The language that the user picked in the app, else the phone's; English where the app has no texts in it. */
export const deviceLanguage = (engine: i18n): LanguageDetectorModule => ({
  type: 'languageDetector',
  detect() {
    const tag = fastStore.getString(CHOSEN) ?? deviceTag() ?? Locale.en;
    const known = NORWEGIAN.includes(codeOf(tag)) ? Locale.no : tag;
    // Dates and articles in another language than all other texts would look broken.
    return codeOf(known) in Locale ? known : Locale.en;
  },
  cacheUserLanguage(tag) {
    // At the start the engine hands back what was just detected. That is nobody's choice.
    if (engine.isInitialized) fastStore.set(CHOSEN, tag);
  },
});
