import {
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';
import {
  appState,
  type AppState,
  initialLinkState,
  isInvitation,
  keepInvitation,
  signInProcessingState,
  signInWithMagicLink,
} from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { ENV, links, SCHEME, WEB_APP_URL } from '@sylva/platform';
import { Env } from '@sylva/types';
import type { createStore } from 'jotai';

interface Path {
  path?: string;
  initialRouteName?: ScreenName;
  screens: Paths;
}
type Paths = { [Name in ScreenName]?: string | Path };

/** The screens that links can open. Other routes never get parameters from outside. */
const screens: Paths = {
  [ScreenName.signIn]: 'sign-in',
  [ScreenName.mainBottomTabs]: {
    initialRouteName: ScreenName.home,
    screens: {
      [ScreenName.home]: '',
      [ScreenName.challengeBottomSheet]: {
        path: 'challenge',
        screens: {
          [ScreenName.challengeStack]: {
            screens: {
              [ScreenName.challengeTopTabs]: {
                screens: {
                  [ScreenName.challenge]: '',
                  [ScreenName.currentActions]: 'actions',
                  [ScreenName.deepDive]: 'deep-dive',
                  [ScreenName.history]: 'history',
                },
              },
            },
          },
        },
      },
      [ScreenName.forestBottomSheet]: 'restoration',
      [ScreenName.communityTopTabs]: {
        path: 'community',
        screens: {
          [ScreenName.company]: '',
          [ScreenName.site]: 'site',
          [ScreenName.team]: 'team',
        },
      },
      [ScreenName.profile]: 'profile',
    },
  },
  [ScreenName.articleModal]: 'article/:id',
  ...(ENV !== Env.production && { [ScreenName.developer]: 'developer', [ScreenName.storybook]: 'storybook' }),
};

const FOR_DEVELOPERS = /^\/?(developer|storybook)\b/;
/** Whether a link opens a page for developers. From there, any screen can be opened. */
export const isForDevelopers = (link: string | null) =>
  FOR_DEVELOPERS.test(link?.replace(WEB_APP_URL, '') ?? '');

const FOR_SIGN_IN = /^\/?sign-in\b/;

/** Whether an address may open something now; otherwise the first screen stays. */
export function isOpen(path: string, state: AppState): boolean {
  if (FOR_DEVELOPERS.test(path)) return true;
  return state === (FOR_SIGN_IN.test(path) ? 'sign-in' : 'ready');
}

/** Removes a link's parameters, except for the sign-in screen. The library would pass them to every route. */
const withoutParameters = (path: string) => (FOR_SIGN_IN.test(path) ? path : path.replace(/[?#].*/, ''));

type State = Parameters<typeof getPathFromState>[0];

/** The state as it would be without the sheets of the challenge tab. */
function belowSheets(state: State): State {
  const routes = state.routes.map((route) =>
    route.state ? { ...route, state: belowSheets(route.state) } : route,
  );
  const index = routes[0]?.name === ScreenName.challengeStack ? 0 : state.index;
  return { ...state, routes, index } as State;
}

/** How addresses lead into the app. */
export const linkingFor = (store: ReturnType<typeof createStore>): LinkingOptions<Routes> => ({
  prefixes: [`${SCHEME}:/`, WEB_APP_URL],
  config: { initialRouteName: ScreenName.mainBottomTabs, screens },
  getInitialURL: () => store.get(initialLinkState),
  subscribe: (open) =>
    links.listen(
      (link) => signInWithMagicLink(link, store),
      (link) => {
        if (!isInvitation(link)) open(link);
        else if (store.get(appState) === 'ready' || store.get(signInProcessingState)) keepInvitation(link);
      },
    ),
  getStateFromPath: (path, options) =>
    isOpen(path, store.get(appState)) ? getStateFromPath(withoutParameters(path), options) : undefined,
  getActionFromState: (state, options) => {
    const action = getActionFromState(state, options);
    // A screen that is open already comes to the front, instead of a second one.
    return action?.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
  },
  // The address bar shows neither parameters nor sheets.
  getPathFromState: (state, options) =>
    getPathFromState(belowSheets(state), options)
      .replace(/\?.*$/, '')
      .replace(/^(\/restoration)\/.*/, '$1'),
});
