import { fastStore } from '@sylva/platform';
import { deviceTag } from './device-tag';
import { codeOf, Locale } from './locale';

const CHOSEN = 'language';

/** Phones tell the two written forms of Norwegian apart; the app has one. */
const NORWEGIAN = ['nb', 'nn'];

/** The language that the user picked in the app, else the phone's; English where the app has no texts in it. */
export function deviceLanguage(): string {
  const tag = fastStore.getString(CHOSEN) ?? deviceTag() ?? Locale.en;
  const known = NORWEGIAN.includes(codeOf(tag)) ? Locale.no : tag;
  // Dates and articles in another language than all other texts would look broken.
  return codeOf(known) in Locale ? known : Locale.en;
}

/** The app starts in this language from now on. */
export const rememberLanguage = (tag: string) => fastStore.set(CHOSEN, tag);
