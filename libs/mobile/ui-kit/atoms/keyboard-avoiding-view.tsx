import { type KeyboardAvoidingViewProps, KeyboardAvoidingView as Native, Platform } from 'react-native';

/** Makes room for the keyboard on iPhones. On Android the whole app does that, and this view would keep its padding. */
export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <Native enabled={Platform.OS === 'ios'} {...props} />
);
