import { ComingScreen } from '@sylva/ui-kit';

export const SettingsScreen = () => <ComingScreen title="Settings" />;
