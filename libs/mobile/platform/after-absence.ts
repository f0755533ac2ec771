import { AppState } from 'react-native';
import { onLink } from './link-events';
import { isAnswerAwaited } from './outside-answers';

/**
 * Calls `onReturn` when the user comes back after at least `minimum` milliseconds in the background. Absences while
 * `fromOutside` waits for an answer do not count.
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
  // Opening a link does not count as a return: `onReturn` may restart the app, and the link would be lost.
  const links = onLink(() => (leftAt = undefined));
  return () => {
    subscription.remove();
    links.remove();
  };
}
