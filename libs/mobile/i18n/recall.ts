import { i18n } from './i18n';
import { codeOf, type LanguageCode } from './locale';
import { earlier } from './texts/earlier';
import { withAllForms } from './texts/plural-forms';

const recalled = new Set<LanguageCode>();

async function recall(code: LanguageCode) {
  if (recalled.has(code)) return;
  const { default: texts } = await earlier[code]();
  // Nothing that is there changes, so no screen need be drawn again.
  i18n.addResourceBundle(code, 'untracked', withAllForms(texts, code), true, false, { silent: true });
  recalled.add(code);
}

/** Nobody waits for these texts, so those that do not arrive are left to the next occasion. */
const recallSpoken = () =>
  void Promise.all([recall('en'), recall(codeOf(i18n.language) as LanguageCode)]).catch(() => {});

/** By then the first screens have what they need. */
const PAUSE = 10_000;

/** Adds the texts of earlier screens, which hardly anybody asks for. Each session calls this with its first screen. */
export function recallEarlierTexts(): void {
  setTimeout(() => {
    i18n.off('languageChanged', recallSpoken);
    i18n.on('languageChanged', recallSpoken);
    recallSpoken();
  }, PAUSE);
}
