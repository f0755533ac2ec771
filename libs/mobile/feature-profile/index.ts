export { DeleteAccountConfirmation } from './delete-account-confirmation';
export { FAQsProfileScreen } from './faqs-profile-screen';
export { LogoutConfirmation } from './logout-confirmation';
export { ProfileScreen } from './profile-screen';
export { SettingsScreen } from './settings/settings-screen';
