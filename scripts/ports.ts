import { createServer } from 'node:net';

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

const SETTING_OF = { CLOUD_PORT: 'APP_ENGINE_URL', APP_PORT: 'WEB_APP_URL' };

/** The port in `url`, which must be a free one of this machine. If not, this says what to change and ends the script. */
export async function portOf(setting: keyof typeof SETTING_OF, url: string): Promise<number> {
  const port = Number(/^http:\/\/(?:127\.0\.0\.1|localhost):(\d+)$/.exec(url)?.[1]);
  if (port && (await isFree(port))) return port;
  console.error(
    port
      ? `Port ${port} is taken. Free it or choose another one, such as ${setting}=${port + 1000}.`
      : `The local cloud and its app run on this machine only, so they cannot use ${SETTING_OF[setting]}=${url}.`,
  );
  process.exit(1);
}
