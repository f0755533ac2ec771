import { ComingModal } from '@sylva/ui-kit';

export const PlantedTreeModal = () => <ComingModal title="Planted trees" />;
