/** The app's id on Android, which allows no "-" in it. */
export const androidPackage = (bundleId: string) => bundleId.replaceAll('-', '_');
