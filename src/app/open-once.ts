import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import type { Opening } from '@sylva/data-access';

interface RootNavigation {
  getState(): NavigationState | undefined;
  dispatch(action: NavigationAction): void;
}

/** Opens a modal of the root stack. One that is open, be it below another, shows the new content instead. */
export function openOnce(navigation: RootNavigation, { name, params }: Opening) {
  const open = navigation.getState()?.routes.find((route) => route.name === name);
  navigation.dispatch(
    open
      ? { ...CommonActions.setParams(params ?? {}), source: open.key }
      : CommonActions.navigate(name, params),
  );
}
