/** A service's answer that is none of success. */
export class RefusedAnswer extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** After a timeout or too many requests the same request may still succeed. */
const NOT_YET = [408, 429];

/** How the database's library says that the server has refused. */
const REFUSALS = [
  'already-exists',
  'failed-precondition',
  'invalid-argument',
  'not-found',
  'out-of-range',
  'permission-denied',
  'unauthenticated',
];

/**
 * Whether a service has clearly refused a request. After any other failure the result is open: the service may have done
 * what it was asked, or may still do it at the next attempt.
 */
export function isRefusal(error: unknown): boolean {
  const { status, code } = (error ?? {}) as { status?: number; code?: string };
  return status ? status < 500 && !NOT_YET.includes(status) : REFUSALS.includes(code ?? '');
}
