/*
 * Draws a pressable button in layers: a fill of one colour or a gradient, then for a secondary
 * button a white sheet that leaves only the rim of the fill visible, then the label and the
 * spinner. Type, state, theme and `color` decide which layers appear. `useLabelSize` holds the
 * label's size: each layout reports its lines through `onLinesOf`, until the label fits or has
 * reached its smallest size. Presses go through `useSinglePress`, which takes two quick ones for
 * one.
 */
import { useTheme } from '@sylva/data-access';
import { named } from '@sylva/types';
import { atoms, BlueFillGradient, lineMargin, palette, rowHeight, TextType } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SyText } from '../atoms/sy-text';
import { GradientLabel } from './gradient-label';
import { LARGEST, useLabelSize } from './label-size';
import { onLinesOf } from './on-lines';
import { useSinglePress } from './use-single-press';

export const ButtonType = named('primary', 'secondary');
export type ButtonType = keyof typeof ButtonType;

export const ButtonSize = named('small', 'medium', 'large');
export type ButtonSize = keyof typeof ButtonSize;

export const ButtonState = {
  enabled: 'enabled',
  testOnly_pressed: 'pressed',
  /** Shows a spinner while the button's action runs. */
  active: 'active',
  disabled: 'disabled',
} as const;
/**
 * Made of the values, unlike the two types above, because the key `testOnly_pressed` stands for
 * the value 'pressed'.
 */
export type ButtonState = (typeof ButtonState)[keyof typeof ButtonState];

/**
 * `corner` is kept apart from `box` because the white sheet of a secondary button needs the same
 * corners. `fontSize` is where the label starts to shrink if the caller asks for no other size.
 */
const SIZES = {
  small: {
    box: [atoms.selfCenter, atoms.h8],
    corner: atoms.radius4,
    label: TextType.buttonSmall,
    fontSize: 12,
    padding: atoms.px7,
    spinner: { right: 8, transform: [{ scale: 0.6 }] },
  },
  medium: {
    box: [atoms.selfCenter, atoms.h10],
    corner: atoms.radius5,
    label: TextType.buttonLarge,
    fontSize: 16,
    padding: { paddingHorizontal: 32 },
    spinner: { right: 8, transform: [{ scale: 0.9 }] },
  },
  large: {
    box: [atoms.selfStretch, rowHeight],
    corner: atoms.radius7,
    label: TextType.buttonLarge,
    fontSize: 16,
    padding: atoms.px12,
    spinner: { right: 20 },
  },
} as const;

/** Screen readers on phones do not know `aria-pressed`. */
const CHOSEN = Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected';

interface Props {
  children: ReactNode;
  /** For screen readers, where the text alone does not say enough. Has to contain the words of the text. */
  'aria-label'?: string;
  /**
   * Not called in any state but `enabled`, nor for the second of two quick presses.
   */
  onPress?: () => void;
  type?: ButtonType;
  size?: ButtonSize;
  state?: ButtonState;
  /** Only for buttons that stand for an option: whether that option is chosen. */
  isChosen?: boolean;
  /** Replaces the colour of the company's theme. */
  color?: string;
  /** The label's first size. It shrinks until the label fits on one line. */
  fontSize?: number;
  /** Called whenever the label has found its size. */
  onFontSizeChange?: (size: number) => void;
  style?: StyleProp<ViewStyle>;
  textWrapperStyle?: StyleProp<ViewStyle>;
  activityIndicatorStyle?: StyleProp<ViewStyle>;
}

export function Button({
  children,
  'aria-label': label,
  onPress,
  type = 'primary',
  size = 'small',
  state = 'enabled',
  isChosen,
  color,
  fontSize,
  onFontSizeChange,
  style,
  textWrapperStyle,
  activityIndicatorStyle,
}: Props) {
  // A theme without an id counts as the default one, which is the theme with the gradient.
  const { id = 'default', colors } = useTheme();
  const { box, corner, label: textType, padding, spinner, fontSize: ownFontSize } = SIZES[size];
  // A `fontSize` of 0 or undefined falls back to the size's own, so a group can pass 0 until one
  // of its labels has settled.
  const { size: labelSize, start, onLines } = useLabelSize(ownFontSize, fontSize, onFontSizeChange);
  const press = useSinglePress(onPress);

  const isOutlined = type === 'secondary';
  const isDisabled = state === 'disabled';
  const isActive = state === 'active';
  const fill = color ?? colors.button.primary;
  // The gradient is drawn on top of `fill` and would cover a `color`, so a `color` rules it out.
  const hasGradient = !color && id === 'default';
  const hasGradientLabel = isOutlined && hasGradient && !isDisabled;

  // The order matters: a disabled label has its own colour in either type. With a gradient label,
  // the real text turns transparent but stays in place, because its layout gives the number of
  // lines and screen readers need it, as `GradientLabel` is hidden from them.
  const labelColor = () => {
    if (isDisabled) return colors.button.disabled;
    if (hasGradientLabel) return 'transparent';
    return isOutlined ? fill : colors.button.background;
  };

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isActive}
      {...{ [CHOSEN]: isChosen }}
      disabled={state !== 'enabled'}
      hitSlop={8}
      onPress={press}
      style={[
        own.button,
        { backgroundColor: isDisabled ? palette.primaryMercuryGrey : colors.button.background },
        box,
        corner,
        style,
      ]}
    >
      {({ pressed }) => {
        // While the action runs, the button is disabled and `pressed` stays false, so `isActive`
        // has to ask for the faded look itself.
        const isHeld = pressed || isActive || state === 'pressed';
        return (
          <>
            {!isDisabled && (
              <View style={[StyleSheet.absoluteFill, { backgroundColor: fill }, isHeld && atoms.opacity50]}>
                {hasGradient && <BlueFillGradient />}
              </View>
            )}
            {isOutlined && (
              <View style={[StyleSheet.absoluteFill, lineMargin.margin1Half, atoms.bgWhite, corner]} />
            )}
            {hasGradientLabel && (
              <GradientLabel
                key={labelSize}
                type={textType}
                size={labelSize}
                boxStyle={[padding, textWrapperStyle]}
                isHeld={isHeld}
              >
                {children}
              </GradientLabel>
            )}
            <View style={[own.label, padding, textWrapperStyle]}>
              <SyText
                key={start}
                type={textType}
                color={labelColor()}
                selectable={false}
                maxFontSizeMultiplier={LARGEST}
                style={[own.text, { fontSize: labelSize }, isOutlined && isHeld && atoms.opacity50]}
                {...onLinesOf(labelSize, onLines)}
              >
                {children}
              </SyText>
              {isActive && (
                <ActivityIndicator
                  size="small"
                  color={isOutlined ? (color ?? colors.button.activityIndicator) : colors.button.background}
                  style={[
                    own.spinner,
                    spinner,
                    isOutlined && [{ backgroundColor: colors.button.background }, atoms.opacity50],
                    activityIndicatorStyle,
                  ]}
                />
              )}
            </View>
          </>
        );
      }}
    </Pressable>
  );
}

/**
 * `overflow` clips the fill and the gradient to the round corners. The spinner is taken out of the
 * flow, so the label does not move when it appears.
 */
const own = StyleSheet.create({
  button: { maxWidth: '100%', margin: 8, overflow: 'hidden' },
  label: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  // In a browser, a long word would otherwise run out of the button, and count as one line.
  text: { maxWidth: '100%' },
  spinner: { position: 'absolute' },
});
