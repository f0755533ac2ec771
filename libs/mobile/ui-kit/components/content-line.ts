import type { ContentItem } from '@sylva/data-access';

type Item = Pick<ContentItem, 'description' | 'readingTime'>;
type Values = { description: string; readingTime: string; count: number };

/** The line below an article's title. `write` returns the description followed by the minutes to read. */
export function contentLine({ description, readingTime }: Item, write: (values: Values) => string) {
  if (!description || !readingTime) return description;
  const line = write({ description, readingTime: String(readingTime), count: readingTime });
  // Keeps "• 4 mins" on one line.
  return line.replace(/ (\S+) (\S+)$/, '\u00a0$1\u00a0$2');
}
