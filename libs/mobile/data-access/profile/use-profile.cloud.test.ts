/*
 * Runs `followProfile` against a simulated device and cloud, and compares what the listener hears
 * with what the cloud stores. `follow` starts the listening and collects the profiles in `heard`,
 * while `stored` reads a user's document straight from the cloud. Requests are held back, refused
 * or slowed before `follow` is called, so that the first answer is already affected. `stop` runs
 * after each test, so `follow` must have been called by then.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Profile } from '@sylva/types';
import { getUtcOffset } from '@sylva/util';
import { until } from '../../platform/test-device';
import { withApp } from '../test-app';

const now = new Date();
/**
 * The local date as one number: 1 June 2025 gives (2025 * 100 + 6) * 100 + 1 = 20250601.
 * `getMonth` counts from 0, hence the added 1.
 */
const today = (now.getFullYear() * 100 + now.getMonth() + 1) * 100 + now.getDate();

/** A complete profile, except for the country and for today in `activeDays`. */
const known = {
  activeDays: [20250601],
  activeHabits: [],
  completedOnboarding: true,
  debugBuild: false,
  id: 'mira',
  offset: { seedlings: 40 },
  timeZone: getUtcOffset(),
  usesMetricSystem: true,
};
const world = {
  accounts: ['mira', 'jonas'].map((uid) => ({ uid, email: `${uid}@birch.example` })),
  documents: { 'users/mira': known, 'users/jonas': { ...known, id: 'jonas', country: 'GB' } },
  country: 'DE',
};

const my = withApp({ world, uid: 'mira' });
let heard: (Profile | null)[];
let stop: () => void;

const stored = (uid: string) => my.cloud.documents.get<Profile>(`users/${uid}`);

function follow() {
  heard = [];
  const { followProfile } = jest.requireActual<typeof import('./use-profile')>('./use-profile');
  stop = followProfile((profile) => heard.push(profile));
}

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => {
  stop();
  jest.restoreAllMocks();
});

/** Holds back the request for the country until `goOn` is called. */
function holdLookup() {
  let goOn = () => {};
  const isHeld = new Promise<void>((resolve) => (goOn = resolve));
  const { mayFail } = my.cloud;
  // The request resolves `isAsked` before it waits, so a test that awaits it acts in the middle of
  // a repair. Other requests go to the former `mayFail`.
  const isAsked = new Promise<void>((resolve) => {
    my.cloud.mayFail = async (...names) => {
      if (!names.includes('/country_code')) return mayFail(...names);
      resolve();
      await isHeld;
    };
  });
  return { isAsked, goOn };
}

it('makes a new user a profile', async () => {
  my.cloud.documents.remove('users/mira');
  follow();
  await until(() => heard.length);
  const profile = {
    activeDays: [today],
    activeHabits: [],
    completedOnboarding: false,
    country: 'DE',
    debugBuild: false,
    id: 'mira',
    offset: {},
    timeZone: getUtcOffset(),
    usesMetricSystem: true,
  };
  expect(heard[0]).toEqual(profile);
  await until(() => stored('mira'));
  expect(stored('mira')).toEqual(profile);
});

it('keeps the seedlings that come in while it repairs a profile', async () => {
  const { isAsked, goOn } = holdLookup();
  follow();
  await isAsked;
  // The change starts a newer `receive`. The held one then finds that `turn` is no longer
  // `latest`, and drops its result, which was built on 40 seedlings.
  my.cloud.documents.update('users/mira', { 'offset.seedlings': 90 });
  goOn();
  await until(() => stored('mira')?.country);
  expect(stored('mira')).toEqual({
    ...known,
    activeDays: [20250601, today],
    country: 'DE',
    offset: { seedlings: 90 },
  });
  await until(() => heard.at(-1)?.offset?.seedlings === 90);
});

it('keeps the users apart when another one signs in during a repair', async () => {
  const { isAsked, goOn } = holdLookup();
  follow();
  await isAsked;
  await my.signIn('jonas');
  goOn();
  await until(() => stored('jonas')?.activeDays?.includes(today));
  // Mira's abandoned repair gives no signal to wait for, so this leaves it time to show an effect.
  await wait(50);
  expect(heard.map((profile) => profile?.id)).not.toContain('mira');
  expect(stored('jonas')).toMatchObject({ id: 'jonas', country: 'GB' });
  expect(stored('mira')).toEqual(known);
  await my.app.data.signOut();
  await until(() => heard.at(-1) === null);
});

it('goes on without a country when it cannot be found', async () => {
  my.refuse('/country_code');
  follow();
  await until(() => heard.length);
  expect(heard[0]).toEqual({ ...known, activeDays: [20250601, today] });
  await until(() => stored('mira')?.activeDays?.includes(today));
});

it('starts with the copy on the device, and repairs nothing before the server has answered', async () => {
  const remembered = { uid: 'mira', data: known };
  my.device.stored.set('user-document', JSON.stringify(remembered));
  await my.start();
  // Slows the cloud only after the start. The answer takes 300 ms, so after 100 ms only the
  // unconfirmed copy has been passed on.
  my.cloud.mayFail = () => wait(300);
  follow();
  await wait(100);
  expect(heard).toEqual([known]);
  expect(stored('mira')).toEqual(known);
});

it('lets a user go on whose document is refused, and tries again when the user comes back', async () => {
  const accept = my.refuse('users', 403);
  follow();
  await until(() => heard.length);
  expect(heard).toEqual([{}]);
  accept();
  // The error has left `day` undefined, which never equals today, so the return listens anew. The
  // empty profile has no `offset`, so one proves that the document came.
  my.device.setInForeground(true);
  await until(() => heard.at(-1)?.offset);
});

describe('when the record is gone', () => {
  const { setTimeout } = global;
  // Shortens only the pause between token requests, so 3000 must match `PAUSE`: ten rounds take
  // about 200 ms instead of 30 s. The real `setTimeout` is taken before the mock is set; otherwise
  // `hurry` would call itself.
  const hurry = (run: () => void, ms?: number) => setTimeout(run, ms === 3000 ? 20 : ms);

  beforeEach(async () => {
    follow();
    await until(() => stored('mira')?.country && heard.at(-1)?.country);
    await wait(100);
    jest.spyOn(global, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
    my.cloud.documents.remove('users/mira');
  });

  it('keeps the profile until the account is gone too, and then ends the session', async () => {
    await wait(50);
    my.cloud.state.accounts = [];
    await until(() => heard.at(-1) === null);
    expect(heard.at(-2)).toMatchObject({ id: 'mira', completedOnboarding: true });
  });

  it('treats the user as new if the account stays, and does not create the record again', async () => {
    await until(() => !heard.at(-1)?.id);
    // Leaves time for an unwanted write. The document was found whole before its removal, so the
    // empty profile is passed on without a repair that would create it again.
    await wait(100);
    expect(heard.at(-1)).toEqual({});
    expect(stored('mira')).toBeUndefined();
  });
});
