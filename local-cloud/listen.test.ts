/*
 * Sends real HTTP requests with chosen headers to a running local cloud and checks which ones it
 * refuses with 403.
 */
import { request } from 'node:http';
import { type LocalCloud, startLocalCloud } from './server';

let cloud: LocalCloud;
beforeAll(async () => void (cloud = await startLocalCloud({ world: {} })));
afterAll(() => cloud.stop());

/** `fetch` would write `Host` itself. */
const statusFor = (headers: Record<string, string>) =>
  new Promise((resolve, reject) =>
    request(`${cloud.url}/customers`, { headers }, (answer) => resolve(answer.resume().statusCode))
      .once('error', reject)
      .end(),
  );

// Without a `Host` of its own, a request gets the one Node derives from the URL. The text "null"
// is a present `Origin`, so the fallback to `Host` does not apply and the pattern rejects it.
it.each<[string, Record<string, string>, number]>([
  ['a phone', {}, 200],
  ['somebody who writes localhost', { Host: 'localhost:8090' }, 200],
  ['the app in a browser', { Origin: 'http://127.0.0.1:8081' }, 200],
  ['a website', { Origin: 'https://127.0.0.1.example' }, 403],
  ['a page that hides its address', { Origin: 'null' }, 403],
  ['a website whose name leads to this machine', { Host: 'localhost.example:8090' }, 403],
])('%s', async (_who, headers, status) => expect(await statusFor(headers)).toBe(status));
