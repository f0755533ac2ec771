import type { Routes } from './route-parameters';

declare global {
  namespace ReactNavigation {
    /** Lets every screen navigate by the names and parameters of our routes only. */
    interface RootParamList extends Routes {}
  }
}
