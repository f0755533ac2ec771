import { awaitPart } from '@sylva/platform';
import { i18n } from './i18n';
import { codeOf, type LanguageCode } from './locale';
import { earlier } from './texts/earlier';
import { withAllForms } from './texts/plural-forms';

const recalled = new Set<LanguageCode>();

async function recall(code: LanguageCode) {
  if (recalled.has(code)) return;
  recalled.add(code);
  const { default: texts } = await awaitPart(earlier[code]);
  // Nothing that is there changes, so no screen need be drawn again.
  i18n.addResourceBundle(code, 'untracked', withAllForms(texts, code), true, false, { silent: true });
}

/** By then the first screens have what they need. */
const PAUSE = 10_000;

/** Adds the texts of earlier screens, which hardly anybody asks for, after everything else. */
export async function recallEarlierTexts(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  // Each session has a first screen.
  if (recalled.has('en')) return;
  const recallSpoken = () => void recall(codeOf(i18n.language) as LanguageCode);
  void recall('en');
  recallSpoken();
  i18n.on('languageChanged', recallSpoken);
}
