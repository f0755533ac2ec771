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
  const all = languages();
  return (
    <SettingsBottomSheet
      title={t('profile.settings.language')}
      // Scrolls to two languages above the chosen one, to show that there are more.
      startAt={(all.findIndex(({ title }) => title === props.value) - 2) / all.length}
      {...props}
    >
      {all.map(({ code, title }) => (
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
