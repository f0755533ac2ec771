import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemberNames } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { ConfirmationModal } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { useIsRemoving, useRemoval } from './use-removal';

type Props = NativeStackScreenProps<Routes, ScreenName.confirmRemoveMembers>;

/** Asks before a lead removes members from the team. */
export function RemoveMembersConfirmation({ navigation, route }: Props) {
  const { t } = useTranslation('community');
  const { groupId, members } = route.params;
  const count = members.length;
  // More than two are only counted.
  const [member1 = '', member2 = ''] = useMemberNames(count > 2 ? [] : members);
  // Some languages use the text for one person also for 21. It then has the number in place of the name.
  const values = { member: count > 2 ? String(count) : member1, member1, member2, count };
  const { mutate: remove } = useRemoval(groupId, () => navigation.isFocused() && navigation.goBack());
  return (
    <ConfirmationModal
      title={t('remove-member-confirmation.heading')}
      subtitle={
        count === 2
          ? t('remove-member-confirmation.content_two', values)
          : t('remove-member-confirmation.content', values)
      }
      primaryText={t('remove-member-confirmation.action-confirm')}
      onPressPrimary={() => remove({ groupId, members })}
      secondaryText={t('remove-member-confirmation.action-cancel')}
      onPressSecondary={navigation.goBack}
      isLoading={useIsRemoving(groupId)}
    />
  );
}
