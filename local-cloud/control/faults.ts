import { setTimeout as wait } from 'node:timers/promises';
import { Refusal } from '../cloud';

/** An ordered failure: the next `times` requests to `path` are answered with `status` and `body`. */
export interface Fault {
  /** A request's path or a collection. */
  path: string;
  /** Without it the request is only delayed. */
  status?: number;
  body?: string | object;
  times?: number;
  /** Milliseconds to wait first. */
  delay?: number;
}

export function createFaults() {
  let ordered: (Fault & { times: number })[] = [];
  return {
    order: (fault: Fault) => void ordered.push({ ...fault, times: fault.times ?? 1 }),
    clear: () => void (ordered = []),
    async mayFail(...names: string[]) {
      const fault = ordered.find(({ path, times }) => times > 0 && names.includes(path));
      if (!fault) return;
      fault.times -= 1;
      if (fault.delay) await wait(fault.delay);
      if (fault.status) throw new Refusal(fault.status, fault.body);
    },
  };
}
