import { errorReports, listenToForeground, push } from '@sylva/platform';
import { type createStore, useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { hasResetOnesignalState, notificationsState } from '../profile/profile';
import { addProfileListener, updateProfile } from '../profile/user-records';
import { forUser, userIdState } from '../server/user';
import { localeState } from './locale';
import {
  checkReminder,
  fetchDailyReviewTime,
  knownReminderTimeState,
  REMINDER_TAG,
  reviewNotificationTimeState,
} from './reminder';

/** The value of the tags that are named after the user's groups. The push service sends a group's notices by them. */
const GROUP = 'group';

/** Updates the profile in the background. A failure is only reported. */
const setLater = (fields: Parameters<typeof updateProfile>[0]) =>
  void updateProfile(fields).catch(errorReports.reportError);

/** Sets a tag for each of the user's groups, and reads the hour of the reminder, which is stored only as a tag. */
function followTags({ get, set }: ReturnType<typeof createStore>, uid: string): () => void {
  let groups: string[] | undefined;
  let isAsking = false;

  async function learn() {
    if (!groups || isAsking || get(knownReminderTimeState) !== undefined) return;
    isAsking = true;
    try {
      const answer = forUser(push.readTags(REMINDER_TAG));
      const time = await fetchDailyReviewTime(answer);
      const tags = await answer;
      const former = Object.keys(tags).filter((name) => tags[name] === GROUP && !groups?.includes(name));
      if (former.length) push.removeTags(former);
      // The user may have chosen a time meanwhile.
      set(knownReminderTimeState, (known) => (known === undefined ? time : known));
    } catch (error) {
      errorReports.reportError(error);
    } finally {
      isAsking = false;
    }
  }

  function receive(profile: { groups?: string[] } | undefined, isConfirmed: boolean) {
    if (!profile || !isConfirmed || groups) return;
    groups = profile.groups ?? [];
    push.setTags(Object.fromEntries(groups.map((id) => [id, GROUP])));
    void learn();
  }

  const stopProfile = addProfileListener(uid, receive, errorReports.reportError);
  const stopReturns = listenToForeground((isInForeground) => isInForeground && void learn());
  return () => {
    stopProfile();
    stopReturns();
  };
}

/** Tells the push service who is signed in, with which groups and language. Only `useNotifications` calls it. */
export function usePushUser() {
  const store = useStore();
  const uid = useAtomValue(userIdState);
  const language = useAtomValue(localeState);
  const isReminded = useAtomValue(notificationsState);
  const reminderTime = useAtomValue(reviewNotificationTimeState);

  useEffect(() => {
    if (!uid) return;
    // Some devices still get the notices of an earlier user. Logging out once ends that.
    if (!store.get(hasResetOnesignalState)) {
      push.logOut();
      setLater({ hasResetOnesignal: true });
    }
    push.logIn(uid);
    return followTags(store, uid);
  }, [store, uid]);

  useEffect(() => {
    if (uid) push.setLanguage(language);
  }, [uid, language]);

  useEffect(
    () =>
      push.listenToMessageActions(
        (action) => action === 'enableReviewNotification' && setLater({ notifications: true }),
      ),
    [],
  );

  useEffect(() => {
    // Also when the profile says that the reminder is off.
    if (reminderTime !== undefined) checkReminder(store).catch(errorReports.reportError);
  }, [store, isReminded, reminderTime]);
}
