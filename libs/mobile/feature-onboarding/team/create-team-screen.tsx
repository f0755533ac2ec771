import { usePreventRemove } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { completedOnboardingState, useTheme } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { BackButton, PressShield, ProgressBar, ScrollView, SkipButton, useLowScreen } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView as PlainScrollView, StyleSheet } from 'react-native';
import { Background } from '../background';
import { useFootSpace } from '../use-foot-space';
import { CreateTeamSuccess } from './create-team-success';
import { CustomizeTeam } from './customize-team';
import { InviteMembers } from './invite-members';

type Props = NativeStackScreenProps<Routes, ScreenName.createTeam>;

export function CreateTeamScreen({ navigation }: Props) {
  const footSpace = useFootSpace();
  const { isLow } = useLowScreen();
  const { id: theme, colors } = useTheme();
  const [step, setStep] = useState(0);
  const [groupId, setGroupId] = useState<string>();
  const hasInvitations = theme === 'quenda';
  const steps = hasInvitations ? 3 : 2;
  const last = steps - 1;
  const isInviting = hasInvitations && step === last - 1;
  // Once the team exists, only its picture can be missing, and the user may go on without one.
  const canSkip = isInviting || (!!groupId && step === 0);
  const next = step + 1;

  // Each step starts at its top: on a small phone, the user had to scroll down to the last step's button.
  const page = useRef<PlainScrollView>(null);
  useLayoutEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [step]);

  // Going back would not delete the new team, so the user can only go on.
  const isOnboarded = useAtomValue(completedOnboardingState);
  usePreventRemove(!!groupId && !isOnboarded, () => {});
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerLeft: () =>
          !groupId && <BackButton type="arrow" color={colors.backButton.arrow} onPress={navigation.goBack} />,
        headerRight: () => canSkip && <SkipButton onPress={() => setStep(next)} />,
      }),
    [navigation, groupId, canSkip, next, colors],
  );

  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      edges={['left', 'right']}
      contentContainerStyle={footSpace}
    >
      <Background onPress={Keyboard.dismiss}>
        <ProgressBar progress={step} maxProgress={steps} style={[own.progress, isLow && own.near]} />
        {step === 0 && (
          <CustomizeTeam
            onIncomplete={setGroupId}
            onPressCTA={(id) => {
              setGroupId(id);
              // A picture may arrive after the user has gone on without it.
              setStep((now) => Math.max(now, 1));
            }}
          />
        )}
        {isInviting && <InviteMembers groupId={groupId} onPressCTA={() => setStep(next)} />}
        {step === last && (
          <CreateTeamSuccess
            groupId={groupId}
            onPressCTA={() => navigation.navigate(ScreenName.challengeIntro)}
          />
        )}
        <PressShield key={step} />
      </Background>
    </ScrollView>
  );
}

const own = StyleSheet.create({ progress: { marginBottom: 32 }, near: { marginBottom: 16 } });
