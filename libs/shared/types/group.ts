import type { GroupEventType } from './group-event-type';
import type { ProjectProvider } from './planting';
import type { Timestamp } from './time';

export interface Theme {
  /** "default" or "quenda". It also chooses texts, pictures and steps. */
  id?: string;
  logoLarge?: string;
  logoSmall?: string;
}

export interface TeamChallenge {
  active: boolean;
  /** The first one is the habit that the challenge is about. */
  habits?: string[];
  startTimestamp?: Timestamp;
  endTimestamp?: Timestamp;
}

/** A company, one of its sites or one of its teams. */
export interface Group {
  id: string;
  type: 'mainGroup' | 'site' | 'team';
  customer: string;
  name?: string;
  members: string[];

  /** Of a company or site. */
  seedlingsEarned?: number;
  reviews?: { totalReviews: number };
  teams?: string[];

  /** Of a company. */
  sites?: string[];
  theme?: Theme;
  projectProvider?: ProjectProvider;
  teamChallenge?: TeamChallenge;

  /** Of a team. */
  image?: string;
  /** The team's leads. */
  admins?: string[];
  isLocked?: boolean;
  seedlingsEarnedPerMember?: number;
  site?: string;
  challengeActive?: boolean;
  /** The first one is the habit that the running challenge is about. */
  challengeHabits?: string[];
}

export interface GroupEvent {
  type: GroupEventType;
  groupId: string;
  /** The member whom it happened to. */
  uid: string;
  /** The team lead who did it. */
  admin: string;
  timestamp: Timestamp;
}
