import { displayNameState, signOut } from '@sylva/data-access';
import { Button, ComingScreen } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';

export const ProfileScreen = () => (
  <ComingScreen title={useAtomValue(displayNameState) ?? ''}>
    <Button onPress={() => void signOut()}>Log Out</Button>
  </ComingScreen>
);
