/** `window.open` returns `null` when the browser blocks a page that no press has asked for. */
export async function openNewPage(address: string): Promise<void> {
  const page = window.open(address, '_blank');
  if (!page) throw new Error('The browser opens no page');
  page.opener = null;
}
