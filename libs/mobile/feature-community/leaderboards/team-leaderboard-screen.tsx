import { ComingScreen } from '@sylva/ui-kit';

export const TeamLeaderboardScreen = () => <ComingScreen title="Team Leaderboard" />;
