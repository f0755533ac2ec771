import { ComingScreen } from '@sylva/ui-kit';

export const BuySeedlingsScreen = () => <ComingScreen title="Seedlings" />;
