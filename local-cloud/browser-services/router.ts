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

  /** The path of the sender's push tags. Refuses requests for the tags of somebody else. */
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

  // These two need not store anything: `/control/requests` shows what was sent.
  router.post('/browser-services/analytics', (_request, response) => void response.json({}));
  router.post('/api/:project/envelope', (_request, response) => void response.json({}));

  router.get('/browser-services/remote-config', (_request, response) => {
    response.json({ parameters: {} });
  });

  router.use('/browser-services/payment-sheet', paymentSheet(cloud));
  return router;
}
