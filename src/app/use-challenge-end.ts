import { deleteProfileField, showChallengeEndState, tellFailure } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { openInTurnState } from './use-openings';

/** Shows once how a challenge ended, when the profile says so. */
export function useChallengeEnd() {
  const openInTurn = useSetAtom(openInTurnState);
  const challengeId = useAtomValue(showChallengeEndState);

  useEffect(() => {
    if (!challengeId) return;
    openInTurn({
      name: ScreenName.challengeHistoryDetailsNew,
      params: { challengeId, isChallengeEnd: true },
    });
    deleteProfileField('showChallengeEnd').catch(tellFailure);
  }, [challengeId, openInTurn]);
}
