import type { i18n } from 'i18next';
import { type LanguageCode, Locale } from './locale';

/** The languages that somebody can choose, sorted by what each calls itself. */
export const languagesOf = (engine: i18n) =>
  (Object.keys(Locale) as LanguageCode[])
    .map((code) => ({ code, title: engine.getFixedT(code)(`profile.settings.language_${code}`) }))
    .sort((one, other) => one.title.localeCompare(other.title));
