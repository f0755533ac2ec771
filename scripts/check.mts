/*
 * Runs the npm scripts in STEPS one after another and ends with the exit code of the first that
 * fails, so a later step runs only once the earlier ones have passed.
 */
import { spawnSync } from 'node:child_process';
import { browserPath } from './browser';

/** Everything that proves that sylva works, the quickest first. */
const STEPS = ['types', 'lint', 'test:unit', 'test:journeys'];

if (!browserPath()) {
  console.error(
    'The journeys need Chromium or Chrome. Install it, or name it in the environment: CHROMIUM=/path/to/it',
  );
  process.exit(1);
}

for (const step of STEPS) {
  console.log(`\n- ${step}`);
  const { status } = spawnSync('npm', ['run', '--silent', step], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // The status is null when a signal ended the step or npm could not start; that counts as failure
  // 1.
  if (status !== 0) process.exit(status ?? 1);
}
