import {
  changeProfilePicture,
  groupsState,
  openPicker,
  publicProfileQuery,
  tellFailure,
  userIdState,
} from '@sylva/data-access';
import { UserDetails } from '@sylva/ui-kit';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';

/** The user's picture, which a button changes. */
export function OwnPicture() {
  const uid = useAtomValue(userIdState) ?? '';
  const groups = useAtomValue(groupsState);
  const { data: profile, isPending } = useQuery(publicProfileQuery(uid));
  const change = useMutation({
    mutationFn: (uri: string) => changeProfilePicture({ uid, groups, uri }),
    // One upload after the other, so that the picture chosen last stays.
    scope: { id: 'profile-picture' },
    onError: tellFailure,
  });
  const pick = async () => {
    const uri = await openPicker();
    if (uri) change.mutate(uri);
  };

  // A picture chosen here shows at once, before it is uploaded. If that fails, the stored one returns.
  const uri = (change.isError ? undefined : change.variables) ?? profile?.profilePicture;
  return (
    <UserDetails
      image={uri ? { uri } : undefined}
      isLoading={isPending}
      onPress={() => void pick().catch(tellFailure)}
      style={own.picture}
    />
  );
}

const own = StyleSheet.create({ picture: { marginTop: 0 } });
