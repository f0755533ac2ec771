/*
 * Reads articles, challenges and project providers from the content service and offers these reads
 * as options for React Query. Every read here goes through `read`, which turns nested filters and
 * lists of parts into a query string and sends it with the service's key. The query options add
 * the cache keys and settle when a read is repeated or skipped. Entries come back with their
 * translations beside the English texts, as nothing here picks a language.
 */
import { CMS_KEY, CMS_URL, request } from '@sylva/platform';
import { queryOptions, skipToken } from '@tanstack/react-query';
import { accepted } from '../server/backend';
import { isWorthRetrying } from '../server/query-client';
import type { Article, Challenge, Entries, Entry, ProviderContent } from './content-types';

const MOST_ARTICLES = 35;
/**
 * `itemOf` takes the picture and each customer's reward from these parts, and `localize` takes the
 * translations.
 */
const ARTICLE_PARTS = ['image', 'seedlingReward', 'seedlingReward.customer', 'localizations'];

/**
 * Nested parts are named again below `localizations` because `localize` replaces a field such as
 * `review` as a whole, so the translation has to bring it complete.
 */
const CHALLENGE_PARTS = [
  'intro',
  'review',
  'image',
  'actions',
  'deepDive.image',
  'deepDive.seedlingReward',
  'deepDive.seedlingReward.customer',
  'imageAlt',
  'localizations',
  'localizations.actions',
  'localizations.deepDive',
  'localizations.review',
  'localizations.intro',
];

const PROVIDER_PARTS = [
  'description',
  'projects',
  'projects.about',
  'projects.why',
  'projects.cost',
  'projects.image',
  'projects.kpis',
  'projects.kpis.image',
  'projects.overview_icon',
  'projects.detail_icon',
  'projects.localizations',
  'bottom_tab_icon',
  'faqs',
  'faqs.sources.url',
  'faqs.localizations',
  'kpis',
  'kpis.image',
  'localizations',
];

/** Parameters in the form that the service reads. Nested names stand in brackets, such as `filters[id]=3`. */
const queryOf = (parameters: object, outer?: string): string =>
  Object.entries(parameters)
    .map(([key, value]) => {
      const name = outer ? `${outer}[${key}]` : key;
      // Lists take this path too, with their indexes as keys: `{ populate: ['image'] }` becomes
      // `populate[0]=image`, with the brackets encoded. Values must not be null, which counts as
      // an object here and makes `Object.entries` throw.
      return typeof value === 'object'
        ? queryOf(value, name)
        : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
    })
    .join('&');

/** Asks the content service. Drafts come too; they lack `publishedAt`. */
async function read<Attributes>(collection: string, parameters: object): Promise<Entries<Attributes>> {
  const query = queryOf({ publicationState: 'preview', ...parameters });
  const answer = await request(`${CMS_URL}/${collection}?${query}`, {
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${CMS_KEY}` },
  });
  return accepted(answer, answer.statusText).json();
}

/**
 * `articleQuery` recognises a missing article by this very text.
 */
const MISSING = 'Article not found';

export async function fetchArticleByID(id: number | string): Promise<Entry<Article>> {
  const { data } = await read<Article>('articles', {
    filters: { id },
    populate: ARTICLE_PARTS,
    pagination: { page: 1 },
  });
  // For an unknown id the service finds nothing and sends an empty list, which becomes an error
  // here.
  if (!data[0]) throw new Error(MISSING);
  return data[0];
}

interface Readers {
  /** The groups that the reader belongs to. */
  groupId?: string | string[];
  /** Articles that go live after this time, in milliseconds, are left out. */
  timestamp: number;
}

/** The latest articles for everyone or for these groups. */
export function getArticles({ groupId = [], timestamp }: Readers): Promise<Entries<Article>> {
  // Takes one id, a list or nothing: "birch" gives everyone and birch, an empty list only
  // everyone. An article must be visible to one of these groups, and must either exclude no group
  // or exclude none of these.
  const groups = ['everyone', ...[groupId].flat()];
  return read('articles', {
    filters: {
      $and: [
        { visibility: { groupId: { $in: groups } } },
        { $or: [{ exclude: { groupId: { $null: true } } }, { exclude: { groupId: { $notIn: groups } } }] },
        { liveDate: { $lte: timestamp } },
      ],
    },
    populate: ARTICLE_PARTS,
    sort: 'liveDate:desc',
    pagination: { pageSize: MOST_ARTICLES, page: 1 },
  });
}

export const getChallengeContent = (uid: string): Promise<Entries<Challenge>> =>
  read('challenges', { filters: { uid: { $eq: uid } }, populate: CHALLENGE_PARTS });

export const getProjectProvider = (uid: string): Promise<Entries<ProviderContent>> =>
  read('project-providers', { filters: { uid: { $eq: uid } }, populate: PROVIDER_PARTS });

const ARTICLES = 'articles';

export const articleQuery = (id: number | string) =>
  queryOptions({
    queryKey: [ARTICLES, 'byId', id],
    queryFn: () => fetchArticleByID(id),
    // A missing article stays missing, so only other errors are tried again.
    retry: (failures, error) => error.message !== MISSING && isWorthRetrying(failures, error),
  });

/** The articles that are live now for the members of a group. */
export const articlesQuery = (groupId: string | undefined) =>
  queryOptions({
    queryKey: [ARTICLES, groupId],
    // The time is taken on each run and kept out of the key, so a refetch can bring articles that
    // have gone live since, under the same cache entry.
    queryFn: () => getArticles({ groupId, timestamp: Date.now() }),
  });

/** A challenge's content. `uid` is the habit that the challenge is named after. */
export const challengeQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: ['challenge', uid],
    queryFn: uid ? () => getChallengeContent(uid) : skipToken,
  });

export const projectProviderQuery = (uid: string) =>
  queryOptions({ queryKey: ['project-provider', uid], queryFn: () => getProjectProvider(uid) });
