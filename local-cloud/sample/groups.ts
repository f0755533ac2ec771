/*
 * Builds the group documents of a company: one for itself, one for each site and one for each
 * team, each with public profiles of its members below it. Society supplies the people and who
 * belongs where; a local helper writes every group into one shared record, which is returned.
 */
import type { Fields } from '../documents/documents';
import { average, type Figure, total, uidsOf } from './figures';
import { earnedEver, earnedNow, type History, reviewsEver } from './histories';
import type { Society } from './society';

/** The company, its sites and its teams, with what their members earned in each. */
export function groupDocuments(society: Society): Record<string, Fields> {
  const { company, calendar, art, everybody, membersOf, peopleAt, faceOf } = society;
  const { id: customer, sites, teams, challenge } = company;
  const documents: Record<string, Fields> = {};

  // `earned` sets the figure in the profiles alone; the group's own totals arrive in `fields`.
  function add(id: string, members: History[], earned: Figure, fields: Fields) {
    documents[`groups/${id}`] = { id, customer, members: uidsOf(members), ...fields };
    for (const history of members)
      documents[`groups/${id}/publicProfiles/${history.person.id}`] = {
        displayName: history.person.name,
        profilePicture: faceOf(history),
        seedlingsEarned: earned(history),
      };
  }
  // Both figures reach back before the running challenge, unlike the profiles of sites, which show
  // earnedNow.
  const results = (members: History[]) => ({
    seedlingsEarned: total(members, earnedEver),
    reviews: { totalReviews: total(members, reviewsEver) },
  });

  // Without a challenge, teamChallenge is still there, but inactive and without times.
  add(customer, everybody, earnedEver, {
    type: 'mainGroup',
    name: company.name,
    theme: { id: company.theme, logoSmall: art(`${customer}-small`), logoLarge: art(`${customer}-large`) },
    projectProvider: company.provider,
    sites: sites.map(({ id }) => id),
    teams: teams.map(({ id }) => id),
    teamChallenge: challenge
      ? {
          active: true,
          habits: [challenge],
          startTimestamp: calendar.on(calendar.start, 6),
          endTimestamp: calendar.on(calendar.end, 22),
        }
      : { active: false, habits: [] },
    ...results(everybody),
  });

  for (const { id, name } of sites)
    add(id, peopleAt(id), earnedNow, {
      type: 'site',
      name,
      teams: teams.filter(({ site }) => site === id).map((team) => team.id),
      ...results(peopleAt(id)),
    });

  // The first member becomes the admin; a team without members gets an empty list and an average
  // of 0.
  for (const { id, name, site, isLocked = false, isIdle = false } of teams)
    add(id, membersOf(id), earnedNow, {
      type: 'team',
      name,
      site,
      image: art(`team-${id}`),
      admins: uidsOf(membersOf(id)).slice(0, 1),
      isLocked,
      seedlingsEarnedPerMember: average(membersOf(id), earnedNow),
      challengeActive: !isIdle,
      challengeHabits: isIdle ? [] : [challenge],
    });
  return documents;
}
