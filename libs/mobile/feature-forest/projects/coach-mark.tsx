import { saveString } from '@sylva/platform';
import { hideToast, pictures, showToast, type ToastMessage, ToastSuccess } from '@sylva/ui-kit';

/** The device keeps "true" under it once the hint was there. */
export const HIDE_COACH_MARK = 'hideCoachMark';

const STAYS = 6000;

export const showCoachMark = (text: string) =>
  showToast(text, 'coachMark', pictures.seedling, { visibilityTime: STAYS });

export function hideCoachMark() {
  void saveString(HIDE_COACH_MARK, 'true');
  hideToast();
}

/** A hint about the trees on the map. */
export const CoachMark = ({ text1, props }: ToastMessage) => (
  <ToastSuccess text={text1} image={props.image} onPress={hideCoachMark} />
);
