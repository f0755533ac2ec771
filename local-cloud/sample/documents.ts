/*
 * Turns one company and its calendar into a flat record of documents, each under its whole path.
 * Every person's history is worked out once, and groups, challenge records and personal documents
 * all draw on that one list, so their figures agree. companyDocuments fills a single record step
 * by step; personalDocuments builds a small record for each person, which is then merged in.
 */
import { streakOn } from '../backend/streak';
import type { Fields } from '../documents/documents';
import { type Calendar, CHALLENGE_DAYS, TIME_ZONE } from './calendar';
import type { Company } from './companies';
import { balanceOf, earnedEver, earnedNow, type History, historyOf } from './histories';

/**
 * Writing a path twice replaces the earlier document instead of merging the two.
 */
type Documents = Record<string, Fields>;

/**
 * The sum starts at 0, so a group without members gives 0 instead of throwing.
 */
const total = (histories: History[], figure: (history: History) => number) =>
  histories.reduce((sum, history) => sum + figure(history), 0);

/**
 * Rounds to one decimal by way of tenths: 10 seedlings among 3 people are 3.33, then 33 tenths,
 * then 3.3. An empty group gives 0, as the division would give NaN.
 */
const average = (histories: History[], figure: (history: History) => number) =>
  histories.length ? Math.round((total(histories, figure) / histories.length) * 10) / 10 : 0;

const uidsOf = (histories: History[]) => histories.map(({ person }) => person.id);

/** The most active first. */
const best = (histories: History[], figure: (history: History) => number) =>
  histories.toSorted((one, other) => figure(other) - figure(one));

/** All documents of a company: its groups and people, what they did, and its challenges. */
export function companyDocuments(
  company: Company,
  calendar: Calendar,
  art: (name: string) => string,
): Documents {
  const { on, start, end, last, next } = calendar;
  const { id: customer, sites, teams, provider } = company;
  const everybody = company.people.map((person) => historyOf(person, company, calendar));
  const membersOf = (team: string) => everybody.filter(({ person }) => person.team === team);
  // Somebody without a team, or in one that the company does not list, counts at the first site,
  // so there has to be one.
  const siteOf = ({ person }: History) => teams.find(({ id }) => id === person.team)?.site ?? sites[0]!.id;
  // Goes through siteOf, so that people without a team turn up at a site too and nobody counts at
  // two.
  const peopleAt = (site: string) => everybody.filter((history) => siteOf(history) === site);
  const faceOf = ({ person: { id, hasPicture } }: History) => (hasPicture ? art(`face-${id}`) : undefined);
  const documents: Documents = {};

  // Adds a group and a public profile below it for each member. `earned` decides only what the
  // profiles show; the group's own totals come with `fields`, which are spread last and would win
  // over the members or the id.
  function addGroup(id: string, members: History[], earned: (history: History) => number, fields: Fields) {
    documents[`groups/${id}`] = { id, customer, members: uidsOf(members), ...fields };
    for (const history of members)
      documents[`groups/${id}/publicProfiles/${history.person.id}`] = {
        displayName: history.person.name,
        profilePicture: faceOf(history),
        seedlingsEarned: earned(history),
      };
  }

  addGroup(customer, everybody, earnedEver, {
    type: 'mainGroup',
    name: company.name,
    theme: { id: company.theme, logoSmall: art(`${customer}-small`), logoLarge: art(`${customer}-small`) },
    projectProvider: provider,
    sites: sites.map(({ id }) => id),
    teams: teams.map(({ id }) => id),
    seedlingsEarned: total(everybody, earnedEver),
    reviews: { totalReviews: total(everybody, ({ reviews }) => reviews.length) },
    teamChallenge: {
      active: true,
      habits: [company.challenge],
      startTimestamp: on(start, 6),
      endTimestamp: on(end, 22),
    },
  });
  // The profiles at a site show earnedNow but its own total uses earnedEver, so they need not add
  // up to it.
  for (const { id, name } of sites)
    addGroup(id, peopleAt(id), earnedNow, {
      type: 'site',
      name,
      teams: teams.filter(({ site }) => site === id).map((team) => team.id),
      seedlingsEarned: total(peopleAt(id), earnedEver),
      reviews: { totalReviews: total(peopleAt(id), ({ reviews }) => reviews.length) },
    });
  // The first member, in the order of the company's people, becomes the admin; slice leaves the
  // list empty for a team without members.
  for (const { id, name, site, isLocked = false, isIdle = false } of teams)
    addGroup(id, membersOf(id), earnedNow, {
      type: 'team',
      name,
      site,
      image: art(`team-${id}`),
      admins: uidsOf(membersOf(id)).slice(0, 1),
      isLocked,
      seedlingsEarnedPerMember: average(membersOf(id), earnedNow),
      challengeActive: !isIdle,
      challengeHabits: isIdle ? [] : [company.challenge],
    });

  // The site is the one that peopleAt uses, so a person's own list of groups matches the members
  // listed there.
  for (const history of everybody)
    Object.assign(documents, personalDocuments(history, company, calendar, siteOf(history), faceOf(history)));

  // The challenge before this one, in today's form.
  const lastId = `${customer}-${company.lastChallenge}`;
  const earnedLast = ({ last: { amount } }: History) => amount;
  const done = (figure: number) => (provider === 'rspb' ? { sqmRestored: figure } : { treesPlanted: figure });
  // With 250 earned at a cost of 20, this gives a reduction of 160000, 150 actions and 12 whole
  // units, as the half unit left over is cut off.
  const achievements = (earned: number) => ({
    seedlingsEarned: earned,
    estimatedCO2Reduction: earned * 640,
    totalActions: Math.round(earned * 0.6),
    ...done(Math.floor(earned / company.cost)),
  });
  documents[`challengesNew/${lastId}`] = {
    id: lastId,
    participants: uidsOf(everybody),
    startTimestamp: on(last.start, 6),
    endTimestamp: on(last.end, 22),
    challengeSource: company.lastChallenge,
    ...achievements(total(everybody, earnedLast)),
  };
  // Rounding happens for each person here, so the profiles can come to less than the company: at a
  // cost of 20, two people with 30 each have 1 unit apiece, while their 60 together make 3.
  for (const history of everybody)
    documents[`challengesNew/${lastId}/publicProfiles/${history.person.id}`] = {
      displayName: history.person.name,
      ...achievements(earnedLast(history)),
    };
  for (const { id, name } of teams)
    documents[`challengesNew/${lastId}/teams/${id}`] = {
      id,
      name,
      seedlingsEarnedPerUser: average(membersOf(id), earnedLast),
    };

  // An early one, of which each group kept a record of its own.
  const earnedFirst = ({ oldest: { amount } }: History) => amount;
  // Sorted before any record is written, since the company and each site take the first three.
  // Teams with equal averages keep the company's order.
  const bestTeams = teams
    .map(({ id, name }) => ({
      groupId: id,
      groupName: name,
      seedlingsEarnedPerUser: average(membersOf(id), earnedFirst),
    }))
    .toSorted((one, other) => other.seedlingsEarnedPerUser - one.seedlingsEarnedPerUser);
  // For a team the condition is false, and spreading false adds no fields, so its record has no
  // comparison between teams.
  const addRecord = (groupId: string, groupType: string, members: History[]) => {
    // The path carries the group's id because all groups share one challengeId and would otherwise
    // replace each other's record.
    documents[`challenges/${customer}-2024-${groupId}`] = {
      challengeId: `${customer}-2024`,
      groupType,
      members: uidsOf(members),
      timestamp: new Date('2024-03-08T12:00:00Z'),
      challengeDuration: -CHALLENGE_DAYS,
      habits: ['lightsOff'],
      seedlingsEarned: total(members, earnedFirst),
      ...(groupType !== 'team' && {
        seedlingsEarnedAllTeams: total(members, earnedFirst),
        mostActiveTeams: bestTeams.slice(0, 3),
      }),
      mostActiveUsers: best(members, earnedFirst)
        .slice(0, 3)
        .map((history) => ({
          uid: history.person.id,
          displayName: history.person.name,
          profilePicture: faceOf(history),
          seedlingsEarned: earnedFirst(history),
        })),
    };
  };
  addRecord(customer, 'mainGroup', everybody);
  for (const { id } of sites) addRecord(id, 'site', peopleAt(id));
  for (const { id } of teams) addRecord(id, 'team', membersOf(id));

  documents[`upcomingChallenges/${customer}`] = {
    customerId: customer,
    teamChallenge: { startTimestamp: on(next, 6), habits: [company.nextChallenge] },
  };
  return documents;
}

/** What belongs to one person: the private and the public profile, the reviews and the ledger. */
function personalDocuments(
  history: History,
  company: Company,
  { on, today }: Calendar,
  site: string,
  face?: string,
): Documents {
  // `last` is what this person earned in the challenge before, not the calendar's period of the
  // same name.
  const { person, reviews, oldest, last, plantings } = history;
  const { id: uid, name: displayName, team } = person;
  const days = reviews.map(({ day }) => day);
  // The offset puts the unspent seedlings next to the units planted by project: 60 seedlings at a
  // cost of 20 are 3 units.
  const documents: Documents = {
    [`users/${uid}`]: {
      id: uid,
      customer: company.id,
      completedOnboarding: true,
      seedlingsEarned: earnedEver(history),
      offset: {
        seedlings: balanceOf(history),
        ...Object.fromEntries(plantings.map(({ project, amount, cost }) => [project, amount / cost])),
      },
      streak: streakOn(today, days),
      groups: [company.id, site, ...(team ? [team] : [])],
      notifications: false,
      emailSubscription: true,
      usesMetricSystem: true,
      country: 'DE',
      timeZone: TIME_ZONE,
      activeDays: [],
      activeHabits: [],
      debugBuild: false,
    },
    [`publicProfiles/${uid}`]: { displayName, profilePicture: face },
  };
  // The uid in the id keeps apart what different people have under the same key, such as 'last'.
  const enter = (key: string, amount: number, time: Date, details: Fields = {}) => {
    const id = `${uid}-${key}`;
    documents[`seedlings/${id}`] = { id, uid, amount, timestamp: time, ...details };
  };
  enter('2024', oldest.amount, oldest.time);
  enter('last', last.amount, last.time);
  // Each review leaves two documents with the same amount and timestamp: the review itself and its
  // entry in the ledger.
  for (const { day, amount } of reviews) {
    const timestamp = on(day);
    documents[`reviews/${uid}-${company.challenge}-${day}`] = {
      uid,
      habit: company.challenge,
      review: 0,
      timestamp,
      day,
      amount,
      isWelcomeReward: false,
    };
    enter(`${day}`, amount, timestamp);
  }
  // Planting spends seedlings, so the amount enters negated: 40 planted becomes -40.
  for (const { project, amount, cost, time } of plantings)
    enter(project, -amount, time, { cost, offsetProject: project });
  return documents;
}
