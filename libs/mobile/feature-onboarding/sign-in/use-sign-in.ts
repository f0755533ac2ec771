import {
  forgetInvitation,
  handledInviteState,
  initialLinkState,
  invitationIn,
  PASSWORD,
  signIn,
  useAuthProviderMetadata,
} from '@sylva/data-access';
import { errorReports } from '@sylva/platform';
import { hideToast, showToast } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useStore } from 'jotai';
import { useTranslation } from 'react-i18next';

type Answer = Awaited<ReturnType<typeof signIn>>;

interface Asked extends Pick<Parameters<typeof signIn>[0], 'email' | 'terms' | 'provider' | 'customer'> {
  /** Not called for an answer that arrives after a `reset`. */
  onAnswer: (answer: Answer) => void;
  /** Called when this user cannot use the company's own sign-in. */
  onMailOnly: () => void;
}

/** Sends what the user has filled in, and says in words what is wrong with it. */
export function useSignIn({ onAnswer, onMailOnly, ...asked }: Asked) {
  const { t } = useTranslation('onboarding');
  const store = useStore();
  const providers = useAuthProviderMetadata() ?? [];
  const { mutate, reset, error, isPending, isSuccess } = useMutation({
    mutationFn: () => {
      // `signIn` also accepts an invitation. Until it is done, the user stays at this screen.
      if (asked.provider !== PASSWORD) store.set(handledInviteState, false);
      return signIn({ ...asked, providers, invite: invitationIn(store.get(initialLinkState)) });
    },
    onSuccess: ({ status }) => {
      store.set(handledInviteState, true);
      if (status === 'sso' || status === 'locked') forgetInvitation(store);
      if (status === 'locked') showToast(t('sign-in-screen.team-locked'));
    },
  });

  const explain = (failure: unknown) => {
    switch (failure instanceof Error && failure.message) {
      case 'invalid-email':
      case 'not-work-email':
        // The field shows this error.
        return;
      case 'terms-and-conditions':
        return showToast(t('sign-in-screen.terms-and-conditions-error'));
      case 'user-not-found':
      case 'user-disabled':
        return showToast(t('sign-in-screen.enter-email-error-user-not-found'));
      case 'no-sso-invalid-email':
        onMailOnly();
        return showToast(t('sign-in-screen.enter-email-no-sso-invalid-email-error'));
      default:
        errorReports.reportError(failure);
        showToast(t('sign-in-screen.unhandled-error'));
    }
  };

  return {
    providers,
    send() {
      if (isPending) return;
      hideToast();
      mutate(undefined, { onSuccess: onAnswer, onError: explain });
    },
    reset,
    isPending,
    isSuccess,
    problem: error?.message,
  };
}
