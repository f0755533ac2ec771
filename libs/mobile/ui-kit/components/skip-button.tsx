import { useTheme } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { TextButton } from '../molecules/text-button';

/** Stands in the bar over steps that somebody can do without. */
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
