/*
 * Draws the buttons that lie over a video: step back, play or pause, step forward, and mute. None
 * of them keeps state: the parent passes in the current state and changes it when a handler is
 * called. The icons share one helper, except the mute sign, which needs the role of a switch.
 */
import { color } from '@sylva/ui-kit/tokens';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';

interface SignProps {
  label: string;
  /**
   * Taken from `Icon`, so that a name it does not accept fails to compile.
   */
  name: ComponentProps<typeof Icon>['name'];
  size: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const Sign = ({ label, name, size, onPress, style }: SignProps) => (
  <Tappable aria-label={label} reach={8} onPress={onPress} style={style}>
    <Icon name={name} size={size} color={color.card} />
  </Tappable>
);

interface Props {
  paused: boolean;
  /**
   * Without a handler its button is left out, not disabled. The same goes for `onForwardStep`.
   */
  onBackwardStep?: () => void;
  onPlayOrPause: () => void;
  onForwardStep?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Controls({ paused, onBackwardStep, onPlayOrPause, onForwardStep, style }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[own.row, style]}>
      {onBackwardStep && (
        <Sign label={t('controls.step-back')} name="backward-step" size={30} onPress={onBackwardStep} />
      )}
      <Sign
        label={t(paused ? 'controls.play' : 'controls.pause')}
        name={paused ? 'play' : 'pause'}
        size={36}
        onPress={onPlayOrPause}
        style={[own.play, paused && own.centred]}
      />
      {onForwardStep && (
        <Sign label={t('controls.step-forward')} name="forward-step" size={30} onPress={onForwardStep} />
      )}
    </View>
  );
}

interface MuteProps {
  muted: boolean;
  onMute: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The switch stands for the sound, not for muting: with `muted` true it is reported as off. Its
 * label therefore stays the same, while that of play and pause changes with the state.
 */
export function MuteButton({ muted, onMute, style }: MuteProps) {
  const { t } = useTranslation();
  return (
    <Tappable
      role="switch"
      aria-label={t('controls.sound')}
      aria-checked={!muted}
      reach={8}
      onPress={onMute}
      style={[own.mute, style]}
    >
      <Icon name={muted ? 'volume-xmark' : 'volume-high'} size={12} color={color.card} />
    </Tappable>
  );
}

const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
  play: { alignItems: 'center', width: 64, marginHorizontal: 20 },
  // The play icon is a triangle, and looks centred only further to the right.
  centred: { paddingLeft: 8 },
  mute: { width: 16, height: 16 },
});
