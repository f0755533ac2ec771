/*
 * Builds the Dutch texts about planting trees and restoring land, some written out and some
 * generated for each place. Small tables map place keys to Dutch names; `family` receives such a
 * table with a key pattern, in which `*` is the slot for the table's key, and a function that
 * words the text around the name. The results are spread into one nested object among the
 * handwritten texts, where a later entry replaces an earlier one with the same key. Footnotes are
 * not written here but looked up in `footnotes` by the key of their question.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * The keys become part of text keys and must stay as they are, while the values are the names
 * shown in Dutch sentences, so `madagascar` is displayed as `Madagaskar`. One more country here
 * yields twelve more texts: eight from `treesIn` (four units, two plural forms each) and one
 * heading each in `forest-location`, `plant-trees`, `planted-tree-modal` and `trees`. The headings
 * under `projects` and the descriptions under `project-details` are written by hand and do not
 * follow from this table.
 */
const TREE_PROJECTS = {
  haiti: 'Haïti',
  madagascar: 'Madagaskar',
  nepal: 'Nepal',
  indonesia: 'Indonesië',
  mozambique: 'Mozambique',
  kenya: 'Kenia',
  nicaragua: 'Nicaragua',
  honduras: 'Honduras',
};
/**
 * Places whose texts speak of restored square metres instead of planted trees, which is why they
 * are kept apart from `TREE_PROJECTS`. The names are proper names and stay untranslated; the
 * underscore belongs to the key, as in `heading-loch_leven`. A further site gets six texts from
 * this table: two from `landIn`, one heading each in `forest-location` and `plant-trees`, and two
 * in `planted-tree-modal`, for kilograms and tonnes. Its heading under `projects` has to be
 * written by hand.
 */
const SITES = {
  farnham_heath: 'Farnham Heath',
  loch_leven: 'Loch Leven',
  middleton_lakes: 'Middleton Lakes',
};
/**
 * Kept apart from `SITES` because the two groups share their wording only in `landIn`, which
 * merges both tables. Elsewhere these two places are spoken of as a forest (`Uw bos in Rügen 1`)
 * with something planted in it, without the captured carbon that the texts of the sites mention.
 * Their headings in `plant-trees` are written out one by one, so a third entry in this table would
 * not get one there by itself.
 */
const RUEGEN = { ruegen_1: 'Rügen 1', ruegen_2: 'Rügen 2' };

/**
 * Makes the texts for trees planted per country in one unit of weight, sixteen per call: eight
 * countries in singular and plural. `unit` goes into the key and `shown` into the sentence,
 * because the two can differ: `treesIn('lb', 'pond')` gives the key `trees-in-haiti-lb_one` with a
 * text that ends in `{{CO2Removed}} pond</bold>`, and `tUS` is displayed as `t`. The type
 * parameter holds on to the literal unit, so that the key pattern need not widen to a plain
 * string. Only `boom` and `bomen` differ between the two forms, so any other change of wording
 * belongs in both.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> boom in ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> bomen in ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * The counterpart of `treesIn` for land, with one text per place and no plural forms, since `m²`
 * reads the same for any number. The amount still arrives in the slot `treesPlanted`, although it
 * counts square metres here. `unit` serves as both key and displayed text, which works for `kg`
 * and `t`; a unit with a Dutch name of its own would need a second parameter, as in `treesIn`. The
 * entry for Farnham Heath leaves out the dot before the weight and has to stay below the spread,
 * or the generated text would replace it.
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
 * Makes six texts for one stage of growth. The table's keys are endings, so `treeStage(2, 'Dit
 * boompje', 'boompjes')` gives `tree-stage2_one`, `tree-stage2-day1_other` and so on. `_one` and
 * `_other` count the trees, not the days; today and yesterday have texts of their own, as the
 * general one says `dagen`, which does not fit an age of 0 or 1. `one` brings its own `Deze` or
 * `Dit`, which depends on the noun, while `other` is the bare plural. The verb stands in the table
 * because it changes with the number; only the end of the sentence is shared.
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string) =>
  family(
    {
      _one: `${one} is {{plantAge}} dagen geleden geplant en groeit`,
      _other: `Deze <bold>{{numberOfTrees}}</bold> ${other} zijn {{plantAge}} dagen geleden geplant en groeien`,
      '-day0_one': `${one} is vandaag geplant en groeit`,
      '-day0_other': `Deze <bold>{{numberOfTrees}}</bold> ${other} zijn vandaag geplant en groeien`,
      '-day1_one': `${one} is gisteren geplant en groeit`,
      '-day1_other': `Deze <bold>{{numberOfTrees}}</bold> ${other} zijn gisteren geplant en groeien`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} vrolijk in je bos in {{project}}.`,
  );

/**
 * Used for both plural forms of the message about land, so one edit covers the two. `seedlings` is
 * the full price of a square metre and `seedlingsMissing` the part still to be earned: at a price
 * of 7 with 4 seedlings in hand, the slots take 7 and 3. Swapping them would still give a readable
 * sentence, but with wrong figures, and no type check on the text would notice.
 */
const MISSING_LAND =
  'Om 1 m² land te herstellen, moet je <bold>{{seedlings}} zaailingen</bold> verzamelen. Voorlopig moet je nog {{seedlingsMissing}} zaailingen verdienen voor je hersteltraject.';
/**
 * The same message for a project where trees are planted, again shared by both plural forms. It
 * has the same two slots with the same meaning as `MISSING_LAND`, so the same values can fill
 * either text and only the key has to be chosen to suit the project. A slot renamed in one of the
 * two should be renamed in the other as well.
 */
const MISSING_TREE =
  'Om één boom te planten, moet je <bold>{{seedlings}} zaailingen</bold> verzamelen. Voorlopig moet je nog {{seedlingsMissing}} zaailingen verdienen.';
/**
 * Beware of the slot names, which differ from those of `MISSING_LAND`: here `cost` is the price of
 * a square metre, and `seedlings` is what the user still has to earn, whereas there `seedlings` is
 * the price. At a price of 7 with 4 seedlings in hand, this text takes 7 for `cost` and 3 for
 * `seedlings`. It fills both plural forms under `rspb` in `plant-trees`, and its two sentences are
 * separated by a `<br>` tag.
 */
const MISSING_START =
  'Om <bold>1 m²</bold> te herstellen heb je <bold>{{cost}} zaailingen</bold> nodig.<br>Op dit moment moet je nog <bold>{{seedlings}} zaailingen</bold> verdienen om je restauratietocht te beginnen.';

/**
 * The order of entries matters where `family` is spread: `heading-loch_leven` in `forest-location`
 * comes after the sites in order to replace their generated text. The place tables share no keys,
 * so their spreads do not overwrite each other. Separators differ by group: `plant-trees` uses
 * `heading-*`, but `planted-tree-modal` uses `heading_*`, for sites followed by `-kg` or `-t`. In
 * `faqs`, the raised figures in a text refer to the `footnotes` beside it, so moving or removing
 * one affects the other. The 7 seedlings in `content-nothing-restored` are fixed wording, unlike
 * the prices passed in through slots elsewhere.
 */
export const forest = {
  title: 'Woud',
  'title-rspb': 'Restauratie',
  'no-map': 'Je browser kan de kaart niet tonen. Al het andere in het bos werkt ook zonder kaart.',
  'check-mark': 'Tik op een boom om te zien hoeveel hij gegroeid is!',
  'not-enough-seedlings-modal-heading': 'Oeps!',
  'not-enough-seedlings-modal-subheading': 'Je hebt niet genoeg zaailingen om te herstellen',
  'not-enough-seedlings-modal-trees-subheading': 'Je hebt niet genoeg zaailingen om te planten',
  'not-enough-seedlings-modal-text_one': MISSING_LAND,
  'not-enough-seedlings-modal-text_other': MISSING_LAND,
  'not-enough-seedlings-modal-trees-text_one': MISSING_TREE,
  'not-enough-seedlings-modal-trees-text_other': MISSING_TREE,
  'my-forest': {
    title: 'Mijn Bos',
    heading: "{{username}}'s Bosoverzicht",
    'heading-fallback': 'Uw Bosoverzicht',
    'content-no-trees':
      'Je hebt nog geen bomen geplant.<br />Verdien of koop zaailingen om je bos te laten groeien en je uitstoot te compenseren! <br />Zodra u begint, vindt u hier een overzicht van uw geplante bomen.',
    'action-visit': 'Bezoek',
    'heading-buy-seedlings': 'Koop Zaailingen Om CO2 Te Verwijderen',
    'seedling-product-discount': '{{discount, percent}} Korting',
    'heading-voucher': 'Heb Je Een Bon?',
    'text-redeem-code': 'Gebruik De Code',
    'action-redeem': 'Verlossen',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2 / Jaar',
    'seedling-product-offset-lb': '{{offsetValue, number}} pond CO2/jaar',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO2 / Jaar',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO2 / Jaar',
    kpis: {
      'trees-planted_one': 'Boom<br>Geplant',
      'trees-planted_other': 'Bomen<br>Geplant',
      'co2-removed-text': '<br>jaarlijks verwijderd',
      seedlings_one: 'Zaailing',
      seedlings_other: 'Zaailingen',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} t CO2',
      'co2-removed-units-lb': '{{CO2Removed}} pond CO2',
      'co2-removed-units-ton': '{{CO2Removed}} ton CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'pond'),
      ...treesIn('tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Mijn restauratie',
    heading: "{{username}}'s restauratieoverzicht",
    'heading-fallback': 'Uw restauratieoverzicht',
    content: '<p>Hé! Kijk hoe ver je hersteltraject is en hoeveel impact je al maakt!</p>',
    'content-nothing-restored':
      '<p>Je hebt nog geen habitats hersteld.</p><p>Beoordeel elke dag je gedrag, verdien je eerste 7 zaailingen en begin je eigen hersteltraject!</p><p>Zodra je habitats hebt hersteld, vind je hier een overzicht.</p>',
    kpis: {
      'carbon-captured': 'Koolstof<br>vastgelegd',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Habitat<br>hersteld',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Beschikbaar<br>Zaailing',
      available_seedlings_other: 'Beschikbare<br>zaailingen',
    },
  },
  'forest-location': {
    'action-learn': 'Kom meer te weten',
    'action-plant': 'Plant',
    'action-restore': 'Herstellen',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Jouw bos in ${place}`),
    ...family(SITES, 'heading-*', (place) => `Uw herstelde gebied in ${place}`),
    'heading-loch_leven': 'Uw gerestaureerde gebied in Loch Leven',
    ...family(RUEGEN, 'heading-*', (place) => `Uw bos in ${place}`),
  },
  projects: {
    title: 'projecten',
    heading: 'Over Onze Projecten',
    content:
      '<p>Bekijk alle projecten voor het herstel van de biodiversiteit die je met sylva kunt steunen.</p><p>Plant bomen en herstel verwoeste bossen om nog meer voor het milieu te betekenen.</p><p>Alle projecten worden uitgevoerd door onze exclusieve plantpartner <zuzeLink>Zuze Reforestation Projecten</zuzeLink>. Zuze is een toonaangevende non-profitorganisatie met een geweldige missie! Besteed {{seedlingCost}} zaailingen om één boom te planten.</p>',
    'warning-planting-disabled': 'Beplanting in dit project is momenteel niet mogelijk.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}} bomen geplant</bold> tot nu toe',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> m² in totaal hersteld',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}} bomen zijn van jou</bold> in dit bos',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² door jou hersteld',
    'action-learn-more': 'Kom meer te weten',
    'action-plant': 'Plant',
    'action-restore': 'Herstellen',
    'heading-haiti': 'Herstel De Verdwenen Bossen In Haïti',
    'heading-madagascar': 'Laat Mangroven Groeien In Madagaskar',
    'heading-nepal': 'Help Boeren In Nepal Hun Bossen Terug Te Krijgen',
    'heading-indonesia': 'Herstel bossen in Indonesië die voor palmolie zijn verwoest',
    'heading-mozambique': 'Help De Ontbossing In Mozambique Te Stoppen',
    'heading-kenya': 'Herstel De Trekroutes Van Wilde Dieren In Kenia',
    'heading-nicaragua': 'Steun Boslandbouw In Nicaragua',
    'heading-honduras': 'Herstel De Verdwenen Bossen In Honduras',
    'heading-farnham_heath': 'Geef de heide in Farnham Heath de ruimte om zich te ontwikkelen',
    'heading-loch_leven': 'Plant koolgewassen in Loch Leven',
    'heading-middleton_lakes': 'Maak beschermde broed- en voedselplekken in Middleton Lakes',
  },
  'plant-trees': {
    'no-seedlings': 'Oeps! Je hebt niet genoeg zaailingen',
    'cta-plant': 'Plant',
    'cta-restore': 'Herstellen',
    'cta-learn-more-button': 'Kom meer te weten',
    'cta-buy': 'Koop 🌱',
    rspb: { 'no-seedlings_one': MISSING_START, 'no-seedlings_other': MISSING_START },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Hoeveel bomen wil je planten in ${place}?`),
    ...family(
      SITES,
      'heading-*',
      (place) => `Hoeveel zaailingen wilt u besteden aan het herstel van ${place}?`,
    ),
    'heading-ruegen_1': 'Hoeveel zaailingen wilt u besteden in Rügen 1?',
    'heading-ruegen_2': 'Hoeveel zaailingen wil je besteden in Rügen 2?',
  },
  'planted-tree-modal': {
    heading: 'Geweldig!',
    'heading-rspb': 'Goed gedaan!',
    text: 'Elke zaailing groeit uit tot een volwassen boom. Zo verwijder je dit jaar <bold>{{amount}} kg</bold> CO2!',
    'text-rspb': 'Daarvoor heb je <bold>{{amount}}</bold> van je zaailingen besteed.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Je hebt {{amount}} 🌳 geplant in ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `Je hebt {{amount}} 🌱 geplant in ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Je hebt {{amount}} m² ⛰️ hersteld in ${place} en {{carbonCaptured}} kg CO2 vastgelegd`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Je hebt {{amount}} m² ⛰️ hersteld in ${place} en {{carbonCaptured}} t CO2 vastgelegd`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Geweldig!',
    'subheading-redeamed': 'Je hebt {{seedlings}} 🌱 ingewisseld ',
    'subheading-purchased': 'Je hebt {{seedlings}} 🌱 gekocht',
    text: 'Besteed {{amount}} zaailingen om {{trees}} 🌳 te planten en zo jaarlijks <bold>{{co2}} kg</bold> CO2 vast te leggen!',
  },
  trees: {
    'loading-error': 'Oeps! Door een onverwachte fout zijn de gegevens niet beschikbaar',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Jouw bos in ${place}`),
    ...treeStage(1, 'Deze boom', 'bomen'),
    ...treeStage(2, 'Dit boompje', 'boompjes'),
    ...treeStage(3, 'Deze jonge boom', 'jonge bomen'),
    ...treeStage(4, 'Deze volwassen boom', 'volwassen bomen'),
  },
  'buy-seedlings': {
    heading: 'Je Hebt Geen Zaailingen Om Te Planten',
    text: 'Verdien meer zaailingen of koop er extra bij. Zo help je verwoeste bossen te herstellen en CO2 uit de lucht te verwijderen.',
  },
  faqs: {
    heading: 'Veel Gestelde Vragen',
    title: 'Veelgestelde vragen',
    'trees-balance-emission': {
      heading: 'Hoe kunnen bomen je uitstoot compenseren?',
      content:
        'Heel eenvoudig gezegd: <p>bomen ademen kooldioxide in en maken er hout, wortels en bladeren van. Wat ze hebben opgenomen, blijft uit de lucht zolang ze staan.</p><p>Elke zaailing die je plant, groeit uit tot een boom die de komende 25 jaar gemiddeld ongeveer 12,5 kg CO2 per jaar verwijdert.</p><p>Dat trekken we af van je jaarlijkse voetafdruk. De beste ton CO2 is nog altijd de ton die nooit wordt uitgestoten. Bomen komen dus boven op goede gewoonten, niet in plaats daarvan.</p>',
    },
    'tree-types': {
      heading: 'Welke bomen planten we?',
      content:
        '<p>Vooral mangroven. Ze groeien snel, slaan veel koolstof op in hun wortels en in de modder eromheen, en beschermen de kust tegen stormen.</p>Verder landinwaarts planten we inheemse soorten die de lokale kwekers kennen en zelf uitkiezen. Veel daarvan dragen ook vruchten.',
    },
    'planting-locations': {
      heading: 'Hoe worden de locaties gekozen?',
      content:
        '<p>We planten waar bossen zijn verdwenen en waar mensen ze terug willen.</p><p>Onze partner zoekt plekken met uitgeputte grond, het juiste klimaat voor inheemse bomen en een gemeenschap die ervoor wil zorgen.¹</p><p>Veel van deze plekken horen bij de armste ter wereld. Het planten levert er ook vast en eerlijk betaald werk op.</p><p>Een locatie gaat pas open als de rechten op de grond voorgoed geregeld zijn.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Hoe worden je bomen beschermd?',
      content:
        '<p>De mensen die de bomen planten, wonen ernaast en leven van de zorg ervoor.</p><p>Wachters uit de dorpen beschermen de jonge bossen tegen brand, grazend vee en kap.¹</p><p>Sommige zaailingen redden het niet. Daarom worden er meer geplant dan geteld, zodat jouw boom er een is die blijft staan.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Hoe plant sylva je bomen?',
      content:
        '<p>Aan het begin van elke maand tellen we alle zaailingen op die de maand ervoor in de app zijn geplant, en betalen we onze plantpartner daarvoor.¹</p><p>In het volgende plantseizoen gaan de bomen de grond in. Elke betaling kun je nakijken in ons openbare plantregister.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Hoe werkt het virtuele bos?',
      content:
        '<p>Elke boom op je kaart staat voor een echte boom in dat project. Hij begint als zaailing en groeit op je kaart net zoals in de grond.</p><p>Ga af en toe eens kijken: na een maand is het een boompje en na een half jaar is het volgroeid.</p>',
    },
    'planting-partner': {
      heading: 'Maak kennis met onze plantpartner Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects is een non-profitorganisatie die bossen herstelt en daarvoor de mensen in dienst neemt die ernaast wonen.¹</p><p>Zij kweken de zaailingen, planten ze en waken erover tot ze het zelf redden.</p><p>Zo krijgen gezinnen een eigen inkomen en een goede reden om het bos te laten staan.</p><p>Met het bos komen ook schoon water, vruchtbare grond en de verdwenen dieren terug.</p><p>Betere handen konden we ons voor je bomen niet wensen.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'De negen planetaire grenzen en bomen',
      content:
        '<p>Wetenschappers beschrijven negen grenzen waarbinnen mensen goed kunnen leven op aarde, van het klimaat tot zoet water en de verscheidenheid van het leven. Een aantal daarvan is al overschreden. Bossen helpen bij meer dan één grens tegelijk: ze slaan koolstof op, houden water en grond vast en bieden een thuis aan de meeste soorten op het land.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Waarom zouden we bomen planten?',
      content:
        '<p>Omdat het werkt, en omdat we er vandaag mee kunnen beginnen.</p><p>Bossen nemen een flink deel op van de CO2 die mensen elk jaar uitstoten.¹</p><p>Ze zijn het thuis van de meeste dieren en planten op het land.²</p><p>Ze koelen de lucht, brengen regen en houden de grond vast als het hard regent.³</p><p>En vele miljoenen mensen vinden er hun voedsel, medicijnen en werk.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'Over het project',
    'heading-progress': 'Vooruitgang',
    'heading-why-this-project': 'Waarom dit project?',
    'action-restore': 'Herstellen',
    'content-about-honduras':
      'Ooit was half Honduras met bos bedekt. Veel daarvan is gekapt voor hout en weidegrond. Langs de kust en in de heuvels kweken gezinnen nu opnieuw mangroven en dennen. De jonge bomen houden de hellingen vast als de orkanen komen.',
    'content-about-indonesia':
      'Op de eilanden van Indonesië hebben regenwoud en mangroven plaatsgemaakt voor palmolie en garnalenvijvers. De kwekers laten het getij terug in de verlaten vijvers en planten mangroven langs de randen. Eerst keren de vissen en krabben terug, daarna de vissers.',
    'content-about-kenya':
      'In de hooglanden van Kenia en langs de kust zijn de bossen de watertorens van het land. Nieuwe bomen dichten de gaten tussen de overgebleven bossen, zodat olifanten en andere dieren weer kunnen rondtrekken. De vrouwen en mannen die ze planten, krijgen een eerlijk dagloon.',
    'content-about-madagascar':
      'De meeste dieren en planten van Madagaskar leven nergens anders, en het grootste deel van het bos is verdwenen. Mangroven langs de westkust geven lemuren, vogels en vissen een plek om te leven. Ook voorkomen ze dat de grond van de heuvels in zee spoelt.',
    'content-about-mozambique':
      'De mangroven van Mozambique beschermen de lange kust tegen cyclonen. Waar ze zijn gekapt voor houtskool, planten de dorpen ze nu opnieuw: duizenden op één dag, bij laagwater. Iedereen die plant, onderhoudt met dat werk een heel gezin.',
    'content-about-nepal':
      'Op de steile hellingen van Nepal beschermt een bos het dorp eronder tegen aardverschuivingen. Boeren planten inheemse bomen op kale hellingen, en voor zichzelf ook voeder- en fruitbomen. Wat daar groeit, blijft in handen van de gemeenschap.',
    'content-about-nicaragua':
      'In Nicaragua planten kleine boeren bomen tussen hun koffie en cacao. De schaduw houdt de grond vochtig, de oogst stabiel en de vogels thuis. Een boerderij met bomen levert meer op dan één zonder.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Boom Geplant',
      'planted-trees_other': 'Bomen Geplant',
      'planting-jobs_one': 'Lokale<br />plantopdracht',
      'planting-jobs_other': 'Lokale Planttaken',
      'local-planting-jobs_one': 'Lokale<br />plantopdracht',
      'local-planting-jobs_other': 'Lokale Planttaken',
      'biodiversity-restored-text': 'Biodiversiteit<br>Hersteld',
      'removed-yearly-text': '<br>jaarlijks verwijderd',
      'carbon-captured-text': 'Koolstof<br>vastgelegd',
      'habitats-restored-text': 'Habitat<br>hersteld',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Vastleggingspercentage<br>',
      scale: '{{kpi}} m²',
      'scale-text': 'Oppervlakte',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} vierkante meter',
      'biodiversity-restored-sq-mi': '{{value, number}} vierkante mijl',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} pond',
      'co2-removed-yearly-t': '{{value, number}} T',
      'co2-removed-yearly-ton': '{{value, number}} ton',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} pond',
      'co2-removed-t': '{{value, number}} T',
      'co2-removed-ton': '{{value, number}} ton',
    },
  },
} satisfies Catalogue<typeof english, 'nl'>;
