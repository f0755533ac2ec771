/*
 * Checks which language a new engine starts in, given the phone's language and a remembered
 * choice.
 */
import { fastStore } from '@sylva/platform';
import { getLocales, type Locale } from 'expo-localization';
import { rememberLanguage } from './device-language';
import { createEngine } from './engine';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

/**
 * The language is read when an engine is created, so each case needs a new one.
 */
const start = (phone: string) => {
  jest.mocked(getLocales).mockReturnValue([{ languageTag: phone } as Locale]);
  return createEngine({ en: {} });
};

it('takes the language of the phone until the user picks one', () => {
  expect(start('de-AT').language).toBe('de-AT');
  expect(start('nb-NO').language).toBe('no-NO');

  rememberLanguage('pl-PL');
  expect(start('fr-FR').language).toBe('pl-PL');
  // Without a stored choice the phone's language counts again.
  fastStore.delete('language');
  expect(start('fr-FR').language).toBe('fr-FR');
});

it('is English where the app has no texts in that language', () => {
  expect(start('zh-CN').language).toBe('en-GB');
  fastStore.set('language', 'sv-SE');
  // A stored language that the app lacks leads to English, not back to the phone's French.
  expect(start('fr-FR').language).toBe('en-GB');
});
