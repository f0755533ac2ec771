import { AppState } from 'react-native';

export const isInForeground = () => AppState.currentState === 'active';

/** Says when the app comes to the foreground and when it leaves it. */
export function listenToForeground(listener: (isInForeground: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}

/** Tells each time the user comes back from elsewhere. A notice or a call over the app is none of that. */
export function listenToReturn(listener: () => void): () => void {
  let isAway = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    const wasAway = isAway;
    // On the way back a phone may pass through a third state.
    isAway = state === 'background' || (wasAway && state !== 'active');
    if (wasAway && !isAway) listener();
  });
  return () => subscription.remove();
}

export const isInBackground = () => AppState.currentState === 'background';
