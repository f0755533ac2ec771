import { ComingScreen } from '@sylva/ui-kit';

export const JoinTeamList = () => <ComingScreen title="Join a team" />;
