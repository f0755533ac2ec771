/*
 * Provides screens and dialogs that show only a fixed title, without reading route parameters or
 * loading data. Several share their names with full components elsewhere in this feature, so the
 * import path decides which one appears. The titles are English literals and do not pass through
 * translation.
 */
import { ComingModal, ComingScreen, hideToast, type ToastMessage, ToastSuccess } from '@sylva/ui-kit';

export const CompanyScreen = () => <ComingScreen title="Company" />;
export const SiteScreen = () => <ComingScreen title="Site" />;
export const TeamScreen = () => <ComingScreen title="Team" />;
export const TeamLeaderboardScreen = () => <ComingScreen title="Team Leaderboard" />;
export const SiteLeaderboardScreen = () => <ComingScreen title="Site Leaderboard" />;
export const MemberLeaderboardScreen = () => <ComingScreen title="Member Leaderboard" />;
export const MembersManagementScreen = () => <ComingScreen title="Manage Members" />;
export const InviteMembersScreen = () => <ComingScreen title="Invite Members" />;
export const EditTeamScreen = () => <ComingScreen title="Your team" />;
export const DeleteTeamConfirmation = () => <ComingModal title="Delete your team" />;
export const LeaveTeamConfirmation = () => <ComingModal title="Leave your team" />;
export const RemoveMembersConfirmation = () => <ComingModal title="Remove members" />;

/**
 * Takes its text from the toast message itself, and a press hides the toast.
 */
export const AddLeadersSuccess = ({ text1 }: ToastMessage) => (
  <ToastSuccess text={text1} onPress={hideToast} />
);
