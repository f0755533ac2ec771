/*
 * Builds the row of actions below a team's overview, and decides from the user's role, the lock,
 * the theme and the number of members which of them appear. Locking happens right here, while the
 * other actions open a screen for the team. Leaving is the one action offered under all
 * conditions.
 */
import { useNavigation } from '@react-navigation/native';
import { useTheme } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { announce, Icon, SyText, Tappable, withoutTags } from '@sylva/ui-kit';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLock } from './use-lock';
import { useIsLead, useTeam } from './use-team';

interface Props {
  /** The team's id. */
  groupId: string;
  style?: StyleProp<ViewStyle>;
}

/** What the user can do with a team; most of it is for its leads. */
export function TeamActions({ groupId, style }: Props) {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const { id: theme } = useTheme();
  // Until the team is known there are no members, which keeps the button for managing them hidden.
  const { members = [] } = useTeam(groupId) ?? {};
  const { isLocked, toggle } = useLock(groupId);
  const isLead = useIsLead(groupId);
  // `isLocked` still has the value from before the toggle, so the message names the opposite
  // state: if it is true, 'team-unlocked' is announced. `TeamOverview` shows the same texts
  // through `SyTrans`, hence the tags to strip.
  const switchLock = () => {
    toggle();
    announce(withoutTags(t(`team.overview.${isLocked ? 'team-unlocked' : 'team-locked'}`)));
  };
  // Members who are not leads can invite only while the team is unlocked. Managing needs a second
  // member because `MemberList` leaves out the user: a lead alone in the team would find an empty
  // list.
  return (
    <View style={[own.row, style]}>
      {isLead && (
        <>
          <Action
            icon="pen"
            label={t('team.overview.action-edit')}
            onPress={() => navigation.navigate(ScreenName.editTeam, { id: groupId })}
          />
          <Action
            icon={isLocked ? 'lock-open' : 'lock'}
            label={t(`team.overview.${isLocked ? 'action-unlock' : 'action-lock'}`)}
            onPress={switchLock}
          />
        </>
      )}
      {theme === 'quenda' && (isLead || !isLocked) && (
        <Action
          icon="email-plus"
          size={28}
          label={t('team.overview.action-invite')}
          onPress={() => navigation.navigate(ScreenName.inviteMembers, { groupId })}
        />
      )}
      <Action
        icon="arrow-right-from-bracket"
        label={t('team.overview.action-leave')}
        onPress={() => navigation.navigate(ScreenName.confirmLeaveTeam, { groupId })}
      />
      {isLead && members.length > 1 && (
        <Action
          icon="user-gear"
          label={t('team.overview.action-manage-members')}
          onPress={() => navigation.navigate(ScreenName.manageMembers, { groupId })}
        />
      )}
    </View>
  );
}

interface ActionProps {
  icon: ComponentProps<typeof Icon>['name'];
  size?: number;
  label: string;
  onPress: () => void;
}

function Action({ icon, size = 24, label, onPress }: ActionProps) {
  const { text_active } = useTheme().colors;
  return (
    <Tappable reach={8} onPress={onPress} style={own.action}>
      <View style={own.icon}>
        <Icon name={icon} size={size} color={text_active} />
      </View>
      <SyText type="iconLabel" color={text_active}>
        {label}
      </SyText>
    </Tappable>
  );
}

/**
 * The icon box is as high as the largest icon used here. An icon of 24 is centred in 28, with 2
 * above and below, so that all labels start at the same height.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  action: { alignItems: 'center', gap: 4, minWidth: 44, minHeight: 44 },
  icon: { height: 28, justifyContent: 'center' },
});
