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
    /** What was kept, with the addresses of today. */
    read({ cloud, app }: State['addresses']): State | undefined {
      if (!existsSync(file)) return undefined;
      const text = readFileSync(file, 'utf8');
      const { addresses }: State = JSON.parse(text);
      return JSON.parse(text.replaceAll(addresses.cloud, cloud).replaceAll(addresses.app, app));
    },
    saveSoon: () => void (timer ??= setTimeout(save, DELAY)),
    saveNow: () => void (timer && save()),
  };
}
