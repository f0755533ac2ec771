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

/** A sheet of another day is another sheet. */
interface OfDay {
  day: string;
}

/** Where a navigator inside the route is to go. */
interface Inside {
  screen?: ScreenName;
  params?: Inside | OfDay;
  /** False keeps the navigator's first screen below it. */
  initial?: boolean;
}

/** What each route is opened with. Routes that are not listed take nothing. */
export interface RouteParameters {
  [ScreenName.signIn]: { error?: string } | undefined;
  [ScreenName.joinTeamOverview]: { teamId: string };
  [ScreenName.confirmChangeSite]: { siteID: string };
  /** Nothing for the user's pending invitation; the rest for one that a link brought. */
  [ScreenName.invitationModal]:
    { groupId: string; referrerId: string; groupInviteId: string; consumable: boolean } | undefined;
  /** Without an id it makes a new team. */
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
