/*
 * Keeps navigation refs, functions with empty bodies and enums of route names as strings. State
 * lives in the refs alone: `getPreviousRoute` reads `routeNameRef`, and nothing in this module
 * writes to it. The navigation index re-exports everything here with `export *`, so a new or
 * renamed export also changes what that index offers.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import { createRef } from 'react';

/** An older way around the app, which nothing uses any more. Screens navigate with `ScreenName`. */

export const sNavigationRef = createNavigationContainerRef();
/**
 * `createRef` starts with `current` at null, which `getPreviousRoute` turns into undefined.
 */
export const routeNameRef = createRef<string>();
/**
 * Typed `unknown`, so a reader has to narrow `current` before using it.
 */
export const mapForestRef = createRef<unknown>();

/** @deprecated Does nothing. */
export const sNavigate = (_name: string, _parameters?: object) => {};
/** @deprecated Does nothing. */
export const goBack = () => {};
/** @deprecated Does nothing. */
export const getCurrentRoute = () => undefined;
/**
 * Returns whatever name the ref holds at the time of the call. `??` replaces null alone, so an
 * empty name would come back unchanged.
 */
export const getPreviousRoute = () => routeNameRef.current ?? undefined;
/** @deprecated Does nothing. */
export const replaceRoute = (_name: string, _parameters: object = {}) => {};
/** @deprecated Does nothing. */
export const resetRoute = (_route: { key: string; params?: object }) => {};

/** The states of the app but for signing in. */
export const navStatus = { onboarding: 'onboarding', ready: 'ready', loading: 'loading' } as const;

/**
 * The values, not the member names, are what exists as a route name at run time: `bottomTabs`
 * stands for 'bottom-tabs'. A member fits where a string is wanted, but a bare string isn't
 * accepted as a `RootStacks`.
 */
export enum RootStacks {
  onboarding = 'onboarding',
  bottomTabs = 'bottom-tabs',
  modals = 'modals-wrapper',
  profile = 'profile-stack',
  signUp = 'sign-up-in-stack',
  storybook = 'storybook',
}

export enum BottomTabScreens {
  homeTab = 'home-tab',
  footprintTab = 'footprint-tab',
  habitsTab = 'habits-tab',
  forestTab = 'forest-tab',
  communityTab = 'community-tab',
}

/**
 * The values mix two spellings, 'plantedTreeModal' beside 'buy-seedlings-modal', so none can be
 * derived from its member name.
 */
export enum SyModals {
  plantedTreeModal = 'plantedTreeModal',
  confirmationOverlay = 'confirmation-overlay',
  redeemVoucher = 'redeem-voucher-success',
  companyChallenge = 'company-challenge-accepted',
  buySeedlingsModal = 'buy-seedlings-modal',
  redeemCodeModal = 'redeem-code-modal',
  confirmationBuySeedlingsModal = 'confirmation-buy-seedlings-modal',
}

export enum HomeScreens {
  home = 'home',
}

export enum HabitScreens {
  habits = 'habits',
  habitsList = 'habitsList',
}

export enum FootprintScreens {
  footprintCalculator = 'footprint-calculator',
  footprint = 'footprint',
  footprintSettings = 'footprint-settings',
  calculationResult = 'calculation-result',
}

export enum ForestTopTabScreens {
  projects = 'projects',
  myForest = 'my-forest',
  faqs = 'faqs',
}

export enum ForestScreens {
  forestMap = 'forest-map',
  /**
   * The same string as `NavigatorID.forestBottomSheet`, though the two enums are separate types.
   */
  forestBottomSheet = 'forest-bottom-sheet',
  plantTrees = 'plantTrees',
  projectDetails = 'project-details',
  forestLocationDetails = 'forest-location-details',
  treeDetails = 'tree-details',
}

export enum CommunityScreens {
  community = 'community',
  /**
   * Equal at run time to `NavigatorID.communityTopTabs`, so the string alone doesn't tell a screen
   * from a navigator id.
   */
  communityTopTabs = 'community-top-tabs',
}

export enum CommunityTopTabs {
  company = 'company',
  team = 'team',
}

export enum ProfileScreens {
  profile = 'profile',
  settings = 'settings',
  /**
   * This value and the next also appear in `SignUpScreens`. TypeScript keeps the two enums apart,
   * but at run time their members are equal strings.
   */
  signUp = 'sign-up-modal',
  resetPassword = 'reset-password-modal',
}

export enum SignUpScreens {
  signUp = 'sign-up-modal',
  resetPassword = 'reset-password-modal',
}
