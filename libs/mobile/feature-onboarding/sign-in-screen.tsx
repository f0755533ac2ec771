/*
 * Signs a user in by email alone. The typed address goes through `request` to `signIn`; success
 * sets `handledInviteState` to true and opens the check-email screen, and a failure shows a toast.
 * Two effects serve arrivals: one sets `handledInviteState` to false when nobody is signed in or
 * being signed in, the other reports an error passed in the route's params.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { handledInviteState, signIn, signInProcessingState, userIdState } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, ComingScreen, FormTypes, showToast, SyFormInput } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtom, useSetAtom, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';

type Props = NativeStackScreenProps<Routes, ScreenName.signIn | ScreenName.devSignIn>;

export function SignInScreen({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('onboarding');
  const store = useStore();
  const [email, setEmail] = useState('');
  const setDone = useSetAtom(handledInviteState);
  const [isProcessing] = useAtom(signInProcessingState);
  const request = useMutation({
    mutationFn: () => signIn({ providers: [], provider: 'password', email, terms: true }),
    onSuccess: () => {
      setDone(true);
      navigation.navigate(ScreenName.checkEmail);
    },
    onError: () => showToast(t('sign-in-screen.unhandled-error')),
  });

  // The atoms are read through the store, without a subscription, so this runs at mount and not
  // again when a sign-in starts.
  useEffect(() => {
    // Whoever is signed in, or about to be by a link, must not be held here.
    if (!store.get(signInProcessingState) && !store.get(userIdState)) store.set(handledInviteState, false);
  }, [store]);

  // Clearing the param runs the effect once more, which then returns at its first line. If it
  // stayed, a second failure with the same error would not change the dependency and would go
  // unreported.
  useEffect(() => {
    if (!params?.error) return;
    showToast(t('sign-in-screen.unhandled-error'));
    navigation.setParams({ error: undefined });
  }, [params?.error, navigation, t]);

  return (
    <ComingScreen title={t('sign-in-screen.enter-email-title')}>
      <View style={{ width: '100%' }}>
        <SyFormInput
          formType={FormTypes.mail}
          placeholder={t('sign-in-screen.enter-email-input')}
          onSetText={setEmail}
          onSubmitEditing={() => request.mutate()}
        />
      </View>
      {isProcessing ? (
        <ActivityIndicator />
      ) : (
        <Button
          size="large"
          state={request.isPending ? 'active' : email ? 'enabled' : 'disabled'}
          onPress={() => request.mutate()}
        >
          {t('sign-in-screen.enter-email-button')}
        </Button>
      )}
    </ComingScreen>
  );
}
