/*
 * Runs `request` against a real HTTP server on the loopback address, so that actual status lines,
 * broken connections and time limits are covered. The tests share one server, and each installs
 * its own listener through `answer`, which first removes the one before.
 */
import { once } from 'node:events';
import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { request } from './http';

const server = createServer();
let address: string;
const answer = (listener: RequestListener) => server.removeAllListeners('request').on('request', listener);

beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the address is known only once the server
  // listens.
  await once(server.listen(0, '127.0.0.1'), 'listening');
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll((done) => {
  server.close(done);
  // `close` calls `done` only after open connections have ended, so this ends them.
  server.closeAllConnections();
});

it('sends the members that have a value, and gives the answer whatever its status', async () => {
  answer(async (sent, response) => {
    response.writeHead(400, 'Too few');
    response.end(`${sent.method} ${sent.headers.authorization} ${await sent.setEncoding('utf8').toArray()}`);
  });
  // 0 and the empty string count as values. `offer` loses its null member but stays, as `{}`.
  const body = { amount: 0, site: undefined, image: '', offer: { id: null } };
  const response = await request(address, { method: 'PUT', headers: { Authorization: 'abc' }, body });
  expect(response).toMatchObject({
    ok: false,
    status: 400,
    statusText: 'Too few',
    text: 'PUT abc {"amount":0,"image":"","offer":{}}',
  });
  // The text is parsed only here, so an answer that is no JSON does not fail the request itself.
  expect(() => response.json()).toThrow(SyntaxError);
});

it.each<[string, RequestListener]>([
  ['that ends without an answer', (_sent, response) => response.destroy()],
  ['that ends in the middle of one', (_sent, response) => response.write('{', () => response.destroy())],
  ['without an answer in time', () => {}],
  ['whose answer does not end in time', (_sent, response) => void response.write('{')],
])('throws the same error for every connection %s', async (_how, listener) => {
  answer(listener);
  await expect(request(address, { timeLimit: 200 })).rejects.toThrow('Network request failed');
});

it('does not wait for ever, even if the caller sets no limit', async () => {
  answer(() => {});
  // Taken before the spy replaces it; otherwise `hurry` would call itself without end.
  const { setTimeout } = global;
  const hurry = (run: () => void, ms?: number) => setTimeout(run, ms === 60_000 ? 100 : ms);
  jest.spyOn(global, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
  await expect(request(address)).rejects.toThrow('Network request failed');
});
