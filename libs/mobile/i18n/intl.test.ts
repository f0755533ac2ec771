import { Locale } from './locale';

const { PluralRules, ListFormat } = Intl;

/** Exact millions and parts have forms of their own in some languages. */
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

const LISTS = [
  [],
  ['Ana'],
  ['Ana', 'Ben'],
  ['Ana', 'Ben', 'Cleo'],
  ['Ana', 'Ben', 'Cleo', '$& {0}'],
  // Spanish hears what comes next.
  ['Ana', 'Inés'],
  ['Ana', 'Hilda'],
  ['Ana', 'Hiero'],
  ['Ana', 'Inés', 'ígor', 'Yves'],
];

describe.each([...Object.values(Locale), ...Object.keys(Locale)])(
  'in %s, an engine without its own',
  (tag) => {
    const own = { plurals: new PluralRules(tag), lists: new ListFormat(tag) };
    let added: typeof own;

    beforeAll(() => {
      Object.assign(Intl, { PluralRules: undefined, ListFormat: undefined });
      jest.isolateModules(() => void jest.requireActual('./intl'));
      added = { plurals: new Intl.PluralRules(tag), lists: new Intl.ListFormat(tag) };
    });
    afterAll(() => void Object.assign(Intl, { PluralRules, ListFormat }));

    it('counts as others do', () => {
      const forms = ({ plurals }: typeof own) => COUNTS.map((count) => `${count} ${plurals.select(count)}`);
      expect(forms(added)).toEqual(forms(own));
      const { pluralCategories } = own.plurals.resolvedOptions();
      expect(added.plurals.resolvedOptions().pluralCategories.sort()).toEqual(pluralCategories.sort());
    });

    it('lists as others do', () => {
      expect(LISTS.map((names) => added.lists.format(names))).toEqual(
        LISTS.map((names) => own.lists.format(names)),
      );
    });
  },
);

it('leaves an engine what it has', () => {
  jest.isolateModules(() => void jest.requireActual('./intl'));
  expect(Intl).toMatchObject({ PluralRules, ListFormat });
});
