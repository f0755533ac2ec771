/** All that needs the database's library, which is a fifth of what a browser would load for the first screen. */
import './reconnect';

export { listen, listenToAll } from './listen';
export { count, read, readAll } from './read';
export { add, merge, queueMerge, queueUpdate, update } from './write';
