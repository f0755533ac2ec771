import { ComingModal } from '@sylva/ui-kit';

export const ChallengeHistoryDetailsScreen = () => <ComingModal title="A past challenge" />;
