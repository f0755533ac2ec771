/*
 * Assembles the complete starting state of the local cloud from the companies, their people and
 * the content. Each company is first turned into a society, which holds the histories, and from it
 * all documents of that company are derived and merged into one flat map by path. All societies
 * share one calendar, taken from the clock that the caller passes in, so the same moment gives
 * dates that fit together. In a merge the later entry wins silently, so paths have to differ
 * between companies.
 */
import { invitationMail } from '../backend/invitations';
import type { Cloud } from '../cloud';
import type { Fields } from '../documents/documents';
import type { World } from '../world/world';
import { calendarFor } from './calendar';
import { COMPANIES } from './companies';
import { articles } from './content/articles';
import { challenges } from './content/challenges';
import { projectProviders } from './content/projects';
import { plantedIn } from './figures';
import { groupDocuments } from './groups';
import { earlyChallenges, lastChallenge, nextChallenge } from './other-challenges';
import { NEWCOMERS } from './people';
import { personalDocuments } from './personal';
import { shop } from './shop';
import { type Society, societyOf } from './society';

/**
 * Shared by the accounts of all people in the companies. Newcomers do not get it, which leaves
 * their accounts without a creation time.
 */
const CREATED = { time: '2024-01-15T08:00:00Z' };

/**
 * The end of the path, `for-noor`, returns in the link of the invitation mail below and must be
 * the same there. The group, the referrer and the address have to match the otters, Kofi and Noor
 * in the sample people.
 */
const invitation: Record<string, Fields> = {
  'groupInvites/for-noor': {
    group: 'otters',
    referrer: 'kofi',
    consumable: true,
    email: 'noor@birch.example',
  },
};

const notice: Record<string, Fields> = {
  'notifications/first-forest': {
    id: 'first-forest',
    uid: 'mira',
    read: false,
    headings: { en: 'Your forest grows', de: 'Dein Wald wächst' },
    subheadings: {
      en: 'The first trees are half a year old',
      de: 'Die ersten Bäume sind ein halbes Jahr alt',
    },
    texts: {
      en: 'Visit them on your map and see how tall they are.',
      de: 'Besuche sie auf deiner Karte und sieh, wie groß sie sind.',
    },
    buttonTexts: { en: 'Lovely', de: 'Wie schön' },
  },
};

/** Everything that a company's people see and did. */
const companyDocuments = (society: Society): Record<string, Fields> =>
  Object.assign(
    groupDocuments(society),
    earlyChallenges(society),
    lastChallenge(society),
    nextChallenge(society),
    ...society.everybody.map((history) => personalDocuments(history, society)),
  );

/** Two companies in the middle of a challenge and one after it, with everything that their people see and did. */
export function sampleWorld({ url, appUrl, now }: Pick<Cloud, 'url' | 'appUrl' | 'now'>): World {
  const calendar = calendarFor(now());
  // Gives an address, not a picture. The names used with it, such as `face-mira` or `birch-small`,
  // must be ones that the cloud can serve, which the tests check by fetching them.
  const art = (name: string) => `${url}/art/${name}.png`;
  const website = `${url}/website`;
  // The histories are built once here and then used for both the documents of each person and the
  // sum over all companies, so the two cannot differ.
  const societies = COMPANIES.map((company) => societyOf(company, calendar, art));
  // Collected across all companies for `seedlings/allSeedlings`. That document counts the trees of
  // everybody together, while each user document counts only their own.
  const plantings = societies.flatMap(({ everybody }) => everybody.flatMap((history) => history.plantings));
  return {
    accounts: [
      ...COMPANIES.flatMap(({ id: customer, people }) =>
        people.map(({ id, name }) => ({
          uid: id,
          email: `${id}@${customer}.example`,
          name,
          customers: [customer],
          created: CREATED,
          methods: ['emailLink'],
        })),
      ),
      ...NEWCOMERS.map(({ id, ...account }) => ({ uid: id, ...account })),
    ],
    documents: Object.assign(
      { ...invitation, ...notice, ...shop, 'seedlings/allSeedlings': plantedIn(plantings) },
      ...societies.map(companyDocuments),
    ),
    content: {
      articles: articles(calendar, art, website),
      challenges: challenges(art, website),
      'project-providers': projectProviders(art),
    },
    mails: [
      {
        id: 'for-noor',
        ...invitationMail('noor@birch.example', 'Kofi Mensah', 'Otters', `${appUrl}/invite?id=for-noor`),
        sent: now().toISOString(),
      },
    ],
    providers: COMPANIES.map(({ id, name }) => ({
      id: `oidc.${id}`,
      name,
      icon: art(`${id}-small`),
      issuer: `${url}/identity-provider/${id}`,
      clientId: 'sylva',
    })),
    customers: COMPANIES.map(({ id, name }) => ({
      id,
      name,
      icon: art(`${id}-small`),
      banner: art(`${id}-large`),
    })),
    country: 'DE',
  };
}
