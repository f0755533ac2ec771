import { pickPicture } from '@sylva/platform';
import { requestPermission } from './permissions';

/** Lets the user choose a picture and gives its path; nothing without the permission, or when none is chosen. */
export async function openPicker(): Promise<string | undefined> {
  const status = await requestPermission('photos');
  return status === 'granted' || status === 'limited' ? pickPicture() : undefined;
}
