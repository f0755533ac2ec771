import type {
  CircleLayerSpecification,
  StyleSpecification,
  SymbolLayerSpecification,
} from '@maplibre/maplibre-gl-style-spec';
import type { FeatureCollection, Geometry } from 'geojson';
import type { MapProps, Mark, Position } from './types';

type Colors = MapProps<Mark>['colors'];

/** How many points wide marks are at their full size. */
const MARK_SIZE = 72;

/** How wide their picture files are, in points. iPhones use that width, whatever density we ask for. */
export const PICTURE_SIZE = 120;

/** Milliseconds that the camera takes to a new place. */
export const FLIGHT = 1200;

/** The highest zoom. Closer in there is nothing more to see. */
export const CLOSEST = 16;

export const LAND = 'land';
export const TEXTURE = 'texture';

/** `land` is the land itself or its address. */
export const styleOf = (land: unknown, colors: Colors): StyleSpecification => ({
  version: 8,
  // Beyond this zoom the library enlarges the same tiles, so that a flight has to wait for fewer.
  sources: { [LAND]: { type: 'geojson', data: land as Geometry, maxzoom: 5 } },
  layers: [
    { id: 'sea', type: 'background', paint: { 'background-color': colors.sea } },
    {
      id: 'coast',
      type: 'line',
      source: LAND,
      paint: {
        'line-color': colors.coast,
        'line-width': ['interpolate', ['linear'], ['zoom'], 0, 3, 8, 28],
        'line-blur': ['interpolate', ['linear'], ['zoom'], 0, 3, 8, 24],
      },
    },
    { id: LAND, type: 'fill', source: LAND, paint: { 'fill-color': colors.land } },
    {
      id: TEXTURE,
      type: 'fill',
      source: LAND,
      minzoom: 5,
      paint: {
        'fill-pattern': TEXTURE,
        'fill-opacity': ['interpolate', ['linear'], ['zoom'], 5, 0, 7, 1],
      },
    },
  ],
});

export const MARKS = 'marks';

/** The layers of the marks, from below: the ground that they stand on and the marks themselves. */
export function markLayers(
  ground: string,
  fullSizeFrom: number,
): [CircleLayerSpecification, SymbolLayerSpecification] {
  /** A size that grows with the map up to the zoom `upTo`. */
  const growing = (
    size: number,
    upTo = fullSizeFrom,
  ): ['interpolate', ['exponential', number], ['zoom'], ...number[]] => [
    'interpolate',
    ['exponential', 2],
    ['zoom'],
    fullSizeFrom - 6,
    size / 64,
    upTo,
    size * 2 ** (upTo - fullSizeFrom),
  ];
  return [
    {
      id: 'ground',
      type: 'circle',
      source: MARKS,
      paint: { 'circle-color': ground, 'circle-blur': 0.9, 'circle-radius': growing(70, CLOSEST) },
    },
    {
      id: MARKS,
      type: 'symbol',
      source: MARKS,
      // Further out the marks are too small to see, but could still be pressed.
      minzoom: fullSizeFrom - 5,
      layout: {
        'icon-image': ['coalesce', ['image', ['get', 'picture']], ['image', ['get', 'fallback']]],
        'icon-size': growing(MARK_SIZE / PICTURE_SIZE),
        'icon-allow-overlap': true,
        'icon-ignore-placement': true,
        'symbol-z-order': 'viewport-y',
      },
    },
  ];
}

export const featuresOf = (marks: Mark[]): FeatureCollection => ({
  type: 'FeatureCollection',
  features: marks.map(({ at, picture, fallback = picture }, index) => ({
    type: 'Feature',
    properties: { index, picture, fallback },
    geometry: { type: 'Point', coordinates: at },
  })),
});

/** Of the marks that a press has hit, the nearest one. */
export function nearestOf<Of extends Mark>(
  marks: Of[],
  hits: { properties: { index?: number } | null }[],
  [longitude, latitude]: Position,
): Of | undefined {
  const distance = ({ at }: Of) => Math.hypot(at[0] - longitude, at[1] - latitude);
  return hits
    .flatMap(({ properties }) => marks[properties?.index ?? -1] ?? [])
    .reduce<Of | undefined>(
      (nearest, mark) => (nearest && distance(nearest) <= distance(mark) ? nearest : mark),
      undefined,
    );
}
