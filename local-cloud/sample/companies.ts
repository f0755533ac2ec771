/*
 * Holds the sample world's companies as constant data, with their projects, sites, teams, people
 * and the habits of their challenges. The parts of a company point at each other through plain id
 * strings that the types do not check, so they have to be spelled alike by hand. The people come
 * in as one ready-made list per company. Beside the list, a small helper joins a company's id and
 * a habit into the key of a past challenge.
 */
import type { Habit } from '@sylva/types';
import { ALDER, BIRCH, type Person, QUENDA } from './people';

/** Its first member leads it. */
interface Team {
  id: string;
  name: string;
  /**
   * The id of one of the same company's sites: `lunch` names `hamburg`, which stands in Birch's
   * `sites`. A misspelt one still compiles.
   */
  site: string;
  /**
   * This flag and the next are written down only where they are true. Elsewhere they are
   * undefined, not false, so test them for truth and do not compare them with false.
   */
  isLocked?: boolean;
  isIdle?: boolean;
}

export interface Project {
  /**
   * Pictures of projects carry this id in their name, as in `project-MADAGASCAR` among the
   * articles, so its spelling and its capitals count there too.
   */
  id: string;
  /** The project closed this many days ago: nobody has planted there since. */
  closed?: number;
}

export interface Company {
  /**
   * Articles for a single company repeat this id in their `company` field, and `lastChallengeId`
   * puts it in front of the habit. It need not resemble the name shown: `quenda` is called
   * Zelkora. Whoever renames an id has to follow it to both places.
   */
  id: string;
  name: string;
  theme: string;
  provider: string;
  projects: Project[];
  cost: number;
  sites: { id: string; name: string }[];
  /**
   * May be empty, as at Alder Studio, so nothing may count on a first team.
   */
  teams: Team[];
  people: Person[];
  /** Whether its people earn seedlings by reading. */
  rewardsReading?: boolean;
  firstChallenge: Habit;
  /**
   * Required, because `lastChallengeId` builds its key from it: Birch gets `birch-climateLunch`,
   * Zelkora `quenda-greenCommuter`.
   */
  lastChallenge: Habit;
  /**
   * Left out, together with `nextChallenge`, for a company that has no challenge now and none
   * ahead, such as Alder Studio. Readers must handle undefined in both.
   */
  challenge?: Habit;
  nextChallenge?: Habit;
}

/** The id of the record of the company's last challenge. */
export const lastChallengeId = ({ id, lastChallenge }: Company) => `${id}-${lastChallenge}`;

/**
 * Within each company the habits differ from one another: Birch goes from `wasteLessFood` to
 * `climateLunch`, `greenCommuter` and `lightsOff`. Keep it so when adding one, since the key of
 * the last challenge holds only company and habit, and no date or number that would tell two runs
 * of the same habit apart.
 */
export const COMPANIES: Company[] = [
  {
    id: 'birch',
    name: 'Birch & Co',
    theme: 'default',
    provider: 'zuze',
    projects: [
      { id: 'KENYA' },
      { id: 'MADAGASCAR' },
      { id: 'NEPAL' },
      { id: 'MOZAMBIQUE' },
      { id: 'HONDURAS' },
      { id: 'HAITI', closed: 100 },
      { id: 'INDONESIA', closed: 100 },
      { id: 'NICARAGUA', closed: 100 },
    ],
    cost: 25,
    sites: [
      { id: 'hamburg', name: 'Hamburg' },
      { id: 'porto', name: 'Porto' },
      { id: 'leeds', name: 'Leeds' },
      { id: 'newcastle', name: 'Newcastle upon Tyne Research Campus' },
    ],
    teams: [
      { id: 'commuters', name: 'Green Commuters', site: 'hamburg' },
      { id: 'lunch', name: 'Lunch Bunch', site: 'hamburg' },
      { id: 'kingfishers', name: 'Harbour Kingfishers', site: 'hamburg' },
      { id: 'menders', name: 'Make Do and Mend', site: 'hamburg' },
      { id: 'otters', name: 'Otters', site: 'porto' },
      { id: 'owls', name: 'Night Owls', site: 'porto', isLocked: true },
      { id: 'watts', name: 'Wattsavers', site: 'leeds' },
      { id: 'moss', name: 'Team Moss', site: 'leeds', isIdle: true },
      { id: 'rooftop', name: 'Rooftop Gardeners', site: 'newcastle' },
    ],
    people: BIRCH,
    rewardsReading: true,
    firstChallenge: 'wasteLessFood',
    lastChallenge: 'climateLunch',
    challenge: 'greenCommuter',
    nextChallenge: 'lightsOff',
  },
  {
    id: 'quenda',
    name: 'Zelkora',
    theme: 'quenda',
    provider: 'rspb',
    projects: [{ id: 'farnham_heath' }, { id: 'loch_leven' }, { id: 'middleton_lakes' }],
    cost: 7,
    sites: [{ id: 'edinburgh', name: 'Edinburgh' }],
    teams: [
      { id: 'wrens', name: 'Wrens', site: 'edinburgh' },
      { id: 'badgers', name: 'Badgers', site: 'edinburgh' },
    ],
    people: QUENDA,
    rewardsReading: true,
    firstChallenge: 'lightsOff',
    lastChallenge: 'greenCommuter',
    challenge: 'wasteLessFood',
    nextChallenge: 'climateLunch',
  },
  {
    id: 'alder',
    name: 'Alder Studio',
    theme: 'default',
    provider: 'ilvane-halden-stiftung',
    projects: [{ id: 'ruegen_1' }, { id: 'ruegen_2' }],
    cost: 30,
    sites: [{ id: 'ghent', name: 'Ghent' }],
    teams: [],
    people: ALDER,
    firstChallenge: 'lightsOff',
    lastChallenge: 'wasteLessFood',
  },
];
