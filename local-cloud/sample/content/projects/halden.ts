/*
 * Describes a provider with two forests on one island, as data that projects.ts turns into
 * entries. Its figures are borrowed from zuze, so that module has to be loaded first, which the
 * import ensures as long as zuze does not import this one in return.
 */
import { HaldenProject, ProjectProvider } from '@sylva/types';
import type { Provider } from './provider';
import { zuze } from './zuze';

/**
 * The figures are the very array of zuze, not a copy, so editing them there changes these projects
 * too. Only the cost differs: 300 seedlings make 300 / 30 = 10 trees here, and at 12,500 g each
 * that is 125 kg of CO2. The provider's position lies midway between its two projects, so move it
 * along if one of them moves. Since isLand is left out, trees are shown instead of land. One
 * question is enough to keep the app from showing its own.
 */
export const halden: Provider = {
  uid: ProjectProvider.i_halden,
  at: [54.54, 13.62],
  cost: 30,
  en: 'Your seedlings become a forest on an island in the Baltic Sea.',
  de: 'Aus deinen Setzlingen wird ein Wald auf einer Insel in der Ostsee.',
  figures: zuze.figures,
  projects: [
    {
      uid: HaldenProject.ruegen1,
      at: [54.548, 13.63],
      en: {
        name: 'Rügen 1',
        short_description: 'A Beech Wood Above The Cliffs',
        about: 'Beech, maple and wild cherry grow where a storm took a plantation of spruce.',
        why: 'A mixed forest stands when one kind of tree falls.',
      },
      de: {
        name: 'Rügen 1',
        short_description: 'Ein Buchenwald über den Klippen',
        about: 'Buche, Ahorn und Vogelkirsche wachsen, wo ein Sturm eine Fichtenpflanzung mitgenommen hat.',
        why: 'Ein gemischter Wald bleibt stehen, wenn eine Baumart fällt.',
      },
    },
    {
      uid: HaldenProject.ruegen2,
      at: [54.532, 13.61],
      en: {
        name: 'Rügen 2',
        short_description: 'A Wood Between Two Lakes',
        about: 'Alders and birches are planted on wet meadows, together with the children of the island.',
        why: 'Wet woods keep their carbon in the ground.',
      },
      de: {
        name: 'Rügen 2',
        short_description: 'Ein Wald zwischen zwei Seen',
        about: 'Auf nassen Wiesen werden Erlen und Birken gepflanzt, zusammen mit den Kindern der Insel.',
        why: 'Nasse Wälder halten ihren Kohlenstoff im Boden.',
      },
    },
  ],
  faqs: [
    {
      en: {
        title: 'When are the trees planted?',
        content: '<p>In autumn and in spring, when the ground is moist and the trees are asleep.</p>',
      },
      de: {
        title: 'Wann werden die Bäume gepflanzt?',
        content: '<p>Im Herbst und im Frühling, wenn der Boden feucht ist und die Bäume schlafen.</p>',
      },
    },
  ],
};
