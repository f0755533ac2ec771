import { readFileSync } from 'node:fs';
import { build } from 'esbuild';
import { exportApp } from '../../scripts/build-app';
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

export default async function buildPhones() {
  // Node cannot run the phones' bytecode, and errors are easier to read in code that is not minified.
  if (!process.env.KEEP_APP)
    exportApp(FOLDER, ...SYSTEMS.flatMap((system) => ['--platform', system]), '--no-minify', '--no-bytecode');
  writeSpecs(FOLDER);
  await build({
    entryPoints: ['e2e/phones/phone/index.ts'],
    outfile: PARTS.phone,
    bundle: true,
    platform: 'node',
    format: 'cjs',
    // The worklets library imports React Native, which esbuild cannot read. Nothing of it is used here.
    alias: { 'react-native': 'react-native-web' },
    define: { 'process.env.JEST_WORKER_ID': 'undefined' },
    logLevel: 'warning',
  });
}
