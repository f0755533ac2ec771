import { type Request, Router } from 'express';
import { sender } from '../accounts/tokens';
import { type Cloud, Refusal } from '../cloud';
import type { Fields } from '../documents/documents';
import { paymentSheet } from './payment-sheet';

interface TagChanges {
  /** `null` removes a tag. */
  tags?: Record<string, string | null>;
  language?: string;
}

/** Stands in for services that only phones have a library for, when the app runs in a browser. */
export function browserServices(cloud: Cloud): Router {
  const router = Router();

  /** Where the push tags of the request's sender are kept. Nobody sees those of others. */
  function tagsOf(request: Request<{ uid: string }>): string {
    const { uid } = request.params;
    if (sender(cloud, request).uid !== uid) throw new Refusal(403, 'These are the tags of somebody else');
    return `push/${uid}`;
  }

  router
    .route('/browser-services/push/:uid')
    .get((request, response) => {
      const { language, ...tags } = cloud.documents.get(tagsOf(request)) ?? {};
      response.json({ tags, language });
    })
    .patch((request, response) => {
      const path = tagsOf(request);
      const { tags, language } = request.body as TagChanges;
      const all: Fields = { ...cloud.documents.get(path), ...tags, ...(language && { language }) };
      cloud.documents.set(
        path,
        Object.fromEntries(Object.entries(all).filter(([, value]) => value !== null)),
      );
      response.json({});
    });

  // What was sent is kept with all requests, for people and journeys to look at.
  router.post('/browser-services/analytics', (_request, response) => void response.json({}));
  router.post('/api/:project/envelope', (_request, response) => void response.json({}));

  router.get('/browser-services/remote-config', (_request, response) => {
    response.json({ parameters: {} });
  });

  router.use('/browser-services/payment-sheet', paymentSheet(cloud));
  return router;
}
