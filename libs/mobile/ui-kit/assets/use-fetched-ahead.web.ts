import { useEffect } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

/** Fetches a picture that the next screen will show, so that it is there when that opens. */
export function useFetchedAhead(picture: ImageSourcePropType) {
  // In a browser imported pictures have a `uri`, too.
  const { uri } = picture as { uri: string };
  useEffect(() => void Image.prefetch(uri).catch(() => undefined), [uri]);
}
