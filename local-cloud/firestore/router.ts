/*
 * Connects the database's HTTP addresses to the functions that answer them. Listen and Write run
 * over a channel that stays open, while commits, lookups and counts are single POSTs. Both ways
 * first work out the user from the token and hand the uid on, and both turn whatever is thrown
 * into a `Failure`.
 */
import { Router } from 'express';
import { accountOf } from '../accounts/tokens';
import type { Cloud } from '../cloud';
import { commit } from './commit';
import { Failure, toFailure } from './failure';
import { listenStream } from './listen-stream';
import type { CountQuery, Write } from './protocol';
import { batchGet, countFound } from './reading';
import { type Send, type Stream, webChannel } from './web-channel';
import { writeStream } from './write-stream';

/** The id of the user whose token is in the `Authorization` header, or undefined without a header. */
function senderOf(cloud: Cloud, authorization?: string): string | undefined {
  // No header means a user who is not signed in, which is no error here: the undefined uid goes on
  // to the code that checks rights.
  if (!authorization) return undefined;
  const account = accountOf(cloud, 'identity', authorization.replace('Bearer ', ''));
  // This error makes the app's library fetch a new token and try again.
  if (!account) throw new Failure('UNAUTHENTICATED', 'The identity token does not hold');
  return account.uid;
}

/** The document database, as the official library speaks to it. */
export function firestore(cloud: Cloud): Router {
  const router = Router();

  const stream = (open: (cloud: Cloud, uid: string | undefined, send: Send) => Stream) =>
    webChannel((send, headers) => {
      // The channel's headers are lines of text from the request's body, so the token is cut out
      // of them with a multiline pattern.
      try {
        return open(cloud, senderOf(cloud, /^Authorization:(.*)$/m.exec(headers)?.[1]), send);
      } catch (error) {
        // A bad token must not throw out of the channel's constructor. The error is queued as a
        // message and reaches the client with its first GET; the stream returned here ignores all
        // that the client sends.
        send({ error: toFailure(error).error });
        return { receive() {} };
      }
    });
  router.all('/google.firestore.v1.Firestore/Listen/channel', stream(listenStream));
  router.all('/google.firestore.v1.Firestore/Write/channel', stream(writeStream));

  const request = <Body>(
    name: string,
    answer: (uid: string | undefined, body: Body, parent: string) => Promise<object>,
  ) =>
    router.post(`/v1/projects/*parent\\:${name}`, async (sent, response) => {
      try {
        const uid = senderOf(cloud, sent.get('authorization'));
        // Cuts the version in front and the method's name at the end:
        // `/v1/projects/p/databases/d/documents:commit` leaves `projects/p/databases/d/documents`,
        // the form in which document names begin.
        const parent = decodeURIComponent(sent.path).slice('/v1/'.length, -`:${name}`.length);
        response.json(await answer(uid, JSON.parse(sent.body), parent));
      } catch (error) {
        throw toFailure(error);
      }
    });
  request('commit', (uid, { writes }: { writes: Write[] }) => commit(cloud, uid, writes));
  request('batchGet', (uid, { documents }: { documents: string[] }) => batchGet(cloud, uid, documents));
  request('runAggregationQuery', (uid, query: CountQuery, parent) => countFound(cloud, uid, parent, query));
  return router;
}
