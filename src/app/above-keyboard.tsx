import { Fragment, type ReactNode, useSyncExternalStore } from 'react';
import { Keyboard, Platform } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

const listen = (tell: () => void) => {
  const events = [
    Keyboard.addListener('keyboardDidShow', tell),
    Keyboard.addListener('keyboardDidHide', tell),
  ];
  return () => events.forEach((event) => event.remove());
};

const readHeight = () => (Platform.OS === 'android' && Keyboard.metrics()?.height) || 0;

/** The height of Android's keyboard above the system's bar. 0 elsewhere: there, pages make room for it themselves. */
export const useKeyboardHeight = () => useSyncExternalStore(listen, readHeight, readHeight);

function Raised({ children }: { children: ReactNode }) {
  const height = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  // The inner provider tells its children that the system's bar is no longer below them.
  return <SafeAreaProvider style={{ marginBottom: height && height + bottom }}>{children}</SafeAreaProvider>;
}

/** Android's windows reach from edge to edge, and no longer shrink when the keyboard opens. */
export const AboveKeyboard = Platform.OS === 'android' ? Raised : Fragment;
