import { documents } from '@sylva/platform';

/** A document's fields; null when there is none, because the query cache takes no missing value. */
export const readRecord = async <T>(path: documents.Path): Promise<T | null> =>
  (await documents.read<T>(path)) ?? null;

/** The fields of all documents that match, without their ids. */
export const readRecords = async <T>(path: documents.Path, query?: documents.Query): Promise<T[]> =>
  (await documents.readAll<T>(path, query)).map(({ data }) => data);

interface Pages extends documents.Query {
  order: documents.Order;
  /** The database's library holds up the screen while it takes in much at once. */
  size: number;
}

/** The same page by page. Without a limit all of them come. */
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
