import { i18n } from '@sylva/i18n';
import { pickPicture } from '@sylva/platform';
import { color } from '@sylva/ui-kit/tokens';
import { requestPermission } from './permissions';

/** Lets the user choose a picture and gives its path; nothing without the permission, or when none is chosen. */
export async function openPicker(): Promise<string | undefined> {
  const status = await requestPermission('photos');
  if (status !== 'granted' && status !== 'limited') return undefined;
  return pickPicture({
    title: i18n.t('common:image-picker.toolbar-title'),
    choose: i18n.t('common:image-picker.choose'),
    cancel: i18n.t('community:member-management.action-cancel'),
    loading: i18n.t('common:controls.loading'),
    bar: color.textSelection,
    controls: color.card,
  });
}
