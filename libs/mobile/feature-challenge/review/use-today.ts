import { listenToForeground } from '@sylva/platform';
import { startOfToday } from '@sylva/util';
import { useSyncExternalStore } from 'react';

/** When today began on this device. Updated when the user comes back to the app. */
export const useToday = () => useSyncExternalStore(listenToForeground, startOfToday);
