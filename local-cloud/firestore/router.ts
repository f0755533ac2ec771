import { Router } from 'express';
import { accountOf } from '../accounts/tokens';
import type { Cloud } from '../cloud';
import { commit } from './commit';
import { Failure, toFailure } from './failure';
import { listenStream } from './listen-stream';
import type { Write } from './protocol';
import { batchGet } from './reading';
import { type Send, type Stream, webChannel } from './web-channel';
import { writeStream } from './write-stream';

/** Who sends, by the `Authorization` header; nobody signed in without one. */
function senderOf(cloud: Cloud, authorization?: string): string | undefined {
  if (!authorization) return undefined;
  const account = accountOf(cloud, 'identity', authorization.replace('Bearer ', ''));
  // The app's library then asks for a new token and tries again.
  if (!account) throw new Failure('UNAUTHENTICATED', 'The identity token does not hold');
  return account.uid;
}

/** The document database, as the official library speaks to it. */
export function firestore(cloud: Cloud): Router {
  const router = Router();

  const stream = (open: (cloud: Cloud, uid: string | undefined, send: Send) => Stream) =>
    webChannel((send, headers) => {
      try {
        return open(cloud, senderOf(cloud, /^Authorization:(.*)$/m.exec(headers)?.[1]), send);
      } catch (error) {
        send({ error: toFailure(error).error });
        return { receive() {} };
      }
    });
  router.all('/google.firestore.v1.Firestore/Listen/channel', stream(listenStream));
  router.all('/google.firestore.v1.Firestore/Write/channel', stream(writeStream));

  const request = <Body>(name: string, answer: (uid: string | undefined, body: Body) => Promise<object>) =>
    router.post(`/v1/projects/:project/databases/:database/documents\\:${name}`, async (sent, response) => {
      try {
        response.json(await answer(senderOf(cloud, sent.get('authorization')), JSON.parse(sent.body)));
      } catch (error) {
        throw toFailure(error);
      }
    });
  request('commit', (uid, { writes }: { writes: Write[] }) => commit(cloud, uid, writes));
  request('batchGet', (uid, { documents }: { documents: string[] }) => batchGet(cloud, uid, documents));
  return router;
}
