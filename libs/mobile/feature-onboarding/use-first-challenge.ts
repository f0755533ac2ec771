import { customerIdState, tellFailure, useWelcomeReward } from '@sylva/data-access';
import { NO_INTRO_CHALLENGE_ID } from '@sylva/platform';
import { useAtomValue } from 'jotai';

/** Leads a user who has joined a team to its challenge or, without one, to the reward for new users. */
export function useFirstChallenge() {
  const customer = useAtomValue(customerIdState);
  const reward = useWelcomeReward();
  return {
    isPending: reward.isPending,
    begin(habit: string | undefined, introduce: () => void) {
      if (reward.isPending) return;
      if (habit && habit !== NO_INTRO_CHALLENGE_ID) introduce();
      else if (customer) reward.mutate(customer);
      else tellFailure();
    },
  };
}
