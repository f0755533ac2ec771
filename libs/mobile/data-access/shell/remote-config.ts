import { ENV, errorReports, fastStore, remoteConfig } from '@sylva/platform';
import { Env } from '@sylva/types';
import { HOUR } from '@sylva/util';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { remoteConfigReadyState } from './shell-state';

/** Whether this device has ever had a configuration. */
const KEY = 'has-remote-config';

const fetchLatest = () =>
  remoteConfig.fetchLatest({
    defaults: { test: true },
    minimumInterval: ENV === Env.production ? 12 * HOUR : 0,
  });

async function setUp(): Promise<void> {
  const isFirst = !fastStore.getString(KEY);
  if (isFirst) await fetchLatest();
  await remoteConfig.putInForce();
  if (isFirst) fastStore.set(KEY, 'true');
  else fetchLatest().catch(errorReports.reportError);
}

let start: Promise<void> | undefined;

/**
 * Activates the remote configuration, once. The first start on a device waits until it is fetched. Later starts use the
 * configuration on the device, and fetch a newer one for the next start.
 */
export const startRemoteConfig = () => (start ??= setUp().catch(errorReports.reportError));

/** Lets the start go on after `startRemoteConfig`, even if no configuration could be fetched. */
export function useRemoteConfig() {
  const setReady = useSetAtom(remoteConfigReadyState);
  useEffect(() => {
    void startRemoteConfig().then(() => setReady(true));
  }, [setReady]);
}
