import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ColorValue, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { placeOf, stepAt, stepUpTo, type Steps } from './slider-steps';

const THUMB = 16;
/** How far beyond its edges the slider can be pressed. */
const REACH = { vertical: 12 };

interface Props extends Steps {
  /** Rounded down to a step. */
  initialValue: number;
  /** Called while the thumb moves. */
  onSet: (value: number) => void;
  /** For the part of the track before the thumb. */
  trackColor: ColorValue;
  thumbStyle: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** By how many steps each key moves the thumb. */
const BY_KEY: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  Home: -Infinity,
  End: Infinity,
};

/** Chooses an amount of seedlings with a thumb that moves over a track in steps. */
export function SliderControl({ initialValue, onSet, min, max, step, trackColor, thumbStyle, style }: Props) {
  const { t } = useTranslation();
  const [value, setValue] = useState(initialValue);
  const [room, setRoom] = useState(0);
  const steps = { min, max, step };
  const shown = stepUpTo(value, steps);
  const isFixed = max <= min;
  const left = placeOf(shown, steps) * room;

  const set = (next: number) => {
    if (next === shown) return;
    setValue(next);
    onSet(next);
  };
  const move = (by: number) => {
    if (!isFixed) set(stepUpTo(shown + by * step, steps));
  };
  const follow = ({ x }: { x: number }) => set(stepAt((x - THUMB / 2) / room, steps));

  // Vertical drags still scroll the page or sheet around the slider.
  const drag = Gesture.Pan().hitSlop(REACH).activeOffsetX([-4, 4]).failOffsetY([-12, 12]).onUpdate(follow);
  const tap = Gesture.Tap().hitSlop(REACH).onEnd(follow);
  const gesture = Gesture.Race(drag.runOnJS(true).enabled(!isFixed), tap.runOnJS(true).enabled(!isFixed));

  const byKeyboard = {
    tabIndex: isFixed ? undefined : (0 as const),
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const by = BY_KEY[event.key];
      if (!by) return;
      event.preventDefault();
      move(by);
    },
  };

  return (
    <GestureDetector gesture={gesture}>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={t('controls.seedlings')}
        aria-disabled={isFixed}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={shown}
        // Phones would otherwise say a percentage.
        aria-valuetext={String(shown)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...(Platform.OS === 'web' && byKeyboard)}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width - THUMB)}
        style={[own.control, style]}
      >
        <View style={[own.track, { width: left + THUMB, backgroundColor: trackColor }]} />
        <View style={[own.thumb, { left }, thumbStyle]} />
      </View>
    </GestureDetector>
  );
}

const own = StyleSheet.create({
  control: { height: THUMB, borderRadius: 20 },
  track: { height: THUMB, borderRadius: 20 },
  thumb: { position: 'absolute', width: THUMB, height: THUMB },
});
