/*
 * Checks that hosts are listed without port or path, and without duplicates.
 */
import { linkHosts } from './link-hosts';

// The last column omits the web app's host, which comes first in each case.
it.each([
  ['three hosts', ['go.sylva.example', 'sylva.auth.example'], ['go.sylva.example', 'sylva.auth.example']],
  ['one host for all', ['app.sylva.example', 'app.sylva.example'], []],
  ['a port and a path', ['go.sylva.example/invite', 'app.sylva.example:8081'], ['go.sylva.example']],
])('registers %s, each once', (_case, [shortLinks, mails], others) => {
  expect(
    linkHosts({
      WEB_APP_URL: 'https://app.sylva.example',
      DYNAMIC_LINKS_URL_PREFIX: shortLinks!,
      FIREBASE_AUTH_DOMAIN: mails!,
    }),
  ).toEqual(['app.sylva.example', ...others]);
});
