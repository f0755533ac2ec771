import { ComingScreen } from '@sylva/ui-kit';

export const CompanyScreen = () => <ComingScreen title="Company" />;
