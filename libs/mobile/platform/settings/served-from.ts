/** No page can name other addresses to a phone: it finds the local cloud and the app by its settings. */
export const servedFrom = (): { cloud: string; app: string } | undefined => undefined;
