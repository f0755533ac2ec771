import dayjs, { type Dayjs } from 'dayjs';
import { useTranslation } from 'react-i18next';
import type { en } from './texts/en';

const AS_IT_IS = { useGrouping: false, maximumFractionDigits: 20 };

/** Writes days and figures as the language of the app does. */
export function useWriting() {
  const { t, i18n } = useTranslation();
  const { language } = i18n;
  return {
    // A `Dayjs` object keeps the language that was set when it was made.
    writeDays: (form: keyof typeof en.common.dates, ...days: Dayjs[]) =>
      days.map((day) => day.locale(dayjs.locale()).format(t(`dates.${form}`))).join(' - '),
    /** A figure within a text or beside its unit: plain digits, and all of them. */
    writeFigure: (value: number) => value.toLocaleString(language, AS_IT_IS),
    /** A total that stands alone: its digits come in groups. */
    writeTotal: (value: number) => value.toLocaleString(language),
  };
}
