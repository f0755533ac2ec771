/*
 * Puts the two ways to invite people, by link and by email, below each other on one scrolling
 * page. Both get the team's id from the route and otherwise work independently, each with its own
 * requests and state.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Heading, KeyboardAvoidingView, ScrollView, useTopBarHeight } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { DirectLinkInvite } from './direct-link-invite';
import { EmailInvite } from './email-invite';

type Props = NativeStackScreenProps<Routes, ScreenName.inviteMembers>;

/** Invites colleagues to a team. */
export function InviteMembersScreen({ route }: Props) {
  const { t } = useTranslation('onboarding');
  const { groupId } = route.params;
  // The content starts below the top bar, and the keyboard offset has to include that distance: a
  // bar of 56 gives 76.
  const topBar = useTopBarHeight();
  // With `handled`, a tap on a button works while the keyboard is open. By default the first tap
  // would only close the keyboard.
  return (
    <ScrollView
      edges={['left', 'right']}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={readingWidth}
    >
      <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={topBar + 20}>
        <Heading type="h1" aria-level={2} style={own.heading}>
          {t('invite-members-screen.text')}
        </Heading>
        <DirectLinkInvite groupId={groupId} style={own.way} />
        <EmailInvite groupId={groupId} style={own.way} />
      </KeyboardAvoidingView>
    </ScrollView>
  );
}

const own = StyleSheet.create({
  heading: { textAlign: 'left' },
  way: { marginTop: 8, marginBottom: 24 },
});
