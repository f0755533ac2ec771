import { saveString } from '@sylva/platform';
import { toastSlot } from '@sylva/ui-kit/toast';
import { hideToast, pictures, showToast, type ToastMessage, ToastSuccess } from '@sylva/ui-kit';

/** The device keeps "true" under it once the hint was there. */
export const HIDE_COACH_MARK = 'hideCoachMark';

const TYPE = 'coachMark';
const STAYS = 6000;

export const showCoachMark = (text: string) =>
  showToast(text, TYPE, pictures.seedling, { visibilityTime: STAYS });

export function hideCoachMark() {
  void saveString(HIDE_COACH_MARK, 'true');
  hideToast();
}

/** It says nothing about other pages. Any other message stays. */
export function leaveCoachMark() {
  if (toastSlot.read()?.type === TYPE) hideToast();
}

/** A hint about the trees on the map. */
export const CoachMark = ({ text1, props }: ToastMessage) => (
  <ToastSuccess text={text1} image={props.image} onPress={hideCoachMark} />
);
