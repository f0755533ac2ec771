import { getUrlParameters } from '@sylva/util';
import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { Platform } from 'react-native';
import { onLink } from './link-events';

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

async function followOpeningLink(completeSignIn: CompleteSignIn) {
  const link = getLinkingURL();
  return link ? follow(link, completeSignIn) : undefined;
}

let opening: Promise<string | undefined> | undefined;

/**
 * The address that opened the app, if any, until `forgetOpeningLink`. A sign-in link is completed at the first call
 * and gives way to the address that comes next.
 */
export const openingLink = (completeSignIn: CompleteSignIn) =>
  (opening ??= followOpeningLink(completeSignIn));

/**
 * Call this when the opening link has been followed. Otherwise it would open again for the next user, or when an update
 * starts the scripts anew.
 */
export function forgetOpeningLink() {
  opening = Promise.resolve(undefined);
  clearInitialURL();
}

/** Resets the address in a browser. Otherwise the next user would start on the page that the last one has left. */
export function leavePage() {
  if (Platform.OS === 'web') window.history.replaceState(null, '', '/');
}

/** Links that came while nobody listened. */
const waiting: string[] = [];
const keep = (link: string) => void waiting.push(link);

let receive: (link: string) => void = keep;

onLink((link) => receive(link));

/** Passes on the links that come while the app runs. There is one listener at a time. */
export function listen(completeSignIn: CompleteSignIn, listener: (link: string) => void): () => void {
  async function open(link: string) {
    // Phones would open it again when an update starts the scripts anew.
    clearInitialURL();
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
