import { browserLocalPersistence, indexedDBLocalPersistence, type Persistence } from 'firebase/auth';

// The compiler reads the library's types for phones, which lack these two.
declare module 'firebase/auth' {
  const browserLocalPersistence: Persistence;
  const indexedDBLocalPersistence: Persistence;
}

/** Where a browser keeps who is signed in. Some browsers refuse the first of the two in private windows. */
export const signInStorage = [indexedDBLocalPersistence, browserLocalPersistence];
