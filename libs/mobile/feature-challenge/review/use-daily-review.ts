import {
  customerIdState,
  fetchDailyReview,
  firstRewardKey,
  refreshStreak,
  type ReviewReward,
  teamChallengeOf,
  tellFailure,
  useMyTeam,
} from '@sylva/data-access';
import type { ButtonState } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useRef } from 'react';

/** 0 for a Yes, 4 for a No. */
type Answer = 0 | 4;

interface Reward extends ReviewReward {
  /** The reviewed challenge. */
  habit: string;
}

/** Sends the day's answer to the team's challenge. */
export function useDailyReview(onSuccess: (reward: Reward, answer: Answer) => void, onFail?: () => void) {
  const habit = teamChallengeOf(useMyTeam().data);
  const customer = useAtomValue(customerIdState);
  /** Set at once: the user may press again before the buttons are drawn as disabled. */
  const isAnswered = useRef(false);
  const { mutate, isPending, isSuccess } = useMutation({
    mutationKey: firstRewardKey,
    mutationFn: async (review: Answer) => {
      if (!habit || !customer) throw new Error('Missing challengeId or customer');
      const reward = await fetchDailyReview({ habit, review, customer });
      await refreshStreak();
      return { habit, ...reward };
    },
    onSuccess,
    onError: () => {
      isAnswered.current = false;
      tellFailure();
      onFail?.();
    },
  });

  /** Sends the answer and returns true. Returns false if another answer is being sent or has been sent. */
  function answer(review: Answer): boolean {
    if (isAnswered.current) return false;
    isAnswered.current = true;
    mutate(review);
    return true;
  }

  const buttonState: ButtonState = isPending ? 'active' : isSuccess ? 'disabled' : 'enabled';
  return { answer, buttonState };
}
