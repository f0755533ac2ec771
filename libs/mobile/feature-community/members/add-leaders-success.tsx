import { useMemberNames } from '@sylva/data-access';
import { hideToast, pictures, showToast, type ToastMessage, ToastSuccess, useAnnounced } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';

const STAYS = 8000;

/** Tells who leads the team now. */
export const showAddLeadersSuccess = (leaders: readonly string[]) =>
  showToast('', 'addLeadersSuccess', undefined, { visibilityTime: STAYS, props: { leaders } });

export const hideAddLeadersSuccess = hideToast;

export function AddLeadersSuccess({ props }: ToastMessage) {
  const { t } = useTranslation('community');
  const leaders = props.leaders as readonly string[];
  const count = leaders.length;
  // More than two are only counted.
  const names = useMemberNames(count > 2 ? [] : leaders);
  // Some languages use the text for one person also for 21. It then has the number in place of the name.
  const [leader1 = String(count), leader2 = ''] = names;
  const values = { leader: leader1, leader1, leader2, count };
  const sentence =
    count === 2
      ? t('member-management.team-lead-success_two', values)
      : t('member-management.team-lead-success', values);
  const text = names.includes(undefined) ? undefined : sentence;

  useAnnounced(text);
  return <ToastSuccess text={text} image={pictures.peace} onPress={hideAddLeadersSuccess} />;
}
