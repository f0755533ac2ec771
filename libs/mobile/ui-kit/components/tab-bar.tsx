import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';

/** Keeps the library's own tab bar. Only iPhones need another one, for screen readers. */
export const tabBar: ((props: MaterialTopTabBarProps) => ReactNode) | undefined = undefined;
