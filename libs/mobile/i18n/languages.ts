import { i18n } from './i18n';
import { type LanguageCode, Locale } from './locale';

/** The languages that users can choose, sorted by their own names. */
export const languages = () =>
  (Object.keys(Locale) as LanguageCode[])
    .map((code) => ({ code, title: i18n.getFixedT(code)(`profile.settings.language_${code}`) }))
    .sort((one, other) => one.title.localeCompare(other.title));
