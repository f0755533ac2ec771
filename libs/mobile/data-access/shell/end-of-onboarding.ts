import { ScreenName } from '@sylva/navigation';
import { useMutation } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { fetchWelcomeReward } from '../challenge/rewards';
import { completeOnboarding } from '../profile/use-profile';
import { tellFailure } from '../server/tell-failure';
import { type Opening, openOverTabsState } from './over-tabs';
import { inAppNotificationState, initialBottomTabRouteState } from './shell-state';

/** Returns a function that ends onboarding and opens a route, such as a reward, over the main tabs. */
export function useEndOfOnboarding() {
  const openOverTabs = useSetAtom(openOverTabsState);
  return (opening: Opening) => {
    const end = completeOnboarding();
    end.catch(tellFailure);
    openOverTabs(opening, end);
  };
}

/** A mutation that gives a new user the first seedlings and ends onboarding. Call it with the company's id. */
export function useWelcomeReward() {
  const { t } = useTranslation('onboarding');
  const setFirstTab = useSetAtom(initialBottomTabRouteState);
  const setNotice = useSetAtom(inAppNotificationState);
  const end = useEndOfOnboarding();
  return useMutation({
    mutationFn: (customer: string) => {
      setFirstTab(ScreenName.forestBottomSheet);
      return fetchWelcomeReward(customer);
    },
    onSuccess: ({ amount }) => {
      setNotice({
        heading: t('welcome-reward.heading'),
        subheading: t('welcome-reward.subheading', { amount: String(amount), count: amount }),
        text: t('welcome-reward.text'),
        buttonText: t('welcome-reward.buttonText'),
        image: 'seedling',
      });
      end({ name: ScreenName.inAppNotification, params: undefined });
    },
    onError: tellFailure,
  });
}
