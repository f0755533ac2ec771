import { type LanguageCode, languages } from '@sylva/i18n';
import { RadioSelectItem, SettingsBottomSheet } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';

interface Props {
  open: boolean;
  /** What the chosen language calls itself. */
  value: string;
  setLanguage: (code: LanguageCode) => void;
  onDismiss: () => void;
}

export function LanguageSelection({ setLanguage, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <SettingsBottomSheet title={t('profile.settings.language')} {...props}>
      {languages().map(({ code, title }) => (
        <RadioSelectItem
          key={code}
          title={title}
          isSelected={title === props.value}
          onSelect={() => setLanguage(code)}
        />
      ))}
    </SettingsBottomSheet>
  );
}
