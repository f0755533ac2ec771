export { CommunityHeader } from './community-header';
export { CommunityTopTabNavigator } from './community-top-tab-navigator';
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
