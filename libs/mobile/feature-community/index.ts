export { CommunityHeader } from './community-header';
export { CommunityTopTabNavigator } from './community-top-tab-navigator';
export { DirectLinkInvite } from './direct-link-invite';
export { EmailInvite } from './email-invite';
export { JoinTeamListItem } from './join-team-list-item';
export { InAppNotificationModal, NotificationModal } from './notice-modals';
export {
  AddLeadersSuccess,
  DeleteTeamConfirmation,
  EditTeamScreen,
  InviteMembersScreen,
  LeaveTeamConfirmation,
  MemberLeaderboardScreen,
  MembersManagementScreen,
  RemoveMembersConfirmation,
  SiteLeaderboardScreen,
  TeamLeaderboardScreen,
} from './placeholders';
export { useCreateTeam } from './use-create-team';
