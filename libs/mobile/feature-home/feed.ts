import { type Article, articleItem, type ContentItem, type Entries } from '@sylva/data-access';
import { TUTORIAL_IMAGE_URL, TUTORIAL_VIDEO_URL, TUTORIAL_VIDEO_URL_QUENDA } from '@sylva/platform';
import { WEEK } from '@sylva/util';

const TRANSLATED: (keyof Article)[] = ['title', 'description'];

interface FeedItem extends ContentItem {
  /** In milliseconds. The latest items come first. */
  date: number;
}

interface Newcomer {
  /** When the account was made. */
  since: string | undefined;
  /** The company's theme. */
  theme: string | undefined;
}

/** The app's own introduction, dated at the end of the first week. Until then it is recommended. */
export function tutorialFor(
  { since, theme }: Newcomer,
  texts: Pick<ContentItem, 'title' | 'description'>,
): FeedItem {
  const isLong = theme === 'quenda';
  return {
    ...texts,
    contentId: 'article_99999999',
    type: 'video',
    url: isLong ? TUTORIAL_VIDEO_URL_QUENDA : TUTORIAL_VIDEO_URL,
    image: TUTORIAL_IMAGE_URL,
    readingTime: isLong ? 5 : 2,
    reward: isLong ? 5 : undefined,
    date: Date.parse(since ?? '') + WEEK || 0,
  };
}

interface Reader {
  language: string;
  customerId: string | undefined;
  /** When it is read, in milliseconds. */
  now: number;
}

/** The articles, all of which are live, and the tutorial, the latest first. */
export function feedOf({ data }: Entries<Article>, tutorial: FeedItem, { now, ...reader }: Reader) {
  const articles = data
    .filter(({ attributes }) => attributes.publishedAt)
    .map((entry) => ({
      ...articleItem(entry, reader, TRANSLATED),
      date: Number(entry.attributes.liveDate) || 0,
    }));
  const isRecommended = tutorial.date > now;
  const news = isRecommended ? articles : [...articles, tutorial];
  return {
    recommended: isRecommended ? [tutorial] : [],
    news: news.sort((one, other) => other.date - one.date),
  };
}
