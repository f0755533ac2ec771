import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { handledInviteState, signInProcessingState, userIdState } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { showToast } from '@sylva/ui-kit';
import { useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';

type Props = NativeStackScreenProps<Routes, ScreenName.signIn | ScreenName.devSignIn>;

interface Request {
  isPending: boolean;
  reset: () => void;
}

/** Keeps the sign-in screen open until the sign-in is complete, and says there when a mailed link has failed. */
export function useLinkTrouble({ navigation, route: { params } }: Props, { isPending, reset }: Request) {
  const { t } = useTranslation('onboarding');
  const store = useStore();
  const isProcessing = useAtomValue(signInProcessingState);

  useEffect(() => {
    // A user who is signed in, or about to be by a link, must not be held here.
    if (!store.get(signInProcessingState) && !store.get(userIdState)) store.set(handledInviteState, false);
  }, [store]);

  const uid = useAtomValue(userIdState);
  const welcome = useEffectEvent(() => {
    if (!isPending) store.set(handledInviteState, true);
  });
  useEffect(() => {
    // If this screen has sent no request, the user has signed in elsewhere, for example in another tab.
    if (uid) welcome();
  }, [uid]);

  const wasProcessing = useRef(false);
  useEffect(() => {
    // The link is processed and this screen is still open: the link has failed, or the user has no company.
    if (wasProcessing.current && !isProcessing) {
      showToast(t('sign-in-screen.unhandled-error'));
      if (!navigation.isFocused()) navigation.popTo(ScreenName.signIn);
    }
    wasProcessing.current = isProcessing;
  }, [isProcessing, navigation, t]);

  useEffect(() => {
    if (!params?.error) return;
    showToast(t('sign-in-screen.unhandled-error'));
    navigation.setParams({ error: undefined });
    reset();
  }, [params?.error, navigation, t, reset]);
}
