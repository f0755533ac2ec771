import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// Without this early call the system hides the splash as soon as the app draws something.
void preventAutoHideAsync();
setOptions({ fade: true, duration: 250 });

export const hideBootSplash = hide;
