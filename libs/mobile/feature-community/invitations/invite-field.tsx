/*
 * Wraps PlainInput with the look of the invitation fields. The order matters: callers can replace
 * the placeholder colour and, since their `style` comes last, any style set here, including the
 * padding that DirectLinkInvite needs.
 */
import { PlainInput, typographyStyles } from '@sylva/ui-kit';
import { themeColors } from '@sylva/ui-kit/tokens';
import { StyleSheet, type TextInputProps } from 'react-native';

/**
 * Read once from the default theme when the module loads, not from the theme in use.
 */
const { textInput, text } = themeColors.default;

/** The text field of invitations. It has the same colours in every company's theme. */
export const InviteField = ({ editable = true, style, ...props }: TextInputProps) => (
  <PlainInput
    placeholderTextColor={text.grey}
    {...props}
    editable={editable}
    style={[typographyStyles.tabText, own.field, !editable && own.fixed, style]}
  />
);

const own = StyleSheet.create({
  field: {
    height: 56,
    paddingHorizontal: 12,
    backgroundColor: textInput.background,
  },
  fixed: { backgroundColor: textInput.disabled, opacity: 0.7 },
});
