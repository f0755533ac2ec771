// Runs a script of this folder, after seeing to what it needs: `node scripts/run.mjs start`.
// Plain enough for old versions of Node to read it and say that they are old.
import { spawnSync } from 'child_process';
import { existsSync, statSync } from 'fs';
import { fileURLToPath } from 'url';

const OLDEST_NODE = 20;
const root = fileURLToPath(new URL('..', import.meta.url));
const [script, ...rest] = process.argv.slice(2);

function stop(message) {
  console.error(message);
  process.exit(1);
}

function run(command, args) {
  const { status } = spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    shell: command === 'npm' && process.platform === 'win32',
  });
  return status === null ? 1 : status;
}

if (parseInt(process.versions.node) < OLDEST_NODE)
  stop(`sylva needs Node ${OLDEST_NODE} or newer; this is Node ${process.versions.node}.`);

const changed = (file) => (existsSync(root + file) ? statSync(root + file).mtimeMs : 0);
if (changed('node_modules/.package-lock.json') < changed('package-lock.json')) {
  console.log('Installing what sylva needs ...');
  if (run('npm', ['ci', '--no-audit', '--no-fund'])) stop('The packages could not be installed; see above.');
}

process.exit(run(process.execPath, ['--import', 'tsx', `scripts/${script}.mts`, ...rest]));
