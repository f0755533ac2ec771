import { initializeApp, setLogLevel } from 'firebase/app';
import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { connectFirestoreEmulator, initializeFirestore } from 'firebase/firestore';
import { connectStorageEmulator, getStorage } from 'firebase/storage';
import { sessionStorage } from './session-storage';
import {
  FIREBASE_ACCOUNTS_URL,
  FIREBASE_API_KEY,
  FIREBASE_APP_ID,
  FIREBASE_AUTH_DOMAIN,
  FIREBASE_DOCUMENTS_URL,
  FIREBASE_PICTURES_URL,
  FIREBASE_PROJECT_ID,
  FIREBASE_SENDER_ID,
  FIREBASE_STORAGE_BUCKET,
} from './settings';

/** When the picture service is tried for the last time. An upload on its way may take longer. */
const LAST_ATTEMPT = 1000;

const app = initializeApp({
  apiKey: FIREBASE_API_KEY,
  appId: FIREBASE_APP_ID,
  authDomain: FIREBASE_AUTH_DOMAIN,
  messagingSenderId: FIREBASE_SENDER_ID,
  projectId: FIREBASE_PROJECT_ID,
  storageBucket: FIREBASE_STORAGE_BUCKET,
});

// Callers hear of every failure. The log would also hold the request, with what people wrote in it.
setLogLevel('silent');

export const auth = initializeAuth(app, { persistence: sessionStorage });
export const database = initializeFirestore(app, { ignoreUndefinedProperties: true });
export const storage = getStorage(app);
storage.maxUploadRetryTime = LAST_ATTEMPT;
storage.maxOperationRetryTime = LAST_ATTEMPT;

const hostOf = (url: string) => {
  const { hostname, port } = new URL(url);
  return [hostname, Number(port)] as const;
};

if (FIREBASE_ACCOUNTS_URL) connectAuthEmulator(auth, FIREBASE_ACCOUNTS_URL, { disableWarnings: true });
if (FIREBASE_DOCUMENTS_URL) connectFirestoreEmulator(database, ...hostOf(FIREBASE_DOCUMENTS_URL));
if (FIREBASE_PICTURES_URL) connectStorageEmulator(storage, ...hostOf(FIREBASE_PICTURES_URL));
