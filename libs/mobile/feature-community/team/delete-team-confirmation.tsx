import { ComingModal } from '@sylva/ui-kit';

export const DeleteTeamConfirmation = () => <ComingModal title="Delete your team" />;
