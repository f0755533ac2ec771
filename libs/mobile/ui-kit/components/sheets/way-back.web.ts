/*
 * Closes a sheet on Escape, or when `isWayBack` accepts a removal of its screen, which is then
 * cancelled so that the screen stays. The returned function ends both.
 */
import { isWayBack } from './is-way-back';
import type { listenToWayBack as onPhones } from './way-back';

export const listenToWayBack: typeof onPhones = (close, screen) => {
  const press = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') close();
  };
  document.addEventListener('keydown', press);
  const stop = screen?.addListener('beforeRemove', (event) => {
    if (!isWayBack(event.data.action)) return;
    event.preventDefault();
    close();
  });
  return () => {
    document.removeEventListener('keydown', press);
    stop?.();
  };
};
