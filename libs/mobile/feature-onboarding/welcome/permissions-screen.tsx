/*
 * Asks whether the user wants notifications and then leads them on. Activating requests the
 * system's permission and saves its result, while declining saves a refusal without asking. Both
 * ways end in the `answer` mutation, which updates the profile, loads the user's team and goes on
 * to its first challenge, or to the choice of a team if there is none.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  customerIdState,
  myTeamQuery,
  requestPermission,
  teamChallengeOf,
  tellFailure,
  updateProfile,
  userIdState,
  useTheme,
} from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, TextButton } from '@sylva/ui-kit';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { pictures } from '../assets';
import { OnboardingPage } from '../onboarding-page';
import { useFirstChallenge } from '../use-first-challenge';

type Props = NativeStackScreenProps<Routes, ScreenName.permissions | ScreenName.devPermissions>;

export function PermissionsScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const { id: theme = 'default' } = useTheme();
  const queryClient = useQueryClient();
  const myTeam = myTeamQuery(useAtomValue(userIdState), useAtomValue(customerIdState));
  const firstChallenge = useFirstChallenge();

  const ask = useMutation({ mutationFn: () => requestPermission('notifications') });
  const answer = useMutation({
    mutationFn: async (notifications: boolean) => {
      // Awaited, so that a failure ends in `onError` and the user stays here to answer again.
      await updateProfile({ notifications });
      // If this request fails, the cached team is good enough.
      return queryClient
        .fetchQuery({ ...myTeam, retry: false })
        .catch(() => queryClient.getQueryData(myTeam.queryKey));
    },
    // A team that is neither fetched nor cached counts as none, too.
    onSuccess: (team) => {
      if (team)
        firstChallenge.begin(teamChallengeOf(team), () => navigation.navigate(ScreenName.challengeIntro));
      else navigation.navigate(ScreenName.joinTeam);
    },
    onError: tellFailure,
  });
  // `begin` may start a request of its own after the answer is saved, so both have to block the
  // buttons.
  const isAnswered = answer.isPending || firstChallenge.isPending;
  const activate = () => {
    if (ask.isPending || isAnswered) return;
    ask.mutate(undefined, {
      // This handler belongs to the `mutate` call because `reset` in `decline` detaches it. Among
      // the options of `useMutation` it would still run, and a late status would overwrite the
      // refusal.
      onSuccess: (status) => answer.mutate(status === 'granted'),
      onError: tellFailure,
    });
  };
  // Unlike `activate`, this does not wait for `ask`, so a permission request without an answer
  // cannot hold up the user.
  const decline = () => {
    if (isAnswered) return;
    // Some browsers ask so discreetly that users do not notice. Ignore what `ask` returns later.
    ask.reset();
    answer.mutate(false);
  };

  return (
    <OnboardingPage
      title={t('onboarding.notifications-title')}
      subtitle={t('onboarding.notifications-subtitle')}
      bottom={
        <OnboardingPage.BottomContainer>
          <Button size="large" onPress={activate}>
            {t('onboarding.notifications-cta-button')}
          </Button>
          <TextButton
            title={t('onboarding.notifications-not-now-button')}
            onPress={decline}
            style={own.notNow}
          />
        </OnboardingPage.BottomContainer>
      }
    >
      <OnboardingPage.Image
        source={theme === 'default' ? pictures.notifications : pictures.quendaNotification}
      />
    </OnboardingPage>
  );
}

const own = StyleSheet.create({ notNow: { alignSelf: 'center', marginTop: 16 } });
