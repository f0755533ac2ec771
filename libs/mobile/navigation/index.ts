export { NavigatorID } from './navigator-id';
export type { RouteParameters, Routes } from './route-parameters';
export { ScreenName } from './screen-name';
export * from './unread';

/** The two tabs of an older sign-up form. */
export enum SignUpTabs {
  signUp,
  signIn,
}
