import { ComingScreen } from '@sylva/ui-kit';

/** So much of the map lies below the sheet that is open. */
export const BOTTON_SHEET_MIDDLE_SNAPPOINT = 328;

export const MapScreen = () => <ComingScreen title="Forest" />;
