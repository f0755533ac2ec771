export { listen, listenToAll } from './listen';
export type { Path } from './path';
export type { Condition, Cursor, Found, Order, Query } from './query';
export { read, readAll } from './read';
export { listenToUser } from './user-document';
export {
  add,
  arrayUnion,
  deleteField,
  type Fields,
  increment,
  merge,
  queueMerge,
  queueUpdate,
  serverTimestamp,
  update,
} from './write';
