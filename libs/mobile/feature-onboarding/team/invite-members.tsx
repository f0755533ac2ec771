/*
 * Shows the step that invites others to a team, by direct link or by email. The button to go on
 * works without inviting anybody.
 */
import { DirectLinkInvite, EmailInvite } from '@sylva/feature-community';
import { Button, KeyboardAvoidingView } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { StepHeading } from './step-heading';

interface Props {
  /**
   * While this is undefined, both ways to invite are left out, as they need the id. The heading
   * and the button show all the same.
   */
  groupId: string | undefined;
  onPressCTA: () => void;
}

export function InviteMembers({ groupId, onPressCTA }: Props) {
  const { t } = useTranslation('onboarding');
  return (
    <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={20}>
      <StepHeading title={t('invite-members-screen.title')} text={t('invite-members-screen.text')} />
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
  way: { marginTop: 8, marginBottom: 24 },
  next: { marginTop: 16, marginHorizontal: 0 },
});
