import { fastStore, fromStored, isRefusal } from '@sylva/platform';

/** The texts about themselves that users type. */
export type OwnText = 'name' | 'bio';

interface UnsavedText {
  text: string;
  /** What it may replace: the text that stood there when the typing began, and those that were sent since. */
  replaces: string[];
}

/** Texts that a user has typed and that no server has stored yet. */
interface Unsaved {
  uid: string;
  texts: Partial<Record<OwnText, UnsavedText>>;
}

const KEY = 'edited-texts';

function textsOf(uid: string) {
  const kept = fromStored<Unsaved>(fastStore.getString(KEY));
  return kept?.uid === uid ? kept.texts : {};
}

export const recallText = (uid: string, field: OwnText) => textsOf(uid)[field];

/** Keeps a text on the device until it is saved, as the app may end before. Call it without a text to forget it. */
export const keepText = (uid: string, field: OwnText, unsaved?: UnsavedText) =>
  fastStore.set(KEY, JSON.stringify({ uid, texts: { ...textsOf(uid), [field]: unsaved } } satisfies Unsaved));

/** Saves a text, and forgets it on the device once the server has stored or clearly refused it. */
export async function saveText(uid: string, field: OwnText, text: string, save: () => Promise<unknown>) {
  const forget = () => {
    // The user may have typed on meanwhile.
    if (recallText(uid, field)?.text === text) keepText(uid, field);
  };
  try {
    await save();
  } catch (error) {
    if (isRefusal(error)) forget();
    throw error;
  }
  forget();
}

export const forgetTexts = () => fastStore.delete(KEY);
