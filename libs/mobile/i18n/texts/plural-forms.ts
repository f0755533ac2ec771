import type { Texts } from './catalogue';

/**
 * Some languages have a form of their own for exact millions, which no catalogue writes. Every form
 * that a language knows and a counted text lacks is the text's usual one, before English steps in.
 */
export function withAllForms(texts: Texts, code: string): Texts {
  const { pluralCategories } = new Intl.PluralRules(code).resolvedOptions();
  const fill = (some: Texts): Texts => {
    const all: Texts = {};
    for (const [key, text] of Object.entries(some)) {
      all[key] = typeof text === 'string' ? text : fill(text);
      if (typeof text !== 'string' || !key.endsWith('_other')) continue;
      for (const category of pluralCategories) {
        const form = key.replace(/other$/, category);
        all[form] = some[form] ?? text;
      }
    }
    return all;
  };
  return fill(texts);
}
