/*
 * Changes the app's language twice and checks how dayjs then names the same day.
 */
import dayjs from 'dayjs';
import { followDateLanguage } from './date-language';
import { i18n } from './i18n';

it('names days in the language of the app', async () => {
  const stop = followDateLanguage();
  // Makes a new date at each call, after the change of language.
  const saturday = () => dayjs('2027-01-02').format('dddd');
  expect(saturday()).toBe('Saturday');
  await i18n.changeLanguage('de-DE');
  expect(saturday()).toBe('Samstag');
  await i18n.changeLanguage('no');
  expect(saturday()).toBe('lørdag');
  stop();
});
