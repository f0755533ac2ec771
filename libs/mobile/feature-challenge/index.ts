export { ChallengeBottomSheetNavigator } from './challenge-bottom-sheet-navigator';
export { DailyRewardModal } from './daily-reward-modal';
export {
  ChallengeActionsScreen,
  ChallengeHistoryDetailsScreen,
  ChallengeHistoryDetailsScreenNew,
  ChallengeStreakOverlay,
  ContentRewardModal,
  TipOfTheDayModal,
  TooltipModal,
} from './placeholders';
export { ReflectionSurface } from './reflection-surface';
export { useDailyReview } from './use-daily-review';
