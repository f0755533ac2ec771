import { useTheme } from '@sylva/data-access';
import { color } from '@sylva/ui-kit/tokens';
import type { ComponentProps, ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Avatar as PlainAvatar } from '../atoms/avatar';
import { Icon as Sign } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';

const PICTURE = 38;

/** Makes screen readers read a row as one element. In browsers, the role "img" does that. */
const AS_ONE: ViewProps = Platform.OS === 'web' ? { role: 'img' } : { accessible: true };

interface Props {
  /** Screen readers say this in place of all that the row shows. */
  'aria-label'?: string;
  /** Such as a rank. */
  left?: ReactNode;
  icon?: ReactNode;
  title?: string;
  right?: ReactNode;
  /** For the user's own row. */
  highlighted?: boolean;
  /** True or false make the row a checkbox, with a check mark in place of its icon. */
  selected?: boolean | null;
  isLoading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of a leaderboard, or of members or teams. */
export function ListItem({
  'aria-label': label,
  left,
  icon,
  title,
  right,
  highlighted = false,
  selected,
  isLoading = false,
  onPress,
  style,
}: Props) {
  const { activeListItem } = useTheme().colors;
  if (isLoading) return <View aria-busy style={[own.loading, style]} />;

  const rowStyle = [own.row, highlighted && [own.highlighted, { borderColor: activeListItem }], style];
  const content = (
    <>
      {selected && <View style={[StyleSheet.absoluteFill, own.selected]} />}
      <View style={own.main}>
        {typeof left === 'number' || typeof left === 'string' ? <Left text={left} /> : left}
        {typeof selected === 'boolean' ? <Checkmark selected={selected} /> : icon}
        <Text type="p" numberOfLines={2} style={[own.text, own.title]}>
          {title}
        </Text>
      </View>
      {right}
    </>
  );
  if (typeof selected !== 'boolean')
    return (
      <View {...(label && AS_ONE)} aria-label={label} style={rowStyle}>
        {content}
      </View>
    );
  return (
    <Tappable
      role="checkbox"
      aria-checked={selected}
      aria-label={label}
      held={0.8}
      onPress={onPress}
      style={rowStyle}
    >
      {content}
    </Tappable>
  );
}

const Left = ({ text }: { text: string | number }) => (
  <Text type="p" style={[own.text, own.left]}>
    {text}
  </Text>
);

const Icon = ({ source }: { source: ImageSourcePropType }) => <Image source={source} style={own.icon} />;

const Avatar = (props: Omit<ComponentProps<typeof PlainAvatar>, 'size'>) => (
  <PlainAvatar {...props} size={PICTURE} />
);

function Checkmark({ selected }: { selected: boolean }) {
  const { radioButtonSelected } = useTheme().colors;
  return selected ? (
    <Sign name="check-circle" size={PICTURE} color={radioButtonSelected} style={own.checked} />
  ) : (
    <View style={[own.unchecked, { borderColor: radioButtonSelected }]} />
  );
}

ListItem.Left = Left;
ListItem.Icon = Icon;
ListItem.Avatar = Avatar;
ListItem.Checkmark = Checkmark;

const own = StyleSheet.create({
  loading: { height: 64, borderRadius: 12, backgroundColor: color.card, opacity: 0.6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 13,
    borderRadius: 12,
    backgroundColor: color.card,
  },
  // Less padding makes up for the border, so that the row keeps its size.
  highlighted: { borderWidth: 1.5, paddingHorizontal: 14.5, paddingVertical: 11.5 },
  selected: { backgroundColor: color.progressBar, opacity: 0.05 },
  main: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginRight: 12 },
  text: { paddingBottom: 0, fontSize: 14 },
  // Long words break.
  title: { flexShrink: 1, minWidth: 0, marginLeft: 12 },
  // From 1,000 on a rank needs more.
  left: { flexShrink: 0, minWidth: 36, paddingLeft: 2, paddingRight: 8 },
  icon: { width: PICTURE, height: PICTURE, borderRadius: 20, resizeMode: 'cover' },
  // Browsers would let it shrink beside a long name.
  checked: { flexShrink: 0 },
  unchecked: { width: PICTURE, height: PICTURE, borderWidth: 3, borderRadius: PICTURE / 2 },
});
