import { ComingScreen } from '@sylva/ui-kit';

export const FAQsProfileScreen = () => <ComingScreen title="FAQ" />;
