export { ChallengeActionsScreen } from './challenge-actions-screen';
export { ChallengeBottomSheetNavigator } from './challenge-bottom-sheet-navigator';
export { ChallengeScreen } from './challenge-screen';
export { ChallengeStreakOverlay } from './challenge-streak-overlay';
export { ContentRewardModal } from './content-reward-modal';
export { DailyRewardModal } from './daily-reward-modal';
export {
  ChallengeCurrentActionsScreen,
  ChallengeDeepDiveScreen,
  ChallengeHistoryDetailsScreen,
  ChallengeHistoryDetailsScreenNew,
  ChallengeHistoryScreen,
} from './placeholders';
export { ReflectionSurface } from './reflection-surface';
export { ReviewHeader } from './review-header';
export { TipOfTheDayModal } from './tip-of-the-day-modal';
export { TooltipModal } from './tooltip-modal';
export { useDailyReview } from './use-daily-review';
export { ContentRewardTag } from '@sylva/ui-kit';
