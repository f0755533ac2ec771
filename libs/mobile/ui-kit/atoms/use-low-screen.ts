import { useWindowDimensions } from 'react-native';

/** Whether there is little room from top to bottom. Buttons then need it more than what stands above them. */
export function useLowScreen() {
  const { height } = useWindowDimensions();
  return { isLow: height <= 740, isLowest: height < 600 };
}
