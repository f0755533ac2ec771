import { type createStore, useAtomValue, useStore } from 'jotai';
import { awaitBriefly } from '../server/query-client';
import { forUser } from '../server/user';
import { emailSubscriptionState, usesMetricSystemState } from './profile';
import { updateProfile } from './user-records';
import { useWish } from './wish';

/** The fields of the profile that users switch in the settings, with the atoms that read them. */
const STORED = { emailSubscription: emailSubscriptionState, usesMetricSystem: usesMetricSystemState };
type Setting = keyof typeof STORED;

/** Waits a few seconds at most until the profile has the new value. It arrives soon after the server has stored it. */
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

/** A setting's value, and the function that changes it. */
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
