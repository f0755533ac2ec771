import { getDownloadURL, ref, uploadBytes } from 'firebase/storage';
import { storage } from './firebase';
import { answerOf } from './network-failure';

/** Every upload gets a new address, so what was loaded from one never changes. */
const DESCRIPTION = { contentType: 'image/jpeg', cacheControl: 'public, max-age=31536000' };

/** Puts a picture of this device at `path`, in place of the one there, and gives its new download address. */
export async function upload(path: string, uri: string): Promise<string> {
  const file = await fetch(uri);
  if (!file.ok) throw new Error('The picture cannot be read');
  const place = ref(storage, path);
  await answerOf(uploadBytes(place, await file.blob(), DESCRIPTION));
  return answerOf(getDownloadURL(place));
}
