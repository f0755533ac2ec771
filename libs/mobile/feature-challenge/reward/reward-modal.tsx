import { useTheme } from '@sylva/data-access';
import { Button, type ButtonState, PictureModal } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { pictures } from '../assets';
import { usePlantingChance } from './use-planting-chance';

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
  const { id: theme = 'default' } = useTheme();
  const { canPlant, isRestoring } = usePlantingChance();
  const action = isRestoring ? 'daily-reward.cta-restore' : 'daily-reward.cta-plant';
  return (
    <PictureModal
      title={title}
      picture={theme === 'default' ? pictures.seedling : pictures.quendaSeedling}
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
