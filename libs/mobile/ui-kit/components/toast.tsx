import { type ToastMessage, toastSlot } from '@sylva/ui-kit/toast';
import { type ComponentProps, type ComponentType, Fragment, useEffect, useSyncExternalStore } from 'react';
import { Platform, StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import { announce } from '../atoms/announce';
import { ToastError, ToastSuccess } from './toast-cards';

const STAYS = 4000;

/** The distance between a toast and the top of a screen without a status bar. */
const GAP = 8;

/** Lets screen readers still reach the screen below. */
const Overlay = (props: ComponentProps<typeof FullWindowOverlay>) => (
  <FullWindowOverlay {...props} unstable_accessibilityContainerViewIsModal={false} />
);

/** iOS draws modals over the app's root view, and a toast has to lie above them. Only iOS needs this overlay. */
const Top = Platform.OS === 'ios' ? Overlay : Fragment;

/** Draws the types "success" and "error"; any other counts as an error. */
export const Toast = ({ type, text1, props }: Partial<ToastMessage>) =>
  type === 'success' ? <ToastSuccess text={text1} image={props?.image} /> : <ToastError text={text1} />;

interface HostProps {
  /** Components for further types of toasts, by type. */
  types?: Record<string, ComponentType<ToastMessage>>;
}

/** Shows toasts over all views that come before it in the tree. The app has one. */
export function ToastHost({ types }: HostProps) {
  const { top } = useSafeAreaInsets();
  const toast = useSyncExternalStore(toastSlot.watch, toastSlot.read, toastSlot.read);

  useEffect(() => {
    if (!toast) return;
    if (toast.text1) announce(toast.text1);
    const timer = setTimeout(toastSlot.put, toast.visibilityTime ?? STAYS);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast) return null;
  const { [toast.type]: Message = Toast } = types ?? {};
  return (
    <Top>
      <Animated.View
        role="alert"
        entering={FadeInUp}
        exiting={FadeOutUp}
        style={[own.place, { top: Math.max(top, GAP) }]}
      >
        <Message {...toast} />
      </Animated.View>
    </Top>
  );
}

const own = StyleSheet.create({
  place: {
    position: 'absolute',
    alignSelf: 'center',
    // In browsers, animated views do not know "box-none". With "none", the cross can still be pressed.
    pointerEvents: Platform.OS === 'web' ? 'none' : 'box-none',
  },
});
