import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type Routes, type ScreenName, SignUpTabs } from '@sylva/navigation';
import { ScrollView } from '@sylva/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSignUpForm } from './use-sign-up-form';

type Props = NativeStackScreenProps<Routes, ScreenName.signUpIn>;

/** The page of an older sign-up form, of which it shows no more than the room. */
export function SignUpModal({ route: { params } }: Props) {
  const { tab } = useSignUpForm(params?.initialTab);
  return (
    <ScrollView>
      {tab === SignUpTabs.signIn && <View style={own.space} />}
      <View style={own.buttons} />
    </ScrollView>
  );
}

const own = StyleSheet.create({
  space: { flexGrow: 1, height: 89 },
  buttons: { flexGrow: 2, justifyContent: 'flex-end' },
});
