import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';

/** The library's own knows what to tell screen readers. */
export const tabBar: ((props: MaterialTopTabBarProps) => ReactNode) | undefined = undefined;
