import { ComingModal } from '@sylva/ui-kit';

export const PurchaseSuccessModal = () => <ComingModal title="Your new seedlings" />;
