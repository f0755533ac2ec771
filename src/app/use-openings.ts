import { CommonActions, useNavigation } from '@react-navigation/native';
import { appState, waitingOpeningsState } from '@sylva/data-access';
import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';

/** Opens what screens want to have opened over the main tabs. */
export function useOpenings() {
  const navigation = useNavigation();
  const state = useAtomValue(appState);
  const [waiting, setWaiting] = useAtom(waitingOpeningsState);

  useEffect(() => {
    const due = waiting.filter(({ areTabsAwaited }) => state === 'ready' || !areTabsAwaited);
    if (!due.length) return;
    setWaiting((all) => all.filter((one) => !due.includes(one)));
    for (const { opening } of due) navigation.dispatch(CommonActions.navigate(opening.name, opening.params));
  }, [navigation, state, waiting, setWaiting]);
}
