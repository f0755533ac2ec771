import { UPDATE_DISPLAY_NAME } from '@sylva/platform';
import { atom } from 'jotai';
import { accepted, send } from './backend';
import { getUserAuthToken, userState } from './user';

let lastChange: Promise<unknown> = Promise.resolve();

/** Names reach the backend in the order in which they were chosen, each for the user who chose it. */
export async function fetchUpdateDisplayName(name: string): Promise<void> {
  const change = Promise.all([getUserAuthToken(), lastChange]).then(async ([token]) =>
    accepted(await send(UPDATE_DISPLAY_NAME, { token, body: { name } })),
  );
  lastChange = change.catch(() => {});
  await change;
}

const chosenState = atom<string>();

/** What the user is called. Setting it shows at once, and fails when the backend refuses the name. */
export const displayNameState = atom(
  (get) => get(chosenState) ?? get(userState)?.displayName,
  async (_get, set, name: string) => {
    set(chosenState, name);
    if (name) await fetchUpdateDisplayName(name);
  },
);
