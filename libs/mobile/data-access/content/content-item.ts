import type { Article, DeepDiveItem, Entry } from './content-types';
import { localize } from './localize';

/** Something to read, watch or hear outside the app. */
export interface ContentItem {
  /** What its reward goes by. */
  contentId: string;
  title: string;
  description?: string;
  /** Such as "video". */
  type?: string;
  url?: string;
  /** The address of its picture. */
  image?: string;
  /** Minutes. */
  readingTime: number;
  /** Seedlings for the people of the user's company. */
  reward?: number;
}

/** What the people of a company have of an entry. Any part of it may be missing. */
function itemOf(
  contentId: string,
  entry: Article | DeepDiveItem,
  customerId: string | undefined,
): ContentItem {
  const { title, description, type, url, image, readingTime, seedlingReward } = entry;
  const reward = seedlingReward?.find(
    ({ customer }) => customer?.data && customer.data.attributes.customerId === customerId,
  );
  return {
    contentId,
    title,
    description: description || undefined,
    type: type || undefined,
    url: url || undefined,
    image: image?.data?.attributes.url,
    readingTime: readingTime || 0,
    reward: reward?.seedlings || undefined,
  };
}

export const articleId = (id: number | string) => `article_${id}`;

interface Reader {
  language: string;
  customerId: string | undefined;
}

/** An article with the named parts in the reader's language. */
export const articleItem = (
  { id, attributes }: Entry<Article>,
  { language, customerId }: Reader,
  translated: (keyof Article)[],
): ContentItem => itemOf(articleId(id), localize(attributes, language, translated), customerId);

/** What a challenge offers to learn more. */
export const deepDiveItems = (
  { uid, deepDive }: { uid: string; deepDive?: DeepDiveItem[] },
  customerId: string | undefined,
): ContentItem[] => (deepDive ?? []).map((item) => itemOf(`${uid}_${item.id}`, item, customerId));
