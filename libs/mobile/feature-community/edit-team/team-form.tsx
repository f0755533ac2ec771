import { useIsFocused } from '@react-navigation/native';
import { Button, EditTeamCard, ScrollView } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { useTeamForm } from './use-team-form';

interface Props {
  form: ReturnType<typeof useTeamForm>;
  /** The picture that the team has. */
  image?: ComponentProps<typeof EditTeamCard>['image'];
  /** Whether the user may change the team. */
  isAllowed?: boolean;
  /** Called once the team is saved. Leaves the form. */
  onDone: () => void;
  /** Below the button. */
  children?: ReactNode;
}

/** A page to name a team and to give it a picture. */
export function TeamForm({ form, image, isAllowed = true, onDone, children }: Props) {
  const { t } = useTranslation('community');
  const { card, submit, isPending, isReady, isSuccess } = form;

  // Another screen may have opened over the form meanwhile, and must not be closed.
  const isInFront = useIsFocused();
  const goOn = useEffectEvent(onDone);
  useEffect(() => {
    if (isSuccess && isInFront) goOn();
  }, [isSuccess, isInFront]);

  return (
    <ScrollView
      edges={['left', 'right']}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={readingWidth}
    >
      <EditTeamCard {...card} image={card.image ?? image} />
      <Button
        size="medium"
        fontSize={14}
        state={isPending ? 'active' : isReady && isAllowed ? 'enabled' : 'disabled'}
        onPress={submit}
        style={own.done}
      >
        {t('edit-team.action-done')}
      </Button>
      {children}
    </ScrollView>
  );
}

const own = StyleSheet.create({ done: { marginTop: 24 } });
