import { ComingModal } from '@sylva/ui-kit';

export const DeleteAccountConfirmation = () => <ComingModal title="Delete your account" />;
