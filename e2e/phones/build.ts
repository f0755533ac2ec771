import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { build } from 'esbuild';
import { EXPO } from '../../scripts/expo';
import { SYSTEMS, type System, writeSpecs } from './specs';

const FOLDER = 'dist/phones';

/** What a phone of these journeys is made of. */
export const PARTS = {
  folder: FOLDER,
  /** The app, as Metro makes it for phones */
  app: (system: System) => {
    const { fileMetadata } = JSON.parse(readFileSync(`${FOLDER}/metadata.json`, 'utf8'));
    return `${FOLDER}/${fileMetadata[system].bundle}`;
  },
  /** All that stands in for native code */
  phone: `${FOLDER}/phone.js`,
  specs: (system: System) => `${FOLDER}/${system}-specs.json`,
};

/** Builds the app for phones as users get it, but readable, for the local cloud and not yet as bytecode. */
function buildApp() {
  const { status } = spawnSync(
    process.execPath,
    [
      ...['node_modules/expo/bin/cli', 'export', '--output-dir', FOLDER, '--no-minify', '--no-bytecode'],
      ...SYSTEMS.flatMap((system) => ['--platform', system]),
    ],
    { stdio: 'inherit', env: { ...process.env, ...EXPO } },
  );
  if (status) process.exit(status);
}

export default async function buildPhones() {
  if (!process.env.KEEP_APP) buildApp();
  writeSpecs(FOLDER);
  await build({
    entryPoints: ['e2e/phones/phone/index.ts'],
    outfile: PARTS.phone,
    bundle: true,
    platform: 'node',
    format: 'cjs',
    // Nothing of it is used, but it cannot be read as it is.
    alias: { 'react-native': 'react-native-web' },
    define: { 'process.env.JEST_WORKER_ID': 'undefined' },
    logLevel: 'warning',
  });
}
