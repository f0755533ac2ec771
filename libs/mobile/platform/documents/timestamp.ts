import type { Timestamp as Time } from '@sylva/types';

/** What a time says of itself in JSON. */
const MARK = 'firestore/timestamp/1.0';

const MILLION = 1_000_000;

/** A time like the database's own, for what is read and asked before its library is there. */
export class Timestamp implements Time {
  constructor(
    readonly seconds: number,
    readonly nanoseconds: number,
  ) {}

  static fromMillis(time: number) {
    const seconds = Math.floor(time / 1000);
    return new Timestamp(seconds, Math.floor((time - seconds * 1000) * MILLION));
  }
  static fromDate(date: Date) {
    return Timestamp.fromMillis(date.getTime());
  }
  static now() {
    return Timestamp.fromMillis(Date.now());
  }

  toMillis() {
    return this.seconds * 1000 + this.nanoseconds / MILLION;
  }
  toDate() {
    return new Date(this.toMillis());
  }
  toJSON() {
    return { seconds: this.seconds, nanoseconds: this.nanoseconds, type: MARK };
  }
}

/** For `JSON.parse`: times are times again, with their operations. */
const reviveTimestamps = (_name: string, value: unknown) => {
  const { type, seconds, nanoseconds } = (value ?? {}) as Record<string, unknown>;
  return type === MARK ? new Timestamp(Number(seconds), Number(nanoseconds)) : value;
};

/** Reads what the device has stored as JSON. A text that cannot be read is as good as none. */
export function fromStored<T>(text: string | undefined): T | undefined {
  try {
    return JSON.parse(text ?? 'null', reviveTimestamps) ?? undefined;
  } catch {
    return undefined;
  }
}
