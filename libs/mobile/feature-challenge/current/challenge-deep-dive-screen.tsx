import { ComingScreen } from '@sylva/ui-kit';

export const ChallengeDeepDiveScreen = () => <ComingScreen title="Deep Dive" />;
