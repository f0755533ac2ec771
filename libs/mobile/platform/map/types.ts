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
  /** Flies there; not before the map is ready. What is left out stays as it is. */
  move: (to: Partial<Place>) => void;
}

/** A picture that the map draws itself, so there may be thousands. */
export interface Mark {
  at: Position;
  /** Its name among the map's pictures. */
  picture: string;
  /** The one that shows until the other is there. */
  fallback?: string;
}

export interface MapProps<Of extends Mark> {
  ref?: Ref<MapHandle>;
  label: string;
  colors: Record<'sea' | 'coast' | 'land' | 'ground', string>;
  /** Covers the land close by, so that one sees it move. */
  texture: ImageSourcePropType;
  start: Place;
  /** How wide the whole world is at least, in points. */
  narrowestWorld: number;
  /** How much of its lower part lies under something. */
  covered: number;
  /** A browser draws it only then. Phones see to that by themselves. */
  isInSight: boolean;
  /** By name. All show at the same size. */
  pictures: Record<string, ImageSourcePropType>;
  marks: Of[];
  /** From this zoom on marks keep their size. Below it they shrink with the map, or they would be one heap. */
  fullSizeFrom: number;
  onReady: () => void;
  /** Told which mark was pressed, if any. */
  onPress: (mark?: Of) => void;
  /** Shows where a browser cannot draw maps. */
  fallback: ReactNode;
  /** Pins. */
  children?: ReactNode;
}

/** A view on the map, for what is few, holds text or is there for screen readers. */
export interface PinProps {
  at: Position;
  /** From its place. */
  offset?: Offset;
  label: string;
  onPress: () => void;
  children: ReactNode;
}
