// Checks the version of Node, installs missing packages and runs a script of this folder: `node scripts/run.mjs start`.
// Old versions of Node must be able to run this file too, or it could not say that they are too old.
import { spawnSync } from 'child_process';
import { existsSync, statSync } from 'fs';
import { fileURLToPath } from 'url';

const OLDEST_NODE = '20.19.4';
const root = fileURLToPath(new URL('..', import.meta.url));

function stop(message) {
  console.error(message);
  process.exit(1);
}

if (process.versions.node.localeCompare(OLDEST_NODE, undefined, { numeric: true }) < 0)
  stop(`sylva needs Node ${OLDEST_NODE} or newer; this is Node ${process.versions.node}.`);

const changed = (file) => (existsSync(root + file) ? statSync(root + file).mtimeMs : 0);
if (changed('node_modules/.package-lock.json') < changed('package-lock.json')) {
  console.log('Installing what sylva needs ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) stop('The packages could not be installed; see above.');
}

process.chdir(root);
import('tsx').then(() => import(`./${process.argv[2]}.mts`));
