/**
 * Drives `links.ts` as a phone or a browser would, with the platform and its link library faked.
 * `start` loads a fresh copy of the module each time, while `kept` outlives that copy, so a
 * further `start({})` acts as scripts that start anew. Tests then send links in through the
 * returned `open`.
 */
const SIGN_IN = 'https://sylva.example/auth/action?mode=signIn&oobCode=c1';
const WRAPPED = `https://mail.example/?tracked=1&link=${encodeURIComponent(SIGN_IN)}`;
const INVITATION = 'https://sylva.example/invite?id=i1';
const ARTICLE = 'https://sylva.example/article/12';

/** After the sign-in the invitation is to be opened. */
const signIn = jest.fn(async (link: string): Promise<string | undefined> =>
  link === SIGN_IN ? INVITATION : link,
);

/** The link that a phone keeps until the app forgets it, even when the scripts start anew. */
let kept: string | null;

/** The module as it is when the scripts start, and a way to open a link while they run. */
function start({ OS = 'ios', link = kept }) {
  // Without a `link` the kept one stays as the last run left it.
  kept = link;
  // Does nothing until the module subscribes as it loads, which puts the real listener here.
  let open = (_event: { url: string; nativeEvent?: object }) => {};
  const linking = {
    getLinkingURL: () => kept,
    clearInitialURL: () => (kept = null),
    addEventListener: (_type: string, listener: typeof open) => (open = listener),
  };
  // A phone also keeps a link that comes while the scripts run, so a new start finds it unless it
  // was cleared.
  const phone = { onLink: (tell: (link: string) => void) => (open = ({ url }) => tell((kept = url))) };
  // The module holds its state in variables, which only a fresh copy resets.
  jest.resetModules();
  jest.doMock('react-native', () => ({ Platform: { OS } }));
  jest.doMock('expo-linking', () => linking);
  jest.doMock('./link-events', () => (OS === 'web' ? jest.requireActual('./link-events.web') : phone));
  const links = jest.requireActual<typeof import('./links')>('./links');
  return { links, open: (url: string, nativeEvent?: object) => open({ url, nativeEvent }) };
}
/**
 * Resolves after the promise callbacks already queued, so links that were being followed have
 * reached their listener.
 */
const settled = () => new Promise(setImmediate);

it('completes a sign-in link that opens the app once, and gives what comes next until that is used', async () => {
  const { links } = start({ link: WRAPPED });
  expect(await links.openingLink(signIn)).toBe(INVITATION);
  expect(await links.openingLink(signIn)).toBe(INVITATION);
  expect(signIn.mock.calls).toEqual([[SIGN_IN]]);
  links.forgetOpeningLink();
  expect(await links.openingLink(signIn)).toBeUndefined();
});

it('opens a link once, and again only if the scripts start anew before somebody has followed it', async () => {
  const startAnew = async () => {
    const { links, open } = start({});
    return { links, open, opened: await links.openingLink(signIn) };
  };
  // Nobody asks this run for its link, so it is still there for the next.
  start({ link: ARTICLE });
  const first = await startAnew();
  expect(first.opened).toBe(ARTICLE);
  first.links.forgetOpeningLink();

  const second = await startAnew();
  expect(second.opened).toBeUndefined();
  // No listener exists yet, so the module neither passes the link on nor clears it.
  second.open(INVITATION);

  const third = await startAnew();
  expect(third.opened).toBe(INVITATION);
  third.links.listen(signIn, () => {});
  // With a listener the link is cleared before it is followed, so the next start finds none.
  third.open(ARTICLE);
  expect((await startAnew()).opened).toBeUndefined();
});

it('loses no link that comes before somebody listens or while a sign-in draws the app anew', async () => {
  const { links, open } = start({});
  const heard: string[] = [];
  open(ARTICLE);
  const stop = links.listen(signIn, (link) => heard.push(`first ${link}`));
  await settled();
  open(SIGN_IN);
  // Stops while the sign-in is still pending. Its result, the invitation, then goes to whoever
  // listens when it is ready.
  stop();
  links.listen(signIn, (link) => heard.push(`second ${link}`));
  await settled();
  expect(heard).toEqual([`first ${ARTICLE}`, `second ${INVITATION}`]);
});

it.each([
  ['gives way to the next address', SIGN_IN, INVITATION, INVITATION],
  ['gives way to the first page without one', SIGN_IN, undefined, 'https://sylva.example/'],
  ['gives way to the first page when the next address is elsewhere', SIGN_IN, 'https://mail.example/', '/'],
  ['stays when it is no sign-in link', ARTICLE, ARTICLE, undefined],
])('in the address bar a link %s', async (_how, link, next, shown) => {
  const replaceState = jest.fn();
  Object.assign(global, { window: { location: new URL(link), history: { replaceState } } });
  await start({ OS: 'web', link }).links.openingLink(async () => next);
  // The third argument of `replaceState` is the address; no call at all means that the bar stays
  // as it was.
  expect(replaceState.mock.calls.map(([, , address]) => address)).toEqual(shown ? [shown] : []);
});

it('ignores messages from other windows, and addresses that its own navigation has set', async () => {
  const page = { location: new URL(ARTICLE), history: { state: null as { id: string } | null } };
  Object.assign(global, { window: page });
  const { links, open } = start({ OS: 'web' });
  const heard: string[] = [];
  links.listen(signIn, (link) => heard.push(link));
  // Of the four messages only the second counts: this one has another source, the third repeats
  // the address, and the last comes with a history state that has an `id`.
  open(ARTICLE, { source: {} });
  open(ARTICLE, { source: page });
  open(ARTICLE, { source: page });
  page.history.state = { id: 'home' };
  open(INVITATION, { source: page });
  await settled();
  expect(heard).toEqual([ARTICLE]);
});
