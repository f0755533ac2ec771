import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  bestParticipantsQuery,
  bestTeamsQuery,
  deleteProfileField,
  participantQuery,
  type PastChallenge,
  pastChallengeQuery,
  refreshChallenges,
  tellFailure,
  userIdState,
} from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Awaited, SyTrans, Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { PastChallengePage } from './past-challenge-page';
import { PersonalFigures } from './personal-figures';
import { rankedTeams, rankedUsers } from './ranked';
import { Ranking } from './ranking';
import { Section } from './section';
import { spanOf } from './span';
import { summaryOf } from './summary';
import { useChallengeName } from './use-challenge-name';

interface SummaryProps {
  record: PastChallenge;
  isChallengeEnd: boolean;
}

function Summary({ record, isChallengeEnd }: SummaryProps) {
  const { t } = useTranslation('challenge');
  const { writeFigure } = useWriting();
  const { text, values } = summaryOf(record);
  const written = Object.entries(values).map(([name, value]) => [name, writeFigure(value)]);
  return (
    <>
      <Text type="p" style={own.text}>
        <SyTrans
          t={t}
          i18nKey={`challenge-screen.history-details.${text}`}
          values={Object.fromEntries(written)}
        />
      </Text>
      {isChallengeEnd && (
        <Text type="p" style={own.text}>
          {t('challenge-screen.history-details.challenge-end-subtitle')}
        </Text>
      )}
    </>
  );
}

function Achievements({ challengeId }: { challengeId: string }) {
  const { t } = useTranslation('challenge');
  const participant = useQuery(participantQuery(useAtomValue(userIdState), challengeId));
  const users = useQuery(bestParticipantsQuery(challengeId));
  const teams = useQuery(bestTeamsQuery(challengeId));
  const isLoadingError = [participant, users, teams].some((query) => query.isLoadingError);
  return (
    <>
      <Section title={t('challenge-screen.history-details.personal-title')} query={participant}>
        {participant.data !== undefined && <PersonalFigures participant={participant.data} />}
      </Section>
      <Ranking ranked={rankedUsers(users.data)} query={users} />
      <Ranking ranked={rankedTeams(teams.data)} query={teams} isTeam />
      <Awaited query={{ isLoading: false, isLoadingError }} />
    </>
  );
}

/** How often the record may fail to come before the page says so. The backend writes it a little late. */
const PATIENCE = 5;

/** The results of a challenge. The screen also opens by itself when a challenge has just ended. */
export function ChallengeHistoryDetailsScreenNew({
  route: { params },
}: NativeStackScreenProps<Routes, ScreenName.challengeHistoryDetailsNew>) {
  const { challengeId, isChallengeEnd = false } = params;
  const { t } = useTranslation('challenge');
  const uid = useAtomValue(userIdState);
  const { data: record, isLoadingError, failureCount } = useQuery(pastChallengeQuery(uid, challengeId));
  const isMissing = !record && (isLoadingError || failureCount > PATIENCE);
  const name = useChallengeName(record?.challengeSource);

  // Delete the field only now that this screen is open: while it waited for another modal, the app could be closed.
  useEffect(() => {
    if (isChallengeEnd) deleteProfileField('showChallengeEnd').catch(tellFailure);
  }, [isChallengeEnd, challengeId]);

  const isNew = isChallengeEnd && !!record;
  // The list of past challenges has the record only once it has an end. Refresh the list again then.
  const hasEnd = !!record?.endTimestamp;
  useEffect(() => {
    if (isNew) void refreshChallenges();
  }, [isNew, hasEnd]);

  return (
    <PastChallengePage
      // If another challenge ends while this page is open, the new page begins at its top.
      key={challengeId}
      title={isChallengeEnd ? t('challenge-screen.history-details.challenge-end-title') : name}
      habit={record?.challengeSource}
      span={record ? spanOf(record) : undefined}
    >
      <Awaited query={{ isLoading: !record && !isMissing, isLoadingError: isMissing }} />
      {record && (
        <>
          <Summary record={record} isChallengeEnd={isChallengeEnd} />
          <Achievements challengeId={challengeId} />
        </>
      )}
    </PastChallengePage>
  );
}

const own = StyleSheet.create({ text: { paddingBottom: 0 } });
