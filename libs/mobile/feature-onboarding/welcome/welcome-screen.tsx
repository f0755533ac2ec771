/*
 * Renders a welcome screen that greets the user with the names known so far and leads on to the
 * value proposition. Missing names become empty strings, and the text is chosen to suit those that
 * are present. A company theme with the id 'quenda' gets its own title and picture.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { displayNameState, useMyCompany, useMyTeam } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, SyTrans } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { pictures } from '../assets';
import { OnboardingPage } from '../onboarding-page';

/**
 * Returns a translation key whose sentence needs no missing name: with a user name but an empty
 * team name it is 'welcome-screen.text_no_team'.
 */
function textFor(userName: string, teamName: string) {
  if (userName) return teamName ? 'welcome-screen.text' : 'welcome-screen.text_no_team';
  return teamName ? 'welcome-screen.text_no_userName' : 'welcome-screen.text_no_team_no_userName';
}

export function WelcomeScreen({ navigation }: NativeStackScreenProps<Routes, ScreenName.welcome>) {
  const { t } = useTranslation('onboarding');
  const userName = useAtomValue(displayNameState) ?? '';
  // The empty object covers absent data, and the defaults cover undefined names.
  const { name: customerName = '', theme } = useMyCompany().data ?? {};
  const { name: teamName = '' } = useMyTeam().data ?? {};
  const isQuenda = theme?.id === 'quenda';
  return (
    <OnboardingPage
      title={isQuenda ? t('welcome-screen.title_quenda') : t('welcome-screen.title', { customerName })}
      subtitle={
        <SyTrans t={t} i18nKey={textFor(userName, teamName)} values={{ userName, customerName, teamName }} />
      }
      bottom={
        <OnboardingPage.BottomContainer>
          <Button size="large" onPress={() => navigation.navigate(ScreenName.valueProposition)}>
            {t('welcome-screen.cta')}
          </Button>
        </OnboardingPage.BottomContainer>
      }
    >
      <OnboardingPage.Image source={isQuenda ? pictures.zelkoraCircle : pictures.welcomeToSylva} />
    </OnboardingPage>
  );
}
