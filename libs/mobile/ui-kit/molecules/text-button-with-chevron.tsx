import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet } from 'react-native';
import { Icon } from '../atoms/icon';
import { TextButton } from './text-button';

interface Props {
  title: string;
  onPress?: () => void;
}

/** The button below the first rows of a list that opens the whole list. */
export const TextButtonWithChevron = ({ title, onPress }: Props) => (
  <TextButton
    title={title}
    icon={<Icon name="chevron-right" size={14} color={color.text} style={own.chevron} />}
    onPress={onPress}
    style={own.button}
  />
);

const own = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: 20 },
  chevron: { marginLeft: 8 },
});
