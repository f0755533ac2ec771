/*
 * Shows one of two contents in the same sheet: an invitation with a button or, when the parent
 * sets `isExpanded`, the question with its answers. An answer goes through `useDailyReview`, which
 * sends it and, on success, calls back with the reward to open the next screen. The sheet itself
 * does not expand; it reports the press and waits for the new prop.
 */
import { useNavigation } from '@react-navigation/native';
import { ownNameState, useChallenge } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { SyTrans } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { ReflectionSurface } from './reflection-surface';
import { ReviewHeader } from './review-header';
import { SheetContent } from './sheet-content';
import { useDailyReview } from './use-daily-review';
import { useRunningChallenge } from '../use-running-challenge';

interface Props {
  isExpanded: boolean;
  onPressReview: () => void;
  /** Called when the answer could not be sent. */
  onFail: () => void;
}

/** Invites the user to the day's review. Once expanded, the sheet asks the question. */
export function ReviewSheet({ isExpanded, onPressReview, onFail }: Props) {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  const user = useAtomValue(ownNameState);
  const { data: challenge, isFetched } = useChallenge(useRunningChallenge().habit);
  // The answer itself is the condition: 4, a No, is truthy and leads to the tip, while 0, a Yes,
  // is falsy and leads to the actions. The reward's `name` travels on as `company`.
  const { answer, buttonState } = useDailyReview(
    ({ habit, name: company, amount }, review) =>
      navigation.navigate(review ? ScreenName.tipOfTheDay : ScreenName.challengeActions, {
        habit,
        company,
        amount,
      }),
    onFail,
  );

  // This return must stay below the hooks, which have to run in the same order in both forms.
  if (isExpanded)
    return (
      <SheetContent isBegun>
        <ReflectionSurface
          buttonState={buttonState}
          onPressPositive={() => answer(0)}
          onPressNegative={() => answer(4)}
        />
      </SheetContent>
    );

  return (
    <SheetContent>
      <ReviewHeader
        title={t('review-sheet.heading')}
        text={
          <SyTrans t={t} i18nKey="review-sheet.text" values={{ user, challenge: challenge?.name ?? '' }} />
        }
        isTextAwaited={!isFetched}
        image={challenge?.image}
      >
        <ReviewHeader.Button onPress={onPressReview}>{t('review-sheet.cta')}</ReviewHeader.Button>
      </ReviewHeader>
    </SheetContent>
  );
}
