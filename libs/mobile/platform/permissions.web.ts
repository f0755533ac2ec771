import type { Permission, PermissionKind, PermissionStatus } from './permissions';

const STATUS: Record<NotificationPermission | PermissionState, PermissionStatus> = {
  granted: 'granted',
  default: 'denied',
  prompt: 'denied',
  denied: 'blocked',
};

async function statusOf(kind: PermissionKind): Promise<PermissionStatus> {
  // The page gets only the file that the user chooses, which needs no permission.
  if (kind === 'photos') return 'granted';
  if (kind !== 'camera') return 'Notification' in window ? STATUS[Notification.permission] : 'unavailable';
  return navigator.permissions.query({ name: 'camera' }).then(
    ({ state }) => STATUS[state],
    () => 'unavailable',
  );
}

export const check = async (kind: PermissionKind): Promise<Permission> => ({
  status: await statusOf(kind),
  isProvisional: false,
});

export async function request(kind: PermissionKind): Promise<PermissionStatus> {
  if (kind === 'camera') {
    const camera = await navigator.mediaDevices.getUserMedia({ video: true }).catch(() => undefined);
    camera?.getTracks().forEach((track) => track.stop());
  } else if (kind !== 'photos' && 'Notification' in window) await Notification.requestPermission();
  return statusOf(kind);
}

/** A page cannot open the browser's settings. Users find them beside the page's address. */
export const openSettings = () => Promise.reject(new Error("A page cannot open the browser's settings"));
