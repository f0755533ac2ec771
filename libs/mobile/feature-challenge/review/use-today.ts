import { today } from '@sylva/data-access';
import { listenToForeground } from '@sylva/platform';
import { useSyncExternalStore } from 'react';

/** The day that it is here. A new one begins when the user comes back to the app. */
export const useToday = () => useSyncExternalStore(listenToForeground, today);
