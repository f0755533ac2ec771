import { ComingScreen } from '@sylva/ui-kit';

export const MemberLeaderboardScreen = () => <ComingScreen title="Member Leaderboard" />;
