/*
 * Draws a pressable row with a picture and a title at its start and a chevron at its end.
 */
import { color } from '@sylva/ui-kit/tokens';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';
import { useSinglePress } from './use-single-press';

interface Props {
  icon: ImageSourcePropType;
  title: string;
  onPress?: () => void;
  hasDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * `useSinglePress` is a hook, so it has to run at each render, also when there is no `onPress`.
 * The caller's `style` comes last and wins over the row's own values and the divider's.
 */
export const MenuItem = ({ icon, title, onPress, hasDivider = false, style }: Props) => (
  <Tappable onPress={useSinglePress(onPress)} style={[own.row, hasDivider && own.divided, style]}>
    <View style={own.main}>
      <Image source={icon} style={own.icon} />
      <Text type="tabText" style={own.title}>
        {title}
      </Text>
    </View>
    <Icon name="chevron-right" size={24} color={color.text} />
  </Tappable>
);

/**
 * `main` and `title` may both shrink, so a long title wraps instead of pushing the chevron out of
 * the row.
 */
const own = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
    paddingVertical: 16,
  },
  divided: { borderBottomWidth: 2, borderColor: color.toggleTrack_disabled },
  main: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { width: 18, height: 18 },
  title: { flexShrink: 1, marginLeft: 12 },
});
