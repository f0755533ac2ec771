/*
 * Builds the English wording for the forest, planting and restoration screens. Sentences that
 * differ only by place, unit or age of a tree are not typed out but made from small tables: a
 * helper takes a table, a key pattern with a star and a function that writes the sentence. The
 * resulting keys are spread into one large object beside the handwritten texts. All of this
 * happens once, when the module loads. Place names are therefore already fixed in the text, while
 * the parts in double braces stay open until a screen fills them in.
 */
import { footnotes } from '../addresses';
import { family } from '../family';

/**
 * Places where trees are planted, as the key used in text keys and the name shown to the user.
 * Each entry yields twelve texts: eight in the forest figures, from four units with two plural
 * forms each, and one heading each in forest-location, plant-trees, planted-tree-modal and trees.
 * A new country gets these by itself, but its heading under projects and its paragraph under
 * project-details are written by hand and must be added there. Renaming a key here renames all the
 * built keys, so whatever looks them up has to follow.
 */
const TREE_PROJECTS = {
  haiti: 'Haiti',
  madagascar: 'Madagascar',
  nepal: 'Nepal',
  indonesia: 'Indonesia',
  mozambique: 'Mozambique',
  kenya: 'Kenya',
  nicaragua: 'Nicaragua',
  honduras: 'Honduras',
};
/**
 * Places where land is restored, not trees planted, so their texts speak of square metres and
 * captured carbon. They are kept apart from the countries because the sentences differ, for
 * example Your Restored Area in Loch Leven against Your forest in Nepal. The keys contain an
 * underscore themselves, which is also the mark before plural and context endings, so code must
 * not split a text key at its first underscore to find the place. As with the countries, the
 * headings under projects are handwritten and do not grow with this table.
 */
const SITES = {
  farnham_heath: 'Farnham Heath',
  loch_leven: 'Loch Leven',
  middleton_lakes: 'Middleton Lakes',
};
/**
 * Two places that share wording with both groups, hence a table of their own. In the forest
 * figures they are counted in square metres like the restored sites, so landIn merges both tables.
 * Elsewhere they have their own sentences: the heading after planting says how many were planted
 * and needs only amount, where the sites need carbonCaptured as well and have one key for kg and
 * one for t. Moving these entries into the sites table would change those sentences and their
 * keys.
 */
const RUEGEN = { ruegen_1: 'Rügen 1', ruegen_2: 'Rügen 2' };

/**
 * Makes the figures line for every country in one unit, in singular and plural, which is sixteen
 * texts a call. The unit goes into the key and shown into the sentence, because the two can
 * differ: treesIn('tUS', 't') gives the key trees-in-kenya-tUS_one, whose text ends in a plain t.
 * The type parameter keeps the unit as a literal, so the built keys can be typed exactly and not
 * just as string. The plural ending is chosen by count, but the number on screen is treesPlanted,
 * so a caller passes both.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> tree in ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> trees in ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * Makes the same kind of line for restored land, for the sites and the two Rügen places together.
 * An area in square metres needs no singular or plural, so the keys have no such ending:
 * landIn('kg') gives trees-in-loch_leven-kg. Here the unit is both part of the key and the text
 * shown, so a unit whose key differs from its sign would not fit. Farnham Heath has its own
 * wording without the dot, and it must stay after the spread, since the later of two equal keys
 * wins. The const on its key keeps that key from widening to string.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    { ...SITES, ...RUEGEN },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> In ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> In Farnham Heath / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Makes the six sentences for one growth stage. The table holds key endings instead of places,
 * each with the first half of a sentence, and the function adds the common second half. So
 * treeStage(2, 'sapling', 'saplings') gives tree-stage2_one, tree-stage2-day0_other and so on.
 * With a plantAge of 40 the first reads This sapling was planted 40 days ago and is happily
 * growing. Ages 0 and 1 have their own day0 and day1 keys, as the general text would say 0 days
 * ago. The caller adds that part to the key, and count settles the ending after it.
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string) =>
  family(
    {
      _one: `This ${one} was planted {{plantAge}} days ago and is`,
      _other: `These <bold>{{numberOfTrees}}</bold> ${other} were planted {{plantAge}} days ago and are`,
      '-day0_one': `This ${one} was planted today and is`,
      '-day0_other': `These <bold>{{numberOfTrees}}</bold> ${other} were planted today and are`,
      '-day1_one': `This ${one} was planted yesterday and is`,
      '-day1_other': `These <bold>{{numberOfTrees}}</bold> ${other} were planted yesterday and are`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} happily growing in your {{project}} forest.`,
  );

/**
 * In this object a spread and the handwritten keys beside it share one namespace, and the later
 * entry wins, so order matters wherever a key appears twice. The ton is spelled differently from
 * group to group: tUs in the seedling offers, tUS in the trees-in lines and ton in the co2-removed
 * texts. Letter case counts, so a unit has to be turned into the right spelling for each group.
 * Texts marked number use a format i18next brings along, while percent in the discount is not
 * among its built-in ones and must be registered where the library is set up.
 */
export const forest = {
  title: 'Forest',
  'title-rspb': 'Restoration',
  'no-map': 'Your browser cannot draw the map. All else in the forest works without it.',
  'check-mark': 'Click on tree to see how much it has grown!',
  'not-enough-seedlings-modal-heading': 'Oops!',
  'not-enough-seedlings-modal-subheading': 'You Don’t Have Enough Seedlings To Restore',
  'not-enough-seedlings-modal-trees-subheading': 'You Don’t Have Enough Seedlings To Plant',
  'not-enough-seedlings-modal-text_one':
    'To restore 1 m² of land you need to collect <bold>{{seedlings}} seedlings</bold>. For now you still have to earn {{seedlingsMissing}} more seedling for your restoration journey.',
  'not-enough-seedlings-modal-text_other':
    'To restore 1 m² of land you need to collect <bold>{{seedlings}} seedlings</bold>. For now you still have to earn {{seedlingsMissing}} more seedlings for your restoration journey.',
  'not-enough-seedlings-modal-trees-text_one':
    'To plant one tree you need to collect <bold>{{seedlings}} seedlings</bold>. For now you still have to earn {{seedlingsMissing}} more seedling.',
  'not-enough-seedlings-modal-trees-text_other':
    'To plant one tree you need to collect <bold>{{seedlings}} seedlings</bold>. For now you still have to earn {{seedlingsMissing}} more seedlings.',
  'my-forest': {
    title: 'My Forest',
    heading: '{{username}}’s Forest Summary',
    'heading-fallback': 'Your Forest Summary',
    'content-no-trees':
      'You haven’t planted any trees yet.<br />Earn or buy seedlings to start growing your forest and balance your emissions! <br />Once you start, you will find your overview of planted trees here.',
    'action-visit': 'Visit',
    'heading-buy-seedlings': 'Buy Seedlings To Remove CO2',
    'seedling-product-discount': '{{discount, percent}} Discount',
    'heading-voucher': 'Do You Have A Voucher?',
    'text-redeem-code': 'Use The Code',
    'action-redeem': 'Redeem',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2 / Year',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb CO2 / Year',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO2 / Year',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO2 / Year',
    kpis: {
      'trees-planted_one': 'Tree<br>Planted',
      'trees-planted_other': 'Trees<br>Planted',
      'co2-removed-text': 'Removed<br>Yearly',
      seedlings_one: 'Seedling',
      seedlings_other: 'Seedlings',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} t CO2',
      'co2-removed-units-lb': '{{CO2Removed}} lb CO2',
      'co2-removed-units-ton': '{{CO2Removed}} ton CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'lb'),
      ...treesIn('tUS', 't'),
      'trees-in-honduras-tUS_other':
        '<bold>{{treesPlanted}}</bold> trees in Honduras <bold>· {{CO2Removed}} t</bold>)',
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'My Restoration',
    heading: '{{username}}’s Restoration Summary',
    'heading-fallback': 'Your Restoration Summary',
    content: '<p>Hey! Look at your restoration journey progress and see how much impact you are making!</p>',
    'content-nothing-restored':
      '<p>You haven’t restored any habitats yet.</p><p>Review your behavior daily, earn your first 7 seedlings and start your own restoration journey!</p><p>Once you have restored some habitats you will find an overview of them here.</p>',
    kpis: {
      'carbon-captured': 'Carbon<br>Captured',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Habitats<br>Restored',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Available<br>Seedling',
      available_seedlings_other: 'Available<br>Seedlings',
    },
  },
  'forest-location': {
    'action-learn': 'Learn More',
    'action-plant': 'Plant',
    'action-restore': 'Restore',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Your forest in ${place}`),
    ...family(SITES, 'heading-*', (place) => `Your Restored Area in ${place}`),
    'heading-loch_leven': 'Your Restored Area in Lech Leven',
    ...family(RUEGEN, 'heading-*', (place) => `Your Forest in ${place}`),
  },
  projects: {
    title: 'Projects',
    heading: 'About Our Projects',
    content:
      '<p>Take a glance at all the biodiversity restoration projects that you can support on sylva.</p><p>Plant trees and restore devastated forests to further increase your impact on the environment.</p><p>All projects are run by our exclusive planting partner <zuzeLink>Zuze Reforestation Projects</zuzeLink>. Zuze is a leading non-profit organisation with an incredible mission! Spend {{seedlingCost}} seedlings to plant one tree.</p>',
    'warning-planting-disabled': 'Planting in this project is currently not possible.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}}</bold> Planted trees',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> m² restored in total',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}}</bold> Trees planted by you',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² restored by you',
    'action-learn-more': 'Learn More',
    'action-plant': 'Plant',
    'action-restore': 'Restore',
    'heading-haiti': 'Restore The Vanished Forests In Haiti',
    'heading-madagascar': 'Grow Mangroves In Madagascar',
    'heading-nepal': 'Support Rural Farmers Regrowing Forests In Nepal',
    'heading-indonesia': 'Restore Forests Devastated By Palm Oil Production In Indonesia',
    'heading-mozambique': 'Help Stop Deforestation In Mozambique',
    'heading-kenya': 'Restore Wildlife Corridors In Kenya',
    'heading-nicaragua': 'Support Agroforestry Projects In Nicaragua',
    'heading-honduras': 'Restore The Vanished Forests In Honduras',
    'heading-farnham_heath': 'Create Successional Heathland Habitats in Farnham Heath',
    'heading-loch_leven': 'Plant Brassicas In Loch Leven',
    'heading-middleton_lakes': 'Create Protected Nesting & Feeding Areas In Middleton Lakes',
  },
  'plant-trees': {
    'no-seedlings': "Oops! You don't have enough seedlings",
    'cta-plant': 'Plant',
    'cta-restore': 'Restore',
    'cta-learn-more-button': 'Learn More',
    'cta-buy': 'Buy 🌱',
    rspb: {
      'no-seedlings_one':
        'To restore <bold>1 m²</bold> you need <bold>{{cost}} Seedlings</bold>.<br>For now you still have to earn <bold>{{seedlings}} more seedling</bold> to start your restoration journey.',
      'no-seedlings_other':
        'To restore <bold>1 m²</bold> you need <bold>{{cost}} Seedlings</bold>.<br>For now you still have to earn <bold>{{seedlings}} more seedlings</bold> to start your restoration journey.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `How many trees do you want to plant in ${place}?`),
    ...family(
      SITES,
      'heading-*',
      (place) => `How Many Seedlings Do You Want to Spend for ${place} Restoration?`,
    ),
    ...family(RUEGEN, 'heading-*', (place) => `How Many Seedlings Do You Want to Spend in ${place}?`),
  },
  'planted-tree-modal': {
    heading: 'Awesome!',
    'heading-rspb': 'Well Done!',
    text: 'They start out as saplings that will grow into mature trees which will remove <bold>{{amount}} kg </bold> of CO2 this year!',
    'text-rspb': 'For this purpose, you have spent <bold>{{amount}}</bold> of your seedlings.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `You've planted {{amount}} 🌳 in ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `You've planted {{amount}}  🌱 in ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `You’ve Restored {{amount}} m² ⛰️ in ${place} and Captured {{carbonCaptured}} kg of CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `You’ve Restored {{amount}} m² ⛰️ in ${place} and Captured {{carbonCaptured}} t of CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Awesome!',
    'subheading-redeamed': "You've Redeemed {{seedlings}} 🌱 ",
    'subheading-purchased': "You've Bought {{seedlings}} 🌱 ",
    text: 'Spend {{amount}} seedlings to plant {{trees}} trees, which can sequester <bold>{{co2}} kg </bold> of CO2 yearly!',
  },
  trees: {
    'loading-error': 'Sorry, the data is unavailable due to an unexpected error',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Your forest in ${place}`),
    ...treeStage(1, 'tree', 'trees'),
    ...treeStage(2, 'sapling', 'saplings'),
    ...treeStage(3, 'young tree', 'young trees'),
    ...treeStage(4, 'mature tree', 'mature trees'),
    'tree-stage4-day1_other':
      'These <bold>{{numberOfTrees}}</bold> mature tree were planted yesterday and are happily growing in your {{project}} forest.',
  },
  'buy-seedlings': {
    heading: 'You Don’t Have Seedlings To Plant',
    text: 'Earn yourself more seedling rewards or buy additional seedlings to help restore devastated forests and remove CO2 from the atmosphere.',
  },
  faqs: {
    heading: 'Frequently asked questions',
    title: 'FAQs',
    'trees-balance-emission': {
      heading: 'How can trees balance your emissions?',
      content:
        '<p>Trees breathe in carbon dioxide and build their wood, roots and leaves from it. What they have taken in stays out of the air for as long as they stand.</p><p>Every seedling you plant grows into a tree that removes about 12.5 kg of CO₂ a year on average over the next 25 years.</p><p>We count that against your yearly footprint. The best ton of CO₂ is still the one that is never emitted, so trees come on top of good habits, not in their place.</p>',
    },
    'tree-types': {
      heading: 'What trees do we plant?',
      content:
        '<p>Mostly mangroves. They grow fast, store a lot of carbon in their roots and the mud around them, and shelter coasts from storms.</p>Further inland we plant native species that the local growers know and choose, many of which also bear fruit.',
    },
    'planting-locations': {
      heading: 'How are locations selected?',
      content:
        '<p>We plant where forests have been lost and where people want them back.</p><p>Our partner looks for places with degraded land, the right climate for native trees and a community that will look after them.¹</p><p>Many of these places are among the poorest in the world, so planting also brings steady and fairly paid work.</p><p>A site is only opened once the rights to the land are settled for good.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'How are your trees kept safe?',
      content:
        '<p>The people who plant the trees live next to them, and earn their living from caring for them.</p><p>Guards are hired from the villages to protect young forests from fire, grazing and felling.¹</p><p>Some seedlings never make it. More are planted than are counted, so that your tree is one that stands.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'How does sylva plant your trees?',
      content:
        '<p>At the beginning of each month we add up all seedlings that were planted in the app the month before and pay our planting partner for them.¹</p><p>The trees then go into the ground in the next planting season. You can look up every payment in our public planting register.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'How does the virtual forest work?',
      content:
        '<p>Each tree on your map stands for a real one in that project. It starts as a seedling and grows on your map as it does in the ground.</p><p>Visit it now and then: after a month it is a sapling, and after half a year it has grown up.</p>',
    },
    'planting-partner': {
      heading: 'Introducing our planting partner Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects is a non-profit organisation that restores forests by hiring the people who live next to them.¹</p><p>They grow the seedlings, plant them and guard them until they can do without.</p><p>That gives families an income of their own, and a good reason to keep the forest standing.</p><p>With the forest come back clean water, fertile soil and the animals that had left.</p><p>We could not wish for better hands for your trees.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Nine planetary boundaries and trees',
      content:
        '<p>Scientists have described nine limits within which people can live well on Earth, from the climate to fresh water and the variety of life. Several of them have been crossed. Forests help with more than one at a time: they store carbon, hold water, keep the soil and give a home to most of the species on land.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Why should we plant trees?',
      content:
        '<p>Because it works, and because we can begin today.</p><p>Forests take in a good part of the CO₂ that people emit every year.¹</p><p>They are home to most of the animals and plants on land.²</p><p>They cool the air, bring rain and hold the soil when it comes.³</p><p>And for many millions of people they are where food, medicine and work come from.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'About',
    'heading-progress': 'Progress',
    'heading-why-this-project': 'Why this project?',
    'action-restore': 'Restore',
    'content-about-honduras':
      'Half of Honduras was once covered by forest, and much of it has been cut for timber and pasture. On the coasts and in the hills, families now grow back mangroves and pines. The young trees hold the slopes when the hurricanes come.',
    'content-about-indonesia':
      'On Indonesia’s islands, rainforest and mangroves have made way for palm oil and shrimp ponds. The growers return tidal water to the abandoned ponds and plant mangroves along their edges. Fish and crabs come back first, and the fishers follow.',
    'content-about-kenya':
      'In Kenya’s highlands and along its coast, forests are the water towers of the country. New trees close the gaps between the remaining woods, so that elephants and other animals can wander again. The women and men who plant them are paid a fair daily wage.',
    'content-about-madagascar':
      'Most of Madagascar’s animals and plants live nowhere else, and most of its forest is gone. Mangroves along the west coast give lemurs, birds and fish a place to live. They also keep the soil of the hills from washing into the sea.',
    'content-about-mozambique':
      'The mangroves of Mozambique shelter its long coast from cyclones. Where they were cut for charcoal, villages now plant them again, thousands in a day at low tide. Each planter supports a whole family with the work.',
    'content-about-nepal':
      'On the steep hills of Nepal, a forest keeps the village below it safe from landslides. Farmers plant native trees on bare slopes, together with fodder and fruit trees for themselves. What grows there stays in the hands of the community.',
    'content-about-nicaragua':
      'In Nicaragua, small farmers plant trees among their coffee and cocoa. The shade keeps the soil moist, the harvest steady and the birds at home. A farm with trees earns more than one without.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Tree<br />Planted',
      'planted-trees_other': 'Trees<br />Planted',
      'planting-jobs_one': 'Planting<br />Job',
      'planting-jobs_other': 'Planting<br />Jobs',
      'local-planting-jobs_one': 'Local<br />Planting Job',
      'local-planting-jobs_other': 'Local<br />Planting Jobs',
      'biodiversity-restored-text': 'Biodiversity<br>Restored',
      'removed-yearly-text': 'Removed<br>Yearly',
      'carbon-captured-text': 'Carbon<br>Captured',
      'habitats-restored-text': 'Habitats<br>Restored',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Sequestration<br>Rate',
      scale: '{{kpi}} m²',
      'scale-text': 'Scale',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} sq ft',
      'biodiversity-restored-sq-mi': '{{value, number}} sq mi',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} lb',
      'co2-removed-yearly-t': '{{value, number}} t',
      'co2-removed-yearly-ton': '{{value, number}} ton',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} lb',
      'co2-removed-t': '{{value, number}} t',
      'co2-removed-ton': '{{value, number}} ton',
    },
  },
} as const;
