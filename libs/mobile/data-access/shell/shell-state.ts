import { ScreenName } from '@sylva/navigation';
import type { ProjectId } from '@sylva/types';
import { atom } from 'jotai';
import type { SharedValue } from 'react-native-reanimated';

/** State that several screens share. It begins anew with each session; nothing of it is kept on the device. */

/** Whether the company's main group has been loaded in this session. */
export const hasQueriedCustomerHasSitesState = atom(false);

/** False while the sign-in screen must stay open: nobody is signed in yet, or an invitation is still being accepted. */
export const handledInviteState = atom(true);

/** True from the moment a user opens a mailed sign-in link until that user is in the app, or the sign-in has failed. */
export const signInProcessingState = atom(false);

/** Whether a mailed sign-in link is still being checked. */
export const isFollowingLinkState = atom(false);

/** Whether the remote configuration has been asked for, with or without success. */
export const remoteConfigReadyState = atom(false);

export interface Update {
  /** Whether the start may go on. */
  ready: boolean;
  /** The share that has been downloaded, from 0 to 1. A shared value, so that no component renders when it changes. */
  downloadProgress?: SharedValue<number>;
  /** Whether the update needs a new version from the app store. */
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
  /** The address of a picture to show instead of `image`. */
  uri?: string;
}

/** The notice that `InAppNotificationModal` shows. It comes from the app itself, not from the backend. */
export const inAppNotificationState = atom<InAppNotification | null>(null);

export interface MapFocus {
  project: ProjectId;
  /** The planting whose trees are highlighted. `center` is the position of the tree that the user pressed, if any. */
  tree?: { id: string; center?: [longitude: number, latitude: number] };
}

/** The place that the forest's map shows. */
export const mapFocusState = atom<MapFocus | null>();
