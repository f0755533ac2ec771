import type { Texts } from './catalogue';

/**
 * Some languages have a form of their own for exact millions, which no catalogue writes. Every form
 * that a language knows and a counted text lacks is the text's usual one, before English steps in.
 */
export function withAllForms(texts: Texts, code: string): Texts {
  const { pluralCategories } = new Intl.PluralRules(code).resolvedOptions();
  const fill = (some: Texts): Texts =>
    Object.fromEntries(
      Object.entries(some).flatMap(([key, text]): [string, string | Texts][] => {
        if (typeof text !== 'string') return [[key, fill(text)]];
        if (!key.endsWith('_other')) return [[key, text]];
        const forms = pluralCategories.map((form) => key.replace(/other$/, form));
        return [
          [key, text],
          ...forms.filter((form) => !(form in some)).map((form): [string, string] => [form, text]),
        ];
      }),
    );
  return fill(texts);
}
