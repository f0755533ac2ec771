import { useMutation, useQueryClient } from '@tanstack/react-query';
import { atom, type createStore, useAtomValue, useStore } from 'jotai';
import { emailSubscriptionState, usesMetricSystemState } from './profile';
import { awaitBriefly } from './query-client';
import { tellFailure } from './tell-failure';
import { forUser } from './user';
import { updateProfile } from './users';

/** The fields of the profile that the user switches, as they are stored. */
const STORED = { emailSubscription: emailSubscriptionState, usesMetricSystem: usesMetricSystemState };
type Setting = keyof typeof STORED;

/** What the user wants while that is on its way. */
const wantedState = atom<Partial<Record<Setting, boolean>>>({});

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

/** A setting, and what changes it. The user's last choice shows at once, until it is stored or has failed. */
export function useSetting(setting: Setting) {
  const store = useStore();
  const client = useQueryClient();
  const stored = useAtomValue(STORED[setting]);
  const wanted = useAtomValue(wantedState)[setting];
  const mutationKey = ['setting', setting];
  const show = (value?: boolean) => store.set(wantedState, (all) => ({ ...all, [setting]: value }));
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: async (value: boolean) => {
      await forUser(updateProfile({ [setting]: value }));
      await awaitStored(store, setting, value);
    },
    // One after the other.
    scope: { id: setting },
    onMutate: show,
    onError: tellFailure,
    // While another one waits, the user wants that.
    onSettled: () => client.isMutating({ mutationKey }) === 1 && show(),
  });
  return [wanted ?? stored, mutate] as const;
}
