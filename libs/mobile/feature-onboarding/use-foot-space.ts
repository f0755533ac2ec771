import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps the foot of what scrolls clear of the system's bar. */
export const useFootSpace = () => ({ paddingBottom: useSafeAreaInsets().bottom + 16 });
