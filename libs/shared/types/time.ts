/** The database's own types. @sylva/platform has the one that makes them. */
export type { GeoPoint, Timestamp } from 'firebase/firestore';
