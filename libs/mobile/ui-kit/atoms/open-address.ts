import { errorReports } from '@sylva/platform';
import { Linking } from 'react-native';

/** Shows a page outside the app. */
export const openAddress = (address: string) =>
  void Linking.openURL(address).catch((error: unknown) => errorReports.reportError(error));
