import type { Cloud } from '../cloud';
import type { StoredDocument } from '../documents/documents';
import { nextVersion } from '../documents/versions';
import { toFailure } from './failure';
import { pathOf, type Target } from './protocol';
import { type Find, toFind } from './query';
import { checkFinding, checkGetting } from './reading';
import type { Send, Stream } from './web-channel';

/** Somebody who listens to a target. */
interface Listener {
  targetId: number;
  /** Missing until the right to read is clear. */
  find?: Find;
  /** The documents that the app knows of, by name, with their versions. */
  known: Map<string, string | undefined>;
  hasBegun: boolean;
}

const targetChange = (targetChangeType: string, targetId: number, more: object = {}) => ({
  targetChange: { targetChangeType, targetIds: [targetId], ...more },
});

const findByName =
  (names: string[]): Find =>
  (stored) =>
    names.flatMap((name) => {
      const document = stored[pathOf(name)];
      return document ? [[name, document]] : [];
    });

/** What has entered the target since the last time, what is new in it, what has left it and what is gone. */
function changesFor(listener: Listener, stored: Record<string, StoredDocument>, readTime: string): object[] {
  const { targetId, known } = listener;
  const found = new Map(listener.find?.(stored));
  listener.known = new Map([...found].map(([name, { updateTime }]) => [name, updateTime]));

  const fresh = [...found].filter(([name, { updateTime }]) => known.get(name) !== updateTime);
  const missing = [...known.keys()].filter((name) => !found.has(name));
  return [
    ...fresh.map(([name, document]) => ({
      documentChange: { document: { name, ...document }, targetIds: [targetId] },
    })),
    ...missing.map((name) => {
      const document = stored[pathOf(name)];
      return document
        ? { documentChange: { document: { name, ...document }, removedTargetIds: [targetId] } }
        : { documentDelete: { document: name, readTime, removedTargetIds: [targetId] } };
    }),
  ];
}

/** Tells the app about the documents that it listens to, whoever changes them. */
export function listenStream(cloud: Cloud, uid: string | undefined, send: Send): Stream {
  const listeners = new Map<number, Listener>();
  let isDue = false;

  function tell() {
    const readTime = nextVersion();
    const resumeToken = Buffer.from(readTime).toString('base64');
    const news = [...listeners.values()].flatMap((listener) => {
      if (!listener.find) return [];
      const changes = changesFor(listener, cloud.state.documents, readTime);
      if (listener.hasBegun) return changes;
      listener.hasBegun = true;
      return [...changes, targetChange('CURRENT', listener.targetId, { resumeToken, readTime })];
    });
    // Without a target this says that all of them are complete up to now.
    if (news.length) send(...news, { targetChange: { resumeToken, readTime } });
  }

  /** Several changes in a row are told as one. */
  const stopWatching = cloud.documents.watch(() => {
    if (isDue) return;
    isDue = true;
    queueMicrotask(() => {
      isDue = false;
      tell();
    });
  });

  async function add({ targetId, query, documents }: Target) {
    const names = documents?.documents ?? [];
    const known = new Map(names.map((name) => [name, undefined]));
    const listener: Listener = { targetId, known, hasBegun: false };
    listeners.set(targetId, listener);
    // What the app holds from an earlier connection may be gone by now, so it gets everything anew.
    send(targetChange('ADD', targetId), targetChange('RESET', targetId));
    try {
      await (query ? checkFinding(cloud, uid, query) : checkGetting(cloud, uid, names));
      listener.find = query ? toFind(query) : findByName(names);
      tell();
    } catch (error) {
      listeners.delete(targetId);
      send(targetChange('REMOVE', targetId, { cause: toFailure(error).error }));
    }
  }

  return {
    receive({ addTarget, removeTarget }: { addTarget?: Target; removeTarget?: number }) {
      if (addTarget) void add(addTarget);
      if (!removeTarget) return;
      listeners.delete(removeTarget);
      send(targetChange('REMOVE', removeTarget));
    },
    close: stopWatching,
  };
}
