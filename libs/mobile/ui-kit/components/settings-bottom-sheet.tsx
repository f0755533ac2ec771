import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useTheme } from '@sylva/data-access';
import { color } from '@sylva/ui-kit/tokens';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollViewInSheet } from '../atoms/scroll-in-sheet';
import { Text } from '../atoms/text';
import { CustomBackdrop } from './backdrops';
import { sheetOptions } from './sheet-options';
import { listenToWayBack } from './way-back';

interface Props {
  open: boolean;
  title: string;
  /** What is set now. */
  value: string;
  children: ReactNode;
  /** Told once the sheet is gone. It has to clear `open`, or the sheet cannot open again. */
  onDismiss?: () => void;
}

/** The sheet compares the list itself, not what it holds. */
const SNAP_POINTS = ['80%'];

export function SettingsBottomSheet({ open, title, value, children, onDismiss }: Props) {
  const { bottomSheetHandle } = useTheme().colors;
  const sheet = useRef<BottomSheetModal>(null);
  /** One that is dismissed while it is away never comes back. */
  const isPresented = useRef(false);
  useEffect(() => {
    if (open) sheet.current?.present();
    else if (isPresented.current) sheet.current?.dismiss();
    isPresented.current ||= open;
  }, [open]);
  useEffect(() => (open ? listenToWayBack(() => sheet.current?.dismiss()) : undefined), [open]);

  return (
    <BottomSheetModal
      {...sheetOptions}
      ref={sheet}
      index={0}
      snapPoints={SNAP_POINTS}
      backdropComponent={CustomBackdrop}
      handleIndicatorStyle={{ backgroundColor: bottomSheetHandle }}
      onDismiss={() => {
        isPresented.current = false;
        onDismiss?.();
      }}
    >
      <ScrollViewInSheet onAccessibilityEscape={() => sheet.current?.dismiss()}>
        <View style={own.header}>
          <Text type="tabTextSelected">{title}</Text>
          <View style={own.value}>
            <Text type="tabText">{value}</Text>
          </View>
        </View>
        {children}
      </ScrollViewInSheet>
    </BottomSheetModal>
  );
}

const own = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 32,
    paddingHorizontal: 20,
  },
  value: { borderBottomWidth: 0.5, borderColor: color.text },
});
