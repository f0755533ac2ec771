/*
 * Puts shared behavior around the root stack and around each of its screens: openings outside,
 * keyboard focus and failures inside.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { FailureGuard, type WayBack } from './failure-guard';
import { isModal } from './is-modal';
import { KeyboardScope } from './keyboard-scope';
import { type Root, useOpenings } from './use-openings';

/** Lies around the root stack. */
export function StackFrame({ children, ...root }: Root & { children: ReactNode }) {
  useOpenings(root);
  return children;
}

/**
 * The navigator supplies these for each screen. `options` are the merged ones, so a `presentation`
 * set on a group counts too.
 */
interface Props {
  options: NativeStackNavigationOptions;
  navigation: WayBack;
  children: ReactNode;
}

/** Lies around each screen of the root stack. */
export const ScreenFrame = ({ options, navigation, children }: Props) => (
  <KeyboardScope isModal={isModal(options)}>
    <FailureGuard wayBack={navigation}>{children}</FailureGuard>
  </KeyboardScope>
);
