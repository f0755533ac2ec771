import { errorReports, push } from '@sylva/platform';
import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { localeState } from './locale';
import { groupsState, hasResetOnesignalState, notificationsState, profileState } from './profile';
import {
  checkReminder,
  fetchDailyReviewTime,
  knownReminderTimeState,
  reviewNotificationTimeState,
} from './reminder';
import { userIdState } from './user';
import { updateProfile } from './users';

const GROUP = 'group';

/** Notices for a group reach those who carry its tag. */
async function tagGroups(groups: string[]) {
  push.setTags(Object.fromEntries(groups.map((id) => [id, GROUP])));
  const tags = await push.readTags(groups[0] ?? '');
  const former = Object.keys(tags).filter((name) => tags[name] === GROUP && !groups.includes(name));
  if (former.length) push.removeTags(former);
}

/** What nobody waits for. A failure changes nothing. */
const setLater = (fields: Parameters<typeof updateProfile>[0]) =>
  void updateProfile(fields).catch(errorReports.reportError);

/** Keeps the push service in step with who is signed in, in which groups and language. The shell mounts it, once. */
export function usePushUser() {
  const store = useStore();
  const uid = useAtomValue(userIdState);
  const isProfileKnown = useAtomValue(profileState)?.id === uid;
  const language = useAtomValue(localeState);
  const isReminded = useAtomValue(notificationsState);
  const reminderTime = useAtomValue(reviewNotificationTimeState);

  useEffect(() => {
    if (!uid) return;
    // Devices once kept the notices of whoever was signed in before.
    if (!store.get(hasResetOnesignalState)) {
      push.logOut();
      setLater({ hasResetOnesignal: true });
    }
    push.logIn(uid);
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
    if (!uid || !isProfileKnown) return;
    tagGroups(store.get(groupsState)).catch(errorReports.reportError);
    fetchDailyReviewTime()
      // The user may have chosen a time meanwhile.
      .then((time) => store.set(knownReminderTimeState, (known) => (known === undefined ? time : known)))
      .catch(errorReports.reportError);
  }, [store, uid, isProfileKnown]);

  useEffect(() => {
    if (isReminded && reminderTime !== undefined) checkReminder(store).catch(errorReports.reportError);
  }, [store, isReminded, reminderTime]);
}
