import { ComingScreen } from '@sylva/ui-kit';

export const ChallengeCurrentActionsScreen = () => <ComingScreen title="Actions" />;
