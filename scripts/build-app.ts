import { spawnSync } from 'node:child_process';
import { EXPO } from './expo';

export const BUILT_APP = 'dist/web';

/** Builds the app for the browser as users get it, but for the local cloud. */
export function buildApp() {
  const { status } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', BUILT_APP],
    { stdio: 'inherit', env: { ...process.env, ...EXPO } },
  );
  if (status) process.exit(status);
}
