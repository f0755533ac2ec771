import { Platform } from 'react-native';
import {
  check as checkOne,
  checkNotifications,
  type NotificationOption,
  openSettings as openSystemSettings,
  PERMISSIONS,
  type PermissionStatus,
  type RationaleObject,
  request as requestOne,
  requestNotifications,
} from 'react-native-permissions';
import { fromOutside } from './outside-answers';

export type { PermissionStatus };

export type PermissionKind = 'notifications' | 'provisional-notifications' | 'camera' | 'photos';

export interface Permission {
  /** After "denied" the app may ask again. After "blocked" the system shows its dialog no more. */
  status: PermissionStatus;
  /** Notices arrive, but silently: the user was never asked. */
  isProvisional: boolean;
}

/** Why the app asks. Android shows it to users who refused before. */
export type Reason = RationaleObject;

const NOTIFICATION_OPTIONS: NotificationOption[] = ['alert', 'sound', 'badge', 'providesAppSettings'];

/** From this version on Android itself shows the photos and passes on only the chosen one, without a permission. */
const ANDROID_13 = 33;

/** What the system calls a permission; nothing where none is needed. */
function systemName(kind: 'camera' | 'photos') {
  const { ANDROID, IOS } = PERMISSIONS;
  if (Platform.OS !== 'android') return kind === 'camera' ? IOS.CAMERA : IOS.PHOTO_LIBRARY;
  if (kind === 'camera') return ANDROID.CAMERA;
  return Platform.Version < ANDROID_13 ? ANDROID.READ_EXTERNAL_STORAGE : undefined;
}

export async function check(kind: PermissionKind): Promise<Permission> {
  if (kind === 'camera' || kind === 'photos') {
    const name = systemName(kind);
    return { status: name ? await checkOne(name) : 'granted', isProvisional: false };
  }
  const { status, settings } = await checkNotifications();
  return { status, isProvisional: settings.provisional ?? false };
}

/** Lets the system ask the user. It may answer by itself, without a dialog. */
export async function request(kind: PermissionKind, reason?: Reason): Promise<PermissionStatus> {
  if (kind === 'camera' || kind === 'photos') {
    const name = systemName(kind);
    return name ? fromOutside(requestOne(name, reason)) : 'granted';
  }
  const options: NotificationOption[] =
    kind === 'notifications' ? NOTIFICATION_OPTIONS : [...NOTIFICATION_OPTIONS, 'provisional'];
  return (await fromOutside(requestNotifications(options))).status;
}

/** Opens the app's page in the system settings. */
export const openSettings = () => openSystemSettings('application');
