/*
 * Asks for confirmation before `signOut` runs. The shared modal handles both buttons, the waiting
 * time and a failure of it.
 */
import { signOut } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { SessionEndConfirmation } from './session-end-confirmation';

export function LogoutConfirmation() {
  const { t } = useTranslation();
  return (
    <SessionEndConfirmation
      title={t('profile.log-out-confirmation.log-out')}
      subtitle={t('profile.log-out-confirmation.log-out-caption')}
      end={signOut}
    />
  );
}
