/**
 * Everything that needs the database's library. `calls.ts` loads it when it is first used: the library would be a fifth
 * of what a browser loads for the first screen.
 */
import './reconnect';

export { listen, listenToAll } from './listen';
export { count, read, readAll } from './read';
export { add, merge, queueUpdate, update } from './write';
