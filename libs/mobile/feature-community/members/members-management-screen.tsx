import { ComingScreen } from '@sylva/ui-kit';

export const MembersManagementScreen = () => <ComingScreen title="Manage Members" />;
