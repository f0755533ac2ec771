import { setLogLevel } from 'firebase/app';
import { connectFirestoreEmulator, initializeFirestore } from 'firebase/firestore';
import { app, hostOf } from '../firebase';
import { FIREBASE_DOCUMENTS_URL } from '../settings';

export const database = initializeFirestore(app, { ignoreUndefinedProperties: true });
if (FIREBASE_DOCUMENTS_URL) connectFirestoreEmulator(database, ...hostOf(FIREBASE_DOCUMENTS_URL));

setLogLevel('silent');
