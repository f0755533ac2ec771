/*
 * Turns the plain records of the providers into the nested entries of the content service. Each
 * provider becomes an entry that holds its projects and its questions as entries of their own,
 * with the German texts tucked into localizations. The caller hands in art, which is passed all
 * the way down, because the records know pictures only by name and need it to get an address. Ids
 * come from positions in the lists, so the order of the records matters.
 */
import { type Art, entriesOf, german, media } from './entries';
import { halden } from './projects/halden';
import type { Provider } from './projects/provider';
import { rspbProviders } from './projects/rspb';
import { zuze } from './projects/zuze';

/**
 * Unpacks each figure by position, in the order name, amount, unit, picture. Ids restart at 1 for
 * every list, so they tell figures apart only within one list.
 */
const kpisOf = (figures: Provider['figures'], art: Art) =>
  figures.map(([uid, calculation, unit, image], index) => ({
    id: index + 1,
    uid,
    calculation,
    unit,
    image: media(art(image)),
  }));

/**
 * Cost and figures belong to the provider and are copied onto each of its projects. Picture names
 * are built from the uid: every project needs a picture named project- plus its uid, and one that
 * shows land needs another named land- plus its uid. Without isLand both icons fall back to the
 * tree. The English texts are spread into the record itself, the German ones go through german,
 * which adds the locale.
 */
const projectsOf = ({ projects, cost, figures, isLand }: Provider, art: Art) =>
  projects.map(({ uid, at: [lat, lng], en, de }) => ({
    uid,
    ...en,
    cost,
    lat,
    lng,
    buy_option: true,
    kpis: kpisOf(figures, art),
    image: media(art(`project-${uid}`)),
    overview_icon: media(art(isLand ? 'figure-habitat' : 'figure-tree')),
    detail_icon: media(art(isLand ? `land-${uid}` : 'figure-tree')),
    localizations: german(de),
  }));

/**
 * Ids follow the order of this list: zuze gets 1, the two RSPB providers 2 and 3, halden 4.
 * Putting a provider in front would shift all of them. Project ids start again at 1 inside each
 * provider, so an id alone does not identify a project. An empty list of questions simply becomes
 * empty data.
 */
export const projectProviders = (art: Art) =>
  entriesOf(
    [zuze, ...rspbProviders, halden].map((provider) => {
      // Only the provider's own fields are taken out here. The whole provider still goes to
      // projectsOf, which needs its projects, cost and figures too.
      const { uid, en, de, at, faqs, isLand } = provider;
      // Latitude comes first in the pair.
      const [lat, lng] = at;
      return {
        uid,
        description: en,
        lat,
        lng,
        buy_option: true,
        // The summary of a user's restoration shows the first two of these.
        kpis: kpisOf(rspbProviders[0]!.figures, art),
        bottom_tab_icon: media(art(isLand ? 'figure-habitat' : 'figure-tree')),
        projects: { data: entriesOf(projectsOf(provider, art)) },
        faqs: {
          data: entriesOf(faqs.map((faq) => ({ ...faq.en, sources: [], localizations: german(faq.de) }))),
        },
        localizations: german({ description: de }),
      };
    }),
  );
