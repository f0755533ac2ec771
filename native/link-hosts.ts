import type { Settings } from '../libs/mobile/platform/settings/schema';

type Hosts = Pick<Settings, 'WEB_APP_URL' | 'DYNAMIC_LINKS_URL_PREFIX' | 'FIREBASE_AUTH_DOMAIN'>;

/** Links to these hosts open the app where it is installed: those of the web app, of short links and of mails. */
export function linkHosts({ WEB_APP_URL, DYNAMIC_LINKS_URL_PREFIX, FIREBASE_AUTH_DOMAIN }: Hosts): string[] {
  const urls = [WEB_APP_URL, `https://${DYNAMIC_LINKS_URL_PREFIX}`, `https://${FIREBASE_AUTH_DOMAIN}`];
  return [...new Set(urls.map((url) => new URL(url).hostname))];
}
