import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The height of the main tab bar, which lies over the tabs. */
export const useTabBarHeight = () => 48 + useSafeAreaInsets().bottom;
