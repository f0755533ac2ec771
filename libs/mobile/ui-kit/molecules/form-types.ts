/*
 * Holds the text field settings for each kind of input, some with a check that a screen can call.
 */
import { isMailValid } from '@sylva/util';
import type { TextInputProps } from 'react-native';

export enum FormTypes {
  default,
  code,
  password,
  mail,
  number,
  phone,
}

interface FormType extends TextInputProps {
  /** Whether a text is valid. Only for screens that want to check it: `SyFormInput` does not. */
  onCheck?: (text: string) => boolean;
}

/**
 * Four characters pass and three do not: 'abcd' is valid, 'abc' is not. Together with `maxLength:
 * 4`, a number is valid only at exactly four characters.
 */
const isLongEnough = (text: string) => text.length > 3;

export const formTypes: Record<FormTypes, FormType> = {
  [FormTypes.default]: { onCheck: isLongEnough, keyboardType: 'default' },
  [FormTypes.code]: { autoCapitalize: 'none', autoCorrect: false },
  [FormTypes.password]: { onCheck: isLongEnough, keyboardType: 'default', maxLength: 12 },
  [FormTypes.mail]: { onCheck: isMailValid, keyboardType: 'default', maxLength: 999 },
  [FormTypes.number]: { onCheck: isLongEnough, keyboardType: 'numeric', maxLength: 4 },
  [FormTypes.phone]: { onCheck: isLongEnough, keyboardType: 'phone-pad', maxLength: 8 },
};
