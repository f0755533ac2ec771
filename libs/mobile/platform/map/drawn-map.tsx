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

/** Gives a picture the density at which it is as wide as all others. */
async function sized(picture: ImageSourcePropType) {
  const { uri, width, scale } = Image.resolveAssetSource(picture);
  const dots = width ? width * scale : (await Image.getSize(uri)).width;
  return { source: { uri, scale: dots / PICTURE_SIZE } };
}

/** Each picture comes when it can. One that does not come takes no other with it. */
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
    // Before it is ready the library would throw.
    move: (to) => isReady && void camera.current?.setStop({ ...to, ...way }),
  }));
  // iPhones fetch a picture once a mark asks for it, and never the other one that it would make do with.
  const features = featuresOf(
    marks.map((mark) =>
      mark.fallback && !images[mark.picture] ? { ...mark, picture: mark.fallback } : mark,
    ),
  );
  const [ground, pictures] = markLayers(colors.ground, props.fullSizeFrom);
  return (
    <Map
      accessibilityLabel={props.label}
      // As a text: the library would write out an object anew with every change.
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
      {/* A source of its own: a press on the ground is none on what stands there. */}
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
      {/* Pins come a moment later. The map is not to be hidden for that. */}
      <Suspense>{props.children}</Suspense>
    </Map>
  );
}

export const MapPin = ({ at, offset, label, onPress, children }: PinProps) => (
  <Marker
    lngLat={at}
    offset={offset}
    onPress={(event) => {
      // Left alone, it would be a press on the map as well.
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
