/*
 * Only English is loaded here, so the other names come from `ownNames`; Latin script sorts before
 * Cyrillic and Japanese.
 */
import { languages } from './languages';

it('offers each language in its own words, before its texts have arrived', () =>
  expect(languages().map(({ title }) => title)).toEqual([
    'Deutsch (MT)',
    'English',
    'Español (MT)',
    'Français (MT)',
    'Italiano (MT)',
    'Nederlands (MT)',
    'norsk (MT)',
    'Polski (MT)',
    'Português (MT)',
    'slovenščina (MT)',
    'Türkçe (MT)',
    'Русский (МТ)',
    '日本語（MT）',
  ]));
