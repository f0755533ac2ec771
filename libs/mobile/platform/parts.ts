import { wait } from '@sylva/util';
import { networkFailure } from './network-failure';

/** Gets a part of the app that a browser fetches when it is first needed. Phones have all of them. */
export const fetchPart = <Part>(load: () => Promise<Part>): Promise<Part> =>
  load().catch(() => {
    throw networkFailure();
  });

const PAUSE = 3000;

/** Like `fetchPart`, for parts that the app cannot do without: it tries again until the part is there. */
export async function awaitPart<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch {
    await wait(PAUSE);
    return awaitPart(load);
  }
}
