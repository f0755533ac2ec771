export { add, count, listen, listenToAll, merge, queueUpdate, read, readAll, update } from './calls';
export type { Path } from './path';
export type { Condition, Cursor, Found, Order, Query } from './query';
export { arrayUnion, deleteField, increment, serverTimestamp } from './server-value';
export { listenToUser } from './user-document';
export type { Fields } from './write';
