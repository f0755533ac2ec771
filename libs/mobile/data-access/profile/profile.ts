import { HaldenProject, type Profile, type ProjectId, RspbProject, ZuzeProject } from '@sylva/types';
import { sum } from '@sylva/util';
import { type Atom, atom } from 'jotai';

/**
 * The signed-in user's own document: undefined while it loads, null when nobody is signed in. Only `useProfile` sets
 * it. To change the profile, write the document with `updateProfile`; the change then arrives here.
 */
export const profileState = atom<Profile | null>();

export const derived = <T>(read: (profile: Profile) => T) => atom((get) => read(get(profileState) ?? {}));

export const completedOnboardingState = derived((profile) => Boolean(profile.completedOnboarding));
export const customerIdState = derived((profile) => profile.customer);
export const hasResetOnesignalState = derived((profile) => Boolean(profile.hasResetOnesignal));
export const userCountryState = derived((profile) => profile.country);
export const emailSubscriptionState = derived((profile) => profile.emailSubscription ?? true);
export const notificationsState = derived((profile) => Boolean(profile.notifications));
export const usesMetricSystemState = derived((profile) => profile.usesMetricSystem ?? true);
export const bioState = derived((profile) => profile.bio);
export const availableSeedlingsState = derived((profile) => profile.offset?.seedlings || 0);
export const showChallengeEndState = derived((profile) => profile.showChallengeEnd);
/** The streak as last stored. If the user has missed days since, it is too high until the challenge tab counts anew. */
export const streakState = derived((profile) => profile.streak ?? 0);

const NO_GROUPS: string[] = [];
export const groupsState = derived((profile) => profile.groups ?? NO_GROUPS);

/** What the user has planted in each project of a kind, in the order of `projects`. */
const plantedIn = <Id extends ProjectId>(projects: Record<string, Id>) =>
  derived(
    ({ offset = {} }) =>
      Object.fromEntries(Object.values(projects).map((id) => [id, offset[id] || 0])) as Record<Id, number>,
  );

export const plantedTreesInProjectsState = plantedIn(ZuzeProject);
export const plantedTreesInHaldenProjectsState = plantedIn(HaldenProject);
/** In square metres. */
export const habitatsRestoredInProjectsState = plantedIn(RspbProject);

const sumOf = (planted: Atom<Record<string, number>>) => atom((get) => sum(Object.values(get(planted))));

export const plantedTreesState = sumOf(plantedTreesInProjectsState);
export const plantedTreesHaldenState = sumOf(plantedTreesInHaldenProjectsState);
/** In square metres. */
export const habitatsRestoredState = sumOf(habitatsRestoredInProjectsState);
