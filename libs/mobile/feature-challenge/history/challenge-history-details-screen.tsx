/*
 * Shows the results of an older challenge: the ranked users, the best teams and the seedlings
 * earned. One query loads the group records, and resultsOf turns them into everything that the
 * sections show. Only the teams need a second step, in which each team's own record is requested
 * to decide whether it is listed.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { challengeGroupsQuery, groupQuery, userIdState } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Awaited, pictures, SyTrans } from '@sylva/ui-kit';
import { useQueries, useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { FigureCard } from './figure-card';
import { resultsOf } from './group-results';
import { PastChallengePage } from './past-challenge-page';
import { Ranking } from './ranking';
import { Section } from './section';
import { useChallengeName } from './use-challenge-name';

type Results = ReturnType<typeof resultsOf>;

/** The best teams. A team is left out if its own record cannot be loaded. */
function Teams({ teams }: Pick<Results, 'teams'>) {
  // One query for each team, with answers in the order of the teams. The filter below relies on
  // this when it matches them by place. An empty id is passed on as undefined.
  const answers = useQueries({ queries: teams.map(({ id }) => groupQuery(id || undefined)) });
  const ranked = teams.filter((_team, place) => answers[place]?.data !== undefined);
  // Loading ends for the whole list as soon as one team has its record, and later teams join at
  // their ranked place. If all requests fail, the list is empty and no longer loading.
  const isLoading = !ranked.length && answers.some((answer) => answer.isLoading);
  return <Ranking isTeam ranked={ranked} query={{ isLoading, isLoadingError: false }} />;
}

function SeedlingsProgress({ teamSeedlings, allSeedlings, isOfSite }: Results) {
  const { t } = useTranslation('challenge');
  // The key serves both as the React key and as part of the translation key. The second figure is
  // the same number for a site or a company, and only its label changes.
  const figures = [
    { title: teamSeedlings, key: 'team', defaults: 'Team<br>Seedlings<br>Progress' },
    { title: allSeedlings, key: isOfSite ? 'site' : 'company', defaults: 'Company<br>Seedlings<br>Progress' },
  ];
  return (
    <Section title={t('challenge-screen.history-overview.seedling-progress-title')}>
      <FigureCard.Row>
        {figures.map(({ title, key, defaults }) => (
          <FigureCard
            key={key}
            icon={pictures.seedling}
            title={title}
            subtitle={
              <SyTrans
                t={t}
                i18nKey={`challenge-screen.history-overview.${key}-seedling-progress-subtitle`}
                defaults={defaults}
              />
            }
          />
        ))}
      </FigureCard.Row>
    </Section>
  );
}

/** The results of an older challenge, for which each group has a record of its own. */
export function ChallengeHistoryDetailsScreen({
  route: { params },
}: NativeStackScreenProps<Routes, ScreenName.challengeHistoryDetails>) {
  // The habit comes with the route, so the title and picture do not have to wait for the records.
  // The span does, and stays undefined until then.
  const { challengeSource: habit, challengeId } = params;
  const records = useQuery(challengeGroupsQuery(useAtomValue(userIdState), challengeId));
  const results = records.data && resultsOf(records.data);
  return (
    <PastChallengePage title={useChallengeName(habit)} habit={habit} span={results?.span}>
      <Awaited query={records} />
      {results && (
        <>
          <Ranking ranked={results.users} />
          <Teams teams={results.teams} />
          <SeedlingsProgress {...results} />
        </>
      )}
    </PastChallengePage>
  );
}
