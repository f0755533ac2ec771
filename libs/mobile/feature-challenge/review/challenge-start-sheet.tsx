/*
 * Fills a sheet with the name, text and picture of the running challenge, and a button that leads
 * to its introduction. The habit of the running challenge is used to load the content, whose name
 * then goes into both the heading and the text.
 */
import type { NavigationProp } from '@react-navigation/native';
import { useChallenge } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { SyTrans } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { ReviewHeader } from './review-header';
import { SheetContent } from './sheet-content';
import { useRunningChallenge } from '../use-running-challenge';

/** Introduces the running challenge to users who have not reviewed it yet. */
export function ChallengeStartSheet({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation('challenge');
  // `isFetched` also turns true after a failed fetch, so the title and text are not awaited
  // forever.
  const { data, isFetched } = useChallenge(useRunningChallenge().habit);
  // The name is empty until the content arrives, and stays so if there is none.
  const challenge = { challenge: data?.name ?? '' };
  return (
    <SheetContent>
      <ReviewHeader
        title={t('challenge-start-sheet.heading', challenge)}
        text={<SyTrans t={t} i18nKey="challenge-start-sheet.text" values={challenge} />}
        isTitleAwaited={!isFetched}
        isTextAwaited={!isFetched}
        image={data?.image}
      >
        <ReviewHeader.Button onPress={() => navigation.navigate(ScreenName.challengeIntro)}>
          {t('challenge-start-sheet.cta')}
        </ReviewHeader.Button>
      </ReviewHeader>
    </SheetContent>
  );
}
