import type { Cloud } from '../cloud';
import type { StoredDocument } from '../documents/documents';
import { nextVersion } from '../documents/versions';
import { toFailure } from './failure';
import { pathOf, type Target } from './protocol';
import { type Find, toFind } from './query';
import { checkFinding, checkGetting } from './reading';
import type { Send, Stream } from './web-channel';

/** A target that the app listens to. */
interface Listener {
  targetId: number;
  /** Missing until it is clear that the user may read the target. */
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

/** Messages about all documents that were added to the target, changed, left it or were deleted since the last call. */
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
    // A target change without ids says that the app has all changes of all its targets up to `readTime`.
    if (news.length) send(...news, { targetChange: { resumeToken, readTime } });
  }

  /** Changes that follow one another at once are sent together. */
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
    // The app may hold documents from an earlier connection that are deleted by now. `RESET` makes it forget them.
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
