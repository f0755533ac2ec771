/** Phones' script engine lacks `Intl.PluralRules` and `Intl.ListFormat`. Both must be there before the first text. */
import '@formatjs/intl-pluralrules/locale-data/de.js';
import '@formatjs/intl-pluralrules/locale-data/en.js';
import '@formatjs/intl-pluralrules/locale-data/es.js';
import '@formatjs/intl-pluralrules/locale-data/fr.js';
import '@formatjs/intl-pluralrules/locale-data/it.js';
import '@formatjs/intl-pluralrules/locale-data/ja.js';
import '@formatjs/intl-pluralrules/locale-data/nl.js';
import '@formatjs/intl-pluralrules/locale-data/no.js';
import '@formatjs/intl-pluralrules/locale-data/pl.js';
import '@formatjs/intl-pluralrules/locale-data/pt-PT.js';
import '@formatjs/intl-pluralrules/locale-data/pt.js';
import '@formatjs/intl-pluralrules/locale-data/ru.js';
import '@formatjs/intl-pluralrules/locale-data/sl.js';
import '@formatjs/intl-pluralrules/locale-data/tr.js';
import '@formatjs/intl-listformat/locale-data/de.js';
import '@formatjs/intl-listformat/locale-data/en.js';
import '@formatjs/intl-listformat/locale-data/en-GB.js';
import '@formatjs/intl-listformat/locale-data/es.js';
import '@formatjs/intl-listformat/locale-data/fr.js';
import '@formatjs/intl-listformat/locale-data/it.js';
import '@formatjs/intl-listformat/locale-data/ja.js';
import '@formatjs/intl-listformat/locale-data/nl.js';
import '@formatjs/intl-listformat/locale-data/no.js';
import '@formatjs/intl-listformat/locale-data/pl.js';
import '@formatjs/intl-listformat/locale-data/pt-PT.js';
import '@formatjs/intl-listformat/locale-data/pt.js';
import '@formatjs/intl-listformat/locale-data/ru.js';
import '@formatjs/intl-listformat/locale-data/sl.js';
import '@formatjs/intl-listformat/locale-data/tr.js';
import { codeOf } from './locale';

interface For<Data> {
  locale: string;
  data: Data;
}
interface Plurals {
  categories: Record<Intl.PluralRuleType, Intl.LDMLPluralRule[]>;
  fn: (count: number, isOrdinal: boolean) => Intl.LDMLPluralRule;
}
type Patterns = Record<'pair' | 'start' | 'middle' | 'end', string>;
type Lists = Record<Intl.ListFormatType, Record<Intl.ListFormatStyle, Patterns>>;

/**
 * The imports above store their data in these globals. The library's own code is not used: at each start it sorts a
 * table of all the world's languages, which takes a phone a sixth of the time to its first screen.
 */
const { __FORMATJS_PLURALRULES_DATA__: plurals, __FORMATJS_LISTFORMAT_DATA__: lists } =
  globalThis as unknown as {
    __FORMATJS_PLURALRULES_DATA__: For<Plurals>[];
    __FORMATJS_LISTFORMAT_DATA__: For<Lists>[];
  };

function dataFor<Data>(tag: string, all: For<Data>[]): Data {
  const known = (wanted: string) => all.find(({ locale }) => locale === wanted);
  return (known(tag) ?? known(codeOf(tag)) ?? known('en'))!.data;
}

function PluralRules(tag: string, { type = 'cardinal' }: Intl.PluralRulesOptions = {}) {
  const { categories, fn } = dataFor(tag, plurals);
  return {
    select: (count: number) => fn(count, type === 'ordinal'),
    resolvedOptions: () => ({ pluralCategories: [...categories[type]] }),
  };
}

/** Before these sounds the Spanish "y" becomes "e". The library's data lack this rule. */
const SOUNDS_LIKE_Y = /^(i|hi(?![ae]))/i;

function join(pattern: string, before: string, next: string) {
  const [start, between, end] = pattern.split(/\{[01]\}/);
  return start + before + (SOUNDS_LIKE_Y.test(next) ? between!.replace(' y ', ' e ') : between) + next + end;
}

function ListFormat(tag: string, { type = 'conjunction', style = 'long' }: Intl.ListFormatOptions = {}) {
  const { pair, start, middle, end } = dataFor(tag, lists)[type][style];
  const patternAt = (place: number, last: number) => {
    if (place === last) return last === 1 ? pair : end;
    return place === 1 ? start : middle;
  };
  return {
    format: ([first = '', ...others]: string[]) =>
      others.reduce((text, name, index) => join(patternAt(index + 1, others.length), text, name), first),
  };
}

// An engine that has its own keeps them.
Object.assign(Intl, {
  PluralRules: Intl.PluralRules ?? PluralRules,
  ListFormat: Intl.ListFormat ?? ListFormat,
});
