import type { LanguageCode } from '../locale';
import type { Texts } from './catalogue';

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

/** These as the texts that they are. The settings show them before the rest of a language has been loaded. */
export const ownNameTexts: Record<string, Record<string, Texts>> = Object.fromEntries(
  Object.entries(ownNames).map(([code, name]) => [
    code,
    { app: { profile: { settings: { [`language_${code}`]: name } } } },
  ]),
);
