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
export { type AppState, appState } from './app-state';
export {
  bestParticipantsQuery,
  bestTeamsQuery,
  challengeGroupsQuery,
  type ChallengeParticipant,
  type ChallengeTeam,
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
} from './challenges';
export { useChallenge } from './challenge-content';
export {
  articleQuery,
  articlesQuery,
  challengeQuery,
  fetchArticleByID,
  getArticles,
  getChallengeContent,
  getProjectProvider,
  projectProviderQuery,
} from './content';
export { articleItem, type ContentItem, deepDiveItems } from './content-item';
export type * from './content-types';
export { displayNameState } from './display-name';
export { useEndOfOnboarding, useWelcomeReward } from './end-of-onboarding';
export { getTravel, updateFootprintBaseline, useUpdateFootprint } from './footprint';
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
  getTopMembers,
  groupQuery,
  isMainGroupMissing,
  mainGroupQuery,
  memberPagesQuery,
  mySiteQuery,
  myTeamQuery,
  ON_TOP,
  rankedTeamsQuery,
  siteTeamsQuery,
  teamChallengeOf,
  topMembersQuery,
} from './groups';
export {
  consumeInvite,
  consumeInviteMutation,
  denyInvitation,
  fetchInvitation,
  getGroupInviteByID,
  getInviteLink,
  groupInviteQuery,
  type GroupInvite,
  invitationQuery,
  inviteEmails,
  inviteLinkQuery,
  type PendingInvitation,
} from './invitations';
export { ownNameState, useListedName, useMemberNames } from './member-name';
export { localeState, useLanguage } from './locale';
export { localize } from './localize';
export { requestMagicLink, signInWithMagicLink } from './magic-link';
export { addInAppNotificationListener, type Notice, pickLanguage, readNotification } from './notices';
export { getSearchParams, initialLinkState, invitationIn, isInvitation } from './opening-link';
export { type Opening, openOverTabsState, waitingOpeningsState } from './over-tabs';
export {
  checkNotificationsPermission,
  checkPermission,
  type PermissionKind,
  type PermissionStatus,
  requestBlockedPermission,
  requestPermission,
  requestRequestablePermission,
} from './permissions';
export { useGroupChanges, useMyCompany, useMySite, useMyTeam } from './own-groups';
export { openPicker } from './picture-picker';
export {
  availableSeedlingsState,
  bioState,
  completedOnboardingState,
  customerIdState,
  customerState,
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
} from './profile';
export {
  canPlantWith,
  costOf,
  smallestCostOf,
  useOwnTrees,
  useProjectProvider,
  useProviderId,
} from './project-provider';
export { changeProfilePicture } from './public-profile';
export { usePushUser } from './push-user';
export { persistOptions, queryClient, UNTIL_KNOWN } from './query-client';
export {
  DEFAULT_NOTIFICATION_TIME,
  fetchDailyReviewTime,
  reviewNotificationTimeState,
  useNotificationsPermission,
} from './reminder';
export { startRemoteConfig, useRemoteConfig } from './remote-config';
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
  today,
  todaysReviewsQuery,
} from './reviews';
export { fetchContentReward, fetchWelcomeReward } from './rewards';
export {
  fetchSeedling,
  fetchSeedlingByContentReward,
  fetchTotalSeedlingsPlanted,
  getTreesPlanted,
  hasViewedContent,
  hasViewedContentQuery,
  isWrongCode,
  type Planted,
  plantedTreesQuery,
  plantSeedlings,
  plantSeedlingsMutation,
  redeemCode,
  rewardedContentQuery,
  type Seedling,
  seedlingQuery,
  totalPlantedQuery,
  usePlantings,
} from './seedlings';
export { deleteAccount, listenToSessionEnd, signOut } from './session';
export { useSetting } from './setting';
export {
  handledInviteState,
  hasQueriedCustomerHasSitesState,
  type InAppNotification,
  inAppNotificationState,
  initialBottomTabRouteState,
  isFollowingLinkState,
  type MapFocus,
  mapFocusState,
  otaUpdateState,
  remoteConfigReadyState,
  signInProcessingState,
} from './shell-state';
export { type Countries, fetchPayment, getProducts, type Product, productsQuery, type Regions } from './shop';
export { getAuthProvidersByEmail, PASSWORD, signIn } from './sign-in';
export {
  type AuthProvider,
  authProvidersQuery,
  customersQuery,
  getAuthProviders,
  getCustomerMetadataForIDs,
  signInWithSSO,
  useAuthProviderMetadata,
  useCustomerMetadata,
} from './single-sign-on';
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
} from './teams';
export { tellFailure, useMissing } from './tell-failure';
export { ThemeContext, themeOf, ThemeProvider, useTheme } from './theme';
export * from './unread';
export { forgetTexts, keepText, recallText } from './unsaved-texts';
export { syncUpdate, useOTAUpdates } from './updates';
export { type ArticleResult, useArticle } from './use-article';
export { completeOnboarding, useProfile } from './use-profile';
export { useInterruptedReading, useReading } from './use-reading';
export {
  addAuthStateListener,
  getUser,
  getUserAuthToken,
  onlyFor,
  useAuth,
  userCreationTimeState,
  userIdState,
  userState,
} from './user';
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
  updateProfileLater,
  updatePublicProfile,
  uploadProfileImage,
} from './users';
export { useWish } from './wish';
