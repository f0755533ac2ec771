import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { useTheme } from '@sylva/data-access';
import { color, readingWidth } from '@sylva/ui-kit/tokens';
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { ScrollViewInSheet } from '../../atoms/scroll-in-sheet';
import { Text } from '../../atoms/text';
import { CustomBackdrop } from './backdrops';
import { useHeldFocus } from './hold-focus';
import { SheetGrip } from './sheet-grip';
import { sheetOptions } from './sheet-options';
import { listenToWayBack } from './way-back';

interface Props {
  open: boolean;
  title: string;
  /** The current setting, which shows beside the title. */
  value: string;
  children: ReactNode;
  /** How far the children are scrolled when the sheet opens: 0.5 is their middle. */
  startAt?: number;
  /** Called after the sheet has closed. It has to set `open` to false, or the sheet cannot open again. */
  onDismiss?: () => void;
}

/** A constant, as the library takes every new array for new snap points. */
const SNAP_POINTS = ['80%'];
/** The index of the child that stays in sight while the rest scrolls. */
const HEADER = [0];

function Header({ title, value }: Pick<Props, 'title' | 'value'>) {
  const header = useRef<View>(null);
  useHeldFocus(header);
  return (
    <View ref={header} accessible tabIndex={-1} style={own.header}>
      <Text type="tabTextSelected">{title}</Text>
      <View style={own.value}>
        <Text type="tabText">{value}</Text>
      </View>
    </View>
  );
}

export function SettingsBottomSheet({ open, title, value, children, startAt = 0, onDismiss }: Props) {
  const { bottomSheetHandle } = useTheme().colors;
  const sheet = useRef<BottomSheetModal>(null);
  /** The library ignores `dismiss()` before a sheet has begun to rise. `onAnimate` then calls it again. */
  const canDismiss = useRef(false);
  const shouldClose = useRef(false);
  const [close] = useState(() => () => {
    shouldClose.current = true;
    if (canDismiss.current) sheet.current?.dismiss();
  });
  useEffect(() => {
    if (!open) return close();
    shouldClose.current = false;
    sheet.current?.present();
  }, [open, close]);
  const screen = useContext(NavigationContext);
  useEffect(() => (open ? listenToWayBack(close, screen) : undefined), [open, close, screen]);
  const screens = useContext(NavigationContainerRefContext);
  // The sheet belongs to the screen that opened it, and closes when a link or the browser leads to another one.
  useEffect(() => (open ? screens?.addListener('state', close) : undefined), [open, close, screens]);

  const list = useRef<ScrollView>(null);
  /** The height of the children. */
  const height = useRef(0);
  const goToStart = () => {
    if (startAt > 0) list.current?.scrollTo({ y: startAt * height.current, animated: false });
  };
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    height.current = layout.height;
    goToStart();
  };

  return (
    <BottomSheetModal
      {...sheetOptions}
      ref={sheet}
      index={0}
      snapPoints={SNAP_POINTS}
      backdropComponent={CustomBackdrop}
      handleIndicatorStyle={{ backgroundColor: bottomSheetHandle }}
      handleComponent={(props) => (
        <View>
          <sheetOptions.handleComponent {...props} />
          <SheetGrip action="close" onPress={close} />
        </View>
      )}
      // On phones, the list cannot scroll until the sheet has risen.
      onChange={goToStart}
      onAnimate={(_from, to) => {
        canDismiss.current = true;
        if (shouldClose.current && to >= 0) sheet.current?.dismiss();
      }}
      onDismiss={() => {
        canDismiss.current = false;
        onDismiss?.();
      }}
    >
      <ScrollViewInSheet
        ref={list}
        stickyHeaderIndices={HEADER}
        contentContainerStyle={readingWidth}
        onAccessibilityEscape={close}
      >
        <Header title={title} value={value} />
        <View onLayout={measure}>{children}</View>
      </ScrollViewInSheet>
    </BottomSheetModal>
  );
}

const own = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 32,
    backgroundColor: color.card,
  },
  value: { borderBottomWidth: 0.5, borderColor: color.text },
});
