import { spawnSync } from 'node:child_process';
import { EXPO } from './expo';

export const BUILT_APP = 'dist/web';

/** Builds the app as users get it, except that it uses the local cloud. */
export function exportApp(folder: string, ...options: string[]) {
  const { status } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--output-dir', folder, ...options],
    { stdio: 'inherit', env: { ...process.env, ...EXPO } },
  );
  if (status) process.exit(status);
}

export const buildApp = () => exportApp(BUILT_APP, '--platform', 'web');
