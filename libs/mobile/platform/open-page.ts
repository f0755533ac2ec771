import { listenToReturn } from './foreground';
import { openNewPage } from './new-page';
import { fromOutside } from './outside-answers';

/** Addresses come from the content service too. One with a script in it would run that in the app's name. */
const PAGE = /^\s*(https?|mailto):/i;

/** Opens an address outside the app; fails when that is refused. Until they return, the user is away at the app's request. */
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
