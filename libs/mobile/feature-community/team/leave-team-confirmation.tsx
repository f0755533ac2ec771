import { ComingModal } from '@sylva/ui-kit';

export const LeaveTeamConfirmation = () => <ComingModal title="Leave your team" />;
