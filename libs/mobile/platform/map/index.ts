export { MapPin, MapView } from './map';
export type { MapHandle, Mark, Place, Position } from './types';
