import { ComingScreen } from '@sylva/ui-kit';

export const HomeScreen = () => <ComingScreen title="Home" />;
