/** Phones show the provider's page by themselves. */
export const openSignOnWindow = (): { name?: string; close: () => void } => ({ close() {} });
