import { awaitPart, fetchPart, withinTime } from '@sylva/platform';
import dayjs from 'dayjs';
import en from 'dayjs/locale/en-gb';
import { i18n } from './i18n';
import { codeOf, type LanguageCode, Locale } from './locale';
import { setPageLanguage } from './page-language';
import { others } from './texts/others';
import { withAllForms } from './texts/plural-forms';

/** A start in English is better than none. */
const START_WAITS = 3000;
const CHANGE_WAITS = 20_000;

/** How to write dates in each language whose texts are there. */
const dates: Partial<Record<LanguageCode, ILocale>> = { en };

/** Has dates and screen readers speak as the texts do. */
function follow() {
  const code = codeOf(i18n.language) as LanguageCode;
  const spoken = dates[code] ? code : 'en';
  dayjs.locale(dates[spoken]);
  setPageLanguage(spoken);
}
follow();
i18n.on('languageChanged', follow);

async function learn(code: LanguageCode, load: typeof fetchPart) {
  if (code === 'en' || dates[code]) return;
  const { default: language } = await load(others[code]);
  dates[code] = language.dates;
  follow();
  for (const [namespace, texts] of Object.entries(withAllForms(language.texts, code)))
    i18n.addResourceBundle(code, namespace, texts);
}

/** Done when the app can be drawn. Texts that come too late replace the English ones on the screen. */
export const startToSpeak = (): Promise<void> =>
  withinTime(START_WAITS, learn(codeOf(i18n.language) as LanguageCode, awaitPart)).catch(() => {});

let wanted: LanguageCode | undefined;

/** Changes the language once its texts are there. Of several wishes the last one counts. */
export async function changeLanguage(code: LanguageCode): Promise<void> {
  wanted = code;
  const isWanted = () => wanted === code;
  try {
    await withinTime(CHANGE_WAITS, learn(code, fetchPart));
    if (isWanted()) await i18n.changeLanguage(Locale[code]);
  } catch (error) {
    if (isWanted()) throw error;
  }
}
