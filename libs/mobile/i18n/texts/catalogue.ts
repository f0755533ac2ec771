import type { LanguageCode } from '../locale';

/** The forms of a counted text that every language writes. */
type Written<Code> = Code extends 'ja' ? 'other' : 'one' | 'other';

/** Further forms. Where one is left out, "other" stands for it. */
type Further<Code> = Code extends 'pl' | 'ru' ? 'few' | 'many' : Code extends 'sl' ? 'two' | 'few' : never;

type Needed<Key, Code> = Key extends `${infer Stem}_other`
  ? `${Stem}_${Written<Code>}`
  : Key extends `${string}_one` | `${string}_two`
    ? never
    : Key;

type Possible<Key, Code> = Key extends `${infer Stem}_other` ? `${Stem}_${Further<Code>}` : never;

/**
 * The shape of a namespace in another language: the keys of the English one, with the plural forms
 * of its own. A missing or surplus key is a type error.
 */
export type Catalogue<English, Code extends LanguageCode> = {
  [Key in keyof English as Needed<Key, Code>]: English[Key] extends string
    ? string
    : Catalogue<English[Key], Code>;
} & { [Key in keyof English as Possible<Key, Code>]?: string };

export interface Texts {
  [key: string]: string | Texts;
}
