/*
 * Asks for a company code and joins the group with it, then finishes onboarding on a second press
 * of the same button. The state of the `joining` mutation drives the whole form: it locks the
 * field, marks a wrong code and decides what the button does. Editing the code resets that state.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { completeOnboarding, joinGroup, tellFailure } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, FormTypes, hideToast, ScrollView, showToast, SyFormInput, SyText } from '@sylva/ui-kit';
import { SyErrorCode } from '@sylva/util';
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { LogBox, StyleSheet } from 'react-native';
import { OnboardingLogo } from './onboarding-logo';

const SHORTEST_CODE = 4;
const { joinGroupNoInternet, joinGroupWrongCode } = SyErrorCode;

// A wrong code is an ordinary answer here, so it should not raise the log overlay during
// development.
LogBox.ignoreLogs([joinGroupWrongCode]);

type Props = NativeStackScreenProps<Routes, ScreenName.onboarding | ScreenName.devOnboarding>;

/** Takes the user into a company by its code. */
export function OnboardingScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const joining = useMutation({
    mutationFn: joinGroup,
    onSuccess: hideToast,
    onError: ({ code: reason }: Error & { code?: string }) => {
      // No toast for a wrong code: `isWrong` already shows the message at the field.
      if (reason === joinGroupWrongCode) return;
      const isOffline = reason === joinGroupNoInternet;
      showToast(t(`onboarding.join-company.${isOffline ? 'no-internet' : 'unhandled'}-error`));
    },
  });
  const { isPending, isSuccess, error } = joining;
  const isWrong = error?.code === joinGroupWrongCode;

  const handleSetText = (text: string) => {
    setCode(text);
    // Forgets the last failure. Otherwise `isWrong` would stay true and keep the button disabled
    // for the corrected code.
    joining.reset();
    hideToast();
  };

  // The first press sends the code; once that has succeeded, the next one goes on. The
  // `devOnboarding` route only swaps in the main tabs and does not complete the onboarding.
  const goOn = () => {
    if (!isSuccess) joining.mutate({ code });
    else if (route.name === ScreenName.devOnboarding) navigation.replace(ScreenName.mainBottomTabs);
    else completeOnboarding().catch(tellFailure);
  };

  const buttonState = () => {
    if (isPending) return 'active';
    // Three characters are too few, four are enough. After a failure other than a wrong code the
    // button stays enabled, so the same code can be sent again.
    return code.length < SHORTEST_CODE || isWrong ? 'disabled' : 'enabled';
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={own.content}>
      <OnboardingLogo width={105} height={32} />
      <SyText type="h5Onboarding">{t('onboarding.join-company.title')}</SyText>
      <SyText type="h3Title">{t('onboarding.join-company.code-input-label')}</SyText>
      <SyFormInput
        formType={FormTypes.code}
        placeholder={t('onboarding.join-company.code-input-placeholder')}
        disabled={isPending || isSuccess}
        isValid={!isWrong}
        errorMessage={t('onboarding.join-company.wrong-code-error')}
        onSetText={handleSetText}
      />
      <Button size="large" state={buttonState()} onPress={goOn}>
        {t('onboarding.join-company.cta-button')}
      </Button>
    </ScrollView>
  );
}

const own = StyleSheet.create({
  content: { gap: 16 },
});
