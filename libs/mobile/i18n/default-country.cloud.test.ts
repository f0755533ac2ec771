/*
 * Runs `fetchDefaultCountry` against a local server, whose state decides which country the request
 * is answered with. The module under test is loaded only after the server has started and the
 * mocks are in place, since the addresses are not known earlier.
 */
import { type LocalCloud, startLocalCloud } from '../../../local-cloud/server';

let cloud: LocalCloud;
let fetchDefaultCountry: typeof import('./default-country').fetchDefaultCountry;

beforeAll(async () => {
  cloud = await startLocalCloud({ world: { accounts: [{ uid: 'ana', email: 'ana@birch.example' }] } });
  const servedFrom = () => ({ cloud: cloud.url, app: cloud.appUrl });
  // Unlike `jest.mock`, `doMock` is not hoisted, so the factory can use `servedFrom` from the line
  // above.
  jest.doMock('../platform/settings/served-from', () => ({ servedFrom }));
  jest.doMock('@sylva/platform', () => ({
    ...jest.requireActual('../platform/settings'),
    ...jest.requireActual('../platform/http'),
  }));
  ({ fetchDefaultCountry } = jest.requireActual('./default-country'));
});
afterAll(() => cloud.stop());

it.each([
  ['DE', true],
  ['GB', false],
  ['US', false],
])('knows how people measure in %s', async (country, usesMetricSystem) => {
  cloud.state.country = country;
  await expect(fetchDefaultCountry()).resolves.toEqual({ country, usesMetricSystem });
});

// The match is exact: lower case and a trailing line break fail. "toString" fails because only own
// keys count. "AC" is a known code, but has no entry in the footprint map.
it.each([
  ['de', 'Country not member of CountryCodes'],
  ['DE\n', 'Country not member of CountryCodes'],
  ['toString', 'Country not member of CountryCodes'],
  ['AC', 'Nothing is known of AC'],
  ['', 'Not country from api call'],
])('does not take %j for a country', async (answer, message) => {
  cloud.state.country = answer;
  await expect(fetchDefaultCountry()).rejects.toThrow(message);
});

it('passes a refusal on, and does not wait for ever', async () => {
  const order = (fault: object) =>
    fetch(`${cloud.url}/control/fail`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ path: '/country_code', ...fault }),
    });
  await order({ status: 403 });
  await expect(fetchDefaultCountry()).rejects.toThrow('403: Forbidden');
  // Just longer than the 3000 ms that the request may take.
  await order({ delay: 3200 });
  await expect(fetchDefaultCountry()).rejects.toThrow('Network request failed');
});
