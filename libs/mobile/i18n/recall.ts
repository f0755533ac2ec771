import { i18n } from './i18n';
import { codeOf, type LanguageCode } from './locale';
import { earlier } from './texts/earlier';
import { legacyTexts } from './texts/legacy';
import { withAllForms } from './texts/plural-forms';

const recalled = new Set<LanguageCode>();

async function recall(code: LanguageCode) {
  if (recalled.has(code)) return;
  const [english, { default: texts, legacy, replaced }] = await Promise.all([earlier.en(), earlier[code]()]);
  // This replaces no text that is already there, so no screen needs to be drawn again.
  i18n.addResourceBundle(code, 'untracked', withAllForms(texts, code), true, false, { silent: true });
  // No lookup searches the others. `addResourceBundle` would add them to the list of namespaces.
  const namespaces = i18n.store.data[code]!;
  if (legacy) namespaces.legacy = legacyTexts(english.legacy!, legacy, texts);
  Object.assign(namespaces, replaced);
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
