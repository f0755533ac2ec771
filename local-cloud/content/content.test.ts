/*
 * Asks the content service the kind of questions the app asks, over HTTP and with filters written
 * as bracketed parameters. The world below is built so that articles drop out of the feed for
 * different reasons, which shows which condition failed when a test breaks. The tests only read,
 * so they share one cloud and can run in any order.
 */
import { type LocalCloud, startLocalCloud } from '../server';
import type { World } from '../world/world';

const image = { data: { id: 1, attributes: { url: 'http://pictures.example/1.png' } } };
/**
 * `liveDate` is stored as text on purpose, to prove that filters and sorting treat it as a number.
 * Article 1 has no `publishedAt` and is therefore a draft.
 */
const article = (id: number, liveDate: number, visibility: string, exclude: string[] = []) => ({
  id,
  attributes: {
    title: `Article ${id}`,
    liveDate: String(liveDate),
    publishedAt: id === 1 ? null : '2026-01-01T00:00:00Z',
    image,
    seedlingReward: [{ seedlings: 1, customer: { data: { id: 1, attributes: { customerId: 'birch' } } } }],
    visibility: [{ groupId: visibility }],
    exclude: exclude.map((groupId) => ({ groupId })),
  },
});

/**
 * For the company "birch" and the time 3000, article 4 is excluded, 5 is visible to "oak" only and
 * 6 is not live yet. Article 3 excludes only "oak" and stays; article 2 lies exactly on the limit,
 * which `$lte` includes.
 */
const world: World = {
  country: 'PT',
  content: {
    articles: [
      article(1, 900, 'everyone'),
      article(2, 3000, 'birch'),
      article(3, 2000, 'everyone', ['oak']),
      article(4, 1000, 'everyone', ['birch']),
      article(5, 1000, 'oak'),
      article(6, 9000, 'everyone'),
    ],
    challenges: [
      { id: 1, attributes: { uid: 'lightsOff', image, deepDive: [{ id: 5, title: 'Lamps', image }] } },
      { id: 2, attributes: { uid: 'climateLunch' } },
    ],
  },
};

let cloud: LocalCloud;
beforeAll(async () => (cloud = await startLocalCloud({ world })));
afterAll(() => cloud.stop());

async function ask(collection: string, parameters: Record<string, string>) {
  // The given parameters come last, so a test can replace "preview" with "live".
  const query = new URLSearchParams({ publicationState: 'preview', ...parameters });
  const answer = await fetch(`${cloud.url}/api/${collection}?${query}`, {
    headers: { Authorization: 'Bearer key' },
  });
  return (await answer.json()).data as { id: number; attributes: Record<string, unknown> }[];
}

/**
 * An article passes if it excludes nobody (`$null`) or none of the named groups (`$notIn`). The
 * longest names here have eight brackets after `filters`.
 */
const feed = {
  'filters[$and][0][visibility][groupId][$in][0]': 'everyone',
  'filters[$and][0][visibility][groupId][$in][1]': 'birch',
  'filters[$and][1][$or][0][exclude][groupId][$null]': 'true',
  'filters[$and][1][$or][1][exclude][groupId][$notIn][0]': 'everyone',
  'filters[$and][1][$or][1][exclude][groupId][$notIn][1]': 'birch',
  'filters[$and][2][liveDate][$lte]': '3000',
  sort: 'liveDate:desc',
  'pagination[pageSize]': '2',
};

it('serves the feed of a company, the latest first and page by page', async () => {
  const idsOn = async (page: string) =>
    (await ask('articles', { ...feed, 'pagination[page]': page })).map(({ id }) => id);
  // Three articles match, with the dates 3000, 2000 and 900. Sorted as text, "900" would come
  // first; as numbers it comes last and falls on the second page.
  expect(await idsOn('1')).toEqual([2, 3]);
  expect(await idsOn('2')).toEqual([1]);
});

it('keeps drafts from whoever does not ask for them', async () => {
  // A filter without an operator means `$eq`. The id lies outside `attributes`, yet it can be
  // filtered like a field.
  expect(await ask('articles', { 'filters[id]': '1' })).toHaveLength(1);
  expect(await ask('articles', { 'filters[id]': '1', publicationState: 'live' })).toEqual([]);
});

it('brings related entries only when they are asked for', async () => {
  const lightsOff = { 'filters[uid][$eq]': 'lightsOff' };
  expect(await ask('challenges', lightsOff)).toEqual([{ id: 1, attributes: { uid: 'lightsOff' } }]);
  // Naming `deepDive` brings its plain fields, but the image inside needs a path of its own.
  expect(await ask('challenges', { ...lightsOff, 'populate[0]': 'deepDive' })).toEqual([
    { id: 1, attributes: { uid: 'lightsOff', deepDive: [{ id: 5, title: 'Lamps' }] } },
  ]);
  // "deepDive.image" also brings `deepDive` itself, so these two paths are enough to get the whole
  // entry back.
  const [all] = await ask('challenges', {
    ...lightsOff,
    'populate[0]': 'image',
    'populate[1]': 'deepDive.image',
  });
  expect(all).toEqual(world.content?.challenges?.[0]);
});

it('needs a key, and says so in JSON', async () => {
  const answer = await fetch(`${cloud.url}/api/articles`);
  expect(answer.status).toBe(401);
  expect(await answer.json()).toMatchObject({ data: null });
});

it('knows the country of its visitors', async () => {
  // This route does not ask for the `Authorization` header that the collections need.
  const answer = await fetch(`${cloud.url}/country_code?api-key=local`);
  expect(await answer.text()).toBe('PT');
});
