import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
  runtimeVersion,
  UpdateCheckResultNotAvailableReason,
} from 'expo-updates';
import { installLater } from './install-later';

export { isInstallWaiting } from './install-later';

/** The name of the update service. */
export const SERVICE = 'Expo Updates';

/**
 * What a check has found. `failed-before`: the release did not start on this device and was taken back; the library
 * never installs it again. `needs-native-build`: the release has to be installed from the app store.
 */
export type Release = 'none' | 'optional' | 'mandatory' | 'failed-before' | 'needs-native-build';

/** Looks for a newer release of the app's code. Builds without an update address have none. */
export async function check(): Promise<Release> {
  if (!isEnabled) return 'none';
  const { isAvailable, isRollBackToEmbedded, manifest, reason } = await checkForUpdateAsync();
  if (reason === UpdateCheckResultNotAvailableReason.UPDATE_PREVIOUSLY_FAILED) return 'failed-before';
  if (isRollBackToEmbedded) return 'optional';
  if (!isAvailable || !('runtimeVersion' in manifest)) return 'none';
  if (manifest.runtimeVersion !== runtimeVersion) return 'needs-native-build';
  return manifest.extra?.expoClient?.extra?.isMandatory ? 'mandatory' : 'optional';
}

/** Downloads the found release and verifies its signature. Tells the share that has arrived, from 0 to 1. */
export async function download(onProgress: (share: number) => void): Promise<void> {
  const progress = addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
  try {
    const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync();
    if (!isNew && !isRollBackToEmbedded) throw new Error('The update is no longer offered');
  } finally {
    progress.remove();
  }
}

/** Restarts the app with the downloaded release, some moments after this call. */
export const install = () => reloadAsync();

/** Installs when the user comes back after `minimum` milliseconds in another app. The next start does so anyway. */
export const installAfterAbsence = installLater(install);
