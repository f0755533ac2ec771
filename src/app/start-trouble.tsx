import { otaUpdateState } from '@sylva/data-access';
import { hideBootSplash } from '@sylva/platform';
import { ToastError, useAnnounced } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

const PATIENCE = 10_000;

/** Says over the splash that the connection is missing, if the start takes long and no update is being installed. */
export function StartTrouble() {
  const { t } = useTranslation();
  const { ready: isUpdated } = useAtomValue(otaUpdateState);
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    if (!isUpdated) return;
    const timer = setTimeout(() => {
      // The system's own splash would hide it.
      hideBootSplash();
      setLate(true);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [isUpdated]);

  const text = isLate && t('errors.no-internet');
  useAnnounced(text);
  return (
    text && (
      <View role="alert" style={own.place}>
        <ToastError text={text} />
      </View>
    )
  );
}

const own = StyleSheet.create({
  place: { position: 'absolute', bottom: 60, alignSelf: 'center' },
});
