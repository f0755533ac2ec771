import { readFileSync } from 'node:fs';
import express, { type RequestHandler } from 'express';
import { isFromHere, type Listening, listen } from './listen';

/** Paths at which the web app's host answers with data instead of the app. */
const PASSED_ON = /^\/(auth\/providers|customers|links)(\/|\?|$)/;

/** Passes requests for these paths on to the local cloud, and leaves all others to the next handler. */
export function passOn(cloudUrl: () => string): RequestHandler {
  return async (request, response, next) => {
    if (!PASSED_ON.test(request.url)) return next();
    if (!isFromHere(request)) return void response.writeHead(403).end();
    try {
      const chunks = await request.toArray();
      const answer = await fetch(cloudUrl() + request.url, {
        method: request.method,
        headers: { 'Content-Type': request.headers['content-type'] ?? 'application/json' },
        body: chunks.length ? Buffer.concat(chunks) : undefined,
      });
      response.writeHead(answer.status, {
        'Content-Type': answer.headers.get('content-type') ?? 'text/plain',
      });
      response.end(await answer.text());
    } catch {
      response.writeHead(502).end('The local cloud does not answer');
    }
  };
}

/** The policy that the README names, so that the journeys try it, too. */
const policyWith = (services: string) =>
  `default-src 'self' data: blob: ${services}; script-src 'self'; worker-src blob:; style-src 'self' 'unsafe-inline'; frame-ancestors 'none'`;

/** Serves the built app from `folder`. A `<meta>` tag in the page tells the app the local cloud's address. */
export function hostApp(folder: string, cloudUrl: () => string, port?: number): Promise<Listening> {
  const app = express().disable('x-powered-by');
  app.use(passOn(cloudUrl), express.static(folder, { index: false }));
  app.use((_request, response) => {
    const cloud = `<meta name="local-cloud" content="${cloudUrl()}">`;
    response
      .set('Content-Security-Policy', policyWith(cloudUrl()))
      .type('html')
      .send(readFileSync(`${folder}/index.html`, 'utf8').replace('<head>', `<head>${cloud}`));
  });
  return listen(app, port);
}
