import { Timestamp } from 'firebase/firestore';

export { Timestamp };

/** What a time says of itself in JSON. */
const MARK = 'firestore/timestamp/1.0';

/** For `JSON.parse`: times in a stored text are times again, with their operations. */
export const reviveTimestamps = (_name: string, value: unknown) => {
  const { type, seconds, nanoseconds } = (value ?? {}) as Record<string, unknown>;
  return type === MARK ? new Timestamp(Number(seconds), Number(nanoseconds)) : value;
};
