/*
 * Tells users that they have joined a team and leads them on to its challenge. The button and the
 * dismissal both pass the team's challenge to `firstChallenge.begin` and differ only in how the
 * introduction opens: the button replaces this modal, while the dismissal hands the route to
 * `openOverTabsState`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { openOverTabsState, teamChallengeOf, useChallenge, useMyTeam } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { SyTrans, TeamSuccess, Text } from '@sylva/ui-kit';
import { useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { useFirstChallenge } from '../use-first-challenge';

type Props = NativeStackScreenProps<Routes, ScreenName.teamSuccessModal>;

export function TeamSuccessModal({ navigation }: Props) {
  const { t } = useTranslation('onboarding');
  // `isFetching` counts only as long as there is no team. A fetch that ends without one enables
  // the button, so nobody is stuck here.
  const { data: team, isFetching } = useMyTeam();
  // This id alone selects the caption and the next step; the challenge's name just fills in once
  // it is loaded.
  const habit = teamChallengeOf(team);
  const { data: challenge } = useChallenge(habit);
  const firstChallenge = useFirstChallenge();
  const openOverTabs = useSetAtom(openOverTabsState);
  return (
    <TeamSuccess
      title={t('join-team-success-modal.title')}
      subtitle={t('join-team-success-modal.subtitle', { team: team?.name ?? '' })}
      image={team?.image}
      caption={
        <SyTrans
          t={t}
          i18nKey={
            habit ? 'join-team-success-modal.caption' : 'join-team-success-modal.caption_noActiveChallenge'
          }
          values={{ challenge: challenge?.name ?? '' }}
          components={{ bold: <Text type="tabTextSelected" /> }}
        />
      }
      // The next screen depends on the new team, so wait for its record.
      primaryButtonState={(!team && isFetching) || firstChallenge.isPending ? 'active' : 'enabled'}
      primaryButton={() => firstChallenge.begin(habit, () => navigation.replace(ScreenName.challengeIntro))}
      // By then this modal is closed and cannot navigate any more.
      onDismiss={() =>
        firstChallenge.begin(habit, () =>
          openOverTabs({ name: ScreenName.challengeIntro, params: undefined }),
        )
      }
    />
  );
}
