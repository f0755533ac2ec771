import express, { type ErrorRequestHandler, type RequestHandler } from 'express';
import { parse } from 'qs';
import { accounts } from './accounts/router';
import { backend } from './backend/router';
import { browserServices } from './browser-services/router';
import { type Cloud, Refusal, type Sent } from './cloud';
import { content } from './content/router';
import { createFaults } from './control/faults';
import { control } from './control/router';
import { createDisk } from './disk';
import type { Fields } from './documents/documents';
import { createDocuments } from './documents/store';
import { toValues, type Value } from './documents/value';
import { firestore } from './firestore/router';
import { identityProvider } from './identity-provider/router';
import { listen } from './listen';
import { mail } from './mail/router';
import { pictures } from './pictures/router';
import { webApp } from './web-app/router';
import { art } from './sample/art';
import { sampleWorld } from './sample/sample-world';
import { videos } from './videos/router';
import { website } from './website/router';
import { fromJson, stateOf, type World } from './world/world';

export interface Options {
  /** By default any free port. */
  port?: number;
  /** Where the app is opened. */
  appUrl?: string;
  /** What to begin with. By default the sample world. */
  world?: World;
  /** Keeps the state between runs. Without it the cloud forgets everything at its end. */
  file?: string;
}

export interface LocalCloud extends Cloud {
  stop(): Promise<void>;
}

const BODY_LIMIT = '20mb';
const REMEMBERED_REQUESTS = 1000;

/** The app's filters for articles are nested more deeply than the library reads by default. */
const readQuery = (query: string) => parse(query, { depth: 10 });

const SECRET = /secret|token|api-key/i;

const withoutSecrets = <T extends object>(record: T): T =>
  JSON.parse(JSON.stringify(record, (name, value) => (SECRET.test(name) ? '…' : value)));

/** Lets the app in a browser send requests to the cloud's port. Browsers first ask whether they may. */
const allowBrowsers: RequestHandler = (request, response, next) => {
  response.set({
    'Access-Control-Allow-Origin': request.get('origin') ?? '*',
    'Access-Control-Allow-Headers': request.get('access-control-request-headers') ?? '*',
    'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
    'Access-Control-Allow-Credentials': 'true',
    'Access-Control-Expose-Headers': '*',
    Vary: 'Origin',
  });
  if (request.method === 'OPTIONS') response.status(204).end();
  else next();
};

const refuse: ErrorRequestHandler = (error, _request, response, next) => {
  if (response.headersSent) return next(error);
  const { status = 500, body = String(error.message) } = error as Partial<Refusal>;
  if (status >= 500 && !(error instanceof Refusal)) console.error(error);
  response.status(status);
  if (typeof body === 'string') response.type('text/plain').send(body);
  else response.json(body);
};

/** Starts all outside services of the app on one port of this machine. */
export async function startLocalCloud({ port, appUrl, world, file }: Options = {}): Promise<LocalCloud> {
  const app = express().disable('x-powered-by').disable('etag').set('query parser', readQuery);
  const { url, stop } = await listen(app, port);

  const faults = createFaults();
  const sent: Sent[] = [];
  const addresses = { cloud: url, app: appUrl ?? url };
  const disk = file ? createDisk(file, () => cloud.state) : undefined;
  const saved = disk?.read(addresses);

  const cloud: LocalCloud = {
    state: saved ?? stateOf({}, addresses),
    documents: createDocuments(() => cloud),
    url,
    appUrl: addresses.app,
    now: () => new Date(Date.now() + cloud.state.clockOffset),
    changed: () => disk?.saveSoon(),
    log(entry) {
      sent.push({ time: cloud.now().toISOString(), ...entry });
      if (sent.length > REMEMBERED_REQUESTS) sent.shift();
    },
    mayFail: faults.mayFail,
    async stop() {
      disk?.saveNow();
      await stop();
    },
  };

  function begin(given = world) {
    // The sample world is built around the present day, so the clock must first be right again.
    cloud.state.clockOffset = 0;
    const next = given ?? sampleWorld(cloud);
    const documents = new Map<string, Record<string, Value> | undefined>();
    for (const path of Object.keys(cloud.state.documents)) documents.set(path, undefined);
    for (const [path, fields] of Object.entries(next.documents ?? {}))
      documents.set(path, toValues(fromJson(fields) as Fields));
    cloud.state = stateOf(next, addresses);
    cloud.documents.commit(documents);
    faults.clear();
    sent.length = 0;
  }
  if (!saved) begin();

  const remember: RequestHandler = async (request, _response, next) => {
    const { method, path, query, body } = request;
    cloud.log({ method, path, ...withoutSecrets({ query, body: Buffer.isBuffer(body) ? undefined : body }) });
    await cloud.mayFail(path);
    next();
  };

  app.use(
    express.json({ limit: BODY_LIMIT }),
    express.urlencoded({ extended: false, limit: BODY_LIMIT, parameterLimit: 100_000 }),
    express.text({ type: 'text/*', limit: BODY_LIMIT }),
    express.raw({ type: () => true, limit: BODY_LIMIT }),
  );
  app.use(control(cloud, { begin, order: faults.order, sent }));
  app.use(allowBrowsers);
  // These call `log` and `mayFail` themselves where needed. `remember` does it for the services after them.
  app.use(
    firestore(cloud),
    accounts(cloud),
    pictures(cloud),
    identityProvider(cloud),
    mail(cloud),
    art(),
    website(cloud),
  );
  app.use(remember, backend(cloud), content(cloud), webApp(cloud), browserServices(cloud), videos());
  app.use(refuse);
  return cloud;
}
