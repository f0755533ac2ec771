import { color } from '@sylva/ui-kit/tokens';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';
import { Switch } from './switch';

interface Props {
  title: string;
  description?: string;
  /** What a press on `linkText` does. Without it there is a switch. */
  onPress?: () => void;
  linkText?: string;
  switchValue?: boolean;
  onToggle?: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export const SettingsItem = ({
  title,
  description,
  onPress,
  linkText,
  switchValue,
  onToggle,
  style,
}: Props) => (
  <View style={[own.item, style]}>
    <View style={own.line}>
      <Text type="tabTextSelected" style={own.title}>
        {title}
      </Text>
      {onPress ? (
        <Tappable
          aria-label={linkText ? `${title}: ${linkText}` : title}
          reach={8}
          onPress={onPress}
          style={own.link}
        >
          <Text type="tabText">{linkText}</Text>
        </Tappable>
      ) : (
        <Switch aria-label={title} value={switchValue} onValueChange={onToggle} />
      )}
    </View>
    {!!description && (
      <Text type="tabText" style={own.description}>
        {description}
      </Text>
    )}
  </View>
);

const own = StyleSheet.create({
  item: { marginBottom: 40 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  link: { borderBottomWidth: 1, borderColor: color.text },
  description: { paddingRight: 24 },
});
