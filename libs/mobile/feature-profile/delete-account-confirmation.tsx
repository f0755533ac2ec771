/*
 * Asks for confirmation before `deleteAccount` runs. The shared modal handles both buttons, the
 * waiting time and a failure.
 */
import { deleteAccount } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { SessionEndConfirmation } from './session-end-confirmation';

export function DeleteAccountConfirmation() {
  const { t } = useTranslation();
  return (
    <SessionEndConfirmation
      title={t('profile.delete-account-title')}
      subtitle={t('profile.delete-account-subtitle')}
      end={deleteAccount}
    />
  );
}
