import type { NavigationAction } from '@react-navigation/native';

/** On a phone, and in a browser. */
const WAYS_BACK = ['GO_BACK', 'RESET'];

/** Whether it is the system's way back. Unlike a screen's own buttons it comes from outside. */
export const isWayBack = ({ source, type }: NavigationAction) => !source && WAYS_BACK.includes(type);
