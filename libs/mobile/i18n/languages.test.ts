import { createEngine } from './engine';
import { languagesOf } from './languages';

it('offers the languages that have texts, each in its own words', () => {
  const calls = (name: string) => ({
    app: { profile: { settings: { [`language_${name.slice(0, 2)}`]: name.slice(3) } } },
  });
  const engine = createEngine({
    en: calls('en English'),
    ru: calls('ru Русский (МТ)'),
    ja: calls('ja 日本語（MT）'),
    sl: calls('sl slovenščina (MT)'),
    de: calls('de Deutsch (MT)'),
    tr: calls('tr Türkçe (MT)'),
  });
  expect(languagesOf(engine).map(({ title }) => title)).toEqual([
    'Deutsch (MT)',
    'English',
    'slovenščina (MT)',
    'Türkçe (MT)',
    'Русский (МТ)',
    '日本語（MT）',
  ]);
});
