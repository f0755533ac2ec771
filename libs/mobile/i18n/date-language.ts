/*
 * Keeps the global locale of dayjs in step with the translation engine, by setting it once and
 * then listening for changes.
 */
import dayjs from 'dayjs';
import de from 'dayjs/locale/de';
import en from 'dayjs/locale/en-gb';
import es from 'dayjs/locale/es';
import fr from 'dayjs/locale/fr';
import it from 'dayjs/locale/it';
import ja from 'dayjs/locale/ja';
import no from 'dayjs/locale/nb';
import nl from 'dayjs/locale/nl';
import pl from 'dayjs/locale/pl';
import pt from 'dayjs/locale/pt';
import ru from 'dayjs/locale/ru';
import sl from 'dayjs/locale/sl';
import tr from 'dayjs/locale/tr';
import { i18n } from './i18n';
import { codeOf, type LanguageCode } from './locale';

/**
 * Keyed by the app's own codes, so `no` holds dayjs's `nb` and `en` its British English.
 */
const DATES: Record<LanguageCode, ILocale> = { de, en, es, fr, it, ja, nl, no, pl, pt, ru, sl, tr };

/**
 * "de-AT" finds `de`; a language without an entry gets English.
 */
const speak = (tag: string) => void dayjs.locale(DATES[codeOf(tag) as LanguageCode] ?? en);

/** Writes months and weekdays in the language of the app, now and after each change of it. */
export function followDateLanguage(): () => void {
  speak(i18n.language);
  i18n.on('languageChanged', speak);
  // Stopping leaves the last locale in place.
  return () => i18n.off('languageChanged', speak);
}
