import type { Timestamp as Time } from '@sylva/types';

/** The `type` of a timestamp in JSON, as the database's library writes it. */
const MARK = 'firestore/timestamp/1.0';

const MILLION = 1_000_000;

/** Works like the `Timestamp` of the database's library, but needs none of it, so it is there from the start. */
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

/** For `JSON.parse`: turns stored timestamps back into `Timestamp` objects. */
const reviveTimestamps = (_name: string, value: unknown) => {
  const { type, seconds, nanoseconds } = (value ?? {}) as Record<string, unknown>;
  return type === MARK ? new Timestamp(Number(seconds), Number(nanoseconds)) : value;
};

/** Reads JSON that the device has stored. Returns `undefined` if there is none or it is damaged. */
export function fromStored<T>(text: string | undefined): T | undefined {
  try {
    return JSON.parse(text ?? 'null', reviveTimestamps) ?? undefined;
  } catch {
    return undefined;
  }
}
