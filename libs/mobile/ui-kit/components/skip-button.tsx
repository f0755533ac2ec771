import { useTheme } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { TextButton } from '../molecules/text-button';

/** The button in the top bar that skips an optional step. */
export function SkipButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('challenge');
  return (
    <TextButton
      title={t('actions.skip')}
      color={useTheme().colors.skipButton}
      fontSize={16}
      onPress={onPress}
    />
  );
}
