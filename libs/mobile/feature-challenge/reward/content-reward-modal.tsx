/*
 * Fills `RewardModal` with the seedlings and the company from the route's parameters, and decides
 * where its button leads.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type Routes, ScreenName } from '@sylva/navigation';
import { SyTrans } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { openTab } from './open-tab';
import { RewardModal } from './reward-modal';
import { usePlantingChance } from './use-planting-chance';

type Props = NativeStackScreenProps<Routes, ScreenName.contentReward>;

/** The reward for an article or video. */
export function ContentRewardModal({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  const { company, amount = 1 } = params;
  const { canPlant } = usePlantingChance();
  // `RewardModal` words its button by the same `canPlant`, so label and target agree. Opening the
  // forest resets the navigation, while `goBack` leaves the user on the screen below.
  return (
    <RewardModal
      title={t('content-reward.header')}
      amount={amount}
      onPress={() => (canPlant ? openTab(navigation, ScreenName.forestBottomSheet) : navigation.goBack())}
    >
      <SyTrans t={t} i18nKey="content-reward.explanation" count={amount} values={{ company, amount }} />
    </RewardModal>
  );
}
