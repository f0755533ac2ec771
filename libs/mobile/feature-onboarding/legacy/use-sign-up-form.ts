/*
 * Holds the state of a form with two tabs, sends it and explains failures. `submit` runs one
 * mutation that signs up or in by the open tab; a failure goes to `explain`, which looks it up in
 * that tab's lists and opens a dialog. Where the other tab is the better way, the dialog offers to
 * switch to it.
 */
import { linkUser, signInWithPassword } from '@sylva/data-access';
import { SignUpTabs } from '@sylva/navigation';
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWarning } from './use-warning';

const { signUp, signIn } = SignUpTabs;

/** The failures of each tab that have words of their own; after some of them the other tab is the right one. */
const FAILURES = {
  [signUp]: {
    wrongTab: ['email-already-in-use', 'provider-already-linked', 'credential-already-in-use'],
    wrongText: ['invalid-email', 'invalid-credential'],
    other: { tab: signIn, button: 'sign-in-button' },
  },
  [signIn]: {
    wrongTab: ['user-not-found'],
    wrongText: ['invalid-email', 'wrong-password', 'account-exists-with-different-credential'],
    other: { tab: signUp, button: 'sign-up-button' },
  },
} as const;

const EMPTY = { yourName: '', emailAddress: '', password: '', confirmPassword: '' };

/** Signs up or in with a password, whichever tab is open. */
export function useSignUpForm(initialTab = signUp) {
  const { t } = useTranslation();
  const warn = useWarning();
  const [tab, setTab] = useState(initialTab);
  const [fields, setFields] = useState(EMPTY);
  const { yourName: name, emailAddress: email, password } = fields;

  const request = useMutation<unknown, Error & { code?: string }>({
    mutationFn: () =>
      tab === signUp ? linkUser({ name, email, password }) : signInWithPassword({ email, password }),
  });

  // The fields keep what was typed; only the state of the last request is dropped.
  const switchTab = (next: SignUpTabs) => {
    setTab(next);
    request.reset();
  };

  // On the sign-in tab `auth/user-not-found` is in `wrongTab`, so the dialog offers sign-up;
  // `auth/wrong-password` gets its own text without an offer; a code in neither list becomes
  // `general-error`.
  const explain = ({ code }: { code?: string }) => {
    const { wrongTab, wrongText, other } = FAILURES[tab];
    const isIt = (reason: string) => code === `auth/${reason}`;
    const elsewhere = wrongTab.find(isIt);
    const reason = elsewhere ?? wrongText.find(isIt) ?? 'general-error';
    const label = t(`onboarding.sign-up-in.error.${other.button}`, '');
    const offer = elsewhere && { label, onPress: () => switchTab(other.tab) };
    // The empty default makes a missing translation falsy, so the general message replaces it.
    const message = t(`onboarding.sign-up-in.error.message_${reason}`, '');
    void warn(message || t('onboarding.sign-up-in.error.message_general-error'), offer);
  };

  return {
    tabs: [
      { tab: signUp, title: t('onboarding.sign-up-in.tab-title_sign-up') },
      { tab: signIn, title: t('onboarding.sign-up-in.tab-title_sign-in') },
    ],
    tab,
    switchTab,
    fields,
    setFields,
    // `explain` belongs to the render that submitted, so a failure is judged by the tab it was
    // sent from.
    submit: () => request.mutate(undefined, { onError: explain }),
    isSending: request.isPending,
  };
}
