import { AppState, Linking } from 'react-native';
import { isAnswerAwaited } from './outside-answers';

/**
 * Calls `onReturn` each time the user comes back to the app by themselves after `minimum` milliseconds elsewhere, or more.
 */
export function afterAbsence(minimum: number, onReturn: () => void): () => void {
  const leaving = () => (isAnswerAwaited() ? undefined : Date.now());
  let leftAt = AppState.currentState === 'background' ? leaving() : undefined;

  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt = leaving();
    if (state !== 'active') return;
    const isLongAgo = leftAt !== undefined && Date.now() - leftAt >= minimum;
    leftAt = undefined;
    if (isLongAgo) onReturn();
  });
  // A link that brings the user back is more urgent, and a restart would lose it.
  const links = Linking.addEventListener('url', () => (leftAt = undefined));
  return () => {
    subscription.remove();
    links.remove();
  };
}
