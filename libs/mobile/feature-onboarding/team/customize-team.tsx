import { usePreventRemove } from '@react-navigation/native';
import { customerState, openPicker, tellFailure } from '@sylva/data-access';
import { useCreateTeam } from '@sylva/feature-community';
import { Button, EditTeamCard } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { Background } from '../background';
import { StepHeading } from './step-heading';

interface Props {
  /** Told of a new team that lacks its picture. */
  onIncomplete: (groupId: string) => void;
  /** Told of the new team. */
  onPressCTA: (groupId: string) => void;
}

/** Names a new team and makes it. */
export function CustomizeTeam({ onIncomplete, onPressCTA }: Props) {
  const { t } = useTranslation('onboarding');
  const customerId = useAtomValue(customerState);
  const [teamName, setTeamName] = useState('');
  const [image, setImage] = useState<string>();
  const creation = useCreateTeam({ customerId, teamName, image, onIncomplete, onSuccess: onPressCTA });
  usePreventRemove(creation.isPending, () => {});

  const create = () => {
    if (!creation.isPending) creation.mutate();
  };
  const startAnew = () => {
    if (creation.isError || creation.isSuccess) creation.reset();
  };
  const changeImage = async () => {
    const path = await openPicker();
    if (!path) return;
    setImage(path);
    startAnew();
  };
  const isReady = customerId && teamName.trim() && !creation.isSuccess;

  return (
    <Background onPress={Keyboard.dismiss}>
      <KeyboardAvoidingView behavior="position">
        <StepHeading title={t('create-team-screen.title')} text={t('create-team-screen.heading')} />
        <EditTeamCard
          image={image ? { uri: image } : undefined}
          teamName={teamName}
          onChangeImage={() => void changeImage().catch(tellFailure)}
          onChangeTeamName={setTeamName}
          onSubmitEditing={create}
          onKeyStroke={startAnew}
          textInputDisabled={!creation.isPending}
          isError={creation.error?.message === 'no-team-name'}
        />
        <Button
          size="large"
          state={creation.isPending ? 'active' : isReady ? 'enabled' : 'disabled'}
          onPress={create}
          style={own.next}
        >
          {t('create-team-screen.cta-button')}
        </Button>
      </KeyboardAvoidingView>
    </Background>
  );
}

const own = StyleSheet.create({
  next: { marginTop: 24, marginHorizontal: 0 },
});
