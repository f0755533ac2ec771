/*
 * Spreads one person's history over the documents that the app reads: the user, the public
 * profile, one document for each review and one for each movement of seedlings. The balance and
 * the total in the user document are computed from the same history as the ledger, and the tests
 * check that both agree with the sum of its entries. Anything new that gives or takes seedlings
 * must therefore appear in the ledger too.
 */
import { streakOn } from '../backend/streak';
import type { Fields } from '../documents/documents';
import { TIME_ZONE } from './calendar';
import { lastChallengeId } from './companies';
import { plantedIn } from './figures';
import { balanceOf, earnedEver, type History } from './histories';
import type { Society } from './society';

/** What belongs to one person: the private and the public profile, the reviews and the ledger. */
export function personalDocuments(
  history: History,
  { company, calendar, siteOf, faceOf }: Society,
): Record<string, Fields> {
  const { person, reviews, credits, plantings } = history;
  const { id: uid, name: displayName, team } = person;
  const days = reviews.map(({ day }) => day);

  // The keys become part of document ids, so the three kinds must not clash within one person:
  // credits bring their own keys, reviews use the day, plantings a prefix and their position.
  // Plantings are negative because they spend seedlings. Spending 30 at a cost of 15 gives an
  // entry of -30, from which 30 / 15 = 2 trees can be worked out again.
  const ledger: [string, Fields][] = [
    ...Object.entries(credits).map(([key, { time, ...credit }]): [string, Fields] => [
      key,
      { ...credit, timestamp: time },
    ]),
    ...reviews.map(({ day, amount }): [string, Fields] => [
      `${day}`,
      { amount, timestamp: calendar.on(day) },
    ]),
    ...plantings.map(({ project, amount, cost, time }, index): [string, Fields] => [
      `planting-${index}`,
      { amount: -amount, cost, offsetProject: project, timestamp: time },
    ]),
  ];
  return {
    [`users/${uid}`]: {
      id: uid,
      customer: company.id,
      completedOnboarding: true,
      seedlingsEarned: earnedEver(history),
      offset: {
        seedlings: balanceOf(history),
        ...plantedIn(plantings),
      },
      streak: streakOn(calendar.today, days),
      groups: [company.id, siteOf(history), ...(team ? [team] : [])],
      notifications: false,
      emailSubscription: true,
      usesMetricSystem: true,
      country: 'DE',
      timeZone: TIME_ZONE,
      activeDays: [],
      activeHabits: [],
      debugBuild: false,
      // Without a running challenge, the app shows how the last one went.
      showChallengeEnd: company.challenge ? undefined : lastChallengeId(company),
    },
    [`publicProfiles/${uid}`]: { displayName, profilePicture: faceOf(history) },
    ...Object.fromEntries(
      reviews.map(({ day, amount }) => [
        `reviews/${uid}-${company.challenge}-${day}`,
        {
          uid,
          habit: company.challenge,
          review: 0,
          timestamp: calendar.on(day),
          amount,
          isWelcomeReward: false,
        },
      ]),
    ),
    ...Object.fromEntries(
      ledger.map(([key, entry]) => {
        // Keys such as `planting-0` occur for many people, and only the uid in front keeps their
        // entries apart in the common collection.
        const id = `${uid}-${key}`;
        return [`seedlings/${id}`, { id, uid, ...entry }];
      }),
    ),
  };
}
