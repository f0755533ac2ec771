const NAME = 'sylva-sign-on';
const WIDTH = 500;
const HEIGHT = 650;

/**
 * Opens an empty window, in which `identity-provider.ts` then shows the provider's page. It has to open right after a
 * press: browsers block windows that open only after a request.
 */
export function openSignOnWindow() {
  const left = Math.max(0, (screen.width - WIDTH) / 2);
  const top = Math.max(0, (screen.height - HEIGHT) / 2);
  const page = window.open('', NAME, `popup,width=${WIDTH},height=${HEIGHT},left=${left},top=${top}`);
  return { name: NAME, close: () => page?.close() };
}
