import { ComingScreen } from '@sylva/ui-kit';

export const ChallengeHistoryScreen = () => <ComingScreen title="History" />;
