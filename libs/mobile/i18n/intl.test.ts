/*
 * Compares the plurals and lists that `intl.ts` adds with those built into the script engine, for
 * each language by tag and by code. Each round hides the built-in ones, loads the module afresh
 * and puts them back afterwards.
 */
import { Locale } from './locale';

const { PluralRules, ListFormat } = Intl;

/** In some languages exact millions and fractions have plural forms of their own. */
const COUNTS = [
  ...Array(250).keys(),
  1000,
  1001,
  1_000_000,
  1_000_001,
  2_000_000,
  0.5,
  1.5,
  2.25,
  21.1,
  -1,
  -2,
];

/**
 * The name "$& {0}" looks like a replacement pattern and a placeholder, and must come out
 * unchanged.
 */
const LISTS = [
  [],
  ['Ana'],
  ['Ana', 'Ben'],
  ['Ana', 'Ben', 'Cleo'],
  ['Ana', 'Ben', 'Cleo', '$& {0}'],
  // In Spanish "and" is "y" or "e", depending on the next sound.
  ['Ana', 'Inés'],
  ['Ana', 'Hilda'],
  ['Ana', 'Hiero'],
  ['Ana', 'Inés', 'ígor', 'Yves'],
];

describe.each([...Object.values(Locale), ...Object.keys(Locale)])(
  'in %s, an engine without plurals and lists',
  (tag) => {
    // Made from the constructors saved above, while the cases are being collected, so hiding them
    // later does no harm.
    const own = { plurals: new PluralRules(tag), lists: new ListFormat(tag) };
    let added: typeof own;

    beforeAll(() => {
      Object.assign(Intl, { PluralRules: undefined, ListFormat: undefined });
      // Loading has the effect; nothing is exported that the test needs.
      jest.isolateModules(() => void jest.requireActual('./intl'));
      added = { plurals: new Intl.PluralRules(tag), lists: new Intl.ListFormat(tag) };
    });
    afterAll(() => void Object.assign(Intl, { PluralRules, ListFormat }));

    it('uses the same plural forms as others', () => {
      const forms = ({ plurals }: typeof own) => COUNTS.map((count) => `${count} ${plurals.select(count)}`);
      expect(forms(added)).toEqual(forms(own));
      const { pluralCategories } = own.plurals.resolvedOptions();
      // The order of the categories is of no matter, so both sides are sorted.
      expect(added.plurals.resolvedOptions().pluralCategories.sort()).toEqual(pluralCategories.sort());
    });

    it('joins lists as others do', () => {
      expect(LISTS.map((names) => added.lists.format(names))).toEqual(
        LISTS.map((names) => own.lists.format(names)),
      );
    });
  },
);

// Runs with the built-in constructors back in place, and expects the very same ones afterwards.
it('does not replace the plurals and lists of an engine that has them', () => {
  jest.isolateModules(() => void jest.requireActual('./intl'));
  expect(Intl).toMatchObject({ PluralRules, ListFormat });
});
