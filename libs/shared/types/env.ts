import { named } from './named';

/** Which deployment a build is for. */
export const Env = named('dev', 'staging', 'production');
export type Env = keyof typeof Env;
