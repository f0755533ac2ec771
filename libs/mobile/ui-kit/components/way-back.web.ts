/**
 * Calls `close` at every Escape keydown until the returned function is called.
 */
export function listenToWayBack(close: () => void) {
  const press = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') close();
  };
  document.addEventListener('keydown', press);
  return () => document.removeEventListener('keydown', press);
}
