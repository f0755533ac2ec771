import { i18n } from '@sylva/i18n';
import { alerts, fromOutside, listenToForeground, permissions } from '@sylva/platform';
import { Platform } from 'react-native';

export type PermissionKind = permissions.PermissionKind;
export type PermissionStatus = permissions.PermissionStatus;

/** In milliseconds. An answer that comes sooner is the system's own: it has shown no dialog. */
const FASTEST_HUMAN = 300;

export const checkNotificationsPermission = () => permissions.check('notifications');

export const checkPermission = async (kind: PermissionKind) => (await permissions.check(kind)).status;

type Text = 'title' | 'message' | 'dismiss-button' | 'grant-button';

/** Lets the system ask the user. Unlike `requestPermission`, it never leads to the system settings. */
export function requestRequestablePermission(kind: PermissionKind) {
  if (kind !== 'camera' && kind !== 'photos') return permissions.request(kind);
  const text = (name: Text) => i18n.t(`common:permissions.${kind}.android.${name}`);
  return permissions.request(kind, {
    title: text('title'),
    message: text('message'),
    buttonNegative: text('dismiss-button'),
    buttonPositive: text('grant-button'),
  });
}

/** Opens the system settings and waits until the user is back. */
async function visitSettings() {
  let stop = () => {};
  const isBack = new Promise<void>((resolve) => {
    stop = listenToForeground((isInForeground) => isInForeground && resolve());
  });
  try {
    await permissions.openSettings();
    await fromOutside(isBack);
  } finally {
    stop();
  }
}

/** Offers to open the system settings, for a permission that the system no longer asks for. */
export async function requestBlockedPermission(kind: Exclude<PermissionKind, 'provisional-notifications'>) {
  const system = Platform.OS === 'ios' ? 'ios' : 'android';
  const text = (name: Text) => i18n.t(`common:permissions.${kind}.${system}-blocked.${name}`);
  const grant = text('grant-button');
  const buttons = [text('dismiss-button'), grant];
  const answer = await alerts.ask({
    title: text('title'),
    message: text('message'),
    buttons: Platform.OS === 'ios' ? buttons.reverse() : buttons,
  });
  if (answer === grant) await visitSettings();
}

/** Asks the user for a permission, through the system settings if necessary, and returns its status after that. */
export async function requestPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const found = await permissions.check(kind);
  let { status } = found;

  if (status === 'denied' || (kind === 'notifications' && status === 'granted' && found.isProvisional)) {
    const start = Date.now();
    status = await requestRequestablePermission(kind);
    if (Platform.OS !== 'android' || Date.now() - start >= FASTEST_HUMAN) return status;
  }
  if (status !== 'blocked' || kind === 'provisional-notifications') return status;

  await requestBlockedPermission(kind);
  status = await checkPermission(kind);
  // After a refusal Android says "denied" also when it will not ask again.
  return Platform.OS === 'android' && status === 'denied' ? 'blocked' : status;
}
