import { type ToastMessage, toastSlot } from '@sylva/ui-kit/toast';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ToastError, ToastSuccess } from './toast-cards';

const STAYS = 4000;

/** Draws the types "success" and "error"; any other counts as an error. */
export const Toast = ({ type, text1, props }: Partial<ToastMessage>) =>
  type === 'success' ? <ToastSuccess text={text1} image={props?.image} /> : <ToastError text={text1} />;

interface HostProps {
  /** How toasts are drawn that are neither a success nor an error. */
  types?: Record<string, (toast: ToastMessage) => ReactNode>;
}

/** Shows toasts over everything that stands before it. The app has one. */
export function ToastHost({ types }: HostProps) {
  const { top } = useSafeAreaInsets();
  const toast = useSyncExternalStore(toastSlot.watch, toastSlot.read, toastSlot.read);

  useEffect(() => {
    if (!toast) return;
    // Other systems read alerts by themselves.
    if (Platform.OS === 'ios' && toast.text1) AccessibilityInfo.announceForAccessibility(toast.text1);
    const timer = setTimeout(toastSlot.put, toast.visibilityTime ?? STAYS);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast) return null;
  const { [toast.type]: draw = Toast } = types ?? {};
  return (
    <Animated.View
      role="alert"
      aria-live="assertive"
      entering={FadeInUp}
      exiting={FadeOutUp}
      style={[own.place, { top }]}
    >
      {draw(toast)}
    </Animated.View>
  );
}

const own = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
});
