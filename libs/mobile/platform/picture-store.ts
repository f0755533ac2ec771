import { connectStorageEmulator, getDownloadURL, getStorage, ref, uploadBytes } from 'firebase/storage';
import { app, hostAndPort } from './firebase';
import { answerOf } from './network-failure';
import { FIREBASE_PICTURES_URL } from './settings';

/** Milliseconds after which the library starts no further attempt. An upload that has begun may take longer. */
const LAST_ATTEMPT = 1000;

const storage = getStorage(app);
storage.maxUploadRetryTime = LAST_ATTEMPT;
storage.maxOperationRetryTime = LAST_ATTEMPT;
if (FIREBASE_PICTURES_URL) connectStorageEmulator(storage, ...hostAndPort(FIREBASE_PICTURES_URL));

/** Every upload gets a new address, so browsers and phones may keep a picture for a year. */
const DESCRIPTION = { contentType: 'image/jpeg', cacheControl: 'public, max-age=31536000' };

export async function upload(path: string, uri: string): Promise<string> {
  const file = await fetch(uri);
  if (!file.ok) throw new Error('The picture cannot be read');
  const place = ref(storage, path);
  await answerOf(uploadBytes(place, await file.blob(), DESCRIPTION));
  return answerOf(getDownloadURL(place));
}
