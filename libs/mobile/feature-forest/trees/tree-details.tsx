import { ComingScreen } from '@sylva/ui-kit';

export const TreeDetails = () => <ComingScreen title="Trees" />;
