import { generateRandomName } from '@sylva/util';

/** A place in a ranking, of a user or of a team. */
export interface Ranked {
  id: string;
  name: string;
  /** 1 for the best. */
  rank: number;
  /** For a team, the average per member. */
  seedlingsEarned?: number;
}

interface User {
  id: string;
  displayName?: string;
  seedlingsEarned?: number;
}

interface Team {
  id: string;
  name?: string;
  seedlingsEarnedPerUser?: number;
}

/** Expects the best users first. */
export const rankedUsers = (users: User[] = []): Ranked[] =>
  users.map(({ id, displayName, seedlingsEarned }, place) => ({
    id,
    name: displayName || generateRandomName(id),
    rank: place + 1,
    seedlingsEarned,
  }));

export const rankedTeams = (teams: Team[] = []): Ranked[] =>
  teams.map(({ id, name = '', seedlingsEarnedPerUser: seedlingsEarned }, place) => ({
    id,
    name,
    rank: place + 1,
    seedlingsEarned,
  }));
