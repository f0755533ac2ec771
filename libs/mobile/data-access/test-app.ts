import { customToken } from '../../../local-cloud/accounts/tokens';
import { Refusal } from '../../../local-cloud/cloud';
import { type LocalCloud, startLocalCloud } from '../../../local-cloud/server';
import type { World } from '../../../local-cloud/world/world';
import { createDevice, type Device } from '../platform/test-device';

// The first import compiles the data layer, which may take longer than a test may run. So it happens here.
jest.requireActual('.');

type App = Awaited<ReturnType<Device['start']>> & { data: Data };

export type Data = typeof import('.');

interface Setting {
  /** What the cloud begins with. The default is the sample world. */
  world?: World;
  /** Who is signed in, if anybody. */
  uid?: string;
  /** Whether all tests of a file share one cloud and one device. Otherwise each test gets new ones. */
  isShared?: boolean;
}

/** A local cloud, and the data layer on a device of its own. */
class Trial {
  cloud!: LocalCloud;
  device!: Device;
  app!: App;

  /** Starts the app anew, with nothing but what the device has stored. */
  async start() {
    const platform = await this.device.start();
    this.app = { ...platform, data: jest.requireActual('.') };
  }

  signIn(uid: string) {
    return this.app.accounts.signInWithToken(customToken(this.cloud, uid));
  }

  /** Makes the cloud refuse one path, one collection or everything. The returned function ends that. */
  refuse(what?: string, status = 500, body: string | object = ''): () => void {
    const { mayFail } = this.cloud;
    this.cloud.mayFail = async (...names) => {
      if (!what || names.includes(what)) throw new Refusal(status, body);
    };
    return () => void (this.cloud.mayFail = mayFail);
  }
}

export function withApp({ world, uid, isShared }: Setting): Trial {
  const my = new Trial();
  const [before, after] = isShared ? [beforeAll, afterAll] : [beforeEach, afterEach];
  before(async () => {
    my.cloud = await startLocalCloud({ world });
    my.device = createDevice(my.cloud.url);
    await my.start();
    if (uid) await my.signIn(uid);
  });
  after(async () => {
    await my.device.end();
    await my.cloud.stop();
  });
  return my;
}
