/*
 * Simple screens that show a fixed title, with two exceptions. `InvitationModal` looks up the team
 * of its route's `groupId` to add its name, and the screens built on `Welcome` have a button that
 * calls `completeOnboarding` and passes a daily reward to `openOverTabsState`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { completeOnboarding, groupQuery, openOverTabsState } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, ComingModal, ComingScreen } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';

export const CheckEmailScreen = () => <ComingScreen title="Check your email" />;
export const ConfirmSiteScreen = () => <Welcome title="Where do you work?" />;
export const WelcomeScreen = () => <Welcome title="Welcome to sylva!" />;
export const ValuePropositionScreen = () => <ComingScreen title="What do you expect?" />;
export const PermissionsScreen = () => <ComingScreen title="Notifications" />;
export const JoinTeamScreen = () => <ComingScreen title="Join a team" />;
export const JoinTeamOverviewScreen = () => <ComingScreen title="A team" />;
export const AllSiteTeamsScreen = () => <ComingScreen title="Teams of your site" />;
export const AllCustomerTeamsScreen = () => <ComingScreen title="All teams" />;
export const CreateTeamScreen = () => <ComingScreen title="Create a team" />;
export const ChallengeIntroScreen = () => <ComingScreen title="Your challenge" />;
export const ChangeSiteConfirmation = () => <ComingModal title="Change your site" />;
export const TeamSuccessModal = () => <ComingModal title="You are in a team" />;
export const RedeemVoucherSuccessModal = () => <ComingModal title="Your voucher" />;

/**
 * `join` turns a missing name into an empty string, so until the query has data the title is just
 * 'You are invited' and a space. With a team called Oaks it is 'You are invited Oaks'.
 */
export function InvitationModal({
  route: { params },
}: NativeStackScreenProps<Routes, ScreenName.invitationModal>) {
  const { data: team } = useQuery(groupQuery(params?.groupId));
  return <ComingModal title={['You are invited', team?.name].join(' ')} />;
}

/**
 * `completeOnboarding()` runs at the press, not at render, and its result goes to the atom's
 * setter as the second argument.
 */
function Welcome({ title }: { title: string }) {
  const openOverTabs = useSetAtom(openOverTabsState);
  const reward = { name: ScreenName.dailyReward, params: { company: 'sylva', amount: 25 } } as const;
  return (
    <ComingScreen title={title}>
      <Button onPress={() => openOverTabs(reward, completeOnboarding())}>Next</Button>
    </ComingScreen>
  );
}
