import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Padding that keeps the end of a scrolling page clear of the system's bar. */
export const useFootSpace = () => ({ paddingBottom: useSafeAreaInsets().bottom + 16 });
