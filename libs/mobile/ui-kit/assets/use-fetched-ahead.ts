import type { ImageSourcePropType } from 'react-native';

/** Phones have all pictures on board. */
export const useFetchedAhead = (_picture: ImageSourcePropType) => {};
