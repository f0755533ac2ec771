import { getUrlParameters } from '@sylva/util';
import { addEventListener, type EventType, getInitialURL } from 'expo-linking';
import { Platform } from 'react-native';
import { fastStore } from './fast-store';

/** Completes an e-mail sign-in and gives the address to open next, if any. Any other link comes back as it is. */
type CompleteSignIn = (link: string) => Promise<string | undefined>;

/** Mail and messages may wrap a link into another one, as its parameter `link`. */
function unwrap(link: string): string {
  const { link: inner } = getUrlParameters(link);
  return inner?.includes('://') ? unwrap(inner) : link;
}

async function follow(link: string, completeSignIn: CompleteSignIn): Promise<string | undefined> {
  const inner = unwrap(link);
  const next = await completeSignIn(inner);
  // The code in a sign-in link works once. A reload of the page must not try it again.
  if (Platform.OS === 'web' && next !== inner) {
    const { origin, href } = new URL(next ?? '/', window.location.origin);
    window.history.replaceState(null, '', origin === window.location.origin ? href : '/');
  }
  return next;
}

const KEY = 'opening-link-is-used';

let opening: Promise<string | undefined> | undefined;
let isUsed = false;

/** The link that opened the app. `null` if there is none, or if it was used before the scripts started anew. */
async function initialLink(): Promise<string | null> {
  const isOld = fastStore.getString(KEY);
  fastStore.delete(KEY);
  return isOld ? null : getInitialURL();
}

/**
 * The address that opened the app, if any, until `forgetOpeningLink`. A sign-in link is completed at the first call
 * and gives way to the address that comes next.
 */
export const openingLink = (completeSignIn: CompleteSignIn) =>
  (opening ??= initialLink().then((link) => (link ? follow(link, completeSignIn) : undefined)));

/** Call this when the opening link has been followed. Otherwise it would open again for the next user. */
export function forgetOpeningLink() {
  opening = Promise.resolve(undefined);
  isUsed = true;
}

/** Call this before the app's scripts start anew: phones then report the same opening link again. */
export function forgetAcrossRestart(isWanted = isUsed) {
  if (isWanted) fastStore.set(KEY, 'true');
  else fastStore.delete(KEY);
}

/** Resets the address in a browser. Otherwise the next user would start on the page that the last one has left. */
export function leavePage() {
  if (Platform.OS === 'web') window.history.replaceState(null, '', '/');
}

/** Links that came while nobody listened. */
const waiting: string[] = [];
const keep = (link: string) => void waiting.push(link);

let receive: (link: string) => void = keep;
let lastAddress = globalThis.location?.href;

/**
 * In a browser the library reports every `message` event as a link. It is one only if it comes from this very window, and
 * with a new address that the app's own navigation has not set.
 */
const isLink = ({ url, nativeEvent: message }: EventType) =>
  !message || (message.source === window && url !== lastAddress && !window.history.state?.id);

addEventListener('url', (event) => {
  if (!isLink(event)) return;
  lastAddress = event.url;
  receive(event.url);
});

/** Passes on the links that come while the app runs. There is one listener at a time. */
export function listen(completeSignIn: CompleteSignIn, listener: (link: string) => void): () => void {
  async function open(link: string) {
    const next = await follow(link, completeSignIn);
    if (!next) return;
    if (receive === open) listener(next);
    // The sign-in may have drawn the whole app anew. Then another listener gets the link, or it waits for one.
    else receive(next);
  }
  receive = open;
  waiting.splice(0).forEach(open);
  return () => {
    if (receive === open) receive = keep;
  };
}
