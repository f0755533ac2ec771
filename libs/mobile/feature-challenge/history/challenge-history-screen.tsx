/*
 * Lists the user's past challenges as cards from two sources, newer records and older ones. Both
 * queries run side by side, and historyOf joins their answers into one list of entries.
 */
import { pastChallengesNewQuery, pastChallengesQuery, userIdState } from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { Awaited, Heading } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TopTabPage } from '../top-tab-page';
import { HistoryCard } from './history-card';
import { historyOf } from './history-entries';

/** The challenges that the user took part in. */
export function ChallengeHistoryScreen() {
  const { t } = useTranslation();
  const { writeDays } = useWriting();
  const uid = useAtomValue(userIdState);
  const latest = useQuery(pastChallengesNewQuery(uid));
  const oldest = useQuery(pastChallengesQuery(uid));
  // historyOf also accepts an answer that is still undefined, so the cards of one source can show
  // while the other loads or after it has failed. The indicator below the cards covers both
  // queries. An entry without a span gets no duration.
  return (
    <TopTabPage>
      <Heading type="h2" variant="alt">
        {t('challenge.challenge-history-screen.title')}
      </Heading>
      <View style={own.cards}>
        {historyOf(latest.data, oldest.data).map(({ challengeId, span, ...entry }) => (
          <HistoryCard
            key={challengeId}
            challengeId={challengeId}
            duration={span && writeDays('figures', span.start, span.end)}
            {...entry}
          />
        ))}
        <Awaited
          query={{
            isLoading: latest.isLoading || oldest.isLoading,
            isLoadingError: latest.isLoadingError || oldest.isLoadingError,
          }}
        />
      </View>
    </TopTabPage>
  );
}

const own = StyleSheet.create({ cards: { gap: 8 } });
