import { Button, type ButtonState, PictureModal } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { usePlantingChance } from './use-planting-chance';
import { useRewardPicture } from './use-reward-picture';

interface Props {
  title: string;
  /** Seedlings. */
  amount: number;
  /** Says what the seedlings were earned for. */
  children: ReactNode;
  buttonState?: ButtonState;
  onPress: () => void;
  onDismiss?: () => void;
}

/** Shows how many seedlings the user has earned. If the user can plant now, the button says so. */
export function RewardModal({ title, amount, children, buttonState, onPress, onDismiss }: Props) {
  const { t } = useTranslation('challenge');
  const { canPlant, isRestoring } = usePlantingChance();
  const action = isRestoring ? 'daily-reward.cta-restore' : 'daily-reward.cta-plant';
  return (
    <PictureModal
      title={title}
      picture={useRewardPicture()}
      heading={t('daily-reward.seedlings', { amount: String(amount), count: amount })}
      text={children}
      onDismiss={onDismiss}
    >
      <Button size="medium" state={buttonState} onPress={onPress}>
        {t(canPlant ? action : 'daily-reward.cta-great')}
      </Button>
    </PictureModal>
  );
}
