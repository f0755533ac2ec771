/*
 * Hands the statically imported Sentry library to callers at once.
 */
import * as library from '@sentry/react-native';

export type ReportLibrary = typeof library;

export const { wrap } = library;

export const withLibrary = (act: (library: ReportLibrary) => void) => act(library);
