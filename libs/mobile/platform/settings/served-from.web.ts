/** In development the page names its local cloud in a `meta` tag, so one build works on any ports. */
export function servedFrom(): { cloud: string; app: string } | undefined {
  const cloud = document.querySelector<HTMLMetaElement>('meta[name="local-cloud"]')?.content;
  return cloud ? { cloud, app: window.location.origin } : undefined;
}
