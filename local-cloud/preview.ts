/*
 * Starts an app host and a local cloud that know each other's addresses, and stops them together.
 */
import { hostApp } from './app-host';
import { type LocalCloud, type Options, startLocalCloud } from './server';

export interface Preview {
  appUrl: string;
  cloud: LocalCloud;
  stop(): Promise<void>;
}

/** Serves the built app in `folder` with a local cloud of its own. */
export async function startPreview(
  folder: string,
  {
    appPort,
    cloudPort,
    world,
    file,
  }: Omit<Options, 'port' | 'appUrl'> & { appPort?: number; cloudPort?: number } = {},
): Promise<Preview> {
  // The cloud needs the host's address, so the host starts first. It gets a function because
  // `cloud` has no value yet; calling that before the next line finishes would throw.
  const host = await hostApp(folder, () => cloud.url, appPort);
  const cloud = await startLocalCloud({ port: cloudPort, appUrl: host.url, world, file });
  return {
    appUrl: host.url,
    cloud,
    stop: async () => void (await Promise.all([host.stop(), cloud.stop()])),
  };
}
