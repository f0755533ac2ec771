import { lazy } from 'react';
import { awaitPart } from '../parts';

type Part = typeof import('./drawn-map');

/** With the library and the land it is large, and nothing but the map needs it. */
const part = () => awaitPart((): Promise<Part> => import('./drawn-map'));

export const MapView = lazy(async () => ({
  default: (await part()).MapView,
})) as unknown as Part['MapView'];

export const MapPin = lazy(async () => ({ default: (await part()).MapPin }));
