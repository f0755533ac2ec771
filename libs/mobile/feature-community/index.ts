export { CommunityHeader } from './community-header';
export { CommunityTopTabNavigator } from './community-top-tab-navigator';
export { EditTeamScreen } from './edit-team/edit-team-screen';
export { useCreateTeam } from './edit-team/use-create-team';
export { useTeamDraft, useTeamForm } from './edit-team/use-team-form';
export { DirectLinkInvite } from './invitations/direct-link-invite';
export { EmailInvite } from './invitations/email-invite';
export { InviteMembersScreen } from './invitations/invite-members-screen';
export { JoinTeamListItem } from './joining/join-team-list-item';
export { MemberLeaderboardScreen } from './leaderboards/member-leaderboard-screen';
export { SiteLeaderboardScreen } from './leaderboards/site-leaderboard-screen';
export { TeamLeaderboardScreen } from './leaderboards/team-leaderboard-screen';
export { LoadingRows } from './loading-rows';
export {
  AddLeadersSuccess,
  hideAddLeadersSuccess,
  showAddLeadersSuccess,
} from './members/add-leaders-success';
export { MembersManagementScreen } from './members/members-management-screen';
export { RemoveMembersConfirmation } from './members/remove-members-confirmation';
export { InAppNotificationModal, NotificationModal } from './notice-modals';
export { toTeamTab } from './open-team-tab';
export { DeleteTeamConfirmation } from './team/delete-team-confirmation';
export { LeaveTeamConfirmation } from './team/leave-team-confirmation';
