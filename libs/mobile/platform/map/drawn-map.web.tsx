import {
  type GeoJSONSource,
  LngLat,
  Map,
  type MapMouseEvent,
  type MapOptions,
  Marker,
  type PointLike,
} from 'maplibre-gl';
import {
  createContext,
  Suspense,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { type ImageSourcePropType, Pressable, View } from 'react-native';
import {
  featuresOf,
  FLIGHT,
  LAND,
  markLayers,
  MARKS,
  nearestOf,
  PICTURE_SIZE,
  styleOf,
  TEXTURE,
} from './style';
import type { MapProps, Mark, PinProps, Place } from './types';
import { withinWorld } from './within-world';

const MapContext = createContext<Map | undefined>(undefined);

/** The library's worker reads this file. On the main thread that would block everything else. */
export const LAND_FILE = '/map/land.json';
const PAUSE = 3000;
/** How long the trees wait for the land that they stand on, in milliseconds. */
const LONGEST_WAIT = 1000;

/** How far beside a mark a press still counts. */
const REACH = 12;

/** Returns `undefined` if the browser has no WebGL or may not use it. */
function begin(options: MapOptions): Map | undefined {
  try {
    return new Map(options);
  } catch {
    return undefined;
  }
}

async function addPicture(map: Map, name: string, picture: ImageSourcePropType, width?: number) {
  // In a browser imported pictures have a `uri`, too.
  const { data } = await map.loadImage((picture as { uri: string }).uri);
  if (!map.hasImage(name)) map.addImage(name, data, { pixelRatio: width && data.width / width });
}

/** Stops the map from drawing until the returned function is called. Otherwise it would slow down other screens. */
function halt(map: Map) {
  map.triggerRepaint = () => {};
  return () => {
    Reflect.deleteProperty(map, 'triggerRepaint');
    map.triggerRepaint();
  };
}

/** A world map. */
export function MapView<Of extends Mark>(props: MapProps<Of>) {
  const { ref, label, colors, pictures, marks, isInSight, children } = props;
  const box = useRef<View>(null);
  const [map, setMap] = useState<Map>();
  /** Where the map was last sent, or moved by the user. */
  const place = useRef<Place>(props.start);
  const [isPossible, setPossible] = useState(true);

  const press = useEffectEvent(({ target, originalEvent, point: { x, y }, lngLat }: MapMouseEvent) => {
    // Pins stand inside the map's own element, so it hears of their presses too.
    if (originalEvent.target !== target.getCanvas()) return;
    const reach: [PointLike, PointLike] = [
      [x - REACH, y - REACH],
      [x + REACH, y + REACH],
    ];
    const hits = target.queryRenderedFeatures(reach, { layers: [MARKS] });
    props.onPress(nearestOf(marks, hits, [lngLat.lng, lngLat.lat]));
  });

  const draw = useEffectEvent(() => {
    const style = styleOf(LAND_FILE, colors);
    const made = begin({
      container: box.current as unknown as HTMLElement,
      // The two libraries type the same style each in its own way.
      style: {
        ...style,
        sources: { ...style.sources, [MARKS]: { type: 'geojson', data: featuresOf([]) } },
        layers: [...style.layers, ...markLayers(colors.ground, props.fullSizeFrom)],
      } as MapOptions['style'],
      attributionControl: false,
      doubleClickZoom: false,
      dragRotate: false,
      pitchWithRotate: false,
      touchPitch: false,
      fadeDuration: 0,
    });
    if (!made) {
      setPossible(false);
      return;
    }
    made.touchZoomRotate.disableRotation();
    made.keyboard.disableRotation();
    made.setPadding({ top: 4, right: 4, bottom: props.covered, left: 4 });
    made.setTransformConstrain(({ lng, lat }, zoom) => {
      const { width, height } = made.transform;
      const sight = { width, height: height - props.covered };
      const place = withinWorld({ center: [lng, lat], zoom }, sight, props.narrowestWorld);
      return { center: LngLat.convert(place.center), zoom: place.zoom };
    });
    made.jumpTo(props.start);
    made.getCanvas().style.touchAction = 'none';
    // A press often moves the map. The second click of a double click would stop that movement and hit something else.
    for (const event of ['mousedown', 'click'] as const)
      made
        .getContainer()
        .addEventListener(event, (again) => again.detail > 1 && again.stopPropagation(), true);
    made.on('click', (event) => press(event));
    made.on('moveend', ({ originalEvent }) => {
      if (originalEvent) place.current = { center: made.getCenter().toArray(), zoom: made.getZoom() };
    });
    // A low window cannot show every place, and a flight ends beside its target if the window changes meanwhile.
    made.on('resize', () => void made.jumpTo(place.current));
    made.on('error', (event) => {
      if ('sourceId' in event && event.sourceId === LAND)
        setTimeout(() => made.getSource<GeoJSONSource>(LAND)?.setData(LAND_FILE), PAUSE);
    });
    made.once('style.load', () => {
      addPicture(made, TEXTURE, props.texture).catch(() => undefined);
      const show = () => setMap(made);
      made.once('load', show);
      setTimeout(show, LONGEST_WAIT);
    });
    return made;
  });

  useEffect(() => {
    const made = draw();
    return () => made?.remove();
  }, []);

  useEffect(() => void map?.getCanvas().setAttribute('aria-label', label), [map, label]);

  useEffect(() => {
    if (!map) return;
    map.getSource<GeoJSONSource>(MARKS)?.setData(featuresOf(marks));
    // A picture that fails to load is fetched again at the next change.
    for (const [name, picture] of Object.entries(pictures))
      if (!map.hasImage(name)) addPicture(map, name, picture, PICTURE_SIZE).catch(() => undefined);
  }, [map, marks, pictures]);

  useEffect(() => (map && !isInSight ? halt(map) : undefined), [map, isInSight]);

  useImperativeHandle(
    ref,
    () => ({
      move(to) {
        if (!map) return;
        place.current = { ...place.current, ...to };
        map.flyTo({ ...place.current, duration: FLIGHT });
      },
    }),
    [map],
  );
  const tellReady = useEffectEvent(props.onReady);
  useEffect(() => void (map && tellReady()), [map]);

  if (!isPossible) return props.fallback;
  return (
    <View ref={box} style={{ flex: 1, backgroundColor: colors.sea }}>
      {map && (
        <MapContext value={map}>
          {/* Pins load a moment later. Without this the whole map would be hidden until then. */}
          <Suspense>{children}</Suspense>
        </MapContext>
      )}
    </View>
  );
}

export function MapPin({
  at: [lng, lat],
  offset: [right, down] = [0, 0],
  label,
  onPress,
  children,
}: PinProps) {
  const map = useContext(MapContext)!;
  const [element] = useState(() => {
    // Otherwise the library would make the element a button with a label of its own.
    const made = Object.assign(document.createElement('div'), { role: 'none', ariaLabel: '' });
    made.style.cssText = 'position: absolute; top: 0; left: 0;';
    return made;
  });
  useEffect(() => {
    const marker = new Marker({ element, offset: [right, down] }).setLngLat([lng, lat]).addTo(map);
    return () => void marker.remove();
  }, [map, element, lng, lat, right, down]);
  return createPortal(
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      // Moves the map to a pin that gets the keyboard focus.
      onFocus={({ nativeEvent: originalEvent }) =>
        element.querySelector(':focus-visible') && map.easeTo({ center: [lng, lat] }, { originalEvent })
      }
    >
      {children}
    </Pressable>,
    element,
  );
}
