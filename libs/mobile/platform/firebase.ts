import { initializeApp, setLogLevel } from 'firebase/app';
import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { signInStorage } from './sign-in-storage';
import {
  FIREBASE_ACCOUNTS_URL,
  FIREBASE_API_KEY,
  FIREBASE_APP_ID,
  FIREBASE_AUTH_DOMAIN,
  FIREBASE_PROJECT_ID,
  FIREBASE_SENDER_ID,
  FIREBASE_STORAGE_BUCKET,
} from './settings';

export const app = initializeApp({
  apiKey: FIREBASE_API_KEY,
  appId: FIREBASE_APP_ID,
  authDomain: FIREBASE_AUTH_DOMAIN,
  messagingSenderId: FIREBASE_SENDER_ID,
  projectId: FIREBASE_PROJECT_ID,
  storageBucket: FIREBASE_STORAGE_BUCKET,
});

export const auth = initializeAuth(app, { persistence: signInStorage });

// Callers get every error anyway, and the log would also contain the request with what people wrote in it.
// `documents/database.ts` does the same for the database.
setLogLevel('silent');

export const hostAndPort = (url: string) => {
  const { hostname, port } = new URL(url);
  return [hostname, Number(port)] as const;
};

if (FIREBASE_ACCOUNTS_URL) connectAuthEmulator(auth, FIREBASE_ACCOUNTS_URL, { disableWarnings: true });
