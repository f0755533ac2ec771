import type { LanguageCode } from '../locale';

/** What each language calls itself. */
export const ownNames = {
  de: 'Deutsch (MT)',
  en: 'English',
  es: 'Español (MT)',
  fr: 'Français (MT)',
  it: 'Italiano (MT)',
  ja: '日本語（MT）',
  nl: 'Nederlands (MT)',
  no: 'norsk (MT)',
  pl: 'Polski (MT)',
  pt: 'Português (MT)',
  ru: 'Русский (МТ)',
  sl: 'slovenščina (MT)',
  tr: 'Türkçe (MT)',
} satisfies Record<LanguageCode, string>;
