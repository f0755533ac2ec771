import { palette } from '@sylva/ui-kit/tokens';
import { numberToUnits } from '@sylva/util';
import { type ComponentPropsWithRef, useState } from 'react';
import { Keyboard, TextInput } from 'react-native';

interface Props extends ComponentPropsWithRef<typeof TextInput> {
  /** Despite its name, the current text: the caller has to update it with every change. */
  initialValue?: string | number;
  /** Shows after a number while the field does not have the focus. */
  unit?: string;
}

export function SyTextInput({ initialValue = '', unit, ...props }: Props) {
  const [isFocused, setFocused] = useState(false);
  const text = String(initialValue);
  const leave = () => {
    setFocused(false);
    Keyboard.dismiss();
  };
  return (
    <TextInput
      autoComplete="off"
      autoCorrect={false}
      blurOnSubmit={false}
      disableFullscreenUI
      placeholderTextColor={palette.primaryDarkGrey}
      returnKeyType="done"
      value={isFocused ? text : numberToUnits(text, unit)}
      onFocus={() => setFocused(true)}
      onEndEditing={leave}
      onSubmitEditing={leave}
      onBlur={leave}
      {...props}
    />
  );
}
