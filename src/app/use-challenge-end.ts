import { useNavigation } from '@react-navigation/native';
import { deleteProfileField, showChallengeEndState, tellFailure } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

/** Shows once how a challenge ended, when the profile says so. */
export function useChallengeEnd() {
  const navigation = useNavigation();
  const challengeId = useAtomValue(showChallengeEndState);

  useEffect(() => {
    if (!challengeId) return;
    navigation.navigate(ScreenName.challengeHistoryDetailsNew, { challengeId, isChallengeEnd: true });
    deleteProfileField('showChallengeEnd').catch(tellFailure);
  }, [challengeId, navigation]);
}
