import { wait } from '@sylva/util';
import { type InAppMessageClickEvent, OneSignal } from 'react-native-onesignal';
import { networkFailure } from './network-failure';
import { ONESIGNAL_APP_ID } from './settings';

export type Tags = Record<string, string>;

OneSignal.initialize(ONESIGNAL_APP_ID);

let user: string | undefined;

/** Sends this device the notices for a user. */
export function logIn(uid: string) {
  user = uid;
  OneSignal.login(uid);
}

export const logOut = () => OneSignal.logout();

export const setTags = (tags: Tags) => OneSignal.User.addTags(tags);

export const removeTags = (names: string[]) => OneSignal.User.removeTags(names);

const PAUSE = 500;
// Both limits are numbers of pauses. A clock would also count the time in which the phone has stopped the app.
const MOST_PAUSES = 80;
/** If a tag is still missing when the service has known the user for this long, it is not set. */
const PATIENCE = 30;

function askLibrary() {
  const { getTags, getOnesignalId, getExternalId } = OneSignal.User;
  return Promise.all([getTags(), getOnesignalId(), getExternalId()]);
}

/**
 * The user's tags, or an error when the service does not answer. After a log-in on a new device the library gets them
 * some seconds later and does not say when. So this waits a while for the tag `awaited`.
 */
export async function readTags(awaited: string): Promise<Tags> {
  let pausesKnown = 0;
  for (let pauses = 0; pauses < MOST_PAUSES; pauses += 1) {
    const pause = wait(PAUSE);
    const [tags, id, uid] = (await Promise.race([askLibrary(), pause])) ?? [];
    // Until the log-in is complete, these are the tags of the previous user.
    if (tags && uid === user) {
      if (awaited in tags || pausesKnown >= PATIENCE) return tags;
      if (id) pausesKnown += 1;
    }
    await pause;
  }
  throw networkFailure();
}

/** The language of notices, as a code of two letters. */
export const setLanguage = (code: string) => OneSignal.User.setLanguage(code);

/** Calls `listener` with the action of each button that the user presses in a message of the service. */
export function listenToMessageActions(listener: (action: string) => void): () => void {
  const onClick = ({ result }: InAppMessageClickEvent) => result.actionId && listener(result.actionId);
  OneSignal.InAppMessages.addEventListener('click', onClick);
  return () => OneSignal.InAppMessages.removeEventListener('click', onClick);
}
