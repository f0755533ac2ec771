import { Env } from '@sylva/types';
import Constants from 'expo-constants';
import type { Settings } from './schema';
import { servedFrom } from './served-from';

const hostOf = (url: string) => new URL(url).host;

function current(): Settings {
  const built: Settings = Constants.expoConfig?.extra?.settings;
  const served = built.ENV === Env.dev ? servedFrom() : undefined;
  if (!served) return built;
  const moved: Record<string, string> = {
    [hostOf(built.APP_ENGINE_URL)]: hostOf(served.cloud),
    [hostOf(built.WEB_APP_URL)]: hostOf(served.app),
  };
  return JSON.parse(JSON.stringify(built).replace(/[\w.-]+:\d+/g, (host) => moved[host] ?? host));
}

/** Checked when the build began. In a browser the page may name other ports of the local cloud, see `servedFrom`. */
export const settings = current();
