import type { LanguageCode } from '../locale';
import type { Texts } from './catalogue';
import type { Legacy } from './legacy';

interface Earlier {
  /** Texts of earlier screens, the rest of `untracked`. */
  default: Texts;
  /** What the oldest screens add to them. */
  legacy?: Legacy;
  /** Texts that others have replaced, by namespace. */
  replaced?: Record<string, Texts>;
}

/** Where the languages' keys differ, that is how they have always been. */
export const earlier: Record<LanguageCode, () => Promise<Earlier>> = {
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
