const MESSAGE = 'Network request failed';

/** A lost connection: the same words on every platform and from every service. */
export const networkFailure = () => new Error(MESSAGE);

export const isNetworkFailure = (error: unknown) => error instanceof Error && error.message === MESSAGE;

/** How the services' library says that nobody answered. */
const LOST = [
  'unavailable',
  'deadline-exceeded',
  'auth/network-request-failed',
  'auth/timeout',
  'storage/retry-limit-exceeded',
];

/** Waits for a service. Errors that mean a lost connection become `networkFailure()`; all others stay as they are. */
export async function answerOf<T>(request: Promise<T>): Promise<T> {
  try {
    return await request;
  } catch (error) {
    const { code } = error as { code?: string };
    throw code && LOST.includes(code) ? networkFailure() : error;
  }
}
