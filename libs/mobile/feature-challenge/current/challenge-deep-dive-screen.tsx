import {
  companyChallengeOf,
  customerIdState,
  upcomingChallengeQuery,
  useMyCompany,
} from '@sylva/data-access';
import { Heading } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { TopTabPage } from '../top-tab-page';
import { useRunningChallenge } from '../use-running-challenge';
import { DeepDiveCards } from './deep-dive-cards';

/** What there is to learn about the running challenge, or else about the next one. */
export function ChallengeDeepDiveScreen() {
  const { t } = useTranslation();
  const { habit } = useRunningChallenge();
  const { data: company } = useMyCompany();
  const { data: next } = useQuery(upcomingChallengeQuery(useAtomValue(customerIdState)));
  const challengeId = habit ?? (company && companyChallengeOf(company)) ?? next?.teamChallenge.habits?.[0];
  return (
    <TopTabPage>
      <Heading type="h2" variant="alt">
        {t('challenge.deep-dive-screen.title')}
      </Heading>
      {challengeId && <DeepDiveCards challengeId={challengeId} />}
    </TopTabPage>
  );
}
