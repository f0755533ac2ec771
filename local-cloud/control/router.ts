/*
 * Lets tests replace the world, read and patch documents, order failures, set the clock and see
 * what was mailed or sent. The work is done by the cloud and by the `Controls` handed in; the
 * routes mostly translate between them and JSON.
 */
import { type RequestHandler, Router } from 'express';
import type { Cloud, Sent } from '../cloud';
import { fromJson, toJson, type World } from '../world/world';
import type { Fields } from '../documents/documents';
import type { Fault } from './faults';

interface Controls {
  begin(world?: World): void;
  order(fault: Fault): void;
  sent: Sent[];
}

/** Not even pages of this machine may steer the cloud. Browsers name the page in `Origin`. */
const notForPages: RequestHandler = (request, response, next) => {
  if (request.get('origin')) response.status(403).send('Not for web pages');
  else next();
};

/** How tests and curious people steer the cloud and look into it. */
export function control(cloud: Cloud, { begin, order, sent }: Controls): Router {
  const router = Router();
  // Has to stand before the routes below, since Express runs handlers in the order in which they
  // were added.
  router.use('/control', notForPages);

  router.post('/control/world', (request, response) => {
    begin(request.body as World);
    response.json({});
  });
  router.post('/control/reset', (_request, response) => {
    // Without a world, `begin` falls back to its default.
    begin();
    response.json({});
  });

  router.get('/control/documents/*path', (request, response) => {
    // The wildcard arrives as a list of path segments.
    const found = cloud.documents.get(request.params.path.join('/'));
    response.status(found ? 200 : 404).json(found ? toJson(found) : {});
  });
  router.patch('/control/documents/*path', (request, response) => {
    const path = request.params.path.join('/');
    // `update` throws for a document that does not exist, so an empty one is made first. Its keys
    // are paths: "offset.seedlings" changes one field and leaves its neighbours alone.
    if (!cloud.documents.get(path)) cloud.documents.set(path, {});
    cloud.documents.update(path, fromJson(request.body) as Fields);
    response.json(toJson(cloud.documents.get(path)));
  });

  router.get('/control/mails', (_request, response) => void response.json(cloud.state.mails));
  // The list is taken once, at the setup, so it has to be filled and emptied in place; a new array
  // would not show up here.
  router.get('/control/requests', (_request, response) => void response.json(sent));
  router.post('/control/fail', (request, response) => {
    order(request.body as Fault);
    response.json({});
  });
  router.post('/control/clock', (request, response) => {
    // Storing the distance and not the time itself lets the clock run on from the time that was
    // set.
    cloud.state.clockOffset = new Date(request.body.now).getTime() - Date.now();
    cloud.changed();
    response.json({ now: cloud.now().toISOString() });
  });
  return router;
}
