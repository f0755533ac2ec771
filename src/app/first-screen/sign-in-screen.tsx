/*
 * Asks for a work address and has a sign-in link sent to it. A single mutation holds the state of
 * the form: idle and pending show the input, an error adds a warning to it, and success replaces
 * it with a note about the mail. Resetting the mutation leads back to the input, which still holds
 * the address.
 */
import { queryClient, signIn } from '@sylva/data-access';
import { APP_ENGINE_URL, ENV } from '@sylva/platform';
import { Button } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { Linking, ScrollView, Text, TextInput, View } from 'react-native';
import { Landscape } from './landscape';
import { style } from './style';

/**
 * The keys must match the messages of the errors that `signIn` throws, letter by letter. Any other
 * message gets the general text.
 */
const REASONS: Record<string, string> = {
  'invalid-email': 'This address does not look right.',
  'not-work-email': 'Please use the address that you have at work.',
  'user-not-found': 'We do not know this address yet. Is it the one you use at work?',
  'Network request failed': 'There is no connection to sylva. Please try again in a moment.',
};

/**
 * The warning about a bad link shows only while nothing has been sent. From the first attempt on,
 * the outcome of that attempt takes its place.
 */
export function SignInScreen({ hasBadLink }: { hasBadLink: boolean }) {
  const [email, setEmail] = useState('');
  const link = useMutation({
    mutationFn: (address: string) =>
      signIn({ providers: [], provider: 'password', email: address, terms: true }),
  });
  // `link.isPending` changes only with the next render, so a second press before it would still
  // see false. The client knows of the running mutation at once. It counts all mutations of the
  // app, so any other one that is running also holds this back.
  const send = () => {
    // The return key can come twice before the first shows.
    if (!queryClient.isMutating()) link.mutate(email);
  };
  // Only the dev environment offers this: there, the local cloud lists the mails it sends under
  // this path.
  const openMails = () => void Linking.openURL(`${APP_ENGINE_URL}/mail`);

  // With "handled", a tap on the button works while the keyboard is open; otherwise the first tap
  // would only close the keyboard.
  return (
    <ScrollView contentContainerStyle={style.screen} keyboardShouldPersistTaps="handled">
      <Landscape />
      <View style={style.content}>
        <Text accessibilityRole="header" style={style.title}>
          Small habits,{'\n'}real trees
        </Text>
        {link.isSuccess ? (
          <>
            <Text style={style.text}>We sent a link to {email}. Open it, and you are in.</Text>
            {ENV === 'dev' && (
              <Button size="large" style={style.button} onPress={openMails}>
                Open the mail
              </Button>
            )}
            <Text accessibilityRole="button" style={style.link} onPress={link.reset}>
              Use another address
            </Text>
          </>
        ) : (
          <>
            <Text style={style.text}>Take on climate habits with the people you work with.</Text>
            <TextInput
              accessibilityLabel="Work email"
              autoCapitalize="none"
              autoComplete="email"
              inputMode="email"
              onChangeText={setEmail}
              onSubmitEditing={send}
              placeholder="Work email"
              style={style.input}
              value={email}
            />
            {hasBadLink && link.isIdle && (
              <Text role="alert" style={style.warning}>
                This link does not work any more. Let us send you a new one.
              </Text>
            )}
            {link.isError && (
              <Text role="alert" style={style.warning}>
                {REASONS[link.error.message] ?? 'Oops, something went wrong.'}
              </Text>
            )}
            <Button
              size="large"
              state={link.isPending ? 'active' : 'enabled'}
              style={style.button}
              onPress={send}
            >
              Send me a sign-in link
            </Button>
          </>
        )}
      </View>
    </ScrollView>
  );
}
