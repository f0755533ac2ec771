import { spawn } from 'node:child_process';

const OPENERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'open',
  win32: 'explorer',
  linux: 'xdg-open',
};

/** Opens the address in the browser if somebody has started the script in a terminal. */
export function openInBrowser(url: string) {
  const opener = OPENERS[process.platform];
  if (!opener || process.env.CI || !process.stdout.isTTY) return;
  spawn(opener, [url], { stdio: 'ignore', detached: true })
    .once('error', () => {})
    .unref();
}
