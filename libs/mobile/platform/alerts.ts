import { Alert } from 'react-native';

export interface Question {
  title: string;
  message?: string;
  /** Labels, in the order in which they stand; at most three. */
  buttons: string[];
}

/** Asks in a system dialog. Returns the label of the pressed button, or `undefined` if the user closed the dialog. */
export const ask = ({ title, message, buttons }: Question): Promise<string | undefined> =>
  new Promise((resolve) =>
    Alert.alert(
      title,
      message,
      buttons.map((text) => ({ text, onPress: () => resolve(text) })),
      { cancelable: true, onDismiss: () => resolve(undefined) },
    ),
  );
