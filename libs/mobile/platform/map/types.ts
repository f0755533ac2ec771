import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

export type Position = [longitude: number, latitude: number];

/** In points. */
export type Offset = [right: number, down: number];

/** At zoom 0 the world is 512 points wide, and twice as wide with each step. */
export interface Place {
  center: Position;
  zoom: number;
}

export interface MapHandle {
  /** Flies to a place. Does nothing before the map is ready. What is left out of `to` stays as it is. */
  move: (to: Partial<Place>) => void;
}

/** A picture that the map draws itself, so there may be thousands. */
export interface Mark {
  at: Position;
  /** Its name among the map's pictures. */
  picture: string;
  /** The picture that shows until `picture` has loaded. */
  fallback?: string;
}

export interface MapProps<Of extends Mark> {
  ref?: Ref<MapHandle>;
  label: string;
  colors: Record<'sea' | 'coast' | 'land' | 'ground', string>;
  /** The pattern of the land when zoomed in. It makes the map's movement visible. */
  texture: ImageSourcePropType;
  start: Place;
  /** How wide the whole world is at least, in points. */
  narrowestWorld: number;
  /** How much of the map's lower part is covered by other views, in points. */
  covered: number;
  /** Whether the user can see the map. Browsers draw it only then; phones see to that by themselves. */
  isInSight: boolean;
  /** The pictures of the marks by name. All have the same size on the map. */
  pictures: Record<string, ImageSourcePropType>;
  marks: Of[];
  /** From this zoom on marks keep their size. Below it they shrink with the map, so that they stay apart. */
  fullSizeFrom: number;
  onReady: () => void;
  /** Told which mark was pressed, if any. */
  onPress: (mark?: Of) => void;
  /** Shows where a browser cannot draw maps. */
  fallback: ReactNode;
  /** Pins. */
  children?: ReactNode;
}

/** A view on the map. Good for a few places, for text and for screen readers; `Mark` is for many places. */
export interface PinProps {
  at: Position;
  /** Moves the view away from `at`. */
  offset?: Offset;
  label: string;
  onPress: () => void;
  children: ReactNode;
}
