import { ComingScreen } from '@sylva/ui-kit';

export const SiteScreen = () => <ComingScreen title="Site" />;
