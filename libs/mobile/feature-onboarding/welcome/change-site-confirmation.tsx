/*
 * Asks whether to leave the current site for the one in the route, and joins that one on
 * confirmation. Sites are groups like teams, so the same query and mutation serve both. Success
 * replaces the modal with the welcome screen; a failure is told to the user and leaves the modal
 * open for another try.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { groupQuery, joinTeamMutation, tellFailure, useMySite } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { ConfirmationModal } from '@sylva/ui-kit';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

type Props = NativeStackScreenProps<Routes, ScreenName.confirmChangeSite>;

/** Asks before somebody leaves a site for another. */
export function ChangeSiteConfirmation({ navigation, route }: Props) {
  const { t } = useTranslation('onboarding');
  const { siteID } = route.params;
  const { data: current } = useMySite();
  const { data: chosen } = useQuery(groupQuery(siteID));
  // While this is pending, the cancel button does nothing, so it cannot close the modal during a
  // request.
  const join = useMutation({
    ...joinTeamMutation,
    // Stay where the user is if this modal was closed meanwhile.
    onSuccess: () => navigation.isFocused() && navigation.replace(ScreenName.welcome),
    onError: tellFailure,
  });
  return (
    <ConfirmationModal
      title={t('change-site-confirmation.title')}
      subtitle={t('change-site.text', { currentSite: current?.name ?? '', newSite: chosen?.name ?? '' })}
      primaryText={t('change-site.cta-confirm')}
      onPressPrimary={() => join.mutate({ groupId: siteID })}
      secondaryText={t('change-site.cta-cancel')}
      onPressSecondary={() => join.isPending || navigation.goBack()}
      isLoading={join.isPending}
    />
  );
}
