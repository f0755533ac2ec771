import { lazy } from 'react';
import { awaitPart } from '../parts';

type Part = typeof import('./drawn-map');

/** The map is loaded when it is first shown: its library and the shapes of the land are large. */
const part = () => awaitPart((): Promise<Part> => import('./drawn-map'));

export const MapView = lazy(async () => ({
  default: (await part()).MapView,
})) as unknown as Part['MapView'];

export const MapPin = lazy(async () => ({ default: (await part()).MapPin }));
