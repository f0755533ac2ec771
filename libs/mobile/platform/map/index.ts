export { fetchAhead } from './fetch-ahead';
export { flatten } from './flatten';
export { MapPin, MapView } from './map';
export type { MapHandle, Mark, Offset, Place, Position } from './types';
