export { ChallengeActionsScreen } from './review/challenge-actions-screen';
export { ChallengeBottomSheetNavigator } from './challenge-bottom-sheet-navigator';
export { ChallengeScreen } from './current/challenge-screen';
export { ChallengeStreakOverlay } from './streak/challenge-streak-overlay';
export { ContentRewardModal } from './reward/content-reward-modal';
export { DailyRewardModal } from './reward/daily-reward-modal';
export {
  ChallengeCurrentActionsScreen,
  ChallengeDeepDiveScreen,
  ChallengeHistoryDetailsScreen,
  ChallengeHistoryDetailsScreenNew,
  ChallengeHistoryScreen,
} from './placeholders';
export { ReflectionSurface } from './review/reflection-surface';
export { ReviewHeader } from './review/review-header';
export { TipOfTheDayModal } from './review/tip-of-the-day-modal';
export { TooltipModal } from './tooltip-modal';
export { useDailyReview } from './review/use-daily-review';
export { ContentRewardTag } from '@sylva/ui-kit';
