import { useIsFocused } from '@react-navigation/native';
import { plantedTreesState } from '@sylva/data-access';
import { loadString, saveString } from '@sylva/platform';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useProvider } from '../use-provider';
import { HIDE_COACH_MARK, leaveCoachMark, showCoachMark } from './coach-mark';

/** Says once that trees on the map can be pressed, as soon as the user has some and no other screen covers them. */
export function useCoachMark() {
  const { t } = useTranslation('forest');
  const { isRestoring } = useProvider();
  const isInFront = useIsFocused();
  const hasTrees = useAtomValue(plantedTreesState) > 0;
  const isDue = isInFront && hasTrees && !isRestoring;
  const text = t('check-mark');

  useEffect(() => {
    if (!isDue) return;
    let isStillDue = true;
    void loadString(HIDE_COACH_MARK).then((hidden) => {
      if (!isStillDue || hidden === 'true') return;
      void saveString(HIDE_COACH_MARK, 'true');
      showCoachMark(text);
    });
    return () => {
      isStillDue = false;
      leaveCoachMark();
    };
  }, [isDue, text]);
}
