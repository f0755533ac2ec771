/*
 * Shows an error toast about missing tree data for eight seconds, or until the user presses it.
 */
import { hideToast, showToast, ToastError, type ToastMessage } from '@sylva/ui-kit';

const STAYS = 8000;

export const showNoTreeDataToast = (text: string) =>
  showToast(text, 'NoTreeDataToast', undefined, { visibilityTime: STAYS });

export const NoTreeDataToast = ({ text1 }: ToastMessage) => <ToastError text={text1} onPress={hideToast} />;
