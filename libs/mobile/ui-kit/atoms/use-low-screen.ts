import { useWindowDimensions } from 'react-native';

/**
 * Whether the screen is low for the user's size of letters. Pictures and gaps then have to shrink, so that the buttons
 * below them stay in sight.
 */
export function useLowScreen() {
  const { height, fontScale } = useWindowDimensions();
  const room = height / fontScale;
  return { isLow: room <= 740, isLowest: room < 600 };
}
