import { ComingModal } from '@sylva/ui-kit';

export const RemoveMembersConfirmation = () => <ComingModal title="Remove members" />;
