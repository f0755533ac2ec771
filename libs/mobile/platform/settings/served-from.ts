/** Where a development build finds the local cloud and the app; a phone keeps to its settings. */
export const servedFrom = (): { cloud: string; app: string } | undefined => undefined;
