import { localeState, tellFailure } from '@sylva/data-access';
import { i18n, languagesOf, Locale } from '@sylva/i18n';
import { RadioSelectItem, SettingsBottomSheet } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';

interface Props {
  open: boolean;
  /** The name of the language that the app speaks. */
  value: string;
  onDismiss: () => void;
}

export function LanguageSelection(props: Props) {
  const { t } = useTranslation();
  const current = useAtomValue(localeState);
  return (
    <SettingsBottomSheet title={t('profile.settings.language')} {...props}>
      {languagesOf(i18n).map(({ code, title }) => (
        <RadioSelectItem
          key={code}
          title={title}
          isSelected={code === current}
          onSelect={() => void i18n.changeLanguage(Locale[code]).catch(tellFailure)}
        />
      ))}
    </SettingsBottomSheet>
  );
}
