/*
 * Defines the screens beyond signing in, along with the toasts, and so pulls in the features they
 * come from. `RootStackNavigator` calls `screensFor` on each render and places the result among
 * its own screens. Groups share their look through `TOP_BAR` and `MODAL`, and the app's state,
 * used as `navigationKey`, ties open screens to the state in which they were opened. Translations,
 * colors and company come in as arguments.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { AppState, useTheme } from '@sylva/data-access';
import {
  ChallengeActionsScreen,
  ChallengeHistoryDetailsScreen,
  ChallengeHistoryDetailsScreenNew,
  ChallengeStreakOverlay,
  ContentRewardModal,
  DailyRewardModal,
  TipOfTheDayModal,
  TooltipModal,
} from '@sylva/feature-challenge';
import {
  AddLeadersSuccess,
  DeleteTeamConfirmation,
  EditTeamScreen,
  InAppNotificationModal,
  InviteMembersScreen,
  LeaveTeamConfirmation,
  MemberLeaderboardScreen,
  MembersManagementScreen,
  NotificationModal,
  RemoveMembersConfirmation,
  SiteLeaderboardScreen,
  TeamLeaderboardScreen,
} from '@sylva/feature-community';
import {
  CoachMark,
  NotEnoughSeedlings,
  NoTreeDataToast,
  PlantedTreeModal,
  PurchaseSuccessModal,
} from '@sylva/feature-forest';
import { ArticleModalScreen } from '@sylva/feature-home';
import {
  AllCustomerTeamsScreen,
  AllSiteTeamsScreen,
  ChallengeIntroScreen,
  ChangeSiteConfirmation,
  ConfirmSiteScreen,
  CreateTeamScreen,
  InvitationModal,
  JoinTeamOverviewScreen,
  JoinTeamScreen,
  PermissionsScreen,
  RedeemVoucherSuccessModal,
  TeamSuccessModal,
  ValuePropositionScreen,
  WelcomeScreen,
} from '@sylva/feature-onboarding';
import {
  DeleteAccountConfirmation,
  FAQsProfileScreen,
  LogoutConfirmation,
  SettingsScreen,
} from '@sylva/feature-profile';
import { ScreenName } from '@sylva/navigation';
import { ENV } from '@sylva/platform';
import { Env } from '@sylva/types';
import { BackButton, color, NavigationTopBar } from '@sylva/ui-kit';
import type { TFunction } from 'i18next';
import { screensForDevelopers } from './for-developers';
import { MainBottomTabNavigator } from './main-bottom-tab-navigator';
import { Stack } from './stack';

/**
 * Shared by two groups. The larger one adds a back button of its own; the one near the end adds
 * just an empty title.
 */
const TOP_BAR: NativeStackNavigationOptions = {
  headerShown: true,
  // Passes on everything the navigator gives a header, including the screen's merged options. That
  // is how a `title` or `headerTitle` set on a screen further down can reach the bar.
  header: (props) => <NavigationTopBar {...props} />,
};

/**
 * `isModal` looks for exactly this `presentation`. Through it `KeyboardScope` closes a phone's
 * keyboard, and in a browser moves the focus into the modal and lets Escape close it. With another
 * value the screens would lose all of that, and what lies below would no longer show through the
 * overlay color.
 */
const MODAL: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  statusBarHidden: false,
  contentStyle: { backgroundColor: color.screenBackground_overlay },
};

/**
 * Goes to `ToastHost` as its `types` once the screens are loaded. The keys are names in their own
 * right: the last entry takes its key from the component, so renaming that component changes the
 * key as well, while the other two keep theirs.
 */
export const TOASTS = { addLeadersSuccess: AddLeadersSuccess, coachMark: CoachMark, NoTreeDataToast };

/**
 * What the caller has to look up first. `screensFor` is called as a plain function, and only when
 * the screens are loaded, so it must not use hooks itself. It cannot become a component either,
 * since a navigator accepts only screens, groups and fragments as children.
 */
interface Situation {
  state: AppState;
  /**
   * Undefined until the group is known. Until then the screen for confirming a site is left out,
   * just as for a company without sites.
   */
  company: { name?: string; hasSites: boolean } | undefined;
  colors: ReturnType<typeof useTheme>['colors'];
  /**
   * Bound to two namespaces, of which the first is the default:
   * 'onboarding.join-team-overview.title' is looked up in 'app', while keys of the other need the
   * prefix 'community:'.
   */
  t: TFunction<['app', 'community']>;
}

/**
 * All screens except those for signing in. The app's state decides which of the first ones exist. When it changes, all
 * other open screens close.
 */
export function screensFor({ state, company, colors, t }: Situation) {
  // One color for both the header and the content of the challenge actions, so that no edge shows
  // between them.
  const light = { backgroundColor: colors.screen.screenBackground_light };
  // Shared by the two lists of teams. Before the company is known, or if it has no name, an empty
  // text fills the gap in the title.
  const teamsTitle = t('onboarding.all-site-teams.title', { company: company?.name ?? '' });
  // The order matters, because a stack without an initial route starts with its first screen: the
  // tabs when ready, and in onboarding the site's confirmation, or the welcome if there are no
  // sites. These first screens need no `navigationKey`, as they come and go with the state. The
  // others exist in every state, so a changed key is what closes them: settings opened under
  // 'ready' do not survive the change to 'sign-in'. A new screen outside the groups needs the key
  // too.
  return (
    <>
      {state === 'ready' && (
        <Stack.Screen name={ScreenName.mainBottomTabs} component={MainBottomTabNavigator} />
      )}
      {state === 'onboarding' && (
        <>
          {company?.hasSites && <Stack.Screen name={ScreenName.confirmSite} component={ConfirmSiteScreen} />}
          <Stack.Screen name={ScreenName.welcome} component={WelcomeScreen} />
          <Stack.Screen name={ScreenName.valueProposition} component={ValuePropositionScreen} />
          <Stack.Screen name={ScreenName.permissions} component={PermissionsScreen} />
        </>
      )}

      <Stack.Group
        navigationKey={state}
        screenOptions={({ navigation }) => ({
          ...TOP_BAR,
          // The options are a function because each screen needs its own `navigation` here. What a
          // screen sets in its own `options` is merged over these and wins.
          headerLeft: () => <BackButton onPress={navigation.goBack} />,
        })}
      >
        {/* The next two titles are English in every language. All others come from `t`. */}
        <Stack.Screen name={ScreenName.settings} component={SettingsScreen} options={{ title: 'Settings' }} />
        <Stack.Screen
          name={ScreenName.faqsProfile}
          component={FAQsProfileScreen}
          options={{ title: 'FAQ' }}
        />
        <Stack.Screen
          name={ScreenName.teamLeaderboard}
          component={TeamLeaderboardScreen}
          options={{ title: t('community:team-leaderboard.title') }}
        />
        <Stack.Screen
          name={ScreenName.siteLeaderboard}
          component={SiteLeaderboardScreen}
          options={{ title: t('community:site-leaderboard.title') }}
        />
        <Stack.Screen
          name={ScreenName.memberLeaderboard}
          component={MemberLeaderboardScreen}
          options={({ route: { params } }) => ({
            title: params.headerTitle ?? t('community:member-leaderboard.title'),
          })}
        />
        <Stack.Screen
          name={ScreenName.manageMembers}
          component={MembersManagementScreen}
          options={{ title: t('community:member-management.title') }}
        />
        <Stack.Screen
          name={ScreenName.inviteMembers}
          component={InviteMembersScreen}
          options={{ title: t('community:invite-members.title') }}
        />
        <Stack.Screen
          name={ScreenName.editTeam}
          component={EditTeamScreen}
          options={({ route: { params } }) => ({
            title: t(params?.id ? 'community:edit-team.title-edit' : 'community:edit-team.title-create'),
          })}
        />
        <Stack.Screen
          name={ScreenName.challengeActions}
          component={ChallengeActionsScreen}
          options={{
            title: '',
            headerBackVisible: false,
            gestureEnabled: false,
            headerShadowVisible: false,
            headerStyle: light,
            contentStyle: light,
          }}
        />
        <Stack.Screen
          name={ScreenName.joinTeamOverview}
          component={JoinTeamOverviewScreen}
          options={{ headerTitle: t('onboarding.join-team-overview.title') }}
        />
        <Stack.Screen
          name={ScreenName.allSiteTeams}
          component={AllSiteTeamsScreen}
          options={{ headerTitle: teamsTitle }}
        />
        <Stack.Screen
          name={ScreenName.allCustomerTeams}
          component={AllCustomerTeamsScreen}
          options={{ headerTitle: teamsTitle }}
        />
      </Stack.Group>

      <Stack.Group navigationKey={state} screenOptions={MODAL}>
        <Stack.Screen name={ScreenName.articleModal} component={ArticleModalScreen} />
        <Stack.Screen name={ScreenName.confirmChangeSite} component={ChangeSiteConfirmation} />
        <Stack.Screen name={ScreenName.notification} component={NotificationModal} />
        <Stack.Screen name={ScreenName.inAppNotification} component={InAppNotificationModal} />
        <Stack.Screen name={ScreenName.plantedTrees} component={PlantedTreeModal} />
        <Stack.Screen name={ScreenName.purchaseSuccess} component={PurchaseSuccessModal} />
        <Stack.Screen name={ScreenName.redeemSuccess} component={RedeemVoucherSuccessModal} />
        <Stack.Screen name={ScreenName.notEnoughSeedlings} component={NotEnoughSeedlings} />
        <Stack.Screen name={ScreenName.confirmDeleteTeam} component={DeleteTeamConfirmation} />
        <Stack.Screen name={ScreenName.confirmLeaveTeam} component={LeaveTeamConfirmation} />
        <Stack.Screen name={ScreenName.confirmRemoveMembers} component={RemoveMembersConfirmation} />
        <Stack.Screen name={ScreenName.deleteAccount} component={DeleteAccountConfirmation} />
        <Stack.Screen name={ScreenName.logoutConfirmation} component={LogoutConfirmation} />
        <Stack.Screen name={ScreenName.challengeStreak} component={ChallengeStreakOverlay} />
        <Stack.Screen name={ScreenName.invitationModal} component={InvitationModal} />
        <Stack.Screen name={ScreenName.tipOfTheDay} component={TipOfTheDayModal} />
        <Stack.Screen name={ScreenName.dailyReward} component={DailyRewardModal} />
        <Stack.Screen name={ScreenName.contentReward} component={ContentRewardModal} />
        <Stack.Screen name={ScreenName.teamSuccessModal} component={TeamSuccessModal} />
        <Stack.Screen name={ScreenName.challengeHistoryDetails} component={ChallengeHistoryDetailsScreen} />
        <Stack.Screen
          name={ScreenName.challengeHistoryDetailsNew}
          component={ChallengeHistoryDetailsScreenNew}
        />
        <Stack.Screen name={ScreenName.tooltip} component={TooltipModal} />
      </Stack.Group>

      <Stack.Group navigationKey={state} screenOptions={{ ...TOP_BAR, title: '' }}>
        <Stack.Screen name={ScreenName.createTeam} component={CreateTeamScreen} />
        <Stack.Screen name={ScreenName.challengeIntro} component={ChallengeIntroScreen} />
      </Stack.Group>

      <Stack.Screen navigationKey={state} name={ScreenName.joinTeam} component={JoinTeamScreen} />
      {ENV !== Env.production && screensForDevelopers(state)}
    </>
  );
}
