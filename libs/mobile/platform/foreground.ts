import { AppState } from 'react-native';

export const isInForeground = () => AppState.currentState === 'active';

/** Says when the app comes to the foreground and when it leaves it. */
export function listenToForeground(listener: (isInForeground: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}
