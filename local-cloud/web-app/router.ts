/*
 * Answers requests for sign-in providers, customers and short links from the state of the cloud it
 * is given. A posted link is stored there under a random code, with which a later request finds
 * it.
 */
import { randomBytes } from 'node:crypto';
import { Router } from 'express';
import { type Cloud, Refusal } from '../cloud';

/** What the web app's host answers besides the app itself. */
export function webApp(cloud: Cloud): Router {
  const router = Router();

  router.get('/auth/providers', (_request, response) => void response.json(cloud.state.providers));

  router.get('/customers', (request, response) => {
    // The query holds nothing, one id or a list: `?id=a` becomes `['a']`, and no id becomes `[]`.
    const ids = [request.query.id ?? []].flat();
    // Keeps the order of the request; an unknown id adds nothing.
    response.json(ids.flatMap((wanted) => cloud.state.customers.find(({ id }) => id === wanted) ?? []));
  });

  router.post('/links', (request, response) => {
    const { link } = request.body;
    if (!URL.canParse(link)) throw new Refusal(400, { message: 'This is not a link' });
    const code = randomBytes(4).toString('hex');
    cloud.state.links[code] = link;
    cloud.changed();
    response.json({ code, shortLink: `${cloud.appUrl}/${code}` });
  });

  router.get('/links/:code', (request, response) => {
    const link = cloud.state.links[request.params.code];
    if (!link) throw new Refusal(404, { message: 'There is no such link' });
    response.json({ link });
  });

  return router;
}
