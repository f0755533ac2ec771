/*
 * Guards the translations in two ways. At run time each language is loaded, its nested texts are
 * flattened to dotted keys, and each text is compared with its English original by placeholders,
 * tags and emptiness. The deviations found must equal the list of accepted ones. The last test is
 * for the compiler instead: it shows which keys Catalogue demands, allows and refuses.
 */
import type { Catalogue, Texts } from './catalogue';
import { en } from './en';
import { others } from './others';

/**
 * Turns { rank: { text: 'x' } } into [['rank.text', 'x']]. The path carries its own closing dot,
 * so keys at the top get none.
 */
const flatten = (texts: Texts, path = ''): [string, string][] =>
  Object.entries(texts).flatMap(([key, text]): [string, string][] =>
    typeof text === 'string' ? [[path + key, text]] : flatten(text, `${path}${key}.`),
  );

/**
 * The placeholders and tags of a text in sorted order, since a translation may move them. Formats
 * and spelling count: "{{n}}" differs from "{{n, number}}", and "<br />" from "<br>". A text
 * without any gives an empty string, as match then returns null.
 */
const parts = (text: string) => (text.match(/\{\{.*?\}\}|<\/?\w+ ?\/?>/g) ?? []).sort().join(' ');

/** Whether every tag that opens also closes; line breaks and hard blanks stand alone. */
function isBalanced(text: string) {
  // The tags still open, the innermost last.
  const open: string[] = [];
  for (const [, close, name] of text.matchAll(/<(\/?)(\w+) ?\/?>/g)) {
    if (name === 'br' || name === 'nbsp') continue;
    // A closing tag must match the innermost open one. With nothing open, pop gives undefined, so
    // a text that begins with "</bold>" fails here.
    if (!close) open.push(name!);
    else if (open.pop() !== name) return false;
  }
  // A tag left open at the end is a fault too.
  return !open.length;
}

/** Laid out otherwise than in English on purpose. */
const LAID_OUT_OTHERWISE = [
  'de forest:faqs.nine-boundaries.content',
  'de forest:project-details.kpis.planted-trees_one',
  'de forest:project-details.kpis.planted-trees_other',
  'es forest:my-forest.kpis.co2-removed-text',
  'es forest:project-details.kpis.planted-trees_one',
  'es forest:project-details.kpis.planted-trees_other',
  'es forest:project-details.kpis.planting-jobs_other',
  'es forest:project-details.kpis.local-planting-jobs_other',
  'es forest:project-details.kpis.removed-yearly-text',
  'fr forest:project-details.kpis.planted-trees_one',
  'fr forest:project-details.kpis.planted-trees_other',
  'fr forest:project-details.kpis.planting-jobs_other',
  'fr forest:project-details.kpis.local-planting-jobs_other',
  'nl forest:project-details.kpis.planted-trees_one',
  'nl forest:project-details.kpis.planted-trees_other',
  'nl forest:project-details.kpis.planting-jobs_other',
  'nl forest:project-details.kpis.local-planting-jobs_other',
];

/**
 * What the compiler cannot see in a namespace of another language: texts that are empty, or whose
 * placeholders or tags are not those of the English text. Each is named, as "pl forest:my-forest.title".
 */
function catalogueFaults(code: string, namespace: string, texts: Texts, english: Texts): string[] {
  const originals = new Map(flatten(english));
  return flatten(texts).flatMap(([key, text]) => {
    // English has no few or many, so "rank.sum_few" is held against "rank.sum_other". A key
    // without an original is compared with an empty text and is named unless it is empty itself.
    const original = originals.get(key.replace(/_(two|few|many)$/, '_other')) ?? '';
    // An empty text passes where the English one is empty as well. The balance is checked apart,
    // because parts loses the order of the tags.
    const isSound = !text === !original && parts(text) === parts(original) && isBalanced(text);
    return isSound ? [] : `${code} ${namespace}:${key}`;
  });
}

it('has sound texts in every language', async () => {
  // Promise.all keeps the order of the languages, whichever loads first, so the list of faults
  // comes out the same in each run.
  const faults = await Promise.all(
    Object.entries(others).map(async ([code, load]) =>
      Object.entries((await load()).default.texts).flatMap(([namespace, texts]) =>
        catalogueFaults(code, namespace, texts, en[namespace as keyof typeof en]),
      ),
    ),
  );
  // The comparison is exact and in order. A text that no longer deviates must leave the list, and
  // moving the keys of a listed text can mean moving its entry.
  expect(faults.flat()).toEqual(LAID_OUT_OTHERWISE);
});

it('names the text that is not sound', () => {
  const english = {
    title: 'Hey {{name}}',
    rank: { text: '<bold>{{n}}</bold><br>', sum_other: '{{n, number}} kg' },
  };
  const polish = (texts: Texts) => catalogueFaults('pl', 'forest', texts, english);
  // Moved tags pass, and sum_few is measured by sum_other. The missing sum_other is not named,
  // since the search goes through the translated keys; missing keys are left to the compiler.
  expect(
    polish({ title: 'Hej {{name}}', rank: { text: '<br><bold>{{n}}</bold>', sum_few: '{{n, number}} kg' } }),
  ).toEqual([]);
  expect(polish({ title: 'Hej {{imię}}' })).toEqual(['pl forest:title']);
  expect(polish({ title: '' })).toEqual(['pl forest:title']);
  // Placeholders and tags are the same as in English here, so isBalanced alone finds this one.
  expect(polish({ rank: { text: '</bold>{{n}}<bold><br>' } })).toEqual(['pl forest:rank.text']);
  // The format "number" got lost, which makes it another placeholder.
  expect(polish({ rank: { sum_many: '{{n}} kg' } })).toEqual(['pl forest:rank.sum_many']);
});

it('has the compiler compare the keys', () => {
  interface English {
    title: string;
    /**
     * Catalogue derives the forms from trees_other: one and other are needed in Polish, few and
     * many are possible. names_two has no names_other beside it and falls away.
     */
    kpi: { trees_one: string; trees_other: string; names_two: string };
  }
  type Polish = Catalogue<English, 'pl'>;
  const trees = { trees_one: '', trees_few: '', trees_many: '', trees_other: '' };

  // The checks lie in satisfies and in the marks below, each of which becomes an error itself once
  // the line after it compiles.
  const whole = { title: '', kpi: trees } satisfies Polish;
  // @ts-expect-error The title is missing.
  const short = { kpi: trees } satisfies Polish;
  // @ts-expect-error English has no subtitle.
  const long = { title: '', subtitle: '', kpi: trees } satisfies Polish;
  // @ts-expect-error The form for one tree is missing.
  const uncounted = { title: '', kpi: { trees_many: '', trees_other: '' } } satisfies Polish;
  // "other" stands for "few" and "many".
  const sparing = { title: '', kpi: { trees_one: '', trees_other: '' } } satisfies Polish;
  // At run time this just counts the five constants.
  expect([whole, short, long, uncounted, sparing]).toHaveLength(5);
});
