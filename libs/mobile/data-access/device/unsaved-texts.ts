import { fastStore, fromStored } from '@sylva/platform';

/** What a user has typed, by field, and no server has yet. */
interface Unsaved {
  uid: string;
  texts: Record<string, string | undefined>;
}

const KEY = 'unsaved-texts';

function textsOf(uid: string) {
  const kept = fromStored<Unsaved>(fastStore.getString(KEY));
  return kept?.uid === uid ? kept.texts : {};
}

export const recallText = (uid: string, field: string) => textsOf(uid)[field];

/** Keeps a text on the device until it is saved: the app may end before. Without a text there is nothing to keep. */
export const keepText = (uid: string, field: string, text?: string) =>
  fastStore.set(KEY, JSON.stringify({ uid, texts: { ...textsOf(uid), [field]: text } } satisfies Unsaved));

export const forgetTexts = () => fastStore.delete(KEY);
