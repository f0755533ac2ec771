/** A time as the database gives it. @sylva/platform makes them. */
export interface Timestamp {
  readonly seconds: number;
  readonly nanoseconds: number;
  toDate(): Date;
  toMillis(): number;
}

export type { GeoPoint } from 'firebase/firestore';
