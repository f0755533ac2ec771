import { useNavigation } from '@react-navigation/native';
import { deleteProfileField, showChallengeEndState } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { showToast } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

/** Shows once how a challenge ended, when the profile says so. */
export function useChallengeEnd() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const challengeId = useAtomValue(showChallengeEndState);

  useEffect(() => {
    if (!challengeId) return;
    navigation.navigate(ScreenName.challengeHistoryDetailsNew, { challengeId, isChallengeEnd: true });
    deleteProfileField('showChallengeEnd').catch(() => showToast(t('errors.unhandled')));
  }, [challengeId, navigation, t]);
}
