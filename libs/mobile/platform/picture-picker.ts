import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { fromOutside } from './outside-answers';

const SIDE = 552;
const QUALITY = 0.8;

/** Lets the user choose a photo and cut a square out of it. Gives the picture's path, if one is chosen. */
export async function pickPicture(): Promise<string | undefined> {
  const { assets } = await fromOutside(
    launchImageLibraryAsync({ mediaTypes: 'images', allowsEditing: true, aspect: [1, 1], shape: 'oval' }),
  );
  const picture = assets?.[0];
  if (!picture) return undefined;

  // A photo that does not fill the frame comes with its own proportions.
  const { uri, width, height } = picture;
  const side = Math.min(width, height);
  const square = await ImageManipulator.manipulate(uri)
    .crop({ originX: (width - side) / 2, originY: (height - side) / 2, width: side, height: side })
    .resize({ width: SIDE, height: SIDE })
    .renderAsync();
  return (await square.saveAsync({ compress: QUALITY, format: SaveFormat.JPEG })).uri;
}
