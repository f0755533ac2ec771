import { ScreenName } from '@sylva/navigation';
import { isRefusal, NO_INTRO_CHALLENGE_ID } from '@sylva/platform';
import { queryOptions, skipToken, useIsMutating, useMutation } from '@tanstack/react-query';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { fetchWelcomeReward } from '../challenge/rewards';
import { myTeamQuery, teamChallengeOf } from '../groups/groups';
import { completedOnboardingState, customerIdState, profileState } from '../profile/profile';
import { completeOnboarding } from '../profile/use-profile';
import { queryClient } from '../server/query-client';
import { tellFailure } from '../server/tell-failure';
import { onlyFor, userIdState } from '../server/user';
import { type Opening, openOverTabsState } from './over-tabs';
import { inAppNotificationState, initialBottomTabRouteState } from './shell-state';

/** The key of all mutations whose answer can be a new user's first reward. */
export const firstRewardKey = ['first-reward'];

/** Whether this device has shown the first reward. It matters until the profile says that onboarding has ended. */
const welcomedQuery = queryOptions<boolean>({ queryKey: ['is-welcomed'], queryFn: skipToken });

const rememberWelcome = () => queryClient.setQueryData(welcomedQuery.queryKey, true);

/** Returns a function that ends onboarding and opens a route, such as a reward, over the main tabs. */
export function useEndOfOnboarding() {
  const openOverTabs = useSetAtom(openOverTabsState);
  return (opening: Opening) => {
    rememberWelcome();
    const end = completeOnboarding();
    end.catch(tellFailure);
    openOverTabs(opening, end);
  };
}

/** Returns a function that writes the notice about the first seedlings, and says how to open it. */
function useWelcomeNotice() {
  const { t } = useTranslation('onboarding');
  const setNotice = useSetAtom(inAppNotificationState);
  return (amount: number): Opening => {
    setNotice({
      heading: t('welcome-reward.heading'),
      subheading: t('welcome-reward.subheading', { amount: String(amount), count: amount }),
      text: t('welcome-reward.text'),
      buttonText: t('welcome-reward.buttonText'),
      image: 'seedling',
    });
    return { name: ScreenName.inAppNotification, params: undefined };
  };
}

/** A mutation that gives a new user the first seedlings and ends onboarding. Call it with the company's id. */
export function useWelcomeReward() {
  const setFirstTab = useSetAtom(initialBottomTabRouteState);
  const write = useWelcomeNotice();
  const end = useEndOfOnboarding();
  return useMutation({
    mutationKey: firstRewardKey,
    mutationFn: (customer: string) => {
      setFirstTab(ScreenName.forestBottomSheet);
      return fetchWelcomeReward(customer);
    },
    onSuccess: ({ amount }) => end(write(amount)),
    onError: tellFailure,
  });
}

/**
 * Makes up for an end of onboarding that got lost on its way. The main tabs call it: they open as soon as the user has
 * seedlings, even if the app has never heard of the reward. The backend pays it once, and names the amount again.
 */
export function useLateWelcome() {
  const store = useStore();
  const uid = useAtomValue(userIdState);
  const customer = useAtomValue(customerIdState);
  const isOnboarded = useAtomValue(completedOnboardingState);
  const write = useWelcomeNotice();
  const openOverTabs = useSetAtom(openOverTabsState);

  async function welcome(company: string) {
    if (queryClient.getQueryData(welcomedQuery.queryKey)) return;
    const habit = teamChallengeOf(await queryClient.ensureQueryData(myTeamQuery(uid, company)));
    const { amount } = await fetchWelcomeReward(company);
    rememberWelcome();
    // Who has earned more since is not new any more.
    if (amount < (store.get(profileState)?.seedlingsEarned ?? 0)) return;
    const isForReview = habit && habit !== NO_INTRO_CHALLENGE_ID;
    openOverTabs(
      isForReview
        ? { name: ScreenName.dailyReward, params: { amount, isWelcomeReward: true } }
        : write(amount),
    );
  }

  const { mutate, isIdle } = useMutation({
    mutationFn: (company: string) =>
      onlyFor(uid, async () => {
        await welcome(company);
        await completeOnboarding();
      }),
    retry: (_failures, error) => !isRefusal(error),
  });
  const isAwaited = useIsMutating({ mutationKey: firstRewardKey }) > 0;
  const due = isIdle && !isOnboarded && !isAwaited ? customer : undefined;
  useEffect(() => {
    if (due) mutate(due);
  }, [due, mutate]);
}
