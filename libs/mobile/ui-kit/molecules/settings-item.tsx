/*
 * Draws a title with a control beside it and, if there is one, a description below. `onPress`
 * decides on the control: a switch without it, an underlined text with it. Both forms pass their
 * control to `texts`, which lays them out alike. The caller owns the switch's value and learns of
 * changes through `onToggle`.
 */
import { color } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';
import { Switch } from './switch';
import { SwitchLabel } from './switch-label';

interface Props {
  title: string;
  description?: string;
  /** What a press on `linkText` does. Without it there is a switch. */
  onPress?: () => void;
  linkText?: string;
  /**
   * When missing, it counts as off: a press on the row then asks for true.
   */
  switchValue?: boolean;
  onToggle?: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export function SettingsItem({ title, description, onPress, linkText, switchValue, onToggle, style }: Props) {
  const texts = (control: ReactNode) => (
    <>
      <View style={own.line}>
        <Text type="tabTextSelected" style={own.title}>
          {title}
        </Text>
        {control}
      </View>
      {!!description && (
        <Text type="tabText" style={own.description}>
          {description}
        </Text>
      )}
    </>
  );
  // The row around the switch can be pressed too. It passes the opposite of `switchValue`, so the
  // caller has to store each new value, or the next press asks for the same one again.
  if (!onPress)
    return (
      <SwitchLabel onPress={() => onToggle?.(!switchValue)} style={[own.item, style]}>
        {texts(<Switch aria-label={title} value={switchValue} onValueChange={onToggle} />)}
      </SwitchLabel>
    );
  // The label includes the title, since "English" alone would not say what it sets.
  return (
    <View style={[own.item, style]}>
      {texts(
        <Tappable
          aria-label={linkText ? `${title}: ${linkText}` : title}
          reach={13}
          onPress={onPress}
          style={own.link}
        >
          <Text type="tabText">{linkText}</Text>
        </Tappable>,
      )}
    </View>
  );
}

const own = StyleSheet.create({
  item: { marginBottom: 32, paddingBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  link: { borderBottomWidth: 1, borderColor: color.text },
  description: { paddingRight: 24 },
});
