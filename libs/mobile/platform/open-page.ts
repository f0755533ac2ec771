import { listenToReturn } from './foreground';
import { openNewPage } from './new-page';
import { fromOutside } from './outside-answers';

/** Opens an address outside the app; fails when that is refused. Until they return, the user is away at the app's request. */
export async function openPage(address: string): Promise<void> {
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
