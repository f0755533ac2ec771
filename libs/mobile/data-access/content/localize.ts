import { Language } from '@sylva/types';
import type { Localized } from './content-types';

const isEmpty = (text: unknown) => !text || (Array.isArray(text) && !text.length);

/** An entry with the named texts in the user's language. Texts without a translation stay English. */
export function localize<Attributes extends Localized<object>>(
  attributes: Attributes,
  language: string,
  names: (keyof Attributes)[],
): Attributes {
  if (language === Language.en) return attributes;
  const translation = attributes.localizations?.data.find((entry) => entry.attributes.locale === language);
  const texts = (translation?.attributes ?? {}) as Partial<Attributes>;
  const known = names.filter((name) => !isEmpty(texts[name])).map((name) => [name, texts[name]]);
  return { ...attributes, ...Object.fromEntries(known) };
}
