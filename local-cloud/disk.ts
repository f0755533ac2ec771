import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { State } from './cloud';

const DELAY = 300;

/** Keeps the cloud's state in one file, written soon after each change and never half. */
export function createDisk(file: string, state: () => State) {
  let timer: NodeJS.Timeout | undefined;

  function save() {
    clearTimeout(timer);
    timer = undefined;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(`${file}.new`, JSON.stringify(state()));
    renameSync(`${file}.new`, file);
  }

  return {
    read: (): State | undefined => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined),
    saveSoon: () => void (timer ??= setTimeout(save, DELAY)),
    saveNow: () => void (timer && save()),
  };
}
