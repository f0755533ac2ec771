/*
 * Tells the user to look for the mail and shows a spinner while `signInProcessingState` is set.
 * The screen starts no request and navigates nowhere itself; it only follows that atom. The bottom
 * container stays mounted without the spinner and keeps its padding.
 */
import { signInProcessingState } from '@sylva/data-access';
import { SyTrans } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { pictures } from '../assets';
import { OnboardingPage } from '../onboarding-page';

/** Waits for the link in the mail, which `src/app/linking.ts` follows. */
export function CheckEmailScreen() {
  const { t } = useTranslation();
  const isProcessing = useAtomValue(signInProcessingState);
  return (
    <OnboardingPage
      title={t('onboarding.check-email-title')}
      subtitle={<SyTrans i18nKey="onboarding.check-email-subtitle" />}
      bottom={
        <OnboardingPage.BottomContainer>
          {isProcessing && <OnboardingPage.ActivityIndicator />}
        </OnboardingPage.BottomContainer>
      }
    >
      <OnboardingPage.Image source={pictures.checkEmail} />
    </OnboardingPage>
  );
}
