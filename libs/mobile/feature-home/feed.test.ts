/*
 * Checks the order, filtering and translation of the feed, and the parts of the tutorial that
 * depend on theme and account date. The cases share a fixed clock and a tutorial dated two days
 * before it, so an entry that keeps the default date of one day before sorts ahead of the
 * tutorial. Default titles are the entries' indexes, which lets a case state the expected order as
 * a short list.
 */
import type { Article } from '@sylva/data-access';
import { DAY } from '@sylva/util';
import { feedOf, tutorialFor } from './feed';

const NOW = Date.parse('2025-06-11T08:00:00Z');

const tutorial = { contentId: 'article_9', title: 'Tutorial', readingTime: 2, date: NOW - 2 * DAY };

/** The feed with these entries of yesterday and the tutorial of the day before. */
function feedWith(articles: Partial<Article>[], { language = 'en', now = NOW } = {}) {
  // `more` is spread last, so an explicit undefined wipes out a default: that is how a case gets a
  // draft or an undated entry.
  const data = articles.map((more, id) => ({
    id,
    attributes: { title: `${id}`, url: 'own', liveDate: NOW - DAY, publishedAt: '2025-06-01', ...more },
  }));
  return feedOf({ data }, tutorial, { language, now, customerId: 'c1' });
}

const german = (title: string) => ({
  localizations: { data: [{ id: 1, attributes: { locale: 'de', title, url: 'german' } }] },
});

// In the last case the empty German title gives way to the entry's own, '1'. Both entries have the
// same date and keep their given order.
it.each<[string, Partial<Article>[], string[], object?]>([
  ['the latest first', [{ liveDate: NOW - 3 * DAY }, {}], ['1', 'Tutorial', '0']],
  ['dates of any length, as text too', [{ liveDate: '999' }, { liveDate: 1000 }], ['Tutorial', '1', '0']],
  ['what went live this minute', [{ liveDate: NOW + 30_000 }], ['0', 'Tutorial']],
  ['no drafts', [{ publishedAt: undefined }], ['Tutorial']],
  ['what has no date last', [{ liveDate: undefined }], ['Tutorial', '0']],
  ['the reader’s language', [german('Eins'), german('')], ['Eins', '1', 'Tutorial'], { language: 'de' }],
])('has %s', (_what, articles, titles, reader = {}) => {
  expect(feedWith(articles, reader).news.map(({ title }) => title)).toEqual(titles);
});

it('recommends the tutorial until its date', () => {
  // One millisecond before its date the tutorial is still recommended. At the date itself
  // `tutorial.date > now` fails and it joins the news.
  const { recommended, news } = feedWith([{ liveDate: NOW - 3 * DAY }], { now: tutorial.date - 1 });
  expect([recommended, news]).toMatchObject([[{ title: 'Tutorial' }], [{ title: '0' }]]);
});

it('translates only title and description, and accepts entries without a picture', () => {
  const [item] = feedWith([{ ...german('Eins'), image: {} }], { language: 'de' }).news;
  expect(item).toMatchObject({ title: 'Eins', url: 'own', image: undefined, reward: undefined });
});

it.each([
  ['default', { readingTime: 2, reward: undefined }],
  ['quenda', { readingTime: 5, reward: 5 }],
])('recommends the tutorial of the theme %s for a week', (theme, parts) => {
  const item = tutorialFor({ theme, since: 'Sun, 08 Jun 2025 08:00:00 GMT' }, { title: 'Tutorial' });
  expect(item).toMatchObject({ ...parts, date: Date.parse('2025-06-15T08:00:00Z') });
});
