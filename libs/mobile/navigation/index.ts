export { NavigatorID } from './navigator-id';
export type { RouteParameters, Routes } from './route-parameters';
export { ScreenName } from './screen-name';
export { SignUpTabs } from './sign-up-tabs';
export * from './legacy';
