/*
 * Checks what `linkingFor` makes of addresses, both ways: from a path to open routes, and from
 * open routes back to a path. `appIn` builds a store in the wanted app state and `routesOf`
 * reduces a navigation state to names that can be compared. The platform's `links` are mocked:
 * `listen` hands its listener to `mockTell`, through which a test plays the arrival of a link. So
 * `subscribe` has to come before `mockTell`.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import {
  type AppState,
  hasQueriedCustomerHasSitesState,
  otaUpdateState,
  profileState,
  queryClient,
  remoteConfigReadyState,
  unseenInvitationQuery,
} from '@sylva/data-access';
import { INVITE_LINK_PREFIX, WEB_APP_URL } from '@sylva/platform';
import { createStore } from 'jotai';
import { linkingFor } from './linking';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockTell = (_link: string) => {};
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  links: {
    forgetOpeningLink: () => {},
    // The first callback, for magic links, is dropped, so no test here signs in through one.
    listen: (_follow: unknown, listener: typeof mockTell) => (mockTell = listener),
  },
}));

/**
 * The profile is all that differs between the states: `undefined` has not come yet, `null` means
 * nobody is signed in.
 */
const PROFILES = {
  loading: undefined,
  'sign-in': null,
  onboarding: { customer: 'birch' },
  ready: { customer: 'birch', completedOnboarding: true },
};

function appIn(state: AppState) {
  const store = createStore();
  store.set(otaUpdateState, { ready: true, binaryUpdate: false });
  store.set(remoteConfigReadyState, true);
  store.set(hasQueriedCustomerHasSitesState, true);
  store.set(profileState, PROFILES[state]);
  return { store, linking: linkingFor(store) };
}

/** The open routes, from the root to the one in front. */
function routesOf(state: PartialState<NavigationState> | undefined): string[] {
  // Only the last route of each level is followed, so tabs below an article do not show up. No
  // state gives [], which in the table means that nothing opens.
  const route = state?.routes.at(-1);
  return route ? [route.name, ...routesOf(route.state)] : [];
}

const TABS = 'main-bottom-tabs';
const CHALLENGE = [TABS, 'challenge-bottom-sheet', 'challenge-stack', 'challenge-top-tabs'];

it.each<[path: string, state: AppState, routes: string[]]>([
  ['', 'ready', [TABS, 'home']],
  ['challenge', 'ready', [...CHALLENGE, 'challenge']],
  ['challenge/actions', 'ready', [...CHALLENGE, 'current-actions']],
  ['/challenge/deep-dive', 'ready', [...CHALLENGE, 'deep-dive']],
  ['challenge/history', 'ready', [...CHALLENGE, 'history']],
  ['restoration', 'ready', [TABS, 'forest']],
  ['community', 'ready', [TABS, 'community', 'company']],
  ['community/site', 'ready', [TABS, 'community', 'site']],
  ['community/team', 'ready', [TABS, 'community', 'team']],
  ['profile', 'ready', [TABS, 'profile']],
  ['article/12', 'ready', ['article-modal']],
  ['article/12', 'sign-in', []],
  ['community/team', 'onboarding', []],
  ['sign-in?error=1', 'sign-in', ['sign-in']],
  ['sign-in?error=1', 'ready', []],
  ['delete-account', 'ready', []],
  ['notification?heading=Hello&onDismiss=x', 'ready', []],
  ['confirm-remove-members?members=a', 'ready', []],
])('"%s" in the state "%s" opens %j', (path, state, routes) => {
  const { linking } = appIn(state);
  expect(routesOf(linking.getStateFromPath?.(path, linking.config))).toEqual(routes);
});

it('hands no parameters of an address to a route', () => {
  const { linking } = appIn('ready');
  const state = linking.getStateFromPath!('restoration?screen=buy-seedlings&params=x', linking.config)!;
  expect(JSON.stringify(state)).not.toContain('buy-seedlings');
});

it('shows the address of the tab that lies below a due review', () => {
  const { linking } = appIn('ready');
  const state = linking.getStateFromPath!('challenge/actions', linking.config)!;
  // Root, then tabs, then the state of the challenge tab, whose first route is the challenge
  // stack. `belowSheets` goes by that first route and ignores the sheet pushed after it.
  const sheets = state.routes[0]!.state!.routes.at(-1)!.state!;
  sheets.routes.push({ name: 'daily-review', params: { day: '20250611' } });
  expect(linking.getPathFromState!(state, linking.config)).toBe('/challenge/actions');
});

it('keeps the tabs below an article, and gives it its id', () => {
  const { linking } = appIn('ready');
  const { routes } = linking.getStateFromPath!('article/12', linking.config)!;
  expect(routes).toMatchObject([{ name: TABS }, { name: 'article-modal', params: { id: '12' } }]);
});

it.each<[AppState, invitation: string | undefined]>([
  ['ready', 'i1'],
  ['sign-in', undefined],
])('in the state "%s" keeps %s of an invitation that comes', (state, kept) => {
  const { linking } = appIn(state);
  // The query client is shared by all tests. Without this, 'i1' from the first row would still be
  // there in the second, which expects nothing.
  queryClient.clear();
  const opened: string[] = [];
  linking.subscribe?.((link) => opened.push(link));
  mockTell(`${INVITE_LINK_PREFIX}?id=i1`);
  mockTell(`${WEB_APP_URL}/community`);
  expect(queryClient.getQueryData(unseenInvitationQuery.queryKey)).toBe(kept);
  // `subscribe` passes the link on even in the state "sign-in". It is `getStateFromPath` that
  // holds it back there.
  expect(opened).toEqual([`${WEB_APP_URL}/community`]);
});
