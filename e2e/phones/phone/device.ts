import type { Settings } from '../../../libs/mobile/platform/settings/schema';
import type { Specs, System } from '../specs';

/** What stays on a phone when the app ends. */
export interface Stored {
  /** Of the fast store, which the app reads at once */
  values: Map<string, unknown>;
  /** Of the slow one, where the login lies */
  strings: Map<string, string>;
}

export interface Device {
  system: System;
  /** Such as "en-GB" */
  language: string;
  /** Those of the build that is installed */
  settings: Settings;
  stored: Stored;
  /** The one picture in its gallery, a file of this machine */
  photo: string;
  specs: Specs;
}

/** A call from the app to native code. */
export interface NativeCall {
  /** Such as "StripeSdk.presentPaymentSheet" */
  name: string;
  args: unknown[];
}

/** What developers see of a phone that is connected to their computer. */
export interface Log {
  calls: NativeCall[];
  /** Warnings, errors, and native code that was used wrongly */
  problems: string[];
}

export const SCREEN = { width: 390, height: 844 };
export const INSETS = { top: 47, left: 0, right: 0, bottom: 34 };
