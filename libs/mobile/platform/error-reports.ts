import { withLibrary, wrap as wrapRoot } from './report-library';
import { ENV, SENTRY_DSN } from './settings';
import { withoutSecrets } from './without-secrets';

// On iOS the library's native code would also record requests with their queries, which `withoutSecrets` cannot clean.
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false };

/** Reports crashes and unhandled errors from now on. Builds without an address for reports send none. */
export function start() {
  if (!SENTRY_DSN) return;
  withLibrary(({ init }) =>
    init({
      dsn: SENTRY_DSN,
      environment: ENV,
      beforeSend: withoutSecrets,
      beforeBreadcrumb: withoutSecrets,
      ...NATIVE_OPTIONS,
    }),
  );
}

/** Lets reports say what was on the screen. */
export const wrap: typeof wrapRoot = (Root) => (SENTRY_DSN ? wrapRoot(Root) : Root);

export function setUser(uid: string | undefined) {
  if (SENTRY_DSN) withLibrary((library) => library.setUser(uid ? { id: uid } : null));
}

const textOf = (error: unknown) =>
  withoutSecrets(error instanceof Error ? (error.stack ?? error.message) : String(error));

export function reportError(error: unknown) {
  if (SENTRY_DSN) withLibrary(({ captureException }) => void captureException(error));
  else console.error(textOf(error));
}

export function reportWarning(message: string) {
  if (SENTRY_DSN) withLibrary(({ captureMessage }) => void captureMessage(message, 'warning'));
  else console.warn(textOf(message));
}
