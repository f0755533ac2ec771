import { HaldenProject, ProjectProvider, RspbProject, ZuzeProject } from '@sylva/types';
import { type Art, entriesOf, german, media } from './entries';

interface Project {
  uid: string;
  name: string;
  title: string;
  about: string;
  why: string;
  at: [latitude: number, longitude: number];
  de: { name: string; title: string };
}

const TREES: Project[] = [
  {
    uid: ZuzeProject.madagascar,
    name: 'Madagascar',
    title: 'Grow Mangroves In Madagascar',
    about:
      'On the west coast, villages plant mangroves where the forest was cut for charcoal. The roots hold the mud, and the crabs come back within a year.',
    why: 'Most animals and plants here live nowhere else.',
    at: [-15.9, 45.9],
    de: { name: 'Madagaskar', title: 'Mangroven für Madagaskar' },
  },
  {
    uid: ZuzeProject.nepal,
    name: 'Nepal',
    title: 'Support Rural Farmers Regrowing Forests In Nepal',
    about:
      'Farmers plant native trees on bare slopes above their villages, with fodder and fruit trees among them.',
    why: 'A forest above the village keeps the hillside where it is.',
    at: [27.6, 85.1],
    de: { name: 'Nepal', title: 'Neue Wälder mit den Bauern Nepals' },
  },
  {
    uid: ZuzeProject.mozambique,
    name: 'Mozambique',
    title: 'Help Stop Deforestation In Mozambique',
    about:
      'At low tide, whole villages go out and plant. A good team sets a thousand seedlings before the water returns.',
    why: 'Mangroves break the waves of a cyclone before they reach the houses.',
    at: [-25.9, 32.7],
    de: { name: 'Mosambik', title: 'Gegen das Abholzen in Mosambik' },
  },
  {
    uid: ZuzeProject.kenya,
    name: 'Kenya',
    title: 'Restore Wildlife Corridors In Kenya',
    about:
      'New trees close the gaps between the last forests of the highlands, so that elephants can wander again.',
    why: 'The forests of the highlands are where the rivers of the country begin.',
    at: [-1.2, 36.6],
    de: { name: 'Kenia', title: 'Wege für wilde Tiere in Kenia' },
  },
  {
    uid: ZuzeProject.honduras,
    name: 'Honduras',
    title: 'Restore The Vanished Forests In Honduras',
    about:
      'Families grow back pines in the hills and mangroves on the coast, on land that was pasture for too long.',
    why: 'Young trees hold the slopes when the hurricanes come.',
    at: [15.2, -87.0],
    de: { name: 'Honduras', title: 'Die verschwundenen Wälder von Honduras' },
  },
  {
    uid: ZuzeProject.haiti,
    name: 'Haiti',
    title: 'Restore The Vanished Forests In Haiti',
    about:
      'Hardly any forest was left on the hills. Now each farm grows seedlings of its own and plants them around the fields.',
    why: 'Trees bring back the soil, and the soil brings back the harvest.',
    at: [18.9, -72.6],
    de: { name: 'Haiti', title: 'Die verschwundenen Wälder von Haiti' },
  },
  {
    uid: ZuzeProject.indonesia,
    name: 'Indonesia',
    title: 'Restore Forests Devastated By Palm Oil Production In Indonesia',
    about: 'The tide is let back into abandoned ponds, and mangroves are planted along their edges.',
    why: 'Fish grow up between the roots, and the fishers know it.',
    at: [-2.5, 117.2],
    de: { name: 'Indonesien', title: 'Wald statt Palmöl in Indonesien' },
  },
  {
    uid: ZuzeProject.nicaragua,
    name: 'Nicaragua',
    title: 'Support Agroforestry Projects In Nicaragua',
    about:
      'Small farms plant trees among their coffee. The shade keeps the soil moist and the birds at home.',
    why: 'A farm with trees earns more than one without.',
    at: [12.9, -85.9],
    de: { name: 'Nicaragua', title: 'Bäume zwischen dem Kaffee Nicaraguas' },
  },
];

const HABITATS: Project[] = [
  {
    uid: RspbProject.farnham,
    name: 'Farnham Heath',
    title: 'Create Successional Heathland Habitats in Farnham Heath',
    about:
      'Where a plantation of pines once stood, heather flowers again. It is cut in turns, so that each bird and lizard finds the height it likes.',
    why: 'Of the heathland of two centuries ago, only a small part is left.',
    at: [51.17, -0.75],
    de: { name: 'Farnham Heath', title: 'Neue Heide für Farnham Heath' },
  },
  {
    uid: RspbProject.loch_leven,
    name: 'Loch Leven',
    title: 'Plant Brassicas In Loch Leven',
    about:
      'Strips of kale and turnips feed the finches and buntings through the winter, right beside the water.',
    why: 'Thousands of geese and ducks rest here on their way south.',
    at: [56.19, -3.36],
    de: { name: 'Loch Leven', title: 'Winterfutter am Loch Leven' },
  },
  {
    uid: RspbProject.middelton,
    name: 'Middleton Lakes',
    title: 'Create Protected Nesting & Feeding Areas In Middleton Lakes',
    about: 'Old gravel pits became lakes with reeds and islands, on which no fox disturbs the nests.',
    why: 'Lapwings and herons need quiet places, and these are close to a city.',
    at: [52.59, -1.69],
    de: { name: 'Middleton Lakes', title: 'Ruhige Nester an den Middleton Lakes' },
  },
];

const RUEGEN: Project[] = [
  {
    uid: HaldenProject.ruegen1,
    name: 'Rügen 1',
    title: 'A Beech Wood Above The Cliffs',
    about: 'Beech, maple and wild cherry grow where a single row of spruce gave way in a storm.',
    why: 'A mixed forest stands when one kind of tree falls.',
    at: [54.55, 13.6],
    de: { name: 'Rügen 1', title: 'Ein Buchenwald über den Klippen' },
  },
  {
    uid: HaldenProject.ruegen2,
    name: 'Rügen 2',
    title: 'A Wood Between Two Lakes',
    about: 'On wet meadows, alders and willows are planted with the children of the island.',
    why: 'Wet woods keep their carbon in the ground.',
    at: [54.42, 13.45],
    de: { name: 'Rügen 2', title: 'Ein Wald zwischen zwei Seen' },
  },
];

interface Provider {
  uid: ProjectProvider;
  description: string;
  de: string;
  projects: Project[];
  cost: number;
  at: [latitude: number, longitude: number];
  /** Name, factor, unit and picture of each figure. */
  figures: [uid: string, calculation: number, unit: string, image: string][];
  faqs: { title: string; content: string; de: { title: string; content: string } }[];
}

const TREE_FIGURES: Provider['figures'] = [
  ['carbon-captured', 12.5, 'kg', 'figure-carbon'],
  ['habitats-restored', 4, 'm2', 'figure-habitat'],
  ['planted-trees', 1, 'trees', 'figure-tree'],
  ['planting-jobs', 34, 'jobs', 'figure-jobs'],
];
const HABITAT_FIGURES: Provider['figures'] = [
  ['carbon-captured', 0.6, 'kg', 'figure-carbon'],
  ['habitats-restored', 1, 'm2', 'figure-habitat'],
];
const HABITAT_FAQS: Provider['faqs'] = [
  {
    title: 'What does a square metre do?',
    content:
      '<p>It grows heather, reeds or seeds, and with them come insects and birds.</p><p>Each one also keeps carbon in the ground.</p>',
    de: {
      title: 'Was bewirkt ein Quadratmeter?',
      content:
        '<p>Auf ihm wachsen Heide, Schilf oder Samen, und mit ihnen kommen Insekten und Vögel.</p><p>Außerdem hält er Kohlenstoff im Boden.</p>',
    },
  },
  {
    title: 'Can I visit the places?',
    content: '<p>Yes. All three have paths and hides, and are lovely in the early morning.</p>',
    de: {
      title: 'Kann ich die Orte besuchen?',
      content: '<p>Ja. Alle drei haben Wege und Hütten und sind früh am Morgen am schönsten.</p>',
    },
  },
];
const habitats = (uid: ProjectProvider): Provider => ({
  uid,
  description:
    'Your seedlings restore habitat for birds, insects and plants. Seven of them are worth one square metre.',
  de: 'Deine Setzlinge schaffen Lebensraum für Vögel, Insekten und Pflanzen. Sieben von ihnen sind einen Quadratmeter wert.',
  projects: HABITATS,
  cost: 7,
  at: [53.6, -1.9],
  figures: HABITAT_FIGURES,
  faqs: HABITAT_FAQS,
});

const PROVIDERS: Provider[] = [
  {
    uid: ProjectProvider.zuze,
    description: 'Your seedlings become trees in eight countries, planted by the people who live there.',
    de: 'Aus deinen Setzlingen werden Bäume in acht Ländern, gepflanzt von den Menschen, die dort leben.',
    projects: TREES,
    cost: 25,
    at: [4, 20],
    figures: TREE_FIGURES,
    faqs: [],
  },
  habitats(ProjectProvider.rspb_quenda),
  habitats(ProjectProvider.rspb_general),
  {
    uid: ProjectProvider.i_halden,
    description: 'Your seedlings become a forest on an island in the Baltic Sea.',
    de: 'Aus deinen Setzlingen wird ein Wald auf einer Insel in der Ostsee.',
    projects: RUEGEN,
    cost: 30,
    at: [54.48, 13.5],
    figures: TREE_FIGURES,
    faqs: [],
  },
];

export const projectProviders = (art: Art) =>
  entriesOf(
    PROVIDERS.map(({ uid, description, de, projects, cost, at: [lat, lng], figures, faqs }) => {
      const kpis = figures.map(([figure, calculation, unit, image], id) => ({
        id,
        uid: figure,
        calculation,
        unit,
        image: media(art(image)),
      }));
      return {
        uid,
        description,
        lat,
        lng,
        buy_option: true,
        kpis,
        bottom_tab_icon: media(art('figure-tree')),
        projects: {
          data: entriesOf(
            projects.map((project) => ({
              uid: project.uid,
              name: project.name,
              short_description: project.title,
              about: project.about,
              why: project.why,
              cost,
              lat: project.at[0],
              lng: project.at[1],
              buy_option: true,
              kpis,
              image: media(art(`project-${project.uid}`)),
              overview_icon: media(art('figure-tree')),
              detail_icon: media(art('figure-tree')),
              localizations: german({ name: project.de.name, short_description: project.de.title }),
            })),
          ),
        },
        faqs: {
          data: entriesOf(
            faqs.map(({ title, content, de: texts }) => ({
              title,
              content,
              sources: [],
              localizations: german(texts),
            })),
          ),
        },
        localizations: german({ description: de }),
      };
    }),
  );
