// Runs a script of this folder, after seeing to what it needs: `node scripts/run.mjs start`.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const OLDEST_NODE = 20;
const root = fileURLToPath(new URL('..', import.meta.url));
const [script, ...rest] = process.argv.slice(2);

function stop(message) {
  console.error(message);
  process.exit(1);
}

const run = (command, args) =>
  spawnSync(command, args, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' }).status ?? 1;

if (parseInt(process.versions.node) < OLDEST_NODE)
  stop(`sylva needs Node ${OLDEST_NODE} or newer; this is Node ${process.versions.node}.`);

const changed = (file) => (existsSync(root + file) ? statSync(root + file).mtimeMs : 0);
if (changed('node_modules/.package-lock.json') < changed('package-lock.json')) {
  console.log('Installing what sylva needs ...');
  if (run('npm', ['ci', '--no-audit', '--no-fund'])) stop('The packages could not be installed; see above.');
}

process.exit(run(process.execPath, ['--import', 'tsx', `scripts/${script}.mts`, ...rest]));
