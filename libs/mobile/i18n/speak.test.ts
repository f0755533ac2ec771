/*
 * Checks that the texts, the language of i18n and the weekday from dayjs change as one, also when
 * texts fail, come late or come in the wrong order. The tests share the state of speak.ts, where a
 * loaded language stays loaded. German is therefore there at once after the first test, while
 * Russian, which fails in the second, can still be held back in the third.
 */
import dayjs from 'dayjs';
import { i18n } from './i18n';
import { changeLanguage, startToSpeak } from './speak';
import { others } from './texts/others';

/**
 * The true loaders, kept because the tests put others in their place and call these when the texts
 * shall arrive.
 */
const { fr, ru } = others;
/**
 * One text and one weekday, so that a change of just one of the two shows. The fixed day is a
 * Saturday.
 */
const spoken = () => [i18n.t('challenge.tab-label-history'), dayjs('2027-01-02').format('dddd')];

// English needs no loading, so this returns without a fetch and also makes "en" the wanted
// language again.
beforeEach(() => changeLanguage('en'));
afterEach(() => Object.assign(others, { fr, ru }));

it('changes texts and dates together', async () => {
  await changeLanguage('de');
  expect(spoken()).toEqual(['Verlauf', 'Samstag']);
  await changeLanguage('en');
  expect(spoken()).toEqual(['History', 'Saturday']);
});

it('leaves all as it was when the texts of a language do not arrive', async () => {
  // The loader fails before the dates of Russian are stored, so a later call tries again.
  others.ru = () => Promise.reject(new Error('No connection'));
  await expect(changeLanguage('ru')).rejects.toThrow();
  expect([i18n.language, ...spoken()]).toEqual(['en-GB', 'History', 'Saturday']);
});

it('speaks the language that was chosen last, though its texts arrive first', async () => {
  let arrive = () => {};
  // Holds the Russian texts back until arrive is called; the true loader does not run before that.
  others.ru = () => new Promise((resolve) => (arrive = () => resolve(ru())));
  const first = changeLanguage('ru');
  await changeLanguage('de');
  // Russian is loaded now, but "de" is the wanted language, so the first call ends without
  // changing anything.
  arrive();
  await first;
  expect(spoken()).toEqual(['Verlauf', 'Samstag']);
});

it('starts in English when the texts for the phone are late, and changes when they arrive', async () => {
  let arrive = () => {};
  others.fr = () => new Promise((resolve) => (arrive = () => resolve(fr())));
  await i18n.changeLanguage('fr-CA');
  // The clock must be replaced before startToSpeak sets its limit, or the 3000 ms would pass in
  // real time.
  jest.useFakeTimers();
  const start = startToSpeak();
  await jest.advanceTimersByTimeAsync(3000);
  await start;
  jest.useRealTimers();
  expect([i18n.language, ...spoken()]).toEqual(['en-GB', 'History', 'Saturday']);

  // Listens before the texts arrive, or the event could be missed. The listener of speak.ts was
  // added earlier and runs first, so the dates have changed by the time this resolves.
  const change = new Promise((resolve) => i18n.on('languageChanged', resolve));
  arrive();
  await change;
  expect([i18n.language, ...spoken()]).toEqual(['fr-CA', "L'histoire", 'samedi']);
});
