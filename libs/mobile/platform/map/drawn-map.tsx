import {
  Camera,
  type CameraRef,
  GeoJSONSource,
  Images,
  Layer,
  Map,
  Marker,
} from '@maplibre/maplibre-react-native';
import { type ComponentProps, Suspense, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { reportError } from '../error-reports';
import land from './land.json';
import {
  CLOSEST,
  featuresOf,
  FLIGHT,
  markLayers,
  MARKS,
  nearestOf,
  PICTURE_SIZE,
  styleOf,
  TEXTURE,
} from './style';
import type { MapProps, Mark, PinProps } from './types';

const REACH = { top: 12, right: 12, bottom: 12, left: 12 };

/** Sets the density of a picture so that all pictures are equally wide. */
async function sized(picture: ImageSourcePropType) {
  const { uri, width, scale } = Image.resolveAssetSource(picture);
  const dots = width ? width * scale : (await Image.getSize(uri)).width;
  return { source: { uri, scale: dots / PICTURE_SIZE } };
}

/** Loads each picture by itself, so that the others still show if one fails. */
function useImages(pictures: Record<string, ImageSourcePropType>) {
  const [images, setImages] = useState<ComponentProps<typeof Images>['images']>({});
  useEffect(() => {
    for (const [name, picture] of Object.entries(pictures))
      sized(picture).then((image) => setImages((others) => ({ ...others, [name]: image })), reportError);
  }, [pictures]);
  return images;
}

/** A world map. */
export function MapView<Of extends Mark>(props: MapProps<Of>) {
  const { ref, colors, marks } = props;
  const camera = useRef<CameraRef>(null);
  const [isReady, setIsReady] = useState(false);
  const images = useImages(props.pictures);
  const way = useReducedMotion() ? { duration: 0 } : ({ duration: FLIGHT, easing: 'fly' } as const);
  useImperativeHandle(ref, () => ({
    // The library throws if the camera moves before the map is ready.
    move: (to) => isReady && void camera.current?.setStop({ ...to, ...way }),
  }));
  // iPhones load a picture only when a mark names it as `picture`, never as `fallback`. So the mark names its fallback
  // there until its own picture has loaded.
  const features = featuresOf(
    marks.map((mark) =>
      mark.fallback && !images[mark.picture] ? { ...mark, picture: mark.fallback } : mark,
    ),
  );
  const [ground, pictures] = markLayers(colors.ground, props.fullSizeFrom);
  return (
    <Map
      accessibilityLabel={props.label}
      // As a text: the library would turn an object into a text again at every change.
      mapStyle={JSON.stringify(styleOf(land, colors))}
      contentInset={{ top: 4, right: 4, bottom: props.covered, left: 4 }}
      touchRotate={false}
      touchPitch={false}
      compass={false}
      attribution={false}
      logo={false}
      onDidFinishLoadingMap={() => {
        setIsReady(true);
        props.onReady();
      }}
      onPress={() => props.onPress()}
    >
      <Camera ref={camera} initialViewState={props.start} maxZoom={CLOSEST} />
      <Images images={{ ...images, [TEXTURE]: { source: props.texture } }} />
      {/* The ground has its own source, so that a press on it does not count as a press on a mark. */}
      <GeoJSONSource id="ground" data={features}>
        <Layer {...ground} />
      </GeoJSONSource>
      <GeoJSONSource
        id={MARKS}
        data={features}
        hitbox={REACH}
        onPress={(event) => {
          event.stopPropagation();
          const { features: hits, lngLat } = event.nativeEvent;
          props.onPress(nearestOf(marks, hits, lngLat));
        }}
      >
        <Layer {...pictures} />
      </GeoJSONSource>
      {/* Pins load a moment later. Without this the whole map would be hidden until then. */}
      <Suspense>{props.children}</Suspense>
    </Map>
  );
}

export const MapPin = ({ at, offset, label, onPress, children }: PinProps) => (
  <Marker
    lngLat={at}
    offset={offset}
    onPress={(event) => {
      // Otherwise the map would report a press too.
      event.stopPropagation();
      onPress();
    }}
    // On iPhones the map itself names its pins for screen readers, by a title that the library's types lack.
    {...{ title: label }}
  >
    <View accessible accessibilityRole="button" accessibilityLabel={label}>
      {children}
    </View>
  </Marker>
);
