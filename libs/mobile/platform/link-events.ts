import { type NativeModuleType, requireNativeModule } from 'expo';

type Events = { onURLReceived: (event: { url: string }) => void };

/**
 * Tells each link that comes while the scripts run. React Native's own event leaves out those that open a new window, as
 * on Android after "Back".
 */
export const onLink = (listener: (link: string) => void) =>
  requireNativeModule<NativeModuleType<Events>>('ExpoLinking').addListener('onURLReceived', ({ url }) =>
    listener(url),
  );
