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
 * Puts the remote configuration in force, once. A first start waits for it. Later ones begin with what the device has,
 * and what they fetch meanwhile holds from the next start on.
 */
export const startRemoteConfig = () => (start ??= setUp().catch(errorReports.reportError));

/** The start goes on after it, whether or not it came. */
export function useRemoteConfig() {
  const setReady = useSetAtom(remoteConfigReadyState);
  useEffect(() => {
    void startRemoteConfig().then(() => setReady(true));
  }, [setReady]);
}
