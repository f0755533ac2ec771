import { collection, doc } from 'firebase/firestore';
import { database } from './database';

/**
 * Collections and ids in turn, such as `['users', uid]`. Ids come from links and other people's data. An empty id or
 * one with a "/" would lead to another place, so a path with such an id leads nowhere.
 */
export type Path = readonly string[];

const namesSomething = (path: Path) => path.every((segment) => segment && !segment.includes('/'));

export const documentAt = (path: Path) => (namesSomething(path) ? doc(database, path.join('/')) : undefined);

export const collectionAt = (path: Path) =>
  namesSomething(path) ? collection(database, path.join('/')) : undefined;
