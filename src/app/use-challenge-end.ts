import { showChallengeEndState } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { openInTurnState } from './use-openings';

/** Has the screen open that tells how a challenge ended, when the profile says so. It clears the field itself. */
export function useChallengeEnd() {
  const openInTurn = useSetAtom(openInTurnState);
  const challengeId = useAtomValue(showChallengeEndState);

  useEffect(() => {
    if (!challengeId) return;
    openInTurn({
      name: ScreenName.challengeHistoryDetailsNew,
      params: { challengeId, isChallengeEnd: true },
    });
  }, [challengeId, openInTurn]);
}
