import { activate, fetchConfig, getRemoteConfig } from '@react-native-firebase/remote-config';
import { withinTime } from './within-time';

const TIME_LIMIT = 3000;

export interface RemoteConfig {
  /** The values until the service has sent others. */
  defaults: Record<string, boolean | number | string>;
  /** Milliseconds for which a fetched configuration is new enough. */
  minimumInterval: number;
}

/** Fetches the configuration, or fails, within three seconds. The app uses it only after `putInForce`. */
export async function fetchLatest({ defaults, minimumInterval }: RemoteConfig): Promise<void> {
  const config = getRemoteConfig();
  config.defaultConfig = defaults;
  config.settings = { fetchTimeoutMillis: TIME_LIMIT, minimumFetchIntervalMillis: minimumInterval };
  await withinTime(TIME_LIMIT, fetchConfig(config));
}

/** Makes the app use the configuration that was fetched last. */
export const putInForce = async () => void (await activate(getRemoteConfig()));
