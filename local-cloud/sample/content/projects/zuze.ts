/*
 * Describes a provider that plants trees in eight countries, one project for each. Cost and
 * figures are stated once for the provider and apply to all its projects, which add only a
 * position and texts in two languages. The figures reach further than this provider, because
 * halden uses the same array. The list of questions is empty on purpose, which makes the app show
 * its own. The order of the projects decides their ids, from 1 for Madagascar to 8 for Nicaragua,
 * so removing one in the middle renumbers those after it.
 */
import { ProjectProvider, ZuzeProject } from '@sylva/types';
import type { Provider } from './provider';

/**
 * A tree costs 25 seedlings, so 250 seedlings make 10 trees, which remove 10 * 12,500 g = 125 kg
 * of CO2 and restore 40 square metres. Amount and unit belong together: changing g to kg means
 * 12.5 instead of 12_500. Both descriptions name eight countries in words, so they must follow the
 * list of projects. South and west are negative, as in -17.2 for Madagascar and -87.0 for
 * Honduras. The compiler accepts a swapped pair, since both parts are numbers, and would put
 * Honduras close to the South Pole.
 */
export const zuze: Provider = {
  uid: ProjectProvider.zuze,
  at: [4, 20],
  cost: 25,
  en: 'Your seedlings become trees in eight countries, planted by the people who live there.',
  de: 'Aus deinen Setzlingen werden Bäume in acht Ländern, gepflanzt von den Menschen, die dort leben.',
  figures: [
    ['planted-trees', 1, 'trees', 'figure-tree'],
    ['co2-removed', 12_500, 'g', 'figure-carbon'],
    ['biodiversity-restored', 4, 'm2', 'figure-diversity'],
    ['planting-jobs', 34, 'jobs', 'figure-jobs'],
  ],
  faqs: [],
  projects: [
    {
      uid: ZuzeProject.madagascar,
      at: [-17.2, 46],
      en: {
        name: 'Madagascar',
        short_description: 'Grow Mangroves In Madagascar',
        about:
          'On the west coast, villages plant mangroves where the forest was cut for charcoal. The roots hold the mud, and the crabs come back within a year.',
        why: 'Most animals and plants of the island live nowhere else. Whoever saves a forest here saves them for the whole world.',
      },
      de: {
        name: 'Madagaskar',
        short_description: 'Mangroven für Madagaskar',
        about:
          'An der Westküste pflanzen Dörfer Mangroven, wo der Wald zu Holzkohle wurde. Die Wurzeln halten den Schlick, und nach einem Jahr kommen die Krebse zurück.',
        why: 'Die meisten Tiere und Pflanzen der Insel leben nirgendwo sonst. Wer hier einen Wald rettet, rettet sie für die ganze Welt.',
      },
    },
    {
      uid: ZuzeProject.nepal,
      at: [27.6, 85.1],
      en: {
        name: 'Nepal',
        short_description: 'Support Rural Farmers Regrowing Forests In Nepal',
        about:
          'Farmers plant native trees on the bare slopes above their villages, with fodder and fruit trees among them.',
        why: 'A forest above the village keeps the hillside where it is, also when the monsoon comes.',
      },
      de: {
        name: 'Nepal',
        short_description: 'Neue Wälder mit Nepals Bäuerinnen und Bauern',
        about:
          'Auf den kahlen Hängen über ihren Dörfern pflanzen Familien heimische Bäume, dazwischen solche für Futter und Obst.',
        why: 'Ein Wald über dem Dorf hält den Hang, wo er ist, auch wenn der Monsun kommt.',
      },
    },
    {
      uid: ZuzeProject.mozambique,
      at: [-24.2, 33.6],
      en: {
        name: 'Mozambique',
        short_description: 'Help Stop Deforestation In Mozambique',
        about:
          'At low tide, whole villages go out and plant. A good team sets a thousand seedlings before the water returns.',
        why: 'Mangroves break the waves of a cyclone before they reach the houses.',
      },
      de: {
        name: 'Mosambik',
        short_description: 'Gegen das Abholzen in Mosambik',
        about:
          'Bei Ebbe gehen ganze Dörfer hinaus und pflanzen. Ein gutes Team setzt tausend Setzlinge, bevor das Wasser zurückkommt.',
        why: 'Mangroven brechen die Wellen eines Zyklons, bevor sie die Häuser erreichen.',
      },
    },
    {
      uid: ZuzeProject.kenya,
      at: [-1.2, 36.6],
      en: {
        name: 'Kenya',
        short_description: 'Restore Wildlife Corridors In Kenya',
        about:
          'New trees close the gaps between the last forests of the highlands, so that elephants can wander again.',
        why: 'The rivers of the country begin in these forests. So does the water of everybody downstream.',
      },
      de: {
        name: 'Kenia',
        short_description: 'Wege für wilde Tiere in Kenia',
        about:
          'Neue Bäume schließen die Lücken zwischen den letzten Wäldern des Hochlands, damit Elefanten wieder wandern können.',
        why: 'In diesen Wäldern entspringen die Flüsse des Landes und damit das Wasser aller, die flussabwärts leben.',
      },
    },
    {
      uid: ZuzeProject.honduras,
      at: [15.2, -87.0],
      en: {
        name: 'Honduras',
        short_description: 'Restore The Vanished Forests In Honduras',
        about:
          'Families grow back pines in the hills and mangroves on the coast, on land that was pasture for too long.',
        why: 'Young trees hold the slopes when the hurricanes come.',
      },
      de: {
        name: 'Honduras',
        short_description: 'Die verschwundenen Wälder von Honduras',
        about:
          'Familien ziehen Kiefern in den Bergen und Mangroven an der Küste, auf Land, das zu lange Weide war.',
        why: 'Junge Bäume halten die Hänge, wenn die Hurrikane kommen.',
      },
    },
    {
      uid: ZuzeProject.haiti,
      at: [19.1, -72.1],
      en: {
        name: 'Haiti',
        short_description: 'Restore The Vanished Forests In Haiti',
        about:
          'Hardly any forest was left on the hills. Now each farm grows seedlings of its own and plants them around the fields.',
        why: 'Trees bring back the soil, and the soil brings back the harvest.',
      },
      de: {
        name: 'Haiti',
        short_description: 'Die verschwundenen Wälder von Haiti',
        about:
          'Auf den Hügeln war kaum noch Wald. Jetzt zieht jeder Hof eigene Setzlinge und pflanzt sie rund um die Felder.',
        why: 'Bäume bringen den Boden zurück und der Boden die Ernte.',
      },
    },
    {
      uid: ZuzeProject.indonesia,
      at: [-1.3, 116],
      en: {
        name: 'Indonesia',
        short_description: 'Restore Forests Devastated By Palm Oil Production In Indonesia',
        about: 'The tide is let back into abandoned ponds, and mangroves are planted along their edges.',
        why: 'Fish grow up between the roots, and the fishers know it.',
      },
      de: {
        name: 'Indonesien',
        short_description: 'Wald statt Palmöl in Indonesien',
        about:
          'Verlassene Teiche werden wieder für die Flut geöffnet und ihre Ränder mit Mangroven bepflanzt.',
        why: 'Zwischen den Wurzeln wachsen Fische heran, und wer vom Fischen lebt, weiß das.',
      },
    },
    {
      uid: ZuzeProject.nicaragua,
      at: [12.9, -85.9],
      en: {
        name: 'Nicaragua',
        short_description: 'Support Agroforestry Projects In Nicaragua',
        about:
          'Small farms plant trees among their coffee. The shade keeps the soil moist and the birds at home.',
        why: 'A farm with trees has something to harvest in every year, whatever the price of coffee does.',
      },
      de: {
        name: 'Nicaragua',
        short_description: 'Bäume zwischen dem Kaffee Nicaraguas',
        about:
          'Kleine Höfe pflanzen Bäume zwischen ihren Kaffee. Der Schatten hält den Boden feucht und die Vögel zu Hause.',
        why: 'Ein Hof mit Bäumen hat jedes Jahr etwas zu ernten, was auch immer der Kaffeepreis tut.',
      },
    },
  ],
};
