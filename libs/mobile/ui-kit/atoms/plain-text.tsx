import { Text, type TextProps } from 'react-native';
import { useAnnounced } from './announce';

/** Phones do not know the role "alert", so the text has to be announced. */
function Alert(props: TextProps) {
  useAnnounced(props.children);
  return <Text {...props} />;
}

/** All texts of the kit are built on this one. */
export const PlainText = (props: TextProps) =>
  props.role === 'alert' ? <Alert {...props} /> : <Text {...props} />;
