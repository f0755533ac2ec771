/*
 * Defines bare versions of the five screens that the index exports, under the same names. They
 * show a title, and the profile one adds a button that signs out without asking.
 */
import { displayNameState, signOut } from '@sylva/data-access';
import { Button, ComingModal, ComingScreen } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';

export const ProfileScreen = () => (
  <ComingScreen title={useAtomValue(displayNameState) ?? ''}>
    <Button onPress={() => void signOut()}>Log Out</Button>
  </ComingScreen>
);
export const SettingsScreen = () => <ComingScreen title="Settings" />;
export const FAQsProfileScreen = () => <ComingScreen title="FAQ" />;
export const DeleteAccountConfirmation = () => <ComingModal title="Delete your account" />;
export const LogoutConfirmation = () => <ComingModal title="Log out" />;
