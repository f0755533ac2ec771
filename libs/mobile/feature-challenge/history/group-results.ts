import type { GroupChallenge } from '@sylva/data-access';
import { rankedTeams, rankedUsers } from './ranked';
import { spanOfGroup } from './span';

/** The results of a past challenge, from the records of the user's groups. */
export function resultsOf(records: GroupChallenge[]) {
  const team = records.find(({ groupType }) => groupType === 'team');
  const everybody = records.find(({ groupType }) => groupType !== 'team');
  const teamSeedlings = team?.seedlingsEarned ?? 0;
  return {
    span: team && spanOfGroup(team),
    isOfSite: everybody?.groupType === 'site',
    users: rankedUsers(everybody?.mostActiveUsers?.map(({ uid, ...user }) => ({ id: uid, ...user }))),
    teams: rankedTeams(
      everybody?.mostActiveTeams?.map(({ groupId, groupName, ...team }) => ({
        id: groupId,
        name: groupName,
        ...team,
      })),
    ),
    teamSeedlings,
    // Some records of all teams have fewer seedlings than the record of the user's team.
    allSeedlings: Math.max(everybody?.seedlingsEarnedAllTeams ?? 0, teamSeedlings),
  };
}
