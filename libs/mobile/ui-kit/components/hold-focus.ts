import type { View } from 'react-native';

/** Phones' screen readers find by themselves what has opened. */
export const holdFocus = (_view: View | null): (() => void) | void => {};
