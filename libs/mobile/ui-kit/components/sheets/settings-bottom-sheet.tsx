import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { useTheme } from '@sylva/data-access';
import { color, readingWidth } from '@sylva/ui-kit/tokens';
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { ScrollViewInSheet } from '../../atoms/scroll-in-sheet';
import { Text } from '../../atoms/text';
import { PressShield } from '../press-shield';
import { CustomBackdrop } from './backdrops';
import { useHeldFocus } from './hold-focus';
import { OverScreens } from './over-screens';
import { Sheet } from './sheet';
import { SheetGrip } from './sheet-grip';
import { SheetHost } from './sheet-host';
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
  /** Called when the sheet closes. It has to set `open` to false, or the sheet cannot open again. */
  onDismiss?: () => void;
}

/** A constant, as the library takes every new array for new snap points. */
const SNAP_POINTS = ['80%'];
/** The index of the child that stays in sight while the rest scrolls. */
const HEADER = [0];

function Header({ title, value, isInSight }: Pick<SheetProps, 'title' | 'value' | 'isInSight'>) {
  const header = useRef<View>(null);
  useHeldFocus(header, isInSight);
  return (
    <View ref={header} accessible tabIndex={-1} style={own.header}>
      <Text type="tabTextSelected">{title}</Text>
      <View style={own.value}>
        <Text type="tabText">{value}</Text>
      </View>
    </View>
  );
}

interface SheetProps extends Omit<Props, 'open' | 'onDismiss'> {
  isInSight: boolean;
  close: () => void;
}

function SettingsSheet({ isInSight, title, value, children, startAt = 0, close }: SheetProps) {
  const { bottomSheetHandle } = useTheme().colors;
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
    <SheetHost>
      <Sheet
        isInSight={isInSight}
        snapPoints={SNAP_POINTS}
        enablePanDownToClose
        onClose={close}
        backdropComponent={CustomBackdrop}
        handleIndicatorStyle={{ width: 32, backgroundColor: bottomSheetHandle }}
        handleComponent={(props) => (
          <View>
            <sheetOptions.handleComponent {...props} />
            <SheetGrip action="close" onPress={close} />
          </View>
        )}
        // On phones, the list cannot scroll until the sheet has risen.
        onChange={goToStart}
      >
        <ScrollViewInSheet
          ref={list}
          stickyHeaderIndices={HEADER}
          contentContainerStyle={readingWidth}
          onAccessibilityEscape={close}
        >
          <Header title={title} value={value} isInSight={isInSight} />
          <View onLayout={measure}>{children}</View>
        </ScrollViewInSheet>
      </Sheet>
      <PressShield />
    </SheetHost>
  );
}

function OpenSheet({ onDismiss, ...props }: Omit<Props, 'open'> & { close: () => void }) {
  const { close } = props;
  const screen = useContext(NavigationContext);
  useEffect(() => listenToWayBack(close, screen), [close, screen]);
  const screens = useContext(NavigationContainerRefContext);
  // The sheet belongs to the screen that opened it, and closes when a link or the browser leads to another one.
  useEffect(() => screens?.addListener('state', close), [close, screens]);
  const tellClosed = useEffectEvent(() => onDismiss?.());
  useEffect(() => () => tellClosed(), []);
  return (
    <OverScreens>
      <SettingsSheet {...props} isInSight />
    </OverScreens>
  );
}

export function SettingsBottomSheet({ open, ...props }: Props) {
  const [isClosed, setClosed] = useState(false);
  if (isClosed && !open) setClosed(false);
  return open && !isClosed && <OpenSheet {...props} close={() => setClosed(true)} />;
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
