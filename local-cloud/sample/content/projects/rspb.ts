/*
 * Creates two providers that differ in nothing but their uid. A local function holds the shared
 * texts, figures, three projects and questions, and the exported list calls it once for each uid.
 * A change to the text therefore reaches both, while each call builds fresh objects and arrays, so
 * the two share none at run time. The list is also read by position elsewhere: projects.ts takes
 * the figures of its first element for the summary of every provider.
 */
import { ProjectProvider, RspbProject } from '@sylva/types';
import type { Provider } from './provider';

/**
 * One square metre costs 7 seedlings, so 70 seedlings restore 70 / 7 = 10 square metres, which
 * stand for 10 * 0.6 = 6 kg of carbon. The double braces in the descriptions are ordinary
 * characters in a quoted string; the cost is not filled in here, and the placeholder must be spelt
 * the same in both languages. Setting isLand switches the icons to habitat and land, so each
 * project needs a land picture of its own. Answers are HTML with a paragraph tag around each
 * paragraph. The last answer speaks of all three places, so it has to change when a project is
 * added or removed.
 */
const rspb = (uid: ProjectProvider): Provider => ({
  uid,
  at: [53.6, -1.9],
  cost: 7,
  en: 'Your seedlings restore habitat for birds, insects and plants. Spend {{seedlingCost}} seedlings to restore one square metre.',
  de: 'Deine Setzlinge schaffen Lebensraum für Vögel, Insekten und Pflanzen. Für {{seedlingCost}} Setzlinge entsteht ein Quadratmeter.',
  figures: [
    ['carbon-captured', 0.6, 'kg', 'figure-carbon'],
    ['habitats-restored', 1, 'm2', 'figure-habitat'],
  ],
  isLand: true,
  projects: [
    {
      uid: RspbProject.farnham,
      at: [51.22, -0.75],
      en: {
        name: 'Farnham Heath',
        short_description: 'Create Successional Heathland Habitats in Farnham Heath',
        about:
          'Where a plantation of pines once stood, heather flowers again. It is cut in turns, so that each bird and lizard finds the height it likes.',
        why: 'Of the heathland of two centuries ago, only a small part is left.',
      },
      de: {
        name: 'Farnham Heath',
        short_description: 'Neue Heide für Farnham Heath',
        about:
          'Wo einmal eine Kiefernplantage stand, blüht wieder Heide. Sie wird abwechselnd geschnitten, damit jeder Vogel und jede Eidechse die passende Höhe findet.',
        why: 'Von der Heide, die es vor zweihundert Jahren gab, ist nur ein kleiner Teil geblieben.',
      },
    },
    {
      uid: RspbProject.loch_leven,
      at: [56.37, -3.78],
      en: {
        name: 'Loch Leven',
        short_description: 'Plant Brassicas In Loch Leven',
        about:
          'Strips of kale and turnips feed the finches and buntings through the winter, right beside the water.',
        why: 'Thousands of geese and ducks rest here on their way south.',
      },
      de: {
        name: 'Loch Leven',
        short_description: 'Winterfutter am Loch Leven',
        about:
          'Streifen mit Kohl und Rüben bringen Finken und Ammern durch den Winter, gleich neben dem Wasser.',
        why: 'Tausende Gänse und Enten rasten hier auf dem Weg nach Süden.',
      },
    },
    {
      uid: RspbProject.middelton,
      at: [52.59, -1.69],
      en: {
        name: 'Middleton Lakes',
        short_description: 'Create Protected Nesting & Feeding Areas In Middleton Lakes',
        about: 'Old gravel pits became lakes with reeds and islands, on which no fox disturbs the nests.',
        why: 'Lapwings and herons need quiet places, and this one is close to a city.',
      },
      de: {
        name: 'Middleton Lakes',
        short_description: 'Ruhige Nester an den Middleton Lakes',
        about:
          'Aus alten Kiesgruben wurden Seen mit Schilf und Inseln, auf denen kein Fuchs die Nester stört.',
        why: 'Kiebitze und Reiher brauchen ruhige Orte, und dieser liegt nahe an einer Stadt.',
      },
    },
  ],
  faqs: [
    {
      en: {
        title: 'What does a square metre do?',
        content:
          '<p>It grows heather, reeds or seeds, and with them come insects and birds.</p><p>Each one also keeps carbon in the ground.</p>',
      },
      de: {
        title: 'Was bewirkt ein Quadratmeter?',
        content:
          '<p>Auf ihm wachsen Heide, Schilf oder Samen, und mit ihnen kommen Insekten und Vögel.</p><p>Außerdem hält er Kohlenstoff im Boden.</p>',
      },
    },
    {
      en: {
        title: 'Who looks after the places?',
        content:
          '<p>Rangers who have done so for many years, and volunteers from the villages around.</p><p>They count birds in spring, cut heather in autumn and mend fences in between.</p>',
      },
      de: {
        title: 'Wer kümmert sich um die Orte?',
        content:
          '<p>Ranger, die das seit vielen Jahren tun, und Freiwillige aus den Dörfern ringsum.</p><p>Sie zählen im Frühling Vögel, schneiden im Herbst die Heide und flicken dazwischen Zäune.</p>',
      },
    },
    {
      en: {
        title: 'Can I visit them?',
        content: '<p>Yes. All three have paths and hides, and are lovely in the early morning.</p>',
      },
      de: {
        title: 'Kann ich sie besuchen?',
        content:
          '<p>Ja. Alle drei haben Wege und Beobachtungshütten und sind früh am Morgen am schönsten.</p>',
      },
    },
  ],
});

/**
 * Both entries contain projects with the same uids, so a project's uid is unique only within its
 * provider. The first entry must exist, since its figures serve every provider's summary. Swapping
 * the two would leave those figures equal but exchange the ids that the providers receive from
 * their position.
 */
export const rspbProviders = [rspb(ProjectProvider.rspb_quenda), rspb(ProjectProvider.rspb_general)];
