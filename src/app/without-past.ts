import {
  CommonActions,
  type NavigationAction,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';
import { type Routes, ScreenName } from '@sylva/navigation';

const SHEETS: string[] = [ScreenName.startTheChallenge, ScreenName.dailyReview];

/** Screens that are over once the user has left them. Back must not open them again. */
const STEPS = [
  ...SHEETS,
  ScreenName.challengeIntro,
  ScreenName.challengeActions,
  ScreenName.tipOfTheDay,
  ScreenName.challengeStreak,
  ScreenName.dailyReward,
  ScreenName.contentReward,
  ScreenName.plantedTrees,
  ScreenName.purchaseSuccess,
  ScreenName.articleModal,
];

export interface State {
  index?: number;
  routes: { key?: string; name: string; state?: State }[];
}

const hasSheet = (state: State | undefined) => state?.routes.some(({ name }) => SHEETS.includes(name));

/** A former state without the steps that have ended since, and with the sheets that have opened. */
export function withoutPast(former: State, now: State | undefined): State {
  const present = (key: string | undefined) => now?.routes.find((route) => route.key === key);
  const routes = former.routes
    .filter(({ name, key }) => !STEPS.includes(name) || present(key))
    .map((route) => {
      const inside = present(route.key)?.state;
      const state = route.state ?? (hasSheet(inside) ? inside : undefined);
      return state ? { ...route, state: withoutPast(state, inside) } : route;
    });
  const opened = (now?.routes ?? []).filter(
    ({ name, key }) => SHEETS.includes(name) && !routes.some((route) => route.key === key),
  );
  const all = [...routes, ...opened];
  const last = all.length - 1;
  return { ...former, routes: all, index: opened.length ? last : Math.min(former.index ?? last, last) };
}

/** In a browser, Back restores a former navigation state. This removes the steps that are over from it. */
export const forgetPast = <Action extends NavigationAction>(
  router: Router<StackNavigationState<Routes>, Action>,
): Partial<Router<StackNavigationState<Routes>, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'RESET' || action.source || !action.payload)
      return router.getStateForAction(state, action, options);
    const former = withoutPast(action.payload as State, state as State);
    // If the former state has only screens from before the sign-in, Back can still close a modal.
    const isThere = former.routes.some(({ name }) => options.routeNames.includes(name));
    const change = isThere ? { ...action, payload: former } : CommonActions.goBack();
    return router.getStateForAction(state, change as Action, options);
  },
});
