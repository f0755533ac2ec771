import type { ReportLibrary } from './report-library';

let library: Promise<ReportLibrary> | undefined;

export const wrap: ReportLibrary['wrap'] = (Root) => Root;

/** A third of all that a browser would load, so it is loaded separately, and only by builds that send reports. */
export const withLibrary = (act: (library: ReportLibrary) => void) =>
  void (library ??= import('@sentry/react-native')).then(act).catch(console.warn);
