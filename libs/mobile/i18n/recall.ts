import { i18n } from './i18n';
import { codeOf, type LanguageCode } from './locale';
import { earlier } from './texts/earlier';
import { withAllForms } from './texts/plural-forms';

const recalled = new Set<LanguageCode>();

async function recall(code: LanguageCode) {
  if (recalled.has(code)) return;
  const { default: texts } = await earlier[code]();
  // This replaces no text that is already there, so no screen needs to be drawn again.
  i18n.addResourceBundle(code, 'untracked', withAllForms(texts, code), true, false, { silent: true });
  recalled.add(code);
}

/** Nobody waits for these texts. If they fail to load, the next change of language or the next session tries again. */
const recallSpoken = () =>
  void Promise.all([recall('en'), recall(codeOf(i18n.language) as LanguageCode)]).catch(() => {});

/** Gives the first screens time to load what they need. */
const PAUSE = 10_000;

/** Adds the texts of earlier screens, which are hardly ever needed. Called when the first screen of a session shows. */
export function recallEarlierTexts(): void {
  setTimeout(() => {
    i18n.off('languageChanged', recallSpoken);
    i18n.on('languageChanged', recallSpoken);
    recallSpoken();
  }, PAUSE);
}
