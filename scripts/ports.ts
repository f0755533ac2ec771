import { createServer } from 'node:net';

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

/** The port in `url`. If another program uses it, this says how to choose another one and ends the script. */
export async function portOf(setting: 'APP_PORT' | 'CLOUD_PORT', url: string): Promise<number> {
  const port = Number(new URL(url).port);
  if (await isFree(port)) return port;
  console.error(`Port ${port} is taken. Free it or choose another one, such as ${setting}=${port + 1000}.`);
  process.exit(1);
}
