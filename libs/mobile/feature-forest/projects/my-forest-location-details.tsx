/*
 * Shows nothing but a `ComingScreen` with a fixed title.
 */
import { ComingScreen } from '@sylva/ui-kit';

export const MyForestLocationDetails = () => <ComingScreen title="Your forest" />;
