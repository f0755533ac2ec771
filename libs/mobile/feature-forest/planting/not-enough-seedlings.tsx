import { ComingModal } from '@sylva/ui-kit';

export const NotEnoughSeedlings = () => <ComingModal title="Not enough seedlings" />;
