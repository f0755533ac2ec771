import type { ProjectId } from '@sylva/types';
import type { ScreenName } from './screen-name';
import type { SignUpTabs } from './sign-up-tabs';

interface Reward {
  /** The company's name as the reward shows it. */
  company: string;
  /** Seedlings earned. */
  amount: number;
}

interface ReportedActions {
  numberOfActions?: number;
  /** Grams of CO2. */
  impact?: number;
}

interface OfGroup {
  groupId: string;
}

interface OfProject {
  project: ProjectId;
}

interface OfHabit {
  habit: string;
}

/** For another day the navigator opens a new sheet. */
interface OfDay {
  /** When the day began, in milliseconds. */
  day: number;
}

/** The screen to open in the navigator inside the route. */
interface Inside {
  screen?: ScreenName;
  params?: Inside | OfDay;
  /** `false` puts the navigator's first screen below the opened one. */
  initial?: boolean;
}

/** What each route is opened with. Routes that are not listed take nothing. */
export interface RouteParameters {
  [ScreenName.signIn]: { error?: string } | undefined;
  [ScreenName.joinTeamOverview]: { teamId: string };
  [ScreenName.confirmChangeSite]: { siteID: string };
  /** For an invitation from a link. Without parameters the modal shows the user's pending invitation. */
  [ScreenName.invitationModal]:
    { groupId: string; referrerId: string; groupInviteId: string; consumable: boolean } | undefined;
  /** Without an id the screen creates a team. */
  [ScreenName.editTeam]: { id?: string } | undefined;
  [ScreenName.inviteMembers]: OfGroup;
  [ScreenName.manageMembers]: OfGroup;
  [ScreenName.confirmDeleteTeam]: OfGroup;
  [ScreenName.confirmLeaveTeam]: OfGroup;
  [ScreenName.confirmRemoveMembers]: OfGroup & { members: string[] };
  [ScreenName.teamLeaderboard]: OfGroup & { isSiteLeaderboard?: boolean };
  [ScreenName.memberLeaderboard]: OfGroup & { headerTitle?: string };
  [ScreenName.notification]: {
    heading: string;
    subheading: string;
    text: string;
    buttonText: string;
    image: string;
    onDismiss: () => void;
    onCTA: () => void;
  };
  [ScreenName.articleModal]: { id: string };
  [ScreenName.challengeActions]: Reward & OfHabit;
  [ScreenName.tipOfTheDay]: Reward & OfHabit;
  [ScreenName.challengeStreak]: Partial<Reward> & ReportedActions;
  [ScreenName.dailyReward]: Partial<Reward> & ReportedActions & { isWelcomeReward?: boolean };
  [ScreenName.contentReward]: Partial<Reward>;
  [ScreenName.startTheChallenge]: OfDay;
  [ScreenName.dailyReview]: OfDay;
  [ScreenName.challengeHistoryDetails]: { challengeSource: string; challengeId: string };
  [ScreenName.challengeHistoryDetailsNew]: { challengeId: string; isChallengeEnd?: boolean };
  [ScreenName.tooltip]: { explanation: string };
  [ScreenName.project]: { id: ProjectId };
  [ScreenName.plantTrees]: OfProject;
  [ScreenName.notEnoughSeedlings]: OfProject;
  [ScreenName.myVirtualForest]: OfProject;
  [ScreenName.buySeedlings]: OfProject;
  [ScreenName.plantedTrees]: OfProject & { amount: number };
  [ScreenName.purchaseSuccess]: { seedlings: number; redeemed?: boolean };
  [ScreenName.treeDetails]: { seedlingId: string };
  [ScreenName.resetPassword]: { email: string };
  [ScreenName.signUpIn]: { initialTab?: SignUpTabs } | undefined;
  [ScreenName.splash]: { testOnly_otaProgress?: boolean } | undefined;
  [ScreenName.mainBottomTabs]: Inside | undefined;
  [ScreenName.communityTopTabs]: Inside | undefined;
  [ScreenName.challengeBottomSheet]: Inside | undefined;
  [ScreenName.forestTopTabs]: Inside | undefined;
}

/** The parameters of every route, as the navigation library wants them. */
export type Routes = {
  [Name in ScreenName]: Name extends keyof RouteParameters ? RouteParameters[Name] : undefined;
};
