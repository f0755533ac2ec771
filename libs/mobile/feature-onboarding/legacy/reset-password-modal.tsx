/*
 * Requests the reset link at the press of a button and reports the result in dialogs. The address
 * comes from the route's params, so there is no field to fill in. After success, or when the user
 * accepts the offer that follows an unknown address, the modal closes.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { resetPassword } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { alerts } from '@sylva/platform';
import { Button, ScrollView } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useWarning } from './use-warning';

const SENT = {
  title: 'Please check your email!',
  message: 'We’ve sent you a link to reset your  password.',
  buttons: ['Got it!'],
};

type Props = NativeStackScreenProps<Routes, ScreenName.resetPassword>;

/** Has a link for a new password sent to the address it is opened with. */
export function ResetPasswordModal({ navigation, route: { params } }: Props) {
  const { t } = useTranslation();
  const warn = useWarning();
  const request = useMutation({
    mutationFn: resetPassword,
    // `void` keeps the dialog's promise from the mutation, which would otherwise wait for it and
    // stay pending until the user answers. The modal goes back only if the dialog yields an
    // answer.
    onSuccess: () => void alerts.ask(SENT).then((answer) => answer && navigation.goBack()),
    onError: ({ code }: Error & { code?: string }) => {
      if (code !== 'auth/user-not-found') return;
      // The empty default for the label matters: where the translation is missing, `useWarning`
      // leaves out the second button.
      void warn(t('onboarding.sign-up-in.error.message_user-not-found'), {
        label: t('onboarding.sign-up-in.error.sign-up-button', ''),
        onPress: navigation.goBack,
      });
    },
  });

  return (
    <ScrollView>
      <Button
        state={request.isPending ? 'active' : 'enabled'}
        onPress={() => request.mutate({ email: params.email })}
      >
        {t('profile.reset-password-modal.reset-button')}
      </Button>
    </ScrollView>
  );
}
