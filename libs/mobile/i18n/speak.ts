import { awaitPart, fetchPart, withinTime } from '@sylva/platform';
import dayjs from 'dayjs';
import en from 'dayjs/locale/en-gb';
import { rememberLanguage } from './device-language';
import { i18n } from './i18n';
import { codeOf, type LanguageCode, Locale } from './locale';
import { setPageLanguage } from './page-language';
import { others } from './texts/others';
import { withAllForms } from './texts/plural-forms';

/** After this time the app starts in English. */
const START_WAITS = 3000;
const CHANGE_WAITS = 20_000;

/** How to write dates in each language whose texts are there. */
const dates: Partial<Record<LanguageCode, ILocale>> = { en };
dayjs.locale(en);

/** Dates and screen readers follow the language of the texts. */
i18n.on('languageChanged', (tag) => {
  const code = codeOf(tag) as LanguageCode;
  dayjs.locale(dates[code]);
  setPageLanguage(code);
});

async function loadLanguage(code: LanguageCode, load: typeof fetchPart) {
  if (code === 'en' || dates[code]) return;
  const { default: language } = await load(others[code]);
  dates[code] = language.dates;
  for (const [namespace, texts] of Object.entries(withAllForms(language.texts, code)))
    i18n.addResourceBundle(code, namespace, texts);
}

/** The last language that the phone or the user asked for. Texts that arrive for another one change nothing. */
let wanted: LanguageCode | undefined;

/** Resolves when the app can be drawn. It speaks English until the texts of its language are there. */
export async function startToSpeak(): Promise<void> {
  const tag = i18n.language;
  const code = codeOf(tag) as LanguageCode;
  wanted = code;
  const arrival = loadLanguage(code, awaitPart).then(async () => {
    if (wanted === code) await i18n.changeLanguage(tag);
  });
  await withinTime(START_WAITS, arrival).catch(() => i18n.changeLanguage(Locale.en));
}

/** Changes the language for good, once its texts are there. */
export async function changeLanguage(code: LanguageCode): Promise<void> {
  wanted = code;
  try {
    await withinTime(CHANGE_WAITS, loadLanguage(code, fetchPart));
  } catch (error) {
    if (wanted === code) throw error;
  }
  if (wanted !== code) return;
  rememberLanguage(Locale[code]);
  await i18n.changeLanguage(Locale[code]);
}
