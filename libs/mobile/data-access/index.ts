export {
  calculateHabitImpact,
  footprintMap,
  HabitCategory,
  HabitRanking,
  habitStatics,
  PlaceTypeCategory,
  unGoal,
} from '@sylva/footprint';
export { Habit, HabitTipCategory } from '@sylva/types';
export { useChallenge } from './challenge/challenge-content';
export {
  bestParticipantsQuery,
  bestTeamsQuery,
  challengeGroupsQuery,
  type ChallengeParticipant,
  fetchBestChallengeParticipants,
  fetchBestChallengeTeams,
  fetchChallengeParticipant,
  fetchPastChallenges,
  fetchPastChallengesById,
  fetchPastChallengesByIdNew,
  fetchPastChallengesNew,
  getUpcomingChallenge,
  type GroupChallenge,
  participantQuery,
  type PastChallenge,
  pastChallengeQuery,
  pastChallengesNewQuery,
  pastChallengesQuery,
  refreshChallenges,
  type UpcomingChallenge,
  upcomingChallengeQuery,
} from './challenge/challenges';
export {
  challengeReviewsQuery,
  fetchDailyActions,
  fetchDailyReview,
  getReviews,
  lastAnswerQuery,
  refreshReviews,
  refreshStreak,
  type Review,
  type ReviewReward,
  saveStreak,
  streakReviewsQuery,
  todaysReviewsQuery,
} from './challenge/reviews';
export { fetchContentReward, fetchWelcomeReward } from './challenge/rewards';
export {
  articlesQuery,
  fetchArticleByID,
  getArticles,
  getChallengeContent,
  getProjectProvider,
  projectProviderQuery,
} from './content/content';
export { articleItem, type ContentItem, deepDiveItems } from './content/content-item';
export type * from './content/content-types';
export { localeState, useLanguage } from './device/locale';
export { addInAppNotificationListener, type Notice, pickLanguage, readNotification } from './device/notices';
export {
  checkNotificationsPermission,
  checkPermission,
  type PermissionStatus,
  requestBlockedPermission,
  requestPermission,
  requestRequestablePermission,
} from './device/permissions';
export { openPicker } from './device/picture-picker';
export { usePushUser } from './device/push-user';
export {
  DEFAULT_NOTIFICATION_TIME,
  fetchDailyReviewTime,
  reviewNotificationTimeState,
  useNotificationsPermission,
} from './device/reminder';
export { forgetTexts, keepText, type OwnText, recallText, saveText } from './device/unsaved-texts';
export { getTravel, updateFootprintBaseline, useUpdateFootprint } from './forest/footprint';
export {
  canPlantWith,
  costOf,
  smallestCostOf,
  useOwnTrees,
  useProjectProvider,
  useProviderId,
} from './forest/project-provider';
export {
  fetchSeedling,
  fetchSeedlingByContentReward,
  fetchTotalSeedlingsPlanted,
  getTreesPlanted,
  hasViewedContent,
  hasViewedContentQuery,
  plantedTreesQuery,
  plantSeedlings,
  plantSeedlingsMutation,
  type Seedling,
  seedlingQuery,
  totalPlantedQuery,
  usePlantings,
} from './forest/seedlings';
export {
  type Countries,
  fetchPayment,
  getProducts,
  type Product,
  productsQuery,
  redeemCode,
  redeemVoucher,
  type Regions,
} from './forest/shop';
export { displayNameState } from './groups/display-name';
export {
  companyChallengeOf,
  customerSitesQuery,
  customerTeamsQuery,
  EVERY_GROUP,
  getCustomerSites,
  getCustomerTeams,
  getGroup,
  getGroupPublicProfiles,
  getMainGroup,
  getMySite,
  getMySiteTeams,
  getMyTeam,
  groupQuery,
  hasMember,
  mainGroupQuery,
  memberPagesQuery,
  mySiteQuery,
  myTeamQuery,
  ON_TOP,
  rankedTeamsQuery,
  siteTeamsQuery,
  teamChallengeOf,
  topMembersQuery,
} from './groups/groups';
export {
  consumeInvite,
  consumeInviteMutation,
  denyInvitation,
  fetchInvitation,
  getGroupInviteByID,
  getInviteLink,
  groupInviteQuery,
  invitationQuery,
  inviteEmails,
  inviteLinkQuery,
} from './groups/invitations';
export { ownNameState, useListedName, useMemberNames } from './groups/member-name';
export { useGroupChanges, useMyCompany, useMySite, useMyTeam } from './groups/own-groups';
export { changeProfilePicture } from './groups/public-profile';
export {
  addGroupEvent,
  createTeam,
  deleteTeam,
  deleteTeamMutation,
  joinTeam,
  joinTeamMutation,
  leaveGroup,
  leaveGroupMutation,
  lockGroup,
  refreshTeams,
  removeMembers,
  removeMembersMutation,
  updateTeam,
  updateTeamLeads,
  uploadGroupImage,
} from './groups/teams';
export { ThemeContext, themeOf, ThemeProvider, useTheme } from './groups/theme';
export {
  availableSeedlingsState,
  bioState,
  completedOnboardingState,
  customerIdState,
  emailSubscriptionState,
  groupsState,
  habitatsRestoredInProjectsState,
  habitatsRestoredState,
  hasResetOnesignalState,
  notificationsState,
  plantedTreesHaldenState,
  plantedTreesInHaldenProjectsState,
  plantedTreesInProjectsState,
  plantedTreesState,
  profileState,
  showChallengeEndState,
  streakState,
  userCountryState,
  usesMetricSystemState,
} from './profile/profile';
export { useSetting } from './profile/setting';
export { completeOnboarding, useProfile } from './profile/use-profile';
export {
  addProfileListener,
  deleteProfileField,
  getGroupPublicProfile,
  getProfile,
  getPublicProfile,
  getUserProfile,
  groupPublicProfileQuery,
  mergeProfileData,
  mergePublicProfileData,
  publicProfileQuery,
  updateGroupPublicProfile,
  updateProfile,
  updatePublicProfile,
  uploadProfileImage,
} from './profile/user-records';
export { useWish } from './profile/wish';
export { useArticle } from './reading/use-article';
export { useInterruptedReading, useReading } from './reading/use-reading';
export { canRefetch, persistOptions, queryClient, UNTIL_KNOWN } from './server/query-client';
export { tellFailure, useTellMissing } from './server/tell-failure';
export {
  addAuthStateListener,
  getUser,
  getUserAuthToken,
  onlyFor,
  useAuth,
  userCreationTimeState,
  userIdState,
  userState,
} from './server/user';
export { type AppState, appState } from './shell/app-state';
export {
  firstRewardKey,
  useEndOfOnboarding,
  useLateWelcome,
  useWelcomeReward,
} from './shell/end-of-onboarding';
export {
  forgetInvitation,
  getSearchParams,
  initialLinkState,
  invitationIn,
  isInvitation,
  keepInvitation,
  unseenInvitationQuery,
} from './shell/opening-link';
export { type Opening, openOverTabsState, waitingOpeningsState } from './shell/over-tabs';
export { startRemoteConfig, useRemoteConfig } from './shell/remote-config';
export {
  handledInviteState,
  hasQueriedCustomerHasSitesState,
  inAppNotificationState,
  initialBottomTabRouteState,
  isFollowingLinkState,
  type MapFocus,
  mapFocusState,
  otaUpdateState,
  remoteConfigReadyState,
  signInProcessingState,
} from './shell/shell-state';
export { syncUpdate, useOTAUpdates } from './shell/updates';
export { requestMagicLink, signInWithMagicLink } from './sign-in/magic-link';
export { deleteAccount, listenToSessionEnd, signOut } from './sign-in/session';
export { getAuthProvidersByEmail, PASSWORD, signIn } from './sign-in/sign-in';
export {
  getAuthProviders,
  getCustomerMetadataForIDs,
  signInWithSSO,
  useAuthProviderMetadata,
  useCustomerMetadata,
} from './sign-in/single-sign-on';
export * from './legacy';
