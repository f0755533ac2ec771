import { useTheme } from '@sylva/data-access';
import { color } from '@sylva/ui-kit/tokens';
import { Platform, Switch as PlainSwitch, type SwitchProps } from 'react-native';

export function Switch({ thumbColor = color.toggleThumb, trackColor, style, ...props }: SwitchProps) {
  const { toggleTrack_enabled } = useTheme().colors;
  return (
    <PlainSwitch
      // Browsers have another name for the thumb of a switch that is on.
      {...(Platform.OS === 'web' && { activeThumbColor: thumbColor })}
      thumbColor={thumbColor}
      trackColor={{ false: color.toggleTrack_disabled, true: toggleTrack_enabled, ...trackColor }}
      style={[Platform.OS === 'ios' && { transform: [{ scale: 0.75 }] }, style]}
      {...props}
      // On phones, the plain switch ignores `aria-label`.
      accessibilityLabel={props['aria-label']}
    />
  );
}
