import { ComingScreen } from '@sylva/ui-kit';

export const EditTeamScreen = () => <ComingScreen title="Your team" />;
