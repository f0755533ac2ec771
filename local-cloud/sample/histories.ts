import { createHash } from 'node:crypto';
import { rewardFor } from '../backend/rewards';
import { streakOn } from '../backend/streak';
import { type Calendar, CHALLENGE_DAYS } from './calendar';
import type { Company } from './companies';
import type { Person } from './people';

export interface Credit {
  amount: number;
  time: Date;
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
  /** Earned in the two challenges before. */
  oldest: Credit;
  last: Credit;
  plantings: Planting[];
}

const sum = (credits: { amount: number }[]) => credits.reduce((total, { amount }) => total + amount, 0);

/** Earned since the running challenge began. */
export const earnedNow = ({ reviews }: History) => sum(reviews);

export const earnedEver = (history: History) =>
  earnedNow(history) + history.oldest.amount + history.last.amount;

export const balanceOf = (history: History) => earnedEver(history) - sum(history.plantings);

/** Always the same number between 0 and 1 for the same text. */
const chance = (text: string): number => createHash('sha256').update(text).digest()[0]! / 256;

/** Who reviews often does so on most working days and on some weekends. Mira has today's review before her. */
function reviewsOf(person: Person, { start, today }: Calendar, { theme }: Company) {
  const days = Array.from({ length: today - start + 1 }, (_, index) => start + index).filter((day) => {
    const isWeekend = [2, 3].includes(day % 7);
    if (person.zeal >= 1) return !isWeekend && day < today;
    return chance(`${person.id} ${day}`) < person.zeal * (isWeekend ? 0.3 : 1);
  });
  return days.map((day) => ({ day, amount: rewardFor(streakOn(day, days), theme) }));
}

export function historyOf(person: Person, company: Company, calendar: Calendar): History {
  const { on, last, today } = calendar;
  const earned = (share: number) => Math.round(CHALLENGE_DAYS * person.zeal * (3 + share * 4));
  const history: History = {
    person,
    reviews: reviewsOf(person, calendar, company),
    oldest: { amount: earned(chance(person.id)), time: new Date('2024-03-08T12:00:00Z') },
    last: { amount: earned(chance(`${person.id} last`)), time: on(last.end) },
    plantings: [],
  };
  // Trees of all ages: from more than half a year to yesterday.
  const ages = [230, 130, 70, 20, 1];
  for (const [index, project] of company.projects.entries()) {
    const affordable = Math.floor(balanceOf(history) / company.cost) - 3;
    const count = Math.min(affordable, 1 + Math.round(chance(person.id + project) * 2));
    if (count > 0)
      history.plantings.push({
        project,
        cost: company.cost,
        amount: count * company.cost,
        time: on(today - (ages[index] ?? 10)),
      });
  }
  return history;
}
