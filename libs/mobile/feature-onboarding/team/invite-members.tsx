import { DirectLinkInvite, EmailInvite } from '@sylva/feature-community';
import { Button, Heading } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

interface Props {
  groupId: string | undefined;
  onPressCTA: () => void;
}

export function InviteMembers({ groupId, onPressCTA }: Props) {
  const { t } = useTranslation('onboarding');
  return (
    <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={20}>
      <Heading type="h1" style={own.left}>
        {t('invite-members-screen.title')}
      </Heading>
      <Heading type="h3" style={own.left}>
        {t('invite-members-screen.text')}
      </Heading>
      {groupId && (
        <>
          <DirectLinkInvite groupId={groupId} style={own.way} />
          <EmailInvite groupId={groupId} style={own.way} />
        </>
      )}
      <Button size="large" onPress={onPressCTA} style={own.next}>
        {t('invite-members-screen.cta-button')}
      </Button>
    </KeyboardAvoidingView>
  );
}

const own = StyleSheet.create({
  left: { textAlign: 'left' },
  way: { marginTop: 32 },
  next: { marginTop: 40, marginHorizontal: 0 },
});
