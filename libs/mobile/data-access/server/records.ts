import { documents } from '@sylva/platform';

/** A document's fields, or null if there is no document: the query cache does not accept undefined. */
export const readRecord = async <T>(path: documents.Path): Promise<T | null> =>
  (await documents.read<T>(path)) ?? null;

/** The fields of all documents that match, without their ids. */
export const readRecords = async <T>(path: documents.Path, query?: documents.Query): Promise<T[]> =>
  (await documents.readAll<T>(path, query)).map(({ data }) => data);

interface Pages extends documents.Query {
  order: documents.Order;
  /** Records per page. The database's library blocks the screen while it reads a large one. */
  size: number;
}

/** Like `readRecords`, but page by page. Without a limit it reads all pages. */
export async function readPages<T>(
  path: documents.Path,
  { size, limit = Infinity, ...query }: Pages,
): Promise<T[]> {
  const records: T[] = [];
  let after: documents.Cursor | undefined;
  do {
    const wanted = Math.min(size, limit - records.length);
    const page = await documents.readAll<T>(path, {
      ...query,
      order: { ...query.order, after },
      limit: wanted,
    });
    records.push(...page.map(({ data }) => data));
    after = page.length === wanted ? page.at(-1)?.cursor : undefined;
  } while (after && records.length < limit);
  return records;
}
