import type { i18n } from 'i18next';
import { type LanguageCode, Locale } from './locale';

/** Whether there are texts in a language. */
export const speaks = (engine: i18n, code: string) => Boolean(engine.getDataByLanguage(code));

/** The languages that somebody can choose, sorted by what each calls itself. */
export const languagesOf = (engine: i18n) =>
  (Object.keys(Locale) as LanguageCode[])
    .filter((code) => speaks(engine, code))
    .map((code) => ({ code, title: engine.getFixedT(code)(`profile.settings.language_${code}`) }))
    .sort((one, other) => one.title.localeCompare(other.title));
