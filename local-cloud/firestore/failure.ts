import { Refusal } from '../cloud';

/** Why something failed, with the numbers that streams and HTTP have for it. */
const REASONS = {
  INVALID_ARGUMENT: { code: 3, status: 400 },
  NOT_FOUND: { code: 5, status: 404 },
  ALREADY_EXISTS: { code: 6, status: 409 },
  PERMISSION_DENIED: { code: 7, status: 403 },
  RESOURCE_EXHAUSTED: { code: 8, status: 429 },
  FAILED_PRECONDITION: { code: 9, status: 400 },
  UNIMPLEMENTED: { code: 12, status: 501 },
  INTERNAL: { code: 13, status: 500 },
  UNAVAILABLE: { code: 14, status: 503 },
  UNAUTHENTICATED: { code: 16, status: 401 },
};
type Reason = keyof typeof REASONS;

/** Failures ordered through `/control/fail` have only an HTTP status. This finds the reason for it. */
const ORDERED: Record<number, Reason> = {
  403: 'PERMISSION_DENIED',
  404: 'NOT_FOUND',
  429: 'RESOURCE_EXHAUSTED',
  503: 'UNAVAILABLE',
};

export class Failure extends Refusal {
  /** The failure as the protocol spells it everywhere. */
  readonly error: { code: number; status: Reason; message: string };

  constructor(reason: Reason, message: string) {
    const { code, status } = REASONS[reason];
    const error = { code, status: reason, message };
    super(status, { error });
    this.error = error;
  }
}

export function toFailure(error: unknown): Failure {
  if (error instanceof Failure) return error;
  if (error instanceof Refusal)
    return new Failure(ORDERED[error.status] ?? 'INTERNAL', error.message || 'An ordered failure');
  console.error(error);
  return new Failure('INTERNAL', String(error));
}
