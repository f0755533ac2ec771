import { documents } from '@sylva/platform';

/** A document's fields; null when there is none, because the query cache takes no missing value. */
export const readRecord = async <T>(path: documents.Path): Promise<T | null> =>
  (await documents.read<T>(path)) ?? null;

/** The fields of all documents that match, without their ids. */
export const readRecords = async <T>(path: documents.Path, query?: documents.Query): Promise<T[]> =>
  (await documents.readAll<T>(path, query)).map(({ data }) => data);
