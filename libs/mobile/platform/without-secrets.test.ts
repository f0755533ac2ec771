/*
 * Pairs texts with what `withoutSecrets` leaves of them, then passes a nested event through it.
 */
import { withoutSecrets } from './without-secrets';

/**
 * It ends with a dot so that the test can append a last part, which has to disappear as well.
 */
const TOKEN = 'eyJhbGciOiJub25lIn0.eyJzdWIiOiJtaXJhIn0.';

it.each([
  ['https://ip.example/country_code?api-key=k1', 'https://ip.example/country_code'],
  ['GET /customers?id=birch&id=elm failed', 'GET /customers failed'],
  ['sylva://auth/action?oobCode=c1&continueUrl=https%3A%2F%2Fx.example', 'sylva://auth/action'],
  ['/go/https%3A%2F%2Fx.example%2Fin%3FoobCode%3Dc1', '/go/https%3A%2F%2Fx.example%2Fin'],
  ['https://app.example/#access_token=t1', 'https://app.example/'],
  ['{"link":"https://x.example/in?oobCode=c1","tries":2}', '{"link":"https://x.example/in","tries":2}'],
  ['at send (http://x.example/index.js?dev=true:12:3)', 'at send (http://x.example/index.js:12:3)'],
  ['No account for mira.b+1@birch.example.', 'No account for [e-mail].'],
  ['/users/mira%40birch.example/name', '/users/[e-mail]/name'],
  [`Refused ${TOKEN}c2ln`, 'Refused [token]'],
  ['Authorization: Bearer abc.def', 'Authorization: Bearer [token]'],
  ['pi_3N_secret_9x was used', '[secret] was used'],
  ['div > button[aria-label="Mira [M.] Berg"][type="button"]', 'div > button[aria-label][type="button"]'],
  ['Who? 2 of #3: node_modules/@scope/name/index.js', 'Who? 2 of #3: node_modules/@scope/name/index.js'],
])('%s', (text, clean) => expect(withoutSecrets(text)).toBe(clean));

it('cleans what an event holds, at any depth', () => {
  // An instance of a class is not copied but returned as it is, so its e-mail address stays.
  const scope = new (class Scope {
    email = 'mira@birch.example';
  })();
  // `query_string`, `cookies` and `http.query` vanish because of their names, whatever they hold.
  const event = {
    user: { id: 'mira' },
    request: { url: 'https://app.example/in?oobCode=c1', query_string: 'oobCode=c1', cookies: { a: '1' } },
    breadcrumbs: [{ timestamp: 1, data: { url: '/x?a=b', 'http.query': '?a=b', status_code: 200 } }],
    scope,
  };

  expect(withoutSecrets(event)).toEqual({
    user: { id: 'mira' },
    request: { url: 'https://app.example/in' },
    breadcrumbs: [{ timestamp: 1, data: { url: '/x', status_code: 200 } }],
    scope,
  });
});
