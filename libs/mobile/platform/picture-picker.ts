import { openPicker, type PickerErrorCode } from 'react-native-image-crop-picker';
import { fromOutside } from './outside-answers';

const SIDE = 552;
const QUALITY = 0.8;

/** The texts and colours of the screen on which the user crops a photo. */
interface CropScreen {
  title: string;
  choose: string;
  cancel: string;
  loading: string;
  bar: string;
  controls: string;
}

const isCancelled = (error: unknown) => (error as { code?: PickerErrorCode }).code === 'E_PICKER_CANCELLED';

/** Lets the user choose a photo and crop it to a square. Returns the picture's address, if one is chosen. */
export async function pickPicture(screen: CropScreen): Promise<string | undefined> {
  const choice = openPicker({
    mediaType: 'photo',
    smartAlbums: ['UserLibrary', 'PhotoStream', 'SelfPortraits'],
    width: SIDE,
    height: SIDE,
    cropping: true,
    cropperCircleOverlay: true,
    showCropFrame: false,
    showCropGuidelines: false,
    hideBottomControls: true,
    forceJpg: true,
    compressImageQuality: QUALITY,
    loadingLabelText: screen.loading,
    cropperToolbarTitle: screen.title,
    cropperChooseText: screen.choose,
    cropperCancelText: screen.cancel,
    cropperToolbarColor: screen.bar,
    cropperToolbarWidgetColor: screen.controls,
    cropperStatusBarLight: false,
  });
  try {
    const { path } = await fromOutside(choice);
    // iPhones give the bare path.
    return path.startsWith('file:') ? path : `file://${path}`;
  } catch (error) {
    if (isCancelled(error)) return undefined;
    throw error;
  }
}
