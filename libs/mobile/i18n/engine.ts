/*
 * Builds the translation engine from catalogues of texts. This import stands first because it
 * fills gaps in `Intl` while loading, before other modules or a first text can need it. The engine
 * starts in the device's language, and looks through the fallback namespaces and English for what
 * is missing.
 */
import './intl';
import { createInstance, type i18n } from 'i18next';
import { initReactI18next } from 'react-i18next';
import type { Texts } from './texts/catalogue';
import { deviceLanguage } from './device-language';
import { codeOf, type LanguageCode, Locale } from './locale';
import { withAllForms } from './texts/plural-forms';

/**
 * `common`, `app` and `untracked` are also searched when the asked namespace lacks a key.
 */
const NAMESPACES = [
  'common',
  'app',
  'untracked',
  'onboarding',
  'home',
  'challenge',
  'forest',
  'community',
  'profile',
];

/** Names as people list them in the language: "Ana, Ben and Cleo", without a comma before the last. */
const joinNames = (names: string[], language = ''): string =>
  new Intl.ListFormat(Locale[codeOf(language) as LanguageCode] ?? Locale.en).format(names);

/** A translation engine that speaks the languages of `catalogues`. */
export function createEngine(catalogues: Partial<Record<LanguageCode, Record<string, Texts>>>): i18n {
  // Each call gives an engine with its own texts and language.
  const engine = createInstance();
  const resources = Object.entries(catalogues).map(([code, texts]) => [code, withAllForms(texts, code)]);
  void engine.use(initReactI18next).init({
    lng: deviceLanguage(),
    resources: Object.fromEntries(resources),
    ns: NAMESPACES,
    defaultNS: 'app',
    fallbackNS: ['common', 'app', 'untracked'],
    fallbackLng: 'en',
    returnEmptyString: false,
    interpolation: { escapeValue: false },
    react: { transSupportBasicHtmlNodes: false },
    initAsync: false,
    showSupportNotice: false,
  });
  // The formatter exists only after `init`, which finishes at once because `initAsync` is off.
  // Texts use this one as `{{teamLeads, list}}`.
  engine.services.formatter?.add('list', joinNames);
  return engine;
}
