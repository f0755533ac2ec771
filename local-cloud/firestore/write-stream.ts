import type { Cloud } from '../cloud';
import { commit } from './commit';
import { toFailure } from './failure';
import type { Write } from './protocol';
import type { Send, Stream } from './web-channel';

/** The protocol wants one in each answer; the app's library makes no use of it. */
const streamToken = Buffer.from('sylva').toString('base64');

/** Carries out the app's writes one after the other. */
export function writeStream(cloud: Cloud, uid: string | undefined, send: Send): Stream {
  let work = Promise.resolve();
  let hasFailed = false;

  async function carryOut(writes: Write[] = []) {
    // After a failure the app opens another stream, and sends all writes after the failed one again.
    if (hasFailed) return;
    try {
      send({ streamToken, ...(writes.length && (await commit(cloud, uid, writes))) });
    } catch (error) {
      hasFailed = true;
      send({ error: toFailure(error).error });
    }
  }

  return {
    receive({ writes }: { writes?: Write[] }) {
      work = work.then(() => carryOut(writes));
    },
  };
}
