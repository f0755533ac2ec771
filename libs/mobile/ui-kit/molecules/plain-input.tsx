import { color } from '@sylva/ui-kit/tokens';
import { useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';

/** A field without a label, whose edge shows that it has the focus. */
export function PlainInput({ onFocus, onBlur, style, ...props }: TextInputProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <TextInput
      {...props}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[own.field, style, isFocused && own.focused]}
    />
  );
}

/** Phones end a long text with "…" by themselves. */
const ellipsis = Platform.select({ web: { textOverflow: 'ellipsis' } as TextStyle });

const own = StyleSheet.create({
  field: {
    ...ellipsis,
    outlineStyle: 'solid',
    outlineWidth: 0,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: 'transparent',
  },
  focused: { borderColor: color.text },
});
