export { ChallengeBottomSheetNavigator } from './challenge-bottom-sheet-navigator';
export {
  ChallengeActionsScreen,
  ChallengeHistoryDetailsScreen,
  ChallengeHistoryDetailsScreenNew,
  ChallengeStreakOverlay,
  ContentRewardModal,
  DailyRewardModal,
  TipOfTheDayModal,
  TooltipModal,
} from './placeholders';
