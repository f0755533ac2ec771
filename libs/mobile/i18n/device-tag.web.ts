/** `expo-localization` would also look up how the region writes numbers, which takes a tenth of the time to start. */
export const deviceTag = () => navigator.language;
