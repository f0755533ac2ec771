import { ComingScreen } from '@sylva/ui-kit';

export const InviteMembersScreen = () => <ComingScreen title="Invite Members" />;
