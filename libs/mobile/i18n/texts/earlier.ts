import type { LanguageCode } from '../locale';
import type { Texts } from './catalogue';

/**
 * Texts of earlier screens, the rest of `untracked`. Where the languages' keys differ, that is how they have always
 * been.
 */
export const earlier: Record<LanguageCode, () => Promise<{ default: Texts }>> = {
  de: () => import('./earlier/de'),
  en: () => import('./earlier/en'),
  es: () => import('./earlier/es'),
  fr: () => import('./earlier/fr'),
  it: () => import('./earlier/it'),
  ja: () => import('./earlier/ja'),
  nl: () => import('./earlier/nl'),
  no: () => import('./earlier/no'),
  pl: () => import('./earlier/pl'),
  pt: () => import('./earlier/pt'),
  ru: () => import('./earlier/ru'),
  sl: () => import('./earlier/sl'),
  tr: () => import('./earlier/tr'),
};
