import { ENV, errorReports, remoteConfig } from '@sylva/platform';
import { Env } from '@sylva/types';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { remoteConfigReadyState } from './shell-state';

const HALF_A_DAY = 12 * 60 * 60 * 1000;

const setupRemoteConfig = () =>
  remoteConfig.load({ defaults: { test: true }, minimumInterval: ENV === Env.production ? HALF_A_DAY : 0 });

/** Fetches the remote configuration once. The start goes on after it, whether or not it came. */
export function useRemoteConfig() {
  const setReady = useSetAtom(remoteConfigReadyState);
  useEffect(() => {
    void setupRemoteConfig()
      .catch(errorReports.reportError)
      .finally(() => setReady(true));
  }, [setReady]);
}
