import { type createStore, useAtomValue, useStore } from 'jotai';
import { awaitBriefly } from '../server/query-client';
import { forUser } from '../server/user';
import { emailSubscriptionState, usesMetricSystemState } from './profile';
import { updateProfile } from './user-records';
import { useWish } from './wish';

/** The fields of the profile that the user switches, as they are stored. */
const STORED = { emailSubscription: emailSubscriptionState, usesMetricSystem: usesMetricSystemState };
type Setting = keyof typeof STORED;

/** Waits until the profile says so, which is soon after the server has it. */
async function awaitStored({ get, sub }: ReturnType<typeof createStore>, setting: Setting, value: boolean) {
  const stored = STORED[setting];
  let stop = () => {};
  const arrival = new Promise<void>((resolve) => {
    const check = () => get(stored) === value && resolve();
    stop = sub(stored, check);
    check();
  });
  await awaitBriefly(arrival);
  stop();
}

/** A setting, and what changes it. */
export function useSetting(setting: Setting) {
  const store = useStore();
  return useWish({
    id: setting,
    stored: useAtomValue(STORED[setting]),
    save: async (value) => {
      await forUser(updateProfile({ [setting]: value }));
      await awaitStored(store, setting, value);
    },
  });
}
