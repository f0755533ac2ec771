import { useChallenge, useMyCompany } from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { Awaited, Card, Heading, SyTrans, Text } from '@sylva/ui-kit';
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useRunningChallenge } from '../use-running-challenge';
import { CompanyMembers } from './company-members';
import { DailyReviewNotificationSettings } from './daily-review-notification-settings';
import { TeamProgress } from './team-progress';
import { YourProgress } from './your-progress';

/** The challenge that the user's team takes part in, and how it goes. */
export function ChallengeSurface() {
  const { t } = useTranslation('challenge');
  const { writeDays } = useWriting();
  const content = useChallenge(useRunningChallenge().habit);
  const { startTimestamp: start, endTimestamp: end } = useMyCompany().data?.teamChallenge ?? {};
  const duration = start && end && writeDays('day', dayjs(start.toDate()), dayjs(end.toDate()));
  return (
    <View style={own.sections}>
      <View>
        <Heading type="h2" variant="alt" style={own.name}>
          {content.data?.name}
        </Heading>
        <Card style={own.card}>
          {duration && (
            <Text type="heading4" style={own.line}>
              <SyTrans t={t} i18nKey="challenge-screen.dates" values={{ duration }} components={TAGS} />
            </Text>
          )}
          <CompanyMembers />
          <Awaited query={content} />
          {content.data?.description && (
            <Text type="heading4" style={own.line}>
              <SyTrans
                t={t}
                i18nKey="challenge-screen.challenge-description"
                values={{ content: content.data.description }}
              />
            </Text>
          )}
        </Card>
      </View>
      <DailyReviewNotificationSettings />
      <YourProgress />
      <TeamProgress />
    </View>
  );
}

const TAGS = { date: <Text type="p" /> };

const own = StyleSheet.create({
  sections: { gap: 28 },
  // Keeps its place while the name is loading.
  name: { minHeight: 45 },
  card: { flexGrow: 0, gap: 16 },
  line: { textAlign: 'left' },
});
