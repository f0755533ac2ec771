import { ComingScreen } from '@sylva/ui-kit';

export const ProjectScreen = () => <ComingScreen title="Project" />;
