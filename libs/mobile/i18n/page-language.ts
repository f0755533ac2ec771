/** Phones tell screen readers the language by themselves. */
export const setPageLanguage = (_code: string) => {};
