import { type LanguageCode, languages } from '@sylva/i18n';
import { RadioSelectItem, SettingsBottomSheet } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';

interface Props {
  open: boolean;
  language: LanguageCode;
  /** What that language calls itself. */
  value: string;
  setLanguage: (code: LanguageCode) => void;
  onDismiss: () => void;
}

export function LanguageSelection({ language, setLanguage, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <SettingsBottomSheet title={t('profile.settings.language')} {...props}>
      {languages().map(({ code, title }) => (
        <RadioSelectItem
          key={code}
          title={title}
          isSelected={code === language}
          onSelect={() => setLanguage(code)}
        />
      ))}
    </SettingsBottomSheet>
  );
}
