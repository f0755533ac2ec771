import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet } from 'react-native';
import { Icon } from '../atoms/icon';
import { TextButton } from './text-button';

interface Props {
  title: string;
  onPress?: () => void;
}

/** Leads from the top of a list to all of it. */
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
