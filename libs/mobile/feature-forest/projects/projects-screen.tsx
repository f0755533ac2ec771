import { ComingScreen } from '@sylva/ui-kit';

export const ProjectsScreen = () => <ComingScreen title="Projects" />;
