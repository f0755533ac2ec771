import type { LanguageCode } from '../locale';

/** The forms that a counted text takes in each language. */
interface Forms extends Record<LanguageCode, string> {
  de: 'one' | 'other';
  en: 'one' | 'other';
  es: 'one' | 'other';
  fr: 'one' | 'other';
  it: 'one' | 'other';
  ja: 'other';
  nl: 'one' | 'other';
  no: 'one' | 'other';
  pl: 'one' | 'few' | 'many' | 'other';
  pt: 'one' | 'other';
  ru: 'one' | 'few' | 'many' | 'other';
  sl: 'one' | 'two' | 'few' | 'other';
  tr: 'one' | 'other';
}

type Translated<Key, Code extends LanguageCode> = Key extends `${infer Stem}_other`
  ? `${Stem}_${Forms[Code]}`
  : Key extends `${string}_one` | `${string}_two`
    ? never
    : Key;

/**
 * The shape of a namespace in another language: the keys of the English one, with the plural forms
 * of its own. A missing or surplus key is a type error.
 */
export type Catalogue<English, Code extends LanguageCode> = {
  [Key in keyof English as Translated<Key, Code>]: English[Key] extends string
    ? string
    : Catalogue<English[Key], Code>;
};

export interface Texts {
  [key: string]: string | Texts;
}
