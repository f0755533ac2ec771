import { connectFirestoreEmulator, initializeFirestore, setLogLevel } from 'firebase/firestore';
import { app, hostAndPort } from '../firebase';
import { FIREBASE_DOCUMENTS_URL } from '../settings';

export const database = initializeFirestore(app, { ignoreUndefinedProperties: true });
if (FIREBASE_DOCUMENTS_URL) connectFirestoreEmulator(database, ...hostAndPort(FIREBASE_DOCUMENTS_URL));

// On phones it has a log of its own, which the one in `firebase.ts` does not reach.
setLogLevel('silent');
