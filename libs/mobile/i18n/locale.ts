/** The languages of the app. Everything that is stored, sent or compared is the key, never the tag. */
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
