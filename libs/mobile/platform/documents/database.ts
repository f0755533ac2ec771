import { connectFirestoreEmulator, initializeFirestore, setLogLevel } from 'firebase/firestore';
import { app, hostAndPort } from '../firebase';
import { FIREBASE_DOCUMENTS_URL } from '../settings';

export const database = initializeFirestore(app, { ignoreUndefinedProperties: true });
if (FIREBASE_DOCUMENTS_URL) connectFirestoreEmulator(database, ...hostAndPort(FIREBASE_DOCUMENTS_URL));

// The call in `firebase.ts` does not reach this library, which is loaded later and on phones has a log of its own.
setLogLevel('silent');
