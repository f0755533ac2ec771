const NAME = 'sylva-sign-on';
const WIDTH = 500;
const HEIGHT = 650;

/**
 * Opens an empty window for the provider's page, which whoever knows its name can fill. Browsers allow that only right
 * after a press, and not once something has been asked for.
 */
export function openSignOnWindow() {
  const left = Math.max(0, (screen.width - WIDTH) / 2);
  const top = Math.max(0, (screen.height - HEIGHT) / 2);
  const page = window.open('', NAME, `popup,width=${WIDTH},height=${HEIGHT},left=${left},top=${top}`);
  return { name: NAME, close: () => page?.close() };
}
