import { useWindowDimensions } from 'react-native';

/**
 * Whether there is little room from top to bottom for letters of this size. Buttons then need it more than what stands
 * above them.
 */
export function useLowScreen() {
  const { height, fontScale } = useWindowDimensions();
  const room = height / fontScale;
  return { isLow: room <= 740, isLowest: room < 600 };
}
