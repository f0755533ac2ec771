import { alerts, ENV, errorReports, listenToForeground, TEST_APP_URL, updates } from '@sylva/platform';
import { Env } from '@sylva/types';
import { wait } from '@sylva/util';
import { type createStore, useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { Linking, Platform } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { otaUpdateState, type Update } from './shell-state';

const MOST_FOR_CHECK = 3000;
const MOST_FOR_DOWNLOAD = 60_000;
/** An update that can wait is installed when the user comes back after at least this time. */
const ABSENCE = 30_000;
/** A restart takes at most this long to begin. */
const MOST_FOR_RESTART = 5000;

type Release = Awaited<ReturnType<typeof updates.check>>;

const isInstallable = (release: Release) => release === 'optional' || release === 'mandatory';

/** Whether the start waits until the new release is installed. For testers it waits for every release. */
export const isUrgent = (release: Release, env: Env) =>
  release === 'mandatory' || (release === 'optional' && env !== Env.production);

async function offerNewBuild() {
  const store = Platform.OS === 'android' ? 'Google Play' : 'TestFlight';
  const answer = await alerts.ask({
    title: `Latest update on ${store}.`,
    message: `The latest update requires you to download an updated version from ${store}.`,
    buttons: ['Not now', 'Update'],
  });
  if (answer === 'Update') await Linking.openURL(TEST_APP_URL);
}

/** Looks for an update. An urgent one is installed before the start goes on. No failure stops the start. */
export function updateAtStart({ get, set }: ReturnType<typeof createStore>): () => void {
  const change = (news: Partial<Update>) => set(otaUpdateState, (update) => ({ ...update, ...news }));
  const goOn = () => change({ ready: true });
  const progress = makeMutable(0);
  let timer = setTimeout(goOn, MOST_FOR_CHECK);

  async function update() {
    change({ downloadProgress: progress });
    const release = await updates.check();
    clearTimeout(timer);
    if (release === 'needs-native-build') {
      change({ binaryUpdate: true });
      if (ENV !== Env.production) offerNewBuild().catch(errorReports.reportError);
    }
    const isAwaited = isUrgent(release, ENV);
    if (!isAwaited) goOn();
    if (!isInstallable(release)) return;

    timer = setTimeout(goOn, MOST_FOR_DOWNLOAD);
    await updates.download((share) => {
      if (isAwaited) progress.value = get(otaUpdateState).ready ? 0 : share;
    });
    clearTimeout(timer);
    // A restart would interrupt a user who is already in the app.
    if (get(otaUpdateState).ready) updates.installAfterAbsence(ABSENCE);
    else {
      await updates.install();
      await wait(MOST_FOR_RESTART);
    }
  }

  const stop = () => {
    clearTimeout(timer);
    goOn();
  };
  update().catch(errorReports.reportError).finally(stop);
  return stop;
}

async function offerUpdate() {
  if (!isInstallable(await updates.check())) return;
  const answer = await alerts.ask({
    title: 'Update available',
    message: 'Over the air update available. Install now?',
    buttons: ['Not now', 'Update'],
  });
  if (answer !== 'Update') return;
  await updates.download(() => {});
  await updates.install();
}

async function updateLater() {
  if (updates.isInstallWaiting()) return;
  if (!isInstallable(await updates.check())) return;
  await updates.download(() => {});
  updates.installAfterAbsence(ABSENCE);
}

let running: Promise<void> | undefined;

/** Runs one check at a time. Otherwise a second question could cover the first. */
const run = (sync: () => Promise<void>) =>
  (running ??= sync()
    .catch(errorReports.reportError)
    .finally(() => (running = undefined)));

/** Looks for an update and asks whether to install it. */
export const syncUpdate = () => run(offerUpdate);

/** Keeps the app's own code up to date. `useStart` calls it, once. */
export function useOTAUpdates() {
  const store = useStore();
  const { ready } = useAtomValue(otaUpdateState);
  useEffect(() => updateAtStart(store), [store]);
  useEffect(() => {
    if (!ready) return;
    return listenToForeground((isInForeground) => {
      if (ENV === Env.production) void run(updateLater);
      else if (isInForeground) void syncUpdate();
    });
  }, [ready]);
}
