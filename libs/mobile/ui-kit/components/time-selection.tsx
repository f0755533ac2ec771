import { type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { RadioSelectItem } from '../molecules/radio-select-item';
import { SettingsBottomSheet } from './sheets/settings-bottom-sheet';

const HOURS = Array.from({ length: 24 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`);

interface Props extends Partial<ComponentProps<typeof SettingsBottomSheet>> {
  open: boolean;
  /** Such as "07:00". */
  reviewTime: string;
  setReviewTime: (time: string) => void;
}

/** Asks at which full hour the user wants to be reminded. */
export function TimeSelection({ reviewTime, setReviewTime, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <SettingsBottomSheet
      title={t('settings.reminder-time')}
      value={reviewTime}
      // Two hours above the chosen one show that the list begins earlier.
      startAt={(HOURS.indexOf(reviewTime) - 2) / HOURS.length}
      {...props}
    >
      {HOURS.map((hour) => (
        <RadioSelectItem
          key={hour}
          title={hour}
          isSelected={hour === reviewTime}
          onSelect={() => setReviewTime(hour)}
        />
      ))}
    </SettingsBottomSheet>
  );
}
