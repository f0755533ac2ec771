import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Express } from 'express';

export interface Listening {
  url: string;
  stop(): Promise<void>;
}

const THIS_MACHINE = /^(https?:\/\/)?(127\.0\.0\.1|localhost)(:\d+)?$/;

/**
 * Whether no foreign website sent a request. Browsers name the page in `Origin`. A website whose name leads to this
 * machine has that name in `Host`. Phones come through 127.0.0.1 and name no page.
 */
export const isFromHere = ({ headers: { host = '', origin = host } }: IncomingMessage) =>
  THIS_MACHINE.test(host) && THIS_MACHINE.test(origin);

/** Serves `app` to this machine only, on `port` or on any free one. */
export function listen(app: Express, port = 0): Promise<Listening> {
  return new Promise((resolve, reject) => {
    const server = createServer((request, response) => {
      if (isFromHere(request)) app(request, response);
      else response.writeHead(403).end('Only for this machine');
    });
    server.once('error', reject).listen(port, '127.0.0.1', () => {
      resolve({
        url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
        stop: () =>
          new Promise((stopped) => {
            server.close(() => stopped());
            server.closeAllConnections();
          }),
      });
    });
  });
}
