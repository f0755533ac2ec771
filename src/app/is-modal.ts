import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Whether the screen lies over others that stay in sight. */
export const isModal = ({ presentation }: NativeStackNavigationOptions) =>
  presentation === 'transparentModal';
