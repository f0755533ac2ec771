import { spawn } from 'node:child_process';

const OPENERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'open',
  win32: 'explorer',
  linux: 'xdg-open',
};

/** Opens the address where there is a screen; everybody else reads it in the terminal. */
export function openInBrowser(url: string) {
  const opener = OPENERS[process.platform];
  if (!opener || process.env.CI || !process.stdout.isTTY) return;
  spawn(opener, [url], { stdio: 'ignore', detached: true })
    .once('error', () => {})
    .unref();
}
