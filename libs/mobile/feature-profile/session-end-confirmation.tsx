/*
 * Shows a confirmation modal that runs `end` as a mutation when the user agrees. A failure is
 * reported and leaves the modal open for another attempt.
 */
import { useNavigation } from '@react-navigation/native';
import { tellFailure } from '@sylva/data-access';
import { ConfirmationModal } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

interface Props {
  title: string;
  subtitle: string;
  /** Ends the session, and this modal with it. */
  end: () => Promise<void>;
}

/** Asks before the user signs out or deletes the account. */
export function SessionEndConfirmation({ title, subtitle, end }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Nothing here closes the modal on success, as `end` must do that. While it runs, the cancel
  // button does nothing.
  const ending = useMutation({ mutationFn: end, onError: tellFailure });
  return (
    <ConfirmationModal
      title={title}
      subtitle={subtitle}
      primaryText={t('profile.confirm-confirmation')}
      onPressPrimary={() => ending.mutate()}
      secondaryText={t('profile.cancel-confirmation')}
      onPressSecondary={() => ending.isPending || navigation.goBack()}
      isLoading={ending.isPending}
    />
  );
}
