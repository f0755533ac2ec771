import { SUPPORT_EMAIL } from '@sylva/platform';
import { Platform } from 'react-native';

/** Browsers do not say their version. */
const system = Platform.Version ? `${Platform.OS} v${Platform.Version}` : Platform.OS;

/** The address that begins a mail to those who help, with what they need to know. */
export const helpMail = (uid: string): string => {
  const body = `*** Please include the following information: uid ${uid}, ${system}`;
  return `mailto:${SUPPORT_EMAIL}?subject=Feedback&body=${encodeURIComponent(body)}`;
};
