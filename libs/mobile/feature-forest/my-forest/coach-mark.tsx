import { saveString } from '@sylva/platform';
import { toastSlot } from '@sylva/ui-kit/toast';
import { hideToast, pictures, showToast, type ToastMessage, ToastSuccess } from '@sylva/ui-kit';

/** A key in the device's storage. Its value is "true" once the hint was shown. */
export const HIDE_COACH_MARK = 'hideCoachMark';

const TYPE = 'coachMark';
const STAYS = 6000;

export const showCoachMark = (text: string) =>
  showToast(text, TYPE, pictures.seedling, { visibilityTime: STAYS });

export function hideCoachMark() {
  void saveString(HIDE_COACH_MARK, 'true');
  hideToast();
}

/** Hides the hint when the user leaves the page that it is about. Other messages stay. */
export function leaveCoachMark() {
  if (toastSlot.read()?.type === TYPE) hideToast();
}

/** A hint about the trees on the map. */
export const CoachMark = ({ text1, props }: ToastMessage) => (
  <ToastSuccess text={text1} image={props.image} onPress={hideCoachMark} />
);
