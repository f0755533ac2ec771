/*
 * Draws a pressable sign and, while a measured place is stored, a transparent modal with a bubble
 * next to it. A press measures the sign in the window, and the result both opens the modal and
 * positions the bubble. The bubble is mounted anew for each opening, so its remembered window size
 * and height begin afresh.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Modal, Platform, Pressable, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Tappable } from '../atoms/tappable';

const EDGE = 16;
/**
 * The arrow's height and half its width, and so also the gap between the sign and the bubble.
 */
const ARROW = 8;
/** The height of Android's status bar. `measureInWindow` counts from below that bar, but a modal begins above it. */
const BAR = (Platform.OS === 'android' && StatusBar.currentHeight) || 0;

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Props {
  label: string;
  /** What opens the bubble. */
  children: ReactNode;
  content: ReactNode;
  width: number;
  /** The least height: a long text gets more. */
  height: number;
  color: string;
}

/** Explains something in a bubble. A press anywhere closes it, and so does another screen or another window size. */
export function TooltipPopover({ label, children, content, width, height, color }: Props) {
  const sign = useRef<View>(null);
  const [place, setPlace] = useState<Place>();
  const close = () => setPlace(undefined);
  const open = () =>
    sign.current?.measureInWindow((x, y, signWidth, signHeight) =>
      setPlace({ x, y: y + BAR, width: signWidth, height: signHeight }),
    );

  return (
    <>
      <Tappable ref={sign} aria-label={label} aria-expanded={!!place} reach={8} onPress={open}>
        {children}
      </Tappable>
      <Modal transparent statusBarTranslucent visible={!!place} animationType="fade" onRequestClose={close}>
        {place && (
          <Bubble beside={place} width={width} height={height} color={color} onClose={close}>
            {content}
          </Bubble>
        )}
      </Modal>
    </>
  );
}

interface BubbleProps extends Pick<Props, 'width' | 'height' | 'color' | 'children'> {
  beside: Place;
  onClose: () => void;
}

function Bubble({ beside, width, height: minHeight, color, onClose, children }: BubbleProps) {
  const screen = useWindowDimensions();
  const isInFront = useIsFocused();
  // The stored place holds only for the layout it was measured in, so the bubble closes after a
  // change instead of moving.
  const [before] = useState(screen);
  const isOutdated = !isInFront || screen.width !== before.width || screen.height !== before.height;
  useEffect(() => {
    if (isOutdated) onClose();
  }, [isOutdated, onClose]);
  // Starts as the least height. `onLayout` then reports the real one, and the side and `top` are
  // worked out again.
  const [height, setHeight] = useState(minHeight);
  const middle = beside.x + beside.width / 2;
  // Centred on the sign, but kept within the edges. On a screen 390 wide, a bubble of 240 for a
  // sign with its middle at 352 would start at 232, so it is held at 134. The arrow then starts at
  // 352 - 134 - 8 = 210 inside it and still points at the sign.
  const left = Math.max(EDGE, Math.min(middle - width / 2, screen.width - EDGE - width));
  // On a screen 800 high, a sign from 600 to 624 has room below for a height of 100 (732 < 784),
  // but not for 200 (832). That bubble goes above, at 392.
  const isBelow = beside.y + beside.height + ARROW + height < screen.height - EDGE;
  const top = isBelow ? beside.y + beside.height + ARROW : Math.max(EDGE, beside.y - ARROW - height);
  const arrow = { left: middle - left - ARROW, borderBottomColor: color };

  return (
    <Pressable role="button" onPress={onClose} style={StyleSheet.absoluteFill}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[own.bubble, { top, left, width, minHeight, backgroundColor: color }]}
      >
        <View style={[own.arrow, isBelow ? own.up : own.down, arrow]} />
        {children}
      </View>
    </Pressable>
  );
}

const own = StyleSheet.create({
  bubble: { position: 'absolute', justifyContent: 'center', padding: 12, borderRadius: 12 },
  arrow: {
    position: 'absolute',
    borderWidth: ARROW,
    borderTopWidth: 0,
    borderColor: 'transparent',
  },
  up: { top: -ARROW },
  down: { bottom: -ARROW, transform: [{ rotate: '180deg' }] },
});
