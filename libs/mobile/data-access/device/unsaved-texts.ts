import { fastStore, fromStored } from '@sylva/platform';

/** Texts that a user has typed and that no server has stored yet, by field. */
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

/** Keeps a text on the device until it is saved, as the app may end before. Call it without a text to forget it. */
export const keepText = (uid: string, field: string, text?: string) =>
  fastStore.set(KEY, JSON.stringify({ uid, texts: { ...textsOf(uid), [field]: text } } satisfies Unsaved));

export const forgetTexts = () => fastStore.delete(KEY);
