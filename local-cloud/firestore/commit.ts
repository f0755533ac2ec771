/*
 * Carries out the app's writes in two passes: it first logs what was sent and lets an ordered
 * failure strike, then works out each outcome and checks it against the rules and the write's own
 * condition. Outcomes gather in a staging map, so a later write sees what earlier ones did. Only
 * when all have passed does the map go to the document store as one change; an exception before
 * that leaves the state untouched.
 */
import type { Cloud } from '../cloud';
import { valueAt, withValueAt } from '../documents/field-path';
import { compareTimes } from '../documents/order';
import { parentOf } from '../documents/path';
import { fromValues, type Value } from '../documents/value';
import { isAllowed } from '../rules/rules';
import { toJson } from '../world/world';
import { Failure } from './failure';
import { pathOf, type Write } from './protocol';
import { transformed } from './transform';

type Fields = Record<string, Value>;

const targetOf = (write: Write) => pathOf(write.update?.name ?? write.delete ?? write.verify ?? '');

/** The document's fields after a write, or undefined if the write deletes the document. */
function outcomeOf(write: Write, before: Fields | undefined, now: Date): Fields | undefined {
  if (write.verify) return before;
  // What is neither a check nor an update is a delete.
  if (!write.update) return undefined;
  const { fields: given = {} } = write.update;
  let fields = write.updateMask ? (before ?? {}) : given;
  // A path in the mask without a given value removes the field: mask "bio, department" with only
  // `bio` given sets the one and deletes the other.
  for (const path of write.updateMask?.fieldPaths ?? [])
    fields = withValueAt(fields, path, valueAt(given, path));
  // Transforms come last and build on the masked fields and on each other.
  for (const transform of write.updateTransforms ?? []) {
    const { fieldPath } = transform;
    fields = withValueAt(fields, fieldPath, transformed(valueAt(fields, fieldPath), transform, now));
  }
  return fields;
}

function checkCondition({ currentDocument = {} }: Write, path: string, exists: boolean, updateTime?: string) {
  if (currentDocument.exists === true && !exists)
    throw new Failure('NOT_FOUND', `No document to update: ${path}`);
  if (currentDocument.exists === false && exists)
    throw new Failure('ALREADY_EXISTS', `Document already exists: ${path}`);
  // Compared as times, since the same moment may be written with fewer digits. A missing document
  // has no time and fails here.
  if (currentDocument.updateTime && compareTimes(currentDocument.updateTime, updateTime) !== 0)
    throw new Failure('FAILED_PRECONDITION', `Document has changed: ${path}`);
}

/** Carries out all writes of the app, or none. */
export async function commit(cloud: Cloud, uid: string | undefined, writes: Write[]) {
  const now = cloud.now();
  const changes = writes.filter(({ verify }) => !verify);
  // Logged before anything can fail, so refused writes are on record too. With no former fields
  // given, the body shows only what the app sent.
  for (const write of changes)
    cloud.log({
      method: 'WRITE',
      path: targetOf(write),
      body: toJson(fromValues(outcomeOf(write, undefined, now))),
      uid,
    });
  // The last wait. From here to `documents.commit` nothing else can run, so the state that is
  // checked is the state that is changed.
  await cloud.mayFail(...changes.map((write) => parentOf(targetOf(write))));

  const { documents } = cloud;
  const staged = new Map<string, Fields | undefined>();
  const transformResults = writes.map((write) => {
    const path = targetOf(write);
    const stored = cloud.state.documents[path];
    // `has` tells a document deleted earlier in this commit from one not touched yet.
    const before = staged.has(path) ? staged.get(path) : stored?.fields;
    const after = outcomeOf(write, before, now);

    const change = { before: before && fromValues(before), after: after && fromValues(after) };
    // Rights come before conditions: without them the answer is PERMISSION_DENIED, whether the
    // document exists or not.
    if (!isAllowed(write.verify ? 'read' : 'write', path, { uid, documents, ...change }))
      throw new Failure('PERMISSION_DENIED', `No right to change ${path}`);
    checkCondition(write, path, !!before, stored?.updateTime);
    if (!write.verify) staged.set(path, after);
    return write.updateTransforms?.map(({ fieldPath }) => valueAt(after, fieldPath));
  });
  const commitTime = documents.commit(staged);
  return {
    commitTime,
    writeResults: transformResults.map((results) => ({
      updateTime: commitTime,
      transformResults: results,
    })),
  };
}
