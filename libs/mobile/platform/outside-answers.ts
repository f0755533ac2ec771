let awaited = 0;

/**
 * Waits for an answer from outside the app: another app, a dialog or a chooser of the system. The app may be in
 * the background for long meanwhile, and must not restart.
 */
export async function fromOutside<T>(answer: Promise<T>): Promise<T> {
  awaited += 1;
  try {
    return await answer;
  } finally {
    awaited -= 1;
  }
}

export const isAnswerAwaited = () => awaited > 0;
