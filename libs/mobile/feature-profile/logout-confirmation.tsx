import { ComingModal } from '@sylva/ui-kit';

export const LogoutConfirmation = () => <ComingModal title="Log out" />;
