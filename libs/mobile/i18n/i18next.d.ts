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
}
