import { push } from '@sylva/platform';
import { getUtcOffset } from '@sylva/util';
import { useMutation } from '@tanstack/react-query';
import { atom, type createStore, useAtomValue, useStore } from 'jotai';
import { notificationsState, profileState } from '../profile/profile';
import { updateProfile } from '../profile/user-records';
import { tellFailure } from '../server/tell-failure';
import { forUser } from '../server/user';
import { checkNotificationsPermission, requestPermission } from './permissions';

/**
 * The daily reminder of the review. The profile says whether it is on. Its hour is stored only as a tag of the push
 * service, in UTC.
 */

export const DEFAULT_NOTIFICATION_TIME = '17:00';

export const REMINDER_TAG = 'dailyReview';

const twoDigits = (hour: number) => String(((hour % 24) + 24) % 24).padStart(2, '0');

/** Minutes from UTC to local time, at this time today. */
const offsetAt = (time: string) =>
  0 - new Date(new Date().setHours(parseInt(time, 10), 0)).getTimezoneOffset();

/** The tag for a local time such as "17:00", `offset` minutes from UTC. */
export const tagOfTime = (time: string, offset: number) =>
  twoDigits(Math.floor(parseInt(time, 10) - offset / 60));

/** The reverse of `tagOfTime`, also in time zones that are half an hour off. */
export const timeOfTag = (tag: string, offset: number) =>
  `${twoDigits(Number(tag) + Math.round(offset / 60))}:00`;

/** The local time of the reminder by the user's tags; null when none is set. */
export async function fetchDailyReviewTime(tags = push.readTags(REMINDER_TAG)): Promise<string | null> {
  const { [REMINDER_TAG]: tag } = await tags;
  return tag ? timeOfTag(tag, getUtcOffset()) : null;
}

/** The reminder's time, undefined until the push service has answered. Setting this atom changes no tag. */
export const knownReminderTimeState = atom<string | null>();

/**
 * The local time of the reminder: null if there is none, undefined while it is unknown. Setting it changes the tag.
 * While it is unknown, set it only to a time that the user has chosen: a default could replace the user's own.
 */
export const reviewNotificationTimeState = atom(
  (get) => get(knownReminderTimeState),
  (_get, set, time: string | null) => {
    set(knownReminderTimeState, time);
    if (time) push.setTags({ [REMINDER_TAG]: tagOfTime(time, offsetAt(time)) });
    else push.removeTags([REMINDER_TAG]);
  },
);

type Store = ReturnType<typeof createStore>;

/** Whether the user has just switched the reminder on or off. Null once the profile says the same. */
const optimisticNotificationState = atom<boolean | null>(null);

const isReminderOnState = atom((get) => get(optimisticNotificationState) ?? get(notificationsState));

function showUntilStored({ get, set, sub }: Store, isOn: boolean) {
  const forget = () => get(notificationsState) === isOn && set(optimisticNotificationState, null);
  set(optimisticNotificationState, isOn);
  const stop = sub(notificationsState, () => {
    stop();
    forget();
  });
  forget();
}

/** Switches the reminder on or off, and returns whether it is on now. Without the system's permission it stays off. */
export async function switchReminder(store: Store, isWanted: boolean): Promise<boolean> {
  store.set(optimisticNotificationState, isWanted);
  try {
    const isOn = isWanted && (await forUser(requestPermission('notifications'))) === 'granted';
    await forUser(updateProfile({ notifications: isOn }));
    const time = store.get(reviewNotificationTimeState);
    if (!isWanted) store.set(reviewNotificationTimeState, null);
    // Another device may have removed the tag since this one read it.
    else if (time !== undefined) store.set(reviewNotificationTimeState, time ?? DEFAULT_NOTIFICATION_TIME);
    // The user may have switched again meanwhile.
    if (store.get(optimisticNotificationState) === isWanted) showUntilStored(store, isOn);
    return isOn;
  } catch (error) {
    store.set(optimisticNotificationState, null);
    throw error;
  }
}

/** Whether the daily reminder is on, and the mutation that switches it. */
export function useNotificationsPermission() {
  const store = useStore();
  const change = useMutation({
    mutationFn: (isWanted: boolean) => switchReminder(store, isWanted),
    // Changes are saved one after the other, but the switch moves at once.
    scope: { id: 'reminder' },
    onMutate: (isWanted) => store.set(optimisticNotificationState, isWanted),
    onError: tellFailure,
  });
  return [useAtomValue(isReminderOnState), change] as const;
}

/**
 * Switches the reminder off if the system does not allow notices. Sets the default time if it has none, and removes the
 * time of a reminder that is off: the answer to the change may have got lost.
 */
export async function checkReminder(store: Store): Promise<void> {
  const isOff = store.get(profileState)?.notifications === false && !store.get(isReminderOnState);
  if (isOff && store.get(reviewNotificationTimeState)) store.set(reviewNotificationTimeState, null);
  if (!store.get(notificationsState)) return;
  const { status } = await forUser(checkNotificationsPermission());
  // The profile may not know yet that the user has just switched the reminder off.
  if (!store.get(notificationsState) || !store.get(isReminderOnState)) return;
  if (status !== 'granted') await switchReminder(store, false);
  else if (store.get(reviewNotificationTimeState) === null)
    store.set(reviewNotificationTimeState, DEFAULT_NOTIFICATION_TIME);
}
