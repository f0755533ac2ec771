import type { CountryCode } from './country-code';
import type { FootprintBaseline } from './footprint';
import type { Habit } from './habit';
import type { ProjectId } from './planting';
import type { Timestamp } from './time';

/** A user's own document. Other people never read it. */
export interface Profile {
  id?: string;
  /** The `customer` of all groups of the user's company. The id of the company's own group may differ from it. */
  customer?: string;
  completedOnboarding?: boolean;
  /** All seedlings ever earned. */
  seedlingsEarned?: number;
  /** Seedlings left to spend, and what was planted with the others: trees, or square metres of habitat. */
  offset?: { seedlings?: number } & Partial<Record<ProjectId, number>>;
  /** Days in the running streak, as the app last counted them. */
  streak?: number;
  /** Ids of the user's company, site and team. */
  groups?: string[];
  /** The daily reminder. */
  notifications?: boolean;
  emailSubscription?: boolean;
  usesMetricSystem?: boolean;
  country?: CountryCode;
  /** Minutes east of UTC. */
  timeZone?: number;
  /** Days of use as numbers, such as 20250608. */
  activeDays?: number[];
  activeHabits?: Habit[];
  debugBuild?: boolean;
  hasResetOnesignal?: boolean;
  /** A finished challenge that the user has not been shown yet. */
  showChallengeEnd?: string;
  bio?: string;
  department?: string;
  language?: string;
  basicFootprint?: unknown;
  footprintBaseline?: FootprintBaseline;
  network?: { friends?: number };
}

/** What a profile keeps per habit, under the habit's id. */
export interface HabitReviews {
  count: number;
  /** Sum of the answers: a Yes is 0, a No is 4. */
  aggregateCounts: number;
  lastReview: Timestamp;
}

/** What colleagues see of a user. */
export interface PublicProfile {
  id: string;
  displayName?: string;
  profilePicture?: string;
  footprintBaseline?: FootprintBaseline;
  /** Only in a group's copy of the profile: the seedlings that the user has earned there. */
  seedlingsEarned?: number;
}

export type DailyFootprint = Record<string, unknown> & { id: string };
export type DailyFootprints = Record<string, DailyFootprint>;
