import { useNavigation } from '@react-navigation/native';
import {
  addInAppNotificationListener,
  appState,
  localeState,
  type Notice,
  pickLanguage,
  readNotification,
  userIdState,
  usePushUser,
} from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { errorReports } from '@sylva/platform';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { openInTurnState } from './use-openings';

/** Keeps the push service in step with the user, and shows the notices that the user has yet to read. */
export function useNotifications() {
  usePushUser();
  const navigation = useNavigation();
  const openInTurn = useSetAtom(openInTurnState);
  const uid = useAtomValue(userIdState);
  const language = useAtomValue(localeState);
  // When the app's state changes, an open notice closes. The effect then opens it again.
  const state = useAtomValue(appState);

  useEffect(() => {
    // During a sign-in the state is about to change, which would close the notice.
    if (!uid || state === 'sign-in') return;

    function show({ id, headings, subheadings, texts, buttonTexts }: Notice) {
      const notice = {
        heading: pickLanguage(language, headings),
        subheading: pickLanguage(language, subheadings),
        text: pickLanguage(language, texts),
        buttonText: pickLanguage(language, buttonTexts),
        image: 'seedling',
        onDismiss: () => void readNotification(id).catch(errorReports.reportError),
        // Closing the notice by its button also calls `onDismiss`.
        onCTA: () => navigation.goBack(),
      };
      openInTurn({ name: ScreenName.notification, params: notice });
    }

    return addInAppNotificationListener(uid, ([first]) => first && show(first), errorReports.reportError);
  }, [uid, language, state, navigation, openInTurn]);
}
