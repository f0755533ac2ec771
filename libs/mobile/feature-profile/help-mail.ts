import { SUPPORT_EMAIL } from '@sylva/platform';
import { Platform } from 'react-native';

/** Browsers do not say their version. */
const system = Platform.Version ? `${Platform.OS} v${Platform.Version}` : Platform.OS;

/** A link that starts a mail to the support, with the facts that they need. */
export const helpMail = (uid: string): string => {
  const body = `*** Please include the following information: uid ${uid}, ${system}`;
  return `mailto:${SUPPORT_EMAIL}?subject=Feedback&body=${encodeURIComponent(body)}`;
};
