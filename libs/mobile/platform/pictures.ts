import { fetchPart } from './parts';

/** Puts a picture of this device at `path`, in place of the one there, and gives its new download address. */
export async function upload(path: string, uri: string): Promise<string> {
  const store = await fetchPart(() => import('./picture-store'));
  return store.upload(path, uri);
}
