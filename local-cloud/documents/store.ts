/*
 * Keeps documents in the cloud's state under their full paths, in the protocol's spelling, and
 * turns them into plain values only for the caller. Changes made with plain values are converted
 * first and then all end in `commit`, which stores them, reports to the cloud and calls the
 * listeners, in that order. So a listener that reads a document already finds its new state.
 */
import type { Cloud } from '../cloud';
import { meets } from './condition';
import type { Condition, Documents, Found } from './documents';
import { valueAt, withValueAt } from './field-path';
import { compareText } from './order';
import { idOf, parentOf } from './path';
import { fromValues, toValue, toValues } from './value';
import { nextVersion } from './versions';

export function createDocuments(cloud: () => Cloud): Documents {
  const listeners = new Set<(paths: string[]) => void>();
  const stored = () => cloud().state.documents;

  const documents: Documents = {
    get: <T>(path: string) => {
      const document = stored()[path];
      return document && (fromValues(document.fields) as T);
    },

    find: <T>(collection: string, ...conditions: Condition[]) =>
      Object.entries(stored())
        .filter(
          ([path, { fields }]) =>
            parentOf(path) === collection &&
            conditions.every(([field, operator, value]) =>
              meets(valueAt(fields, field), operator, toValue(value)),
            ),
        )
        .map(([path, { fields }]): Found<T> => ({ path, id: idOf(path), data: fromValues(fields) as T }))
        .sort((a, b) => compareText(a.id, b.id)),

    set: (path, data) => void documents.commit(new Map([[path, toValues(data)]])),

    update(path, changes) {
      let fields = stored()[path]?.fields;
      if (!fields) throw new Error(`No document to update: ${path}`);
      // Each step makes a copy, so a value that cannot be stored throws before anything has
      // changed.
      for (const [field, value] of Object.entries(changes))
        fields = withValueAt(fields, field, value === undefined ? undefined : toValue(value));
      documents.commit(new Map([[path, fields]]));
    },

    remove(path) {
      // The slash keeps "groups/ab" when "groups/a" goes.
      const gone = Object.keys(stored()).filter((other) => other === path || other.startsWith(`${path}/`));
      if (gone.length) documents.commit(new Map(gone.map((other) => [other, undefined])));
    },

    commit(changes) {
      const time = nextVersion();
      // All documents of one change share one time. A replaced document keeps its `createTime`;
      // one created again after a deletion gets a new one.
      for (const [path, fields] of changes)
        if (fields)
          stored()[path] = { fields, createTime: stored()[path]?.createTime ?? time, updateTime: time };
        else delete stored()[path];
      cloud().changed();
      for (const listener of listeners) listener([...changes.keys()]);
      return time;
    },

    watch(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  return documents;
}
