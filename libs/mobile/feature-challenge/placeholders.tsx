import { ComingModal, ComingScreen } from '@sylva/ui-kit';

export const ChallengeScreen = () => <ComingScreen title="Challenge" />;
export const ChallengeCurrentActionsScreen = () => <ComingScreen title="Actions" />;
export const ChallengeDeepDiveScreen = () => <ComingScreen title="Deep Dive" />;
export const ChallengeHistoryScreen = () => <ComingScreen title="History" />;
export const ChallengeActionsScreen = () => <ComingScreen title="What did you do today?" />;
export const ChallengeStreakOverlay = () => <ComingModal title="Your streak" />;
export const TipOfTheDayModal = () => <ComingModal title="Tip of the day" />;
export const ContentRewardModal = () => <ComingModal title="Reading reward" />;
export const ChallengeHistoryDetailsScreen = () => <ComingModal title="A past challenge" />;
export const ChallengeHistoryDetailsScreenNew = () => <ComingModal title="The challenge has ended" />;
export const TooltipModal = () => <ComingModal title="Explanation" />;
