import { customToken, identityToken } from '../accounts/tokens';
import { type LocalCloud, startLocalCloud } from '../server';

let cloud: LocalCloud;
beforeAll(async () => {
  cloud = await startLocalCloud({
    world: {
      accounts: [{ uid: 'mira', email: 'mira@birch.example' }],
      documents: {
        'push/mira': { dailyReview: '15', streak: '3' },
        'users/mira': { offset: { seedlings: 5 } },
      },
    },
  });
});
afterAll(() => cloud.stop());

/**
 * Binds a token to the owner of the tags in the path. The two can differ, which is how the test
 * below asks for the tags of `jo` with Mira's token.
 */
const as = (Authorization: string, uid = 'mira') => ({
  read: () => fetch(`${cloud.url}/browser-services/push/${uid}`, { headers: { Authorization } }),
  write: (changes: object) =>
    fetch(`${cloud.url}/browser-services/push/${uid}`, {
      method: 'PATCH',
      headers: { Authorization, 'Content-Type': 'application/json' },
      body: JSON.stringify(changes),
    }),
});

it('keeps push tags, for their owner alone', async () => {
  const [mira] = cloud.state.accounts;
  const token = mira ? identityToken(cloud, mira, 'emailLink') : '';

  // The change is merged into the stored `dailyReview` and `streak`: `null` deletes the first,
  // `streak` is not named and stays, `otters` is added. `language` lies in the same document but
  // comes back beside the tags.
  await as(token).write({ tags: { dailyReview: null, otters: 'group' }, language: 'de' });
  expect(await (await as(token).read()).json()).toEqual({
    tags: { streak: '3', otters: 'group' },
    language: 'de',
  });

  expect((await as(token, 'jo').write({ tags: { streak: '9' } })).status).toBe(403);
  // A custom token names the right user but is no identity token, so the answer is 401 and not
  // 403.
  expect((await as(customToken(cloud, 'mira')).read()).status).toBe(401);
});

it('credits a payment once, and not before it went through', async () => {
  cloud.state.payments.p1 = {
    uid: 'mira',
    clientSecret: 'secret',
    price: 595,
    currency: 'EUR',
    seedlings: 10,
    status: 'open',
  };
  const page = `${cloud.url}/browser-services/payment-sheet?clientSecret=secret`;
  const payWith = (card: string) => fetch(page, { method: 'POST', body: new URLSearchParams({ card }) });
  const seedlings = () => cloud.documents.get<{ offset: object }>('users/mira')?.offset;

  expect(await (await fetch(page)).text()).toContain('Pay €5.95');
  // The declined card leaves the payment open, so the same payment can still go through below.
  expect(await (await payWith('empty')).json()).toMatchObject({ status: 'failed' });
  expect(seedlings()).toEqual({ seedlings: 5 });
  expect(await (await payWith('full')).json()).toEqual({ status: 'paid' });
  // Repeats a payment that went through, as the page does when an answer is lost. It hears "paid"
  // again, yet the balance is 5 + 10 = 15 and not 25.
  expect(await (await payWith('full')).json()).toEqual({ status: 'paid' });
  expect(seedlings()).toEqual({ seedlings: 15 });
});
