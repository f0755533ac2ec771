import type { Calendar } from './calendar';
import type { Company } from './companies';
import { type History, historyOf } from './histories';

/** A company's people with all that they did, and who belongs where. */
export function societyOf(company: Company, calendar: Calendar, art: (name: string) => string) {
  const { people, sites, teams } = company;
  const everybody = people.map((person) => historyOf(person, company, calendar));
  /** Whoever has no team sits at the first site. */
  const siteOf = ({ person }: History) =>
    (teams.find(({ id }) => id === person.team)?.site ?? sites[0]?.id) as string;
  return {
    company,
    calendar,
    art,
    everybody,
    siteOf,
    membersOf: (team: string) => everybody.filter(({ person }) => person.team === team),
    peopleAt: (site: string) => everybody.filter((history) => siteOf(history) === site),
    faceOf: ({ person: { id, hasPicture } }: History) => (hasPicture ? art(`face-${id}`) : undefined),
  };
}
export type Society = ReturnType<typeof societyOf>;
