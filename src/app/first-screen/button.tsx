/*
 * A button that swaps its label for a spinner while `isBusy` is true and takes no presses then, so
 * that its action cannot be started twice.
 */
import { ActivityIndicator, Pressable, Text } from 'react-native';
import { style } from './style';

interface Props {
  label: string;
  isBusy?: boolean;
  onPress: () => void;
}

export const Button = ({ label, isBusy = false, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ busy: isBusy }}
    disabled={isBusy}
    onPress={onPress}
    style={({ pressed }) => [style.button, pressed && style.pressed]}
  >
    {isBusy ? <ActivityIndicator color="#fff" /> : <Text style={style.buttonText}>{label}</Text>}
  </Pressable>
);
