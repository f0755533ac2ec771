/** In development the page names its local cloud in a `meta` tag, so one build works on any ports. */
export function servedFrom(): { cloud: string; app: string } | undefined {
  // Browsers keep data apart by address, and the links in mails lead to this one.
  if (window.location.hostname === 'localhost') window.location.hostname = '127.0.0.1';
  const cloud = document.querySelector<HTMLMetaElement>('meta[name="local-cloud"]')?.content;
  return cloud ? { cloud, app: window.location.origin } : undefined;
}
