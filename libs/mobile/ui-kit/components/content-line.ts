import type { ContentItem } from '@sylva/data-access';

type Item = Pick<ContentItem, 'description' | 'readingTime'>;
type Values = { description: string; readingTime: string; count: number };

/** What stands below the title of something to read. `write` puts the minutes behind the description. */
export function contentLine({ description, readingTime }: Item, write: (values: Values) => string) {
  if (!description || !readingTime) return description;
  const line = write({ description, readingTime: String(readingTime), count: readingTime });
  // "• 4 mins" stays together.
  return line.replace(/ (\S+) (\S+)$/, '\u00a0$1\u00a0$2');
}
