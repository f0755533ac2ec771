/*
 * Offers the functions of `./service`, but imports that module only when one of them is called.
 * Calls with an answer go through `fetchPart`; listeners and queued updates, which return at once,
 * go through `awaitPart`.
 */
import { awaitPart, fetchPart } from '../parts';
import type { Path } from './path';
import type { Found, Query } from './query';
import type * as Service from './service';

/**
 * `Service` is imported for its types alone, which vanish at run time, so `load` is what brings in
 * the code.
 */
type Library = typeof Service;
type Stop = () => void;

const load = (): Promise<Library> => import('./service');

/**
 * Returns a stop function before the library is there. If it is called that early, `isOver`
 * prevents the start, because nothing could end the listener afterwards.
 */
function begin(start: (library: Library) => Stop): Stop {
  let stop: Stop | undefined;
  let isOver = false;
  void awaitPart(load).then((library) => {
    if (!isOver) stop = start(library);
  });
  return () => {
    isOver = true;
    stop?.();
  };
}

export const read = async <T>(path: Path): Promise<T | undefined> => (await fetchPart(load)).read<T>(path);
export const readAll = async <T>(path: Path, query?: Query): Promise<Found<T>[]> =>
  (await fetchPart(load)).readAll<T>(path, query);
export const count: Library['count'] = async (...asked) => (await fetchPart(load)).count(...asked);

export const listen = <T>(...asked: Parameters<typeof Service.listen<T>>) =>
  begin((library) => library.listen<T>(...asked));
export const listenToAll = <T>(...asked: Parameters<typeof Service.listenToAll<T>>) =>
  begin((library) => library.listenToAll<T>(...asked));

export const add: Library['add'] = async (...change) => (await fetchPart(load)).add(...change);
export const merge: Library['merge'] = async (...change) => (await fetchPart(load)).merge(...change);
export const update: Library['update'] = async (...change) => (await fetchPart(load)).update(...change);

/**
 * The caller gets no promise, so it cannot wait for the change.
 */
export const queueUpdate: Library['queueUpdate'] = (...change) =>
  void awaitPart(load).then((library) => library.queueUpdate(...change));
