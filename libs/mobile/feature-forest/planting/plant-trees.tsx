import { ComingScreen } from '@sylva/ui-kit';

export const PlantTrees = () => <ComingScreen title="Plant" />;
