import { wait } from '@sylva/util';
import { type InAppMessageClickEvent, OneSignal } from 'react-native-onesignal';
import { networkFailure } from './network-failure';
import { ONESIGNAL_APP_ID } from './settings';
import { withinTime } from './within-time';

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

const TIME_LIMIT = 40_000;
/** If a tag is still missing when the service has known the user for this long, it is not set. */
const PATIENCE = 15_000;
const PAUSE = 500;

async function fetchTags(awaited: string): Promise<Tags> {
  const start = Date.now();
  let knownSince = Infinity;
  while (Date.now() - start < TIME_LIMIT) {
    const { getTags, getOnesignalId, getExternalId } = OneSignal.User;
    const [tags, id, uid] = await Promise.all([getTags(), getOnesignalId(), getExternalId()]);
    // Until the log-in is complete, these are the tags of the previous user.
    if (uid === user) {
      if (awaited in tags) return tags;
      if (id) knownSince = Math.min(knownSince, Date.now());
      if (Date.now() - knownSince >= PATIENCE) return tags;
    }
    await wait(PAUSE);
  }
  throw networkFailure();
}

/**
 * The user's tags, or an error when the service does not answer. After a log-in on a new device the library gets them
 * some seconds later and does not say when. So this waits a while for the tag `awaited`.
 */
export const readTags = (awaited: string) => withinTime(TIME_LIMIT, fetchTags(awaited));

/** The language of notices, as a code of two letters. */
export const setLanguage = (code: string) => OneSignal.User.setLanguage(code);

/** Calls `listener` with the action of each button that the user presses in a message of the service. */
export function listenToMessageActions(listener: (action: string) => void): () => void {
  const onClick = ({ result }: InAppMessageClickEvent) => result.actionId && listener(result.actionId);
  OneSignal.InAppMessages.addEventListener('click', onClick);
  return () => OneSignal.InAppMessages.removeEventListener('click', onClick);
}
