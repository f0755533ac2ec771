/** The page that serves a development build names its local cloud, so one build runs on any ports. */
export function servedFrom(): { cloud: string; app: string } | undefined {
  const cloud = document.querySelector<HTMLMetaElement>('meta[name="local-cloud"]')?.content;
  return cloud ? { cloud, app: window.location.origin } : undefined;
}
