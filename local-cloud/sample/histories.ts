import { createHash } from 'node:crypto';
import { rewardFor } from '../backend/rewards';
import { streakOn } from '../backend/streak';
import { type Calendar, CHALLENGE_DAYS, DAY, EARLY } from './calendar';
import type { Company, Project } from './companies';
import type { Person } from './people';

export interface Credit {
  amount: number;
  time: Date;
  /** The article or lesson that was read for it. */
  contentId?: string;
}

export interface Planting extends Credit {
  project: string;
  cost: number;
}

/** What a person did in the sample world. All figures are worked out from it. */
export interface History {
  person: Person;
  /** Local days of the running challenge on which the person reviewed, and what that earned. */
  reviews: { day: number; amount: number }[];
  /** Everything else that was earned, by what it was for. */
  credits: Record<string, Credit>;
  plantings: Planting[];
}

/** How many days ago people planted, so that trees of every age stand side by side. */
const OCCASIONS = [190, 120, 75, 24, 1];

const sum = (credits: { amount: number }[]) => credits.reduce((total, { amount }) => total + amount, 0);

/** Earned since the running challenge began. */
export const earnedNow = ({ reviews }: History) => sum(reviews);

/** Earned in one of the challenges before. */
export const earnedIn =
  (challenge: 'winter' | 'spring' | 'last') =>
  ({ credits }: History) =>
    credits[challenge]!.amount;

export const earnedEver = (history: History) => earnedNow(history) + sum(Object.values(history.credits));

export const balanceOf = (history: History) => earnedEver(history) - sum(history.plantings);

/** Somebody who reviews often also did so in the three challenges before. */
export const reviewsEver = ({ reviews, person }: History) =>
  reviews.length + Math.round(3 * CHALLENGE_DAYS * person.zeal);

/** Always the same number between 0 and 1 for the same text. */
const chance = (text: string): number => createHash('sha256').update(text).digest()[0]! / 256;

const pick = <T>(list: T[], text: string) => list[Math.floor(chance(text) * list.length)] as T;

/** Reviews of the running challenge, fewer at weekends. Mira, whose `zeal` is 1, has yet to do today's. */
function reviewsOf(person: Person, { start, today }: Calendar, { theme, challenge }: Company) {
  if (!challenge) return [];
  const days = Array.from({ length: today - start + 1 }, (_, index) => start + index).filter((day) => {
    const isWeekend = [2, 3].includes(day % 7);
    if (person.zeal >= 1) return !isWeekend && day < today;
    return chance(`${person.id} ${day}`) < person.zeal * (isWeekend ? 0.3 : 1);
  });
  return days.map((day) => ({ day, amount: rewardFor(streakOn(day, days), theme) }));
}

export function historyOf(person: Person, company: Company, calendar: Calendar): History {
  const { on, last, today } = calendar;
  const earned = (challenge: string, time: Date): Credit => ({
    amount: Math.round(CHALLENGE_DAYS * person.zeal * (3 + chance(`${person.id} ${challenge}`) * 4)),
    time,
  });
  const afterChallenge = (start: Date) => new Date(start.getTime() + CHALLENGE_DAYS * DAY);
  const history: History = {
    person,
    reviews: reviewsOf(person, calendar, company),
    credits: {
      winter: earned('winter', afterChallenge(EARLY.winter)),
      spring: earned('spring', afterChallenge(EARLY.spring)),
      last: earned('last', on(last.end)),
      // The company gave it to everybody, to begin a forest with.
      gift: { amount: 8 * company.cost, time: on(today - 200) },
      ...(company.rewardsReading && {
        article: { amount: 1, time: on(today - 10), contentId: 'article_5' },
        lesson: { amount: 1, time: on(last.start + 5), contentId: `${company.lastChallenge}_1` },
      }),
    },
    plantings: [],
  };
  // Most trees stand in one place, and some anywhere.
  const home = pick(
    company.projects.filter(({ closed }) => !closed),
    person.id,
  );
  for (const age of OCCASIONS) {
    const open = company.projects.filter(({ closed = 0 }) => closed < age);
    for (const project of [home, pick(open, `${person.id} ${age}`)]) plant(project, on(today - age));
  }
  return history;

  /** Spends up to a third of the seedlings that the person had at that time, so that some are left. */
  function plant({ id: project }: Project, time: Date) {
    const { credits, plantings } = history;
    const then = sum(Object.values(credits).filter((credit) => credit.time < time)) - sum(plantings);
    const amount = Math.floor(then / company.cost / 3) * company.cost;
    if (amount > 0) plantings.push({ project, cost: company.cost, amount, time });
  }
}
