import { fastStore, fromStored } from '@sylva/platform';

interface UnsavedText {
  text: string;
  /** What it may replace: the text that stood there when the typing began, and those that were sent since. */
  replaces: string[];
}

/** Texts that a user has typed and that no server has stored yet, by field. */
interface Unsaved {
  uid: string;
  texts: Record<string, UnsavedText | undefined>;
}

const KEY = 'edited-texts';

function textsOf(uid: string) {
  const kept = fromStored<Unsaved>(fastStore.getString(KEY));
  return kept?.uid === uid ? kept.texts : {};
}

export const recallText = (uid: string, field: string) => textsOf(uid)[field];

/** Keeps a text on the device until it is saved, as the app may end before. Call it without a text to forget it. */
export const keepText = (uid: string, field: string, unsaved?: UnsavedText) =>
  fastStore.set(KEY, JSON.stringify({ uid, texts: { ...textsOf(uid), [field]: unsaved } } satisfies Unsaved));

export const forgetTexts = () => fastStore.delete(KEY);
