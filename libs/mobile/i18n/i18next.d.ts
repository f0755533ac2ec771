import 'i18next';
import type { en } from './texts/en';

// Asking for a text that does not exist is a type error.
declare module 'i18next' {
  interface CustomTypeOptions {
    resources: typeof en;
    defaultNS: 'app';
    fallbackNS: ['common', 'app', 'untracked'];
    returnNull: false;
  }

  interface i18n {
    /** Adds the last parameter, which the library's own types lack. */
    addResourceBundle(
      language: string,
      namespace: string,
      texts: unknown,
      deep?: boolean,
      overwrite?: boolean,
      options?: { silent: boolean },
    ): i18n;
  }
}
