import { UPDATE_DISPLAY_NAME } from '@sylva/platform';
import { atom } from 'jotai';
import { groupsState } from '../profile/profile';
import { accepted, sendWithToken } from '../server/backend';
import { userIdState, userState } from '../server/user';
import { refreshPublicProfile } from './public-profile';

let lastChange: Promise<unknown> = Promise.resolve();

/** Names reach the backend in the order in which they were chosen, each for the user who chose it. */
export async function fetchUpdateDisplayName(name: string): Promise<void> {
  const change = sendWithToken(UPDATE_DISPLAY_NAME, { body: { name }, after: lastChange });
  lastChange = change.catch(() => {});
  accepted(await change);
}

const acceptedState = atom<string>();
/** The latest choice, until the backend has answered. */
const chosenState = atom<{ name: string }>();

/**
 * What the user is called. Setting it shows at once, and fails when the backend refuses the name; the one before is
 * back then.
 */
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
