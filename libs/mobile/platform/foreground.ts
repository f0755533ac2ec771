import { AppState } from 'react-native';

/** Says when the app comes to the foreground and when it leaves it. */
export function listenToForeground(listener: (isInForeground: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}

/** Calls `listener` each time the user comes back from another app. A notice or a call over the app does not count. */
export function listenToReturn(listener: () => void): () => void {
  let isAway = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    const wasAway = isAway;
    // On the way back a phone may first report "inactive".
    isAway = state === 'background' || (wasAway && state !== 'active');
    if (wasAway && !isAway) listener();
  });
  return () => subscription.remove();
}

export const isInBackground = () => AppState.currentState === 'background';
