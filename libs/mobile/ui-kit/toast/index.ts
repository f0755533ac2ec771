import type { ImageSourcePropType } from 'react-native';

export interface ToastMessage {
  /** Chooses how it is drawn. */
  type: string;
  /** Also what screen readers say. */
  text1?: string;
  props: { image?: ImageSourcePropType; [more: string]: unknown };
  /** How many milliseconds it stays. */
  visibilityTime?: number;
}

let shown: ToastMessage | undefined;
const watchers = new Set<() => void>();

function put(toast?: ToastMessage) {
  shown = toast;
  for (const tell of watchers) tell();
}

/** The one place for short messages over the screen: a new one takes the place of the old. */
export const toastSlot = {
  read: () => shown,
  put,
  watch(tell: () => void) {
    watchers.add(tell);
    return () => void watchers.delete(tell);
  },
};

/** `more` holds further fields of the message, for types that need them. */
export const showToast = (
  text: string,
  type?: string,
  image?: ImageSourcePropType,
  more?: Partial<ToastMessage>,
) => put({ type: type || 'error', text1: text, props: { image }, ...more });

export const hideToast = () => put();
