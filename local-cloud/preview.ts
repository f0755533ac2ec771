import { hostApp } from './app-host';
import { type LocalCloud, startLocalCloud } from './server';
import type { World } from './world/world';

export interface Preview {
  appUrl: string;
  cloud: LocalCloud;
  stop(): Promise<void>;
}

/** Serves the built app in `folder` with a local cloud of its own, which forgets everything at its end. */
export async function startPreview(
  folder: string,
  { appPort, cloudPort, world }: { appPort?: number; cloudPort?: number; world?: World } = {},
): Promise<Preview> {
  const host = await hostApp(folder, () => cloud.url, appPort);
  const cloud = await startLocalCloud({ port: cloudPort, appUrl: host.url, world });
  return {
    appUrl: host.url,
    cloud,
    stop: async () => void (await Promise.all([host.stop(), cloud.stop()])),
  };
}
