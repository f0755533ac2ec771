import { customerIdState } from '@sylva/data-access';
import { useCreateTeam, useTeamDraft, useTeamForm } from '@sylva/feature-community';
import { Button, EditTeamCard, KeyboardAvoidingView } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { StepHeading } from './step-heading';

interface Props {
  /** Called when the team was created but its picture could not be saved. */
  onIncomplete: (groupId: string) => void;
  /** Called when the team and its picture are saved. */
  onPressCTA: (groupId: string) => void;
}

/** Asks for the name and picture of a new team, and creates it. */
export function CustomizeTeam({ onIncomplete, onPressCTA }: Props) {
  const { t } = useTranslation('onboarding');
  const customerId = useAtomValue(customerIdState);
  const draft = useTeamDraft();
  const creation = useCreateTeam({ customerId, ...draft, onIncomplete, onSuccess: onPressCTA });
  const { card, submit, isPending, isReady } = useTeamForm(draft, creation);

  return (
    <KeyboardAvoidingView behavior="position">
      <StepHeading title={t('create-team-screen.title')} text={t('create-team-screen.heading')} />
      <EditTeamCard {...card} />
      <Button
        size="large"
        state={isPending ? 'active' : isReady ? 'enabled' : 'disabled'}
        onPress={submit}
        style={own.next}
      >
        {t('create-team-screen.cta-button')}
      </Button>
    </KeyboardAvoidingView>
  );
}

const own = StyleSheet.create({
  next: { marginTop: 24, marginHorizontal: 0 },
});
