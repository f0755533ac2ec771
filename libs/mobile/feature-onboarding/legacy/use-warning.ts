import { alerts } from '@sylva/platform';
import { useTranslation } from 'react-i18next';

interface Offer {
  label: string;
  onPress: () => void;
}

/** Says in a dialog why a password is of no use, and may offer another way. */
export function useWarning() {
  const { t } = useTranslation();
  return async (message: string, offer?: Offer) => {
    const dismiss = t('onboarding.sign-up-in.error.dismiss-button');
    const answer = await alerts.ask({
      title: t('onboarding.sign-up-in.error.warning-heading'),
      message,
      // Not every language has a word for the offer.
      buttons: offer?.label ? [dismiss, offer.label] : [dismiss],
    });
    if (offer && answer === offer.label) offer.onPress();
  };
}
