/** Phones need no window of our own: the system shows the provider's page. */
export const openSignOnWindow = (): { name?: string; close: () => void } => ({ close() {} });
