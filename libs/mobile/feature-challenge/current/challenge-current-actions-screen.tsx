import { useChallenge } from '@sylva/data-access';
import { Awaited, Heading, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TopTabPage } from '../top-tab-page';
import { useRunningChallenge } from '../use-running-challenge';
import { ActionCard } from './action-card';

/** What one can do in the running challenge. */
export function ChallengeCurrentActionsScreen() {
  const { t } = useTranslation();
  const challenge = useChallenge(useRunningChallenge().habit);
  const { actionsPrompt, actions = [] } = challenge.data ?? {};
  return (
    <TopTabPage>
      <Heading type="h2" variant="alt">
        {t('challenge.current-actions-screen.title')}
      </Heading>
      <Awaited query={challenge} />
      {actionsPrompt && <Text type="p">{actionsPrompt}</Text>}
      <View style={own.actions}>
        {actions.map((action) => (
          <ActionCard key={action.id} action={action} />
        ))}
      </View>
    </TopTabPage>
  );
}

const own = StyleSheet.create({ actions: { gap: 8 } });
