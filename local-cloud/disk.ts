import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { State } from './cloud';

const DELAY = 300;

/** Saves the cloud's state to a file soon after each change. A crash while saving leaves the old file intact. */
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
    /** The saved state. The present addresses of the cloud and the app replace the old ones in it. */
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
