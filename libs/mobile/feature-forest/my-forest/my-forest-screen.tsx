import { ComingScreen } from '@sylva/ui-kit';

export const MyForestScreen = () => <ComingScreen title="My Forest" />;
