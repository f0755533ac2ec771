import { Text, type TextProps } from 'react-native';
import { useAnnounced } from './announce';

/** Phones do not know the role, and would leave it unsaid. */
function Alert(props: TextProps) {
  useAnnounced(props.children);
  return <Text {...props} />;
}

/** What all texts of the kit are made of. */
export const PlainText = (props: TextProps) =>
  props.role === 'alert' ? <Alert {...props} /> : <Text {...props} />;
