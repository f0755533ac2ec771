import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// The system takes it away with the first thing drawn unless it is told early not to.
void preventAutoHideAsync();
setOptions({ fade: true, duration: 250 });

export const hideBootSplash = hide;
