import { listenToReturn } from './foreground';
import { openNewPage } from './new-page';
import { fromOutside } from './outside-answers';

/** Addresses come from the content service too. A script in one, as in "javascript:…", would run as part of the app. */
const PAGE = /^\s*(https?|mailto):/i;

/** Opens an address outside the app; fails when that is refused. `afterAbsence` does not count the time there. */
export async function openPage(address: string): Promise<void> {
  if (!PAGE.test(address)) throw new Error(`No page: ${address}`);
  let end = () => {};
  const isOver = new Promise<void>((resolve) => (end = resolve));
  const stop = listenToReturn(() => end());
  void fromOutside(isOver).then(stop);
  try {
    await openNewPage(address);
  } catch (error) {
    end();
    throw error;
  }
}
