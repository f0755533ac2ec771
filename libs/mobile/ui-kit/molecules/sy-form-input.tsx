/*
 * Draws a text field whose placeholder moves up to become a label once the field has the focus or
 * a text. The field keeps its text and its focus as state. A press only sets `isFocused`, and an
 * effect then focuses or blurs the real input, whose own focus events write back to the same
 * state. `SyTextInput` spreads its props last, so the value and the focus handlers given here
 * replace the ones it has.
 */
import { atoms, fontsMap, palette, rowHeight, sColor, textStyles } from '@sylva/ui-kit/tokens';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { SyText } from '../atoms/sy-text';
import { FormTypes, formTypes } from './form-types';
import { SyTextInput } from './sy-text-input';

/**
 * Leaves out the value props, as the field owns its text and starts empty, and `keyboardType`,
 * which comes with the form type.
 */
interface Props extends Omit<TextInputProps, 'value' | 'defaultValue' | 'keyboardType'> {
  ref?: RefObject<TextInput | null>;
  formType?: FormTypes;
  /** In the field while it is empty, above the text after that. */
  placeholder?: string;
  disabled?: boolean;
  /**
   * Counts only while `showError` is not given, whose default is the opposite of this.
   */
  isValid?: boolean;
  /**
   * Reddens the border at once, while the message also waits for a text.
   */
  showError?: boolean;
  errorMessage?: string;
  isPassword?: boolean;
  /** Called with the text as the user types it. The field keeps that text by itself. */
  onSetText?: (text: string) => void;
  /**
   * Called even for a press on the disabled field.
   */
  onPressInput?: () => void;
}

export function SyFormInput({
  ref,
  formType = FormTypes.default,
  placeholder,
  disabled = false,
  isValid = true,
  showError = !isValid,
  errorMessage,
  isPassword = false,
  onSetText,
  onPressInput,
  onFocus,
  onBlur,
  ...props
}: Props) {
  const ownRef = useRef<TextInput>(null);
  // The effect below needs a ref with `current`, whether or not the caller passes one.
  const input = ref ?? ownRef;
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [wasDisabled, setWasDisabled] = useState(disabled);
  // Setting state while rendering makes React render again before any effect runs. The comparison
  // stops this from repeating, and the effect never sees the new `disabled` with the old focus.
  if (disabled !== wasDisabled) {
    setWasDisabled(disabled);
    // A press on the disabled field must not open the keyboard now.
    if (!disabled) setFocused(false);
  }

  useEffect(() => {
    if (disabled) return;
    // Runs only when one of its dependencies changes, so an enabled field that is not focused also
    // gets a `blur` when it first appears.
    if (isFocused) input.current?.focus();
    else input.current?.blur();
  }, [isFocused, disabled, input]);

  const press = () => {
    setFocused(true);
    onPressInput?.();
  };

  const borderColor = () => {
    // An error goes before everything else. `disabled` is checked as well as the focus, because a
    // press on a disabled field sets `isFocused` too.
    if (showError) return palette.secondaryRed;
    return disabled || !isFocused ? palette.primaryMercuryGrey : palette.primaryDarkGrey;
  };
  // `onCheck` is taken out so that it does not reach the input. The rest is spread after the
  // caller's props and therefore wins over them.
  const { onCheck: _, ...settings } = formTypes[formType];
  const isRaised = isFocused || !!text;

  return (
    <View style={own.wrapper}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={press}
        style={[own.field, sColor(borderColor()).border]}
      >
        {isRaised && (
          <SyText type="inputFieldActive" style={own.label}>
            {placeholder}
          </SyText>
        )}
        <View style={own.line}>
          {!isRaised && (
            <SyText type="inputField" style={own.placeholder}>
              {placeholder}
            </SyText>
          )}
          <SyTextInput
            ref={input}
            aria-label={placeholder}
            aria-disabled={disabled}
            {...(Platform.OS === 'web' && { 'aria-invalid': showError })}
            onPressIn={press}
            onChangeText={(next) => {
              setText(next);
              onSetText?.(next);
            }}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            value={text}
            editable={!disabled}
            secureTextEntry={isPassword}
            selectionColor={palette.primaryBlue}
            style={[own.input, isRaised && own.lower, textStyles.body.defaultStyle, sColor().text]}
            {...props}
            {...settings}
          />
        </View>
      </Pressable>
      {!!text && showError && !!errorMessage && (
        <SyText role="alert" type="inputFieldActive" color={palette.secondaryRed} style={own.error}>
          {errorMessage}
        </SyText>
      )}
    </View>
  );
}

const own = StyleSheet.create({
  wrapper: { marginVertical: 8 },
  field: {
    // A long label takes two lines.
    minHeight: rowHeight.height,
    ...atoms.radius3,
    ...atoms.bgWhite,
    justifyContent: 'flex-end',
    paddingHorizontal: 24,
    paddingTop: 3,
    paddingBottom: 8,
  },
  label: { marginBottom: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  // Lies over the field, as a long word would push the field aside.
  placeholder: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: fontsMap.body,
  },
  // Leaves room for the label.
  lower: { minHeight: 24 },
  error: { position: 'absolute', top: '100%', left: 24, right: 24, marginTop: 8 },
});
