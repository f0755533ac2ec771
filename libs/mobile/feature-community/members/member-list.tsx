/*
 * Lists a team's members and holds the choice that drives editing. The header button starts and
 * ends editing, a press on a row changes the choice, and `MemberActions` passes it on to the lead
 * mutation or the removal confirmation. When fresh team data lacks a chosen member, the choice
 * shrinks during rendering, which also ends editing after all the chosen ones have been removed.
 */
import { useNavigation } from '@react-navigation/native';
import { groupQuery, userIdState, useTheme } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { FlatList, ListItem, TextButton, TryAgain } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { toggled } from '@sylva/util';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ACTIONS_HEIGHT, MemberActions } from './member-actions';
import { MemberItem } from './member-item';
import { type Chosen, stillChosen } from './still-chosen';
import { useMakeLeads } from './use-make-leads';
import { useIsRemoving } from './use-removal';

interface Props {
  /** The team's id. */
  groupId: string;
}

/** The members of a team except the user, who can choose some of them to make them leads or to remove them. */
export function MemberList({ groupId }: Props) {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const { text_active } = useTheme().colors;
  const uid = useAtomValue(userIdState);
  const { data: team, isLoading, isLoadingError, refetch } = useQuery(groupQuery(groupId));
  const [hasRowFailed, setRowFailed] = useState(false);
  // Undefined means not editing, and an empty array means editing with nobody chosen yet. Test for
  // undefined, not for length, to know whether editing is on.
  const [chosen, setChosen] = useState<Chosen>();
  const isEditing = !!chosen;
  const isRemoving = useIsRemoving(groupId);

  const members = team?.members.filter((member) => member !== uid) ?? [];
  // Without a loaded team `members` is empty, and filtering by it would throw the choice away.
  const remaining = team === undefined ? chosen : stillChosen(chosen, members);
  // Setting state while rendering makes React render again at once. It ends there because
  // `stillChosen` returns the same array when nobody has dropped out.
  if (remaining !== chosen) setChosen(remaining);

  // If 'ana' was made lead and the choice is now 'ana' and 'ben', it stays as it is; if it is
  // still only 'ana', editing ends.
  const makeLeads = useMakeLeads(groupId, (made) =>
    // The user may have chosen others meanwhile.
    setChosen((now) => (now?.some((member) => !made.includes(member)) ? now : undefined)),
  );

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <TextButton
            title={t(`member-management.action-${isEditing ? 'cancel' : 'edit'}`)}
            color={text_active}
            fontSize={16}
            onPress={() => setChosen(isEditing ? undefined : [])}
          />
        ),
      }),
    [navigation, t, isEditing, text_active],
  );

  // A failed row empties the list in favour of the retry button. Clearing the flag mounts the rows
  // again, so that their queries get another try.
  const tryAgain = () => {
    setRowFailed(false);
    if (!team) void refetch();
  };
  // Outside editing `now` is undefined and stays so, which leaves a press on a row without effect.
  const toggle = (member: string) => setChosen((now) => now && toggled(now, member));

  return (
    <>
      <FlatList
        data={hasRowFailed ? [] : members}
        extraData={chosen}
        keyExtractor={(member) => member}
        windowSize={5}
        renderItem={({ item: member, index }) => (
          <MemberItem
            id={member}
            groupId={groupId}
            isAdmin={!!team?.admins?.includes(member)}
            selected={chosen?.includes(member)}
            rank={index + 1}
            onPress={() => toggle(member)}
            onFailure={() => setRowFailed(true)}
            style={index > 0 && own.next}
          />
        )}
        ListEmptyComponent={
          hasRowFailed || isLoadingError ? (
            <TryAgain onPress={tryAgain} />
          ) : isLoading ? (
            <ListItem isLoading />
          ) : null
        }
        contentContainerStyle={[readingWidth, isEditing && own.aboveActions]}
      />
      {chosen && (
        <MemberActions
          isAnybodyChosen={chosen.length > 0}
          onMakeLeads={() => makeLeads.mutate(chosen)}
          isMakingLeads={makeLeads.isPending}
          onRemove={() =>
            navigation.navigate(ScreenName.confirmRemoveMembers, { groupId, members: [...chosen] })
          }
          isRemoving={isRemoving}
        />
      )}
    </>
  );
}

/**
 * While editing, 112 + 40 = 152 of padding lets the last row scroll clear of the sheet.
 */
const own = StyleSheet.create({
  next: { marginTop: 8 },
  aboveActions: { paddingBottom: ACTIONS_HEIGHT + 40 },
});
