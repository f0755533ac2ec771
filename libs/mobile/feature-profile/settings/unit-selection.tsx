/*
 * Offers metric and US units in a bottom sheet, with the current one selected.
 */
import { RadioSelectItem, SettingsBottomSheet } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';

interface Props {
  open: boolean;
  isMetric: boolean;
  setMetric: (isMetric: boolean) => void;
  onDismiss: () => void;
}

export function UnitSelection({ isMetric, setMetric, ...props }: Props) {
  const { t } = useTranslation();
  // The two flags are opposites, so `find` always has a match. Sorting in place is fine because
  // the array is new in each render. Pressing the selected unit does nothing; pressing the other
  // passes on the flipped flag.
  const units = [
    { title: t('profile.settings.units_metric'), isSelected: isMetric },
    { title: t('profile.settings.units_us'), isSelected: !isMetric },
  ];
  return (
    <SettingsBottomSheet
      title={t('profile.settings.units')}
      value={units.find(({ isSelected }) => isSelected)!.title}
      {...props}
    >
      {units
        .sort((one, other) => one.title.localeCompare(other.title))
        .map(({ title, isSelected }) => (
          <RadioSelectItem
            key={title}
            title={title}
            isSelected={isSelected}
            onSelect={() => !isSelected && setMetric(!isMetric)}
          />
        ))}
    </SettingsBottomSheet>
  );
}
