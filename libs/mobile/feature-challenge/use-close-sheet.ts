import { StackActions, useNavigation } from '@react-navigation/native';

/** Closes the sheet that calls it, and no other. */
export function useCloseSheet() {
  const navigation = useNavigation();
  return () => navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));
}
