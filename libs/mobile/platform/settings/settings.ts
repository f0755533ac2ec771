import { Env } from '@sylva/types';
import Constants from 'expo-constants';
import { LOCAL_APP_URL, LOCAL_CLOUD_URL } from './local';
import type { Settings } from './schema';
import { servedFrom } from './served-from';

function current(): Settings {
  const built: Settings = Constants.expoConfig?.extra?.settings;
  const served = built.ENV === Env.dev ? servedFrom() : undefined;
  if (!served) return built;
  const host = (url: string) => url.replace('http://', '');
  return JSON.parse(
    JSON.stringify(built)
      .replaceAll(host(LOCAL_CLOUD_URL), host(served.cloud))
      .replaceAll(host(LOCAL_APP_URL), host(served.app)),
  );
}

/** Checked when the build began; nothing changes them afterwards. */
export const settings = current();
