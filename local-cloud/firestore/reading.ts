import type { Cloud } from '../cloud';
import type { Fields } from '../documents/documents';
import { parentOf } from '../documents/path';
import { nextVersion } from '../documents/versions';
import { isAllowed } from '../rules/rules';
import { Failure } from './failure';
import { type CountQuery, pathOf, type Query } from './protocol';
import { collectionOf, fixedFields, toFind } from './query';

async function check(cloud: Cloud, uid: string | undefined, paths: string[], fixed?: Fields) {
  const { documents } = cloud;
  await cloud.mayFail(...paths.map(parentOf));
  for (const path of paths)
    if (!isAllowed('read', path, { uid, before: fixed ?? documents.get(path), documents }))
      throw new Failure('PERMISSION_DENIED', `No right to read ${path}`);
}

/** Throws when a failure was ordered for these documents, or when `uid` may not read them. */
export const checkGetting = (cloud: Cloud, uid: string | undefined, names: string[]) =>
  check(cloud, uid, names.map(pathOf));

/** The same for a query. The user must be allowed to read every document that it could find. */
export const checkFinding = async (cloud: Cloud, uid: string | undefined, query: Query) =>
  check(cloud, uid, [pathOf(`${collectionOf(query)}/*`)], fixedFields(query.structuredQuery.where));

export async function batchGet(cloud: Cloud, uid: string | undefined, names: string[]) {
  await checkGetting(cloud, uid, names);
  const readTime = nextVersion();
  return names.map((name) => {
    const document = cloud.state.documents[pathOf(name)];
    return document ? { found: { name, ...document }, readTime } : { missing: name, readTime };
  });
}

/** Counts the documents that a query finds. The answer repeats the count under each name that the app asks for. */
export async function countFound(
  cloud: Cloud,
  uid: string | undefined,
  parent: string,
  { structuredAggregationQuery: { aggregations, structuredQuery } }: CountQuery,
) {
  const query = { parent, structuredQuery };
  await checkFinding(cloud, uid, query);
  const found = { integerValue: String(toFind(query)(cloud.state.documents).length) };
  const aggregateFields = Object.fromEntries(aggregations.map(({ alias }) => [alias, found]));
  return [{ result: { aggregateFields }, readTime: nextVersion() }];
}
