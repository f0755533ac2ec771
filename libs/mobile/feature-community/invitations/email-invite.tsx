/*
 * Lets the user type addresses and sends them as invitations to a team. The text field and the
 * button share one `send`, which hands the current text to a mutation. Success clears the field
 * and shows a toast, while a failure leaves the text in place to be corrected or sent again.
 */
import { inviteEmails, tellFailure } from '@sylva/data-access';
import { Button, Heading, pictures, showToast } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InviteField } from './invite-field';

interface Props {
  groupId: string;
  style?: StyleProp<ViewStyle>;
}

export function EmailInvite({ groupId, style }: Props) {
  const { t } = useTranslation('onboarding');
  // One string holds the whole input. It is passed on as typed, without being split or checked
  // here.
  const [emails, setEmails] = useState('');
  // The text travels as the mutation's variable, so `onSuccess` can compare what was sent with
  // what the field holds by then. If "a@x" was sent and the field now reads "a@x, b", it stays as
  // it is.
  const invite = useMutation({
    mutationFn: (sent: string) => inviteEmails({ teamId: groupId, emails: sent }),
    onSuccess: (_link, sent) => {
      // Keep the text if the user has typed another address meanwhile.
      setEmails((now) => (now === sent ? '' : now));
      showToast(t('email-sent'), 'success', pictures.email);
    },
    // Only the message `invalid-email` has a text of its own, so this string must match the one
    // that `inviteEmails` throws. Other errors get the general notice.
    onError: ({ message }) => (message === 'invalid-email' ? showToast(t('email-invalid')) : tellFailure()),
  });
  // The keyboard's submit key calls this too and does not go through the button's state, so a
  // pending request has to be checked here to keep the same text from being sent twice.
  const send = () => {
    Keyboard.dismiss();
    if (!invite.isPending) invite.mutate(emails);
  };

  return (
    <View style={style}>
      <Heading type="h4" style={own.heading}>
        {t('invite-members-screen.heading-email')}
      </Heading>
      <View style={own.row}>
        <InviteField
          aria-label={t('invite-members-screen.heading-email')}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={999}
          onChangeText={setEmails}
          onSubmitEditing={send}
          placeholder={t('invite-members-screen.placeholder-email')}
          returnKeyType="next"
          value={emails}
          style={own.field}
        />
        <Button
          fontSize={14}
          state={invite.isPending ? 'active' : emails ? 'enabled' : 'disabled'}
          onPress={send}
          style={own.button}
        >
          {t('invite-members-screen.cta-invite')}
        </Button>
      </View>
    </View>
  );
}

// The feature's index exports EmailInvite but not InviteField, so this property gives other
// packages the same field.
EmailInvite.TextInput = InviteField;

const own = StyleSheet.create({
  heading: { marginBottom: 12, textAlign: 'left' },
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, minWidth: 0 },
  button: { marginRight: 0 },
});
