/** The languages of the app. Profiles and services know a language by its key, such as "de", never by its tag. */
export const Locale = {
  de: 'de-DE',
  en: 'en-GB',
  es: 'es-ES',
  fr: 'fr-FR',
  it: 'it-IT',
  ja: 'ja-JP',
  nl: 'nl-NL',
  no: 'no-NO',
  pl: 'pl-PL',
  pt: 'pt-PT',
  ru: 'ru-RU',
  sl: 'sl-SI',
  tr: 'tr-TR',
} as const;
export type LanguageCode = keyof typeof Locale;

/** The language of a tag: "de-DE" and "de_DE" give "de". */
export const codeOf = (tag: string): string => tag.split(/[-_]/)[0]!;
