/*
 * Holds the made-up people of the sample companies as plain data. The lists are the starting point
 * for much of the sample world: accounts, mail addresses, document paths and group membership are
 * derived from a person's id and team, and the history of what somebody did is built from the
 * whole entry. Nothing here is computed later or changed, but other sample data and the tests
 * refer to some people by id, so renaming one means searching for the id elsewhere too.
 */
import type { Look } from '../../drawing/portrait';

export interface Person {
  /** Also the account's id and the name of the picture. */
  id: string;
  /** Nobody has to tell a name; without one the app makes one up. */
  name?: string;
  /**
   * Five parts separated by spaces, a digit first and then four words. It is needed even for
   * people without a picture.
   */
  look: Look;
  /**
   * If false, `faceOf` gives undefined, and the public profile has no address for a picture.
   */
  hasPicture: boolean;
  /**
   * The id of a team of the same company. People without one belong to no team record and are
   * placed at the company's first site; an id that no team has would lead to that site as well.
   */
  team?: string;
  /** How often somebody reviews: the share of all days. */
  zeal: number;
}

/**
 * Covers the usual case, a person with a name and a picture. Exceptions spread the result and
 * override a field afterwards, so the override must come after the spread. This is also how
 * somebody gets no name, since `name` has to be a string here.
 */
const person = (id: string, name: string, look: Look, team: string | undefined, zeal: number): Person => ({
  id,
  name,
  look,
  hasPicture: true,
  team,
  zeal,
});

/**
 * Blank lines separate the teams, and the last two people have none. Some entries are tied to
 * other data: the sample invitation comes from `kofi` for the team `otters`, and the sample
 * notification goes to `mira`. The tests also expect Mira to have a streak of at least ten days, a
 * review on the first day of the challenge and more than 25 seedlings left, so her `zeal` of 1
 * should not be lowered lightly.
 */
export const BIRCH: Person[] = [
  person('mira', 'Mira Okafor', '4 curly black teal plain', 'commuters', 1),
  person('lars', 'Lars Nyberg', '0 short blond blue beard', 'commuters', 0.8),
  person('yuki', 'Yuki Tanaka', '1 bob black coral plain', 'commuters', 0.95),
  person('diego', 'Diego Fuentes', '2 waves brown forest beard', 'commuters', 0.6),
  person('amara', 'Amara Diallo', '5 bun black sun plain', 'commuters', 0.7),
  { ...person('tomasz', '', '0 short brown sky glasses', 'commuters', 0.4), name: undefined },

  person('leila', 'Leila Haddad', '2 scarf black plum plain', 'lunch', 0.9),
  person('finn', 'Finn Brady', '0 waves red forest plain', 'lunch', 0.5),
  person('priya', 'Priya Raman', '3 long black rose plain', 'lunch', 0.85),
  person('henrik', 'Henrik Vogel', '1 bald brown blue beard', 'lunch', 0.3),
  { ...person('chloe', 'Chloé Martin', '0 bob chestnut sun glasses', 'lunch', 0.65), hasPicture: false },

  person('kofi', 'Kofi Mensah', '5 short black coral glasses', 'otters', 0.95),
  person('ines', 'Inês Carvalho', '2 waves chestnut sky plain', 'otters', 0.75),
  person('marek', 'Marek Novák', '0 bald grey forest glasses', 'otters', 0.55),
  person('sofia', 'Sofia Rossi', '1 long brown teal plain', 'otters', 0.8),

  person('hana', 'Hana Kim', '1 long black blue glasses', 'owls', 0.6),
  person('omar', 'Omar Farouk', '3 short black plum beard', 'owls', 0.7),
  person('greta', 'Greta Lindholm', '0 bun blond rose plain', 'owls', 0.35),

  person('mateo', 'Mateo Silva', '3 curly brown sun plain', 'watts', 0.9),
  person('ewa', 'Ewa Kowalska', '0 bob red forest plain', 'watts', 0.45),
  person('ravi', 'Ravi Shah', '4 waves black teal glasses', 'watts', 0.65),
  person('nadia', 'Nadia Petrova', '0 long blond coral plain', 'watts', 0.5),

  person('oliver', 'Oliver Hughes', '0 short chestnut sky plain', 'moss', 0.5),
  person('zola', 'Zola Ndlovu', '5 curly black rose plain', 'moss', 0.4),
  person('bram', 'Bram de Vries', '0 waves grey blue beard', 'moss', 0.3),

  person(
    'maximiliane',
    'Maximiliane Hohenstein-Papadopoulou',
    '1 waves chestnut plum glasses',
    'kingfishers',
    0.95,
  ),
  person('jens', 'Jens Petersen', '0 bald grey sky beard', 'kingfishers', 0.55),

  person('dilan', 'Dilan Aksoy', '2 long black forest glasses', 'menders', 0.75),
  { ...person('otto', 'Otto Brandt', '0 short grey coral glasses', 'menders', 0.5), hasPicture: false },

  person('wanjiru', 'Wanjiru Kamau', '5 bun black coral glasses', 'rooftop', 0.9),
  person('tariq', 'Tariq Mahmood', '3 short black sky beard', 'rooftop', 0.7),
  person('bea', 'Bea Armstrong', '0 curly red teal plain', 'rooftop', 0.6),
  { ...person('gwen', 'Gwen Pritchard', '1 bob grey rose glasses', 'rooftop', 0.35), hasPicture: false },

  person('aylin', 'Aylin Demir', '2 bun brown plum glasses', undefined, 0.2),
  { ...person('pete', 'Pete Marsh', '1 short red forest beard', undefined, 0.1), hasPicture: false },
];

/**
 * Two teams of four and three people without a team. The tests look up `rosa` and expect two team
 * records for her, so she must stay in a team.
 */
export const QUENDA: Person[] = [
  person('rosa', 'Rosa Delgado', '2 curly chestnut coral plain', 'wrens', 0.95),
  person('callum', 'Callum Reid', '0 short red forest beard', 'wrens', 0.7),
  person('mei', 'Mei Chen', '1 bob black plum glasses', 'wrens', 0.8),
  person('thabo', 'Thabo Dube', '5 bald black teal beard', 'wrens', 0.5),
  person('anika', 'Anika Patel', '3 long black blue plain', 'badgers', 0.85),
  person('hugo', 'Hugo Lambert', '0 waves brown sun glasses', 'badgers', 0.6),
  person('freya', 'Freya Walsh', '0 bun blond sky plain', 'badgers', 0.4),
  person('ibrahim', 'Ibrahim Sesay', '5 short black rose plain', 'badgers', 0.75),
  person('carmen', 'Carmen Ortiz', '2 long brown forest plain', undefined, 0.3),
  person('piotr', 'Piotr Zielinski', '0 short blond plum glasses', undefined, 0.2),
  person('linh', 'Linh Tran', '1 waves black coral plain', undefined, 0.1),
];

/** Too few for teams. */
export const ALDER: Person[] = [
  person('nils', 'Nils Aerts', '1 waves blond teal glasses', undefined, 0.8),
  person('jada', 'Jada Brooks', '4 bun black sun plain', undefined, 0.6),
  { ...person('emre', '', '2 short brown plum beard', undefined, 0.7), name: undefined },
  person('lucia', 'Lucía Vega', '2 long black sky plain', undefined, 0.5),
];

/** People who have an account and never used it. */
export const NEWCOMERS = [
  { id: 'jonas', name: 'Jonas Weber', email: 'jonas@birch.example', customers: ['birch'] },
  { id: 'noor', name: 'Noor van Dijk', email: 'noor@birch.example', customers: ['birch'] },
  { id: 'sam', name: 'Sam Adeyemi', email: 'sam@partner.example', customers: ['birch', 'quenda'] },
];
