import type { Article, DeepDiveItem, Entry } from './content-types';
import { localize } from './localize';

/** Something to read, watch or hear outside the app. */
export interface ContentItem {
  /** Identifies the item when the backend is asked for its reward. */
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
  /** Seedlings that the user can earn with it. Each company has its own figure. */
  reward?: number;
}

/** An entry as an item, with the reward that this company's people get. Any field of the entry may be missing. */
function itemOf(
  contentId: string,
  entry: Article | DeepDiveItem,
  customerId: string | undefined,
): ContentItem {
  const { title = '', description, type, url, image, readingTime, seedlingReward } = entry;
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

/** An article as an item. The fields in `translated` are in the reader's language. */
export const articleItem = (
  { id, attributes }: Entry<Article>,
  { language, customerId }: Reader,
  translated: (keyof Article)[],
): ContentItem => itemOf(articleId(id), localize(attributes, language, translated), customerId);

/** What users can read and watch about a challenge. */
export const deepDiveItems = (
  { uid, deepDive }: { uid: string; deepDive?: DeepDiveItem[] },
  customerId: string | undefined,
): ContentItem[] => (deepDive ?? []).map((item) => itemOf(`${uid}_${item.id}`, item, customerId));
