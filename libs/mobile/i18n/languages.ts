import { i18n } from './i18n';
import { type LanguageCode, Locale } from './locale';

/** The languages that somebody can choose, sorted by what each calls itself. */
export const languages = () =>
  (Object.keys(Locale) as LanguageCode[])
    .map((code) => ({ code, title: i18n.getFixedT(code)(`profile.settings.language_${code}`) }))
    .sort((one, other) => one.title.localeCompare(other.title));
