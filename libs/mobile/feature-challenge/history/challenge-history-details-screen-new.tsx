import { ComingModal } from '@sylva/ui-kit';

export const ChallengeHistoryDetailsScreenNew = () => <ComingModal title="The challenge has ended" />;
