import type { LanguageCode } from '../locale';
import type { Texts } from './catalogue';
import type { en } from './en';

/** All that the app needs to speak a language. */
export interface Language {
  texts: Record<keyof typeof en, Texts>;
  /** How days and months are called and written. */
  dates: ILocale;
}

/** The languages besides English. Each is a part of the app that a browser fetches when it is asked for. */
export const others: Record<Exclude<LanguageCode, 'en'>, () => Promise<{ default: Language }>> = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
  it: () => import('./it'),
  ja: () => import('./ja'),
  nl: () => import('./nl'),
  no: () => import('./no'),
  pl: () => import('./pl'),
  pt: () => import('./pt'),
  ru: () => import('./ru'),
  sl: () => import('./sl'),
  tr: () => import('./tr'),
};
