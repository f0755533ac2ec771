import { useTheme } from '@sylva/data-access';
import { Button, type ButtonState, CenteredModal, Heading, Text } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { pictures } from '../assets';
import { usePlantingChance } from './use-planting-chance';

interface Props {
  title: string;
  /** Seedlings. */
  amount: number;
  /** What they are for. */
  children: ReactNode;
  buttonState?: ButtonState;
  onPress: () => void;
  onDismiss?: () => void;
}

/** Tells what somebody has earned, and leads on to planting if that is enough. */
export function RewardModal({ title, amount, children, buttonState, onPress, onDismiss }: Props) {
  const { t } = useTranslation('challenge');
  const { id: theme = 'default' } = useTheme();
  const { canPlant, isRestoring } = usePlantingChance();
  const action = isRestoring ? 'daily-reward.cta-restore' : 'daily-reward.cta-plant';
  return (
    <CenteredModal style={own.content} onDismiss={onDismiss}>
      <Heading type="h1">{title}</Heading>
      <Image source={theme === 'default' ? pictures.seedling : pictures.quendaSeedling} />
      <Heading type="h4">{t('daily-reward.seedlings', { amount: String(amount), count: amount })}</Heading>
      <Text type="p" style={own.text}>
        {children}
      </Text>
      <Button size="medium" state={buttonState} onPress={onPress}>
        {t(canPlant ? action : 'daily-reward.cta-great')}
      </Button>
    </CenteredModal>
  );
}

const own = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  text: { paddingBottom: 0, textAlign: 'center' },
});
