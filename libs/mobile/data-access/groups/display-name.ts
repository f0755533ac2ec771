import { UPDATE_DISPLAY_NAME } from '@sylva/platform';
import { atom } from 'jotai';
import { groupsState } from '../profile/profile';
import { accepted, sendWithToken } from '../server/backend';
import { userIdState, userState } from '../server/user';
import { refreshPublicProfile } from './public-profile';

let lastChange: Promise<unknown> = Promise.resolve();

/** Sends a new name for the signed-in user. Waits for earlier names to be sent first, so that the last choice wins. */
export async function fetchUpdateDisplayName(name: string): Promise<void> {
  const change = sendWithToken(UPDATE_DISPLAY_NAME, { body: { name }, after: lastChange });
  lastChange = change.catch(() => {});
  accepted(await change);
}

const acceptedState = atom<string>();
/** The latest choice, until the backend has answered. */
const chosenState = atom<{ name: string }>();

/** The user's name. A new one is shown at once. If the backend refuses it, the setter fails and the old one returns. */
export const displayNameState = atom(
  (get) => get(chosenState)?.name ?? get(acceptedState) ?? get(userState)?.displayName,
  async (get, set, name: string) => {
    const choice = { name };
    set(chosenState, choice);
    try {
      if (name) await fetchUpdateDisplayName(name);
      set(acceptedState, name);
    } finally {
      if (get(chosenState) === choice) set(chosenState, undefined);
      void refreshPublicProfile(get(userIdState), get(groupsState));
    }
  },
);
