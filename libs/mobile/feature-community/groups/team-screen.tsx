import { ComingScreen } from '@sylva/ui-kit';

export const TeamScreen = () => <ComingScreen title="Team" />;
