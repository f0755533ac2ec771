import { ComingScreen } from '@sylva/ui-kit';

export const SiteLeaderboardScreen = () => <ComingScreen title="Site Leaderboard" />;
