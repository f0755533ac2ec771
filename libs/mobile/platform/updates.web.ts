import { MINUTE } from '@sylva/util';
import { fastStore } from './fast-store';
import { installLater } from './install-later';
import type { Release } from './updates';

export const SERVICE = 'Page reload';

export { isInstallWaiting } from './install-later';

/** Under this key `install` stores the scripts for which it reloads the page. */
const KEY = 'installed-scripts';

const scriptsOf = (page: Document) =>
  Array.from(page.querySelectorAll('script[src]'), (script) => script.getAttribute('src') ?? '');

let served: string[] = [];

/** Whether the page was loaded within the last minute, and from its server, not from the browser's cache. */
function isJustServed(): boolean {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit !== undefined && visit.transferSize > 0 && performance.now() < MINUTE;
}

/** Compares the scripts of the page as it is served now with those that run. */
export async function check(): Promise<Release> {
  if (isJustServed()) return 'none';
  const response = await fetch('/', { cache: 'no-store' });
  if (!response.ok) throw new Error(`The app's page answers ${response.status}`);
  served = scriptsOf(new DOMParser().parseFromString(await response.text(), 'text/html'));

  const running = scriptsOf(document);
  if (served.every((script) => running.includes(script))) return 'none';
  // The page was reloaded for these scripts, but the browser's cache gave it the old ones. It would do so again.
  return fastStore.getString(KEY) === served.join() ? 'failed-before' : 'optional';
}

/** Nothing to do: `install` reloads the page, which also downloads the scripts. */
export const download = async (_onProgress: (share: number) => void) => {};

export async function install() {
  fastStore.set(KEY, served.join());
  window.location.reload();
}

export const installAfterAbsence = installLater(install);
