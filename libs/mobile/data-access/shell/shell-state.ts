import { ScreenName } from '@sylva/navigation';
import type { ProjectId } from '@sylva/types';
import { atom } from 'jotai';
import type { SharedValue } from 'react-native-reanimated';

/** State that several screens share. It begins anew with each session; nothing of it is kept on the device. */

/** Whether the company's main group has arrived once. */
export const hasQueriedCustomerHasSitesState = atom(false);

/** False while the sign-in screen has yet to get somebody in. */
export const handledInviteState = atom(true);

/** Whether a sign-in by a mailed link is on its way, until the user is in the app. */
export const signInProcessingState = atom(false);

/** Whether it is still unknown if the link works. */
export const isFollowingLinkState = atom(false);

/** Whether the remote configuration has been asked for, with or without success. */
export const remoteConfigReadyState = atom(false);

export interface Update {
  /** Whether the start may go on. */
  ready: boolean;
  /** From 0 to 1 while an update is on its way. It moves without drawing anything anew. */
  downloadProgress?: SharedValue<number>;
  /** Whether the app itself has to be installed anew. */
  binaryUpdate: boolean;
}

export const otaUpdateState = atom<Update>({ ready: false, binaryUpdate: false });

/** The tab that the main tabs begin with. */
export const initialBottomTabRouteState = atom<ScreenName>(ScreenName.home);

export interface InAppNotification {
  heading: string;
  subheading: string;
  text: string;
  buttonText: string;
  image: string;
  /** The address of a picture that takes the other's place. */
  uri?: string;
}

/** A notice that the app itself gives, in `InAppNotificationModal`. */
export const inAppNotificationState = atom<InAppNotification | null>(null);

export interface MapFocus {
  project: ProjectId;
  /** The planting whose trees are lit up, and the one of them that was pressed, if any. */
  tree?: { id: string; center?: [longitude: number, latitude: number] };
}

/** Where the forest's map looks. */
export const mapFocusState = atom<MapFocus | null>();
