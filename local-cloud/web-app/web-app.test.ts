/*
 * Calls the customer and link routes of a running local cloud over HTTP. Its world holds three
 * customers, and both tests share the cloud.
 */
import { type LocalCloud, startLocalCloud } from '../server';

let cloud: LocalCloud;
beforeAll(async () => {
  const customer = (id: string) => ({ id, name: id, icon: '', banner: '' });
  cloud = await startLocalCloud({ world: { customers: ['alder', 'birch', 'cedar'].map(customer) } });
});
afterAll(() => cloud.stop());

it('lists customers in the order asked', async () => {
  // The world has alder before cedar, so the answer shows that the request sets the order and that
  // an unknown id is left out.
  const customers = await (await fetch(`${cloud.url}/customers?id=cedar&id=unknown&id=alder`)).json();
  expect(customers.map(({ id }: { id: string }) => id)).toEqual(['cedar', 'alder']);
});

it('makes short links and finds the long ones again', async () => {
  const make = (link: string) =>
    fetch(`${cloud.url}/links`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ link }),
    });
  const link = 'https://sylva.example/page?referrer=u1&groupId=g1';
  const { code, shortLink } = await (await make(link)).json();
  expect(shortLink).toBe(`${cloud.appUrl}/${code}`);
  expect(await (await fetch(`${cloud.url}/links/${code}`)).json()).toEqual({ link });
  expect((await fetch(`${cloud.url}/links/unknown`)).status).toBe(404);
  // `no link` has no scheme, so it does not parse as a URL.
  expect((await make('no link')).status).toBe(400);
});
