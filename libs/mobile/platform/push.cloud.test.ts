/*
 * Checks against a local cloud that tag changes reach the service in order and belong to the user
 * who is logged in.
 */
import { identityToken } from '../../../local-cloud/accounts/tokens';
import { type LocalCloud, startLocalCloud } from '../../../local-cloud/server';

let cloud: LocalCloud;
let push: typeof import('./push');

beforeAll(async () => {
  cloud = await startLocalCloud({
    world: {
      accounts: [{ uid: 'mira', email: 'mira@birch.example' }],
      documents: { 'push/mira': { dailyReview: '15' } },
    },
  });
  const [mira] = cloud.state.accounts;
  // `doMock` is not lifted to the top, so `cloud.url` is known here. `push` must load after both
  // mocks.
  jest.doMock('./settings', () => ({ BROWSER_SERVICES_URL: cloud.url }));
  jest.doMock('./accounts', () => ({
    identityToken: async () => mira && identityToken(cloud, mira, 'link'),
  }));
  push = jest.requireActual('./push');
});
afterAll(() => cloud.stop());

it('keeps the tags of the user who is logged in, in the order of their changes', async () => {
  // Nobody is logged in yet, so this change is dropped, and "otters" appears in none of the
  // answers.
  push.setTags({ otters: 'group' });
  push.logIn('mira');
  expect(await push.readTags('dailyReview')).toEqual({ dailyReview: '15' });

  push.setTags({ dailyReview: '16', badgers: 'group' });
  push.removeTags(['dailyReview']);
  push.logOut();
  expect(await push.readTags('dailyReview')).toEqual({});

  push.logIn('mira');
  expect(await push.readTags('dailyReview')).toEqual({ badgers: 'group' });
});
