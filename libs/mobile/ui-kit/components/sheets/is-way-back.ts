import type { NavigationAction } from '@react-navigation/native';

/** The action of a phone's way back, and that of a browser's. */
const WAYS_BACK = ['GO_BACK', 'RESET'];

/** Whether an action is the system's way back. Actions of a screen's own buttons have a `source`. */
export const isWayBack = ({ source, type }: NavigationAction) => !source && WAYS_BACK.includes(type);
