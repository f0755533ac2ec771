import { AppState } from 'react-native';
import { isAnswerAwaited } from './outside-answers';

/** Calls `onReturn` each time the user comes back to the app after `minimum` milliseconds elsewhere, or more. */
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
  return () => subscription.remove();
}
