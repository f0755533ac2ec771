import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import { appState, type Opening, waitingOpeningsState } from '@sylva/data-access';
import { atom, useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { isModal } from './is-modal';

const unaskedState = atom<Opening[]>([]);

/**
 * Opens a modal that the user has not asked for, such as a notice, once no other modal is open. If the same route is
 * open or queued already, it gets the new parameters instead.
 */
export const openInTurnState = atom(null, (_get, set, opening: Opening) =>
  set(unaskedState, (all) => {
    const known = all.find(({ name }) => name === opening.name);
    if (!known) return [...all, opening];
    return opening.params ? all.map((one) => (one === known ? opening : one)) : all;
  }),
);

/** The root stack as it was last drawn. */
export interface Root {
  state: NavigationState;
  descriptors: Record<string, { options: object }>;
  navigation: { getState(): NavigationState; dispatch(action: NavigationAction): void };
}

/** Opens the routes queued with `openOverTabsState`, and after them the modals queued with `openInTurnState`. */
export function useOpenings({ state: { routes, routeNames }, descriptors, navigation }: Root) {
  const state = useAtomValue(appState);
  const [waiting, setWaiting] = useAtom(waitingOpeningsState);
  const [unasked, setUnasked] = useAtom(unaskedState);

  useEffect(() => {
    const top = navigation.getState().routes.at(-1)?.name;
    const next = waiting.find(
      ({ opening: { name }, areTabsAwaited }) =>
        // In a browser most screens come after the first one.
        routeNames.includes(name) &&
        (state === 'ready' || !areTabsAwaited) &&
        // Two rewards may come at once, and the second would take the place of the first.
        name !== top,
    );
    if (!next) return;
    setWaiting((all) => all.filter((one) => one !== next));
    navigation.dispatch(CommonActions.navigate(next.opening.name, next.opening.params));
  }, [navigation, routes, routeNames, state, waiting, setWaiting]);

  useEffect(() => {
    const open = navigation.getState().routes;
    // A route without a descriptor has just opened and is not drawn yet. It may be a modal.
    const modals = open.filter(({ key }) => !descriptors[key] || isModal(descriptors[key].options));
    const modalOf = ({ name }: Opening) => modals.find((route) => route.name === name);
    const next = unasked.find(
      (opening) => routeNames.includes(opening.name) && (!modals.length || modalOf(opening)),
    );
    if (!next) return;
    setUnasked((all) => all.filter((one) => one !== next));
    const { name, params } = next;
    const modal = modalOf(next);
    navigation.dispatch(
      modal
        ? { ...CommonActions.setParams(params ?? {}), source: modal.key }
        : // The main tabs are open already, perhaps below other screens. They come to the front.
          CommonActions.navigate(name, params, { pop: true }),
    );
  }, [navigation, descriptors, routes, routeNames, unasked, setUnasked]);
}
