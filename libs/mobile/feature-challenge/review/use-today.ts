import { today } from '@sylva/data-access';
import { listenToForeground } from '@sylva/platform';
import { useSyncExternalStore } from 'react';

/** Today's date on this device. Updated when the user comes back to the app. */
export const useToday = () => useSyncExternalStore(listenToForeground, today);
