import type { Media } from '@sylva/data-access';
import { useState } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

interface Props {
  picture: Media | undefined;
  /** Shown when there is no picture, or when it fails to load. */
  substitute: ImageSourcePropType;
  /** Whether `picture` may still arrive. Nothing is shown until then. */
  isLoading: boolean;
  style: StyleProp<ImageStyle>;
}

export function ChallengePicture({ picture, substitute, isLoading, style }: Props) {
  const [isBroken, setBroken] = useState(false);
  const uri = picture?.data?.attributes.url;
  const known = uri && !isBroken ? { uri } : substitute;
  return <Image source={isLoading ? undefined : known} onError={() => setBroken(true)} style={style} />;
}
