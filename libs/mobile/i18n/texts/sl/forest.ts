/*
 * Builds the Slovene texts for the forest and restoration screens, including planting dialogs,
 * project descriptions and questions with answers. Texts that differ by place or tree age are
 * generated: small maps hold the varying words, and family combines a map, a key pattern with *
 * and a sentence function into a group of entries. The helpers treesIn, landIn and treeStage wrap
 * family for the larger groups, and their results are spread into the exported object beside the
 * handwritten entries. This happens once at module load, so the maps and helpers must be defined
 * above the export. The finished object is then checked against the shape of the English texts.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * Maps project ids to a Slovene place phrase that already contains its preposition and case
 * ending, because the language uses na for some places and v for others: na Haitiju, but v Nepalu.
 * Sentences can therefore insert the phrase as it is, and must not add a preposition of their own.
 * The ids become part of the text keys, so haiti yields heading-haiti, and renaming one renames
 * its generated keys in five groups of texts. Adding a project here extends those groups, but the
 * headings under projects and the descriptions under project-details are written by hand and need
 * their own entries.
 */
const TREE_PROJECTS = {
  haiti: 'na Haitiju',
  madagascar: 'na Madagaskarju',
  nepal: 'v Nepalu',
  indonesia: 'v Indoneziji',
  mozambique: 'v Mozambiku',
  kenya: 'v Keniji',
  nicaragua: 'v Nikaragvi',
  honduras: 'v Hondurasu',
};
/**
 * Restoration areas whose progress is worded as square metres of restored land and not as a number
 * of trees. The phrases are in the locative, which suits sentences like "Vaše obnovljeno območje v
 * Farnham Heathu". The question under plant-trees needs the genitive after "za obnovo", so it has
 * its own inline map with the same three ids, for example "Farnham Heatha"; an id added or renamed
 * here has to be changed there too. The ids contain underscores, which are part of the id and not
 * a plural suffix.
 */
const SITES = {
  farnham_heath: 'v Farnham Heathu',
  loch_leven: 'v jezeru Loch Leven',
  middleton_lakes: 'v Middleton Lakes',
};
/**
 * Kept apart from the other two maps because its texts mix both styles. In landIn these places are
 * measured in m² like SITES, yet their forest-location heading reads "Vaš gozd", as for the tree
 * projects. The planting question asks how many seedlings to spend, and the success heading shows
 * an amount with a seedling and no captured carbon. Merging this map into either neighbour would
 * change those sentences. The ids must stay distinct from those in the other maps, since the
 * groups are spread into the same objects and a later duplicate key would replace an earlier one.
 */
const RUEGEN = { ruegen_1: 'v Rügenu 1', ruegen_2: 'v Rügenu 2' };

/**
 * Generates the tree-count lines for one weight unit: eight projects times four plural forms, so
 * 32 entries per call. The two parameters are separate because the key and the visible text can
 * differ: treesIn('tUS', 't') creates keys such as trees-in-kenya-tUS_few while the reader sees a
 * plain "t". The type parameter Unit keeps the literal unit in the key types, which lets the final
 * check against the English catalogue work on exact names instead of on string. Nothing is
 * converted here; {{CO2Removed}} must already be in the unit that the key names.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => {
  // Works in two steps because the noun and the place come from different sources. The first call
  // fixes the noun form, and the function it returns is handed to family, which supplies the place
  // phrase for each project. For example, row('drevesi') applied to "v Keniji" with shown set to
  // "kg" gives "<bold>{{treesPlanted}}</bold> drevesi v Keniji <bold>· {{CO2Removed}} kg</bold>".
  // The doubled braces are literal text that survives the template string, whereas ${...} is
  // resolved immediately, so mixing the two up would either freeze a value at load time or fail to
  // compile.
  const row = (trees: string) => (place: string) =>
    `<bold>{{treesPlanted}}</bold> ${trees} ${place} <bold>· {{CO2Removed}} ${shown}</bold>`;
  // Slovene needs four noun forms for whole numbers, chosen by the last two digits: 1 and 101 take
  // drevo, 2 and 102 take drevesi, 3, 4 and 103 take drevesa, and the rest, such as 0, 5 and 11,
  // take dreves. The suffixes _one, _two, _few and _other are the standard plural category names
  // for those cases. Since every suffix gives a different key, the four spreads cannot overwrite
  // one another and their order is free. Dropping one would leave its numbers without a matching
  // noun form.
  return {
    ...family(TREE_PROJECTS, `trees-in-*-${unit}_one`, row('drevo')),
    ...family(TREE_PROJECTS, `trees-in-*-${unit}_two`, row('drevesi')),
    ...family(TREE_PROJECTS, `trees-in-*-${unit}_few`, row('drevesa')),
    ...family(TREE_PROJECTS, `trees-in-*-${unit}_other`, row('dreves')),
  };
};

/**
 * Generates the land-area lines for SITES and RUEGEN together, five entries per call. There are no
 * plural suffixes because the amount is followed by the symbol m², which does not inflect. The
 * order matters: the explicit farnham_heath entry comes after the spread and replaces the
 * generated one, giving that site a text without the middle dot. Placed first, it would be
 * overwritten. Its place name is typed out, so editing SITES does not change this line. The "as
 * const" keeps the computed key as a template literal type; otherwise it would widen to string and
 * the exact key would be lost to the type check.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    { ...SITES, ...RUEGEN },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> v Farnham Heathu / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Produces six texts for one growth stage, using family with sentence beginnings as the map values
 * instead of places. The map keys carry their own leading _ or -, which is why the pattern has no
 * separator before *. Callers pass the subject with its participle in singular and plural, and the
 * map adds the time and the agreeing verb, raste or rastejo. Today and yesterday get words of
 * their own, so {{plantAge}} appears just in the two general forms. For example, stage 2 with
 * '-day1_other' gives tree-stage2-day1_other: "Te sadike (…) so bile posajene včeraj in veselo
 * rastejo v vašem {{project}} gozdu."
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string) =>
  family(
    {
      _one: `${one} pred {{plantAge}} dnevi in veselo raste`,
      _other: `${other} pred {{plantAge}} dnevi in veselo rastejo`,
      '-day0_one': `${one} danes in veselo raste`,
      '-day0_other': `${other} danes in veselo rastejo`,
      '-day1_one': `${one} včeraj in veselo raste`,
      '-day1_other': `${other} včeraj in veselo rastejo`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} v vašem {{project}} gozdu.`,
  );

/**
 * Generated groups can sit beside handwritten keys because their names do not collide: under kpis,
 * treesIn and landIn both use kg and t but cover different places. Separators differ by section,
 * heading-* in most and heading_* in planted-tree-modal, so patterns cannot be copied between them
 * unchanged. The placeholder {{plantedTreesByAllUsers}} serves both a tree count and an area in
 * m². Raised numbers in the answers refer to the footnotes entry next to them; answers without
 * such marks have no entry, so adding or removing a mark means changing both. Tags such as <p>,
 * <bold> and <zuzeLink> must stay paired.
 */
export const forest = {
  title: 'Gozd',
  'title-rspb': 'Obnova',
  'no-map': 'Vaš brskalnik ne more izrisati zemljevida. Vse drugo v gozdu deluje tudi brez njega.',
  'check-mark': 'Kliknite na drevo, da vidite, koliko je zraslo!',
  'not-enough-seedlings-modal-heading': 'Ups!',
  'not-enough-seedlings-modal-subheading': 'Nimate dovolj sadik za obnovo',
  'not-enough-seedlings-modal-trees-subheading': 'Nimate dovolj sadik za sajenje',
  'not-enough-seedlings-modal-text_one':
    'Za obnovo 1 m² zemlje morate zbrati <bold>{{seedlings}} sadik</bold>. Za svojo obnovitveno pot si moraš prislužiti še manjkajoče sadike ({{seedlingsMissing}}).',
  'not-enough-seedlings-modal-text_other':
    'Za obnovo 1 m² zemlje morate zbrati <bold>{{seedlings}} sadik</bold>. Za svojo obnovitveno pot si moraš prislužiti še manjkajoče sadike ({{seedlingsMissing}}).',
  'not-enough-seedlings-modal-trees-text_one':
    'Če želite posaditi eno drevo, morate zbrati <bold>{{seedlings}} sadik</bold>. Za zdaj si moraš zaslužiti še manjkajoče sadike ({{seedlingsMissing}}).',
  'not-enough-seedlings-modal-trees-text_other':
    'Če želite posaditi eno drevo, morate zbrati <bold>{{seedlings}} sadik</bold>. Za zdaj si morate zaslužiti še manjkajoče sadike ({{seedlingsMissing}}).',
  'my-forest': {
    title: 'Moj gozd',
    heading: 'Povzetek gozda {{username}}',
    'heading-fallback': 'Povzetek vašega gozda',
    'content-no-trees':
      'Posadili še niste nobenega drevesa.<br />Zaslužite ali kupite sadike, da vaš gozd začne rasti in uravnoteži vaše emisije! <br />Ko začnete, boste tukaj našli pregled posajenih dreves.',
    'action-visit': 'Obišči',
    'heading-buy-seedlings': 'Kupite sadike za odstranjevanje CO2',
    'seedling-product-discount': '{{discount, percent}} Popust',
    'heading-voucher': 'Ali imate vavčer?',
    'text-redeem-code': 'Uporabite kodo',
    'action-redeem': 'Odkupi',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2 / leto',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb CO2 / leto',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO2 / leto',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO2 / leto',
    kpis: {
      'trees-planted_one': 'Drevo<br>Posajeno',
      'trees-planted_other': 'Drevesa<br>posajena',
      'co2-removed-text': 'Odstranjeno<br>letno',
      seedlings_one: 'Sadika',
      seedlings_other: 'Sadike',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} t CO2',
      'co2-removed-units-lb': '{{CO2Removed}} lb CO2',
      'co2-removed-units-ton': '{{CO2Removed}} ton CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'lb'),
      ...treesIn('tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Moja obnova',
    heading: 'Povzetek obnove {{username}}',
    'heading-fallback': 'Povzetek vaše obnove',
    content: '<p>Živjo! Oglejte si, kako napreduje vaša obnovitvena pot in kako velik je vaš vpliv!</p>',
    'content-nothing-restored':
      '<p>Obnovili še niste nobenega habitata.</p><p>Vsak dan opravite pregled, zaslužite prvih 7 sadik in začnite svojo obnovitveno pot!</p><p>Ko boste obnovili nekaj habitatov, boste tukaj našli njihov pregled.</p>',
    kpis: {
      'carbon-captured': 'Zajet<br>ogljik',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Habitati<br>Obnovljeni',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Na zalogi<br>sadik',
      available_seedlings_other: 'Na zalogi<br>sadik',
    },
  },
  'forest-location': {
    'action-learn': 'Nauči se več',
    'action-plant': 'Posadi',
    'action-restore': 'Obnovi',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Vaš gozd ${place}`),
    ...family(SITES, 'heading-*', (place) => `Vaše obnovljeno območje ${place}`),
    ...family(RUEGEN, 'heading-*', (place) => `Vaš gozd ${place}`),
  },
  projects: {
    title: 'Projekti',
    heading: 'O naših projektih',
    content:
      '<p>Oglejte si vse projekte za obnovo biotske raznovrstnosti, ki jih lahko podprete na sylva.</p><p>Sadite drevesa in obnavljajte opustošene gozdove, da bo vaš pozitivni vpliv na okolje še večji.</p><p>Vse projekte vodi naš ekskluzivni partner za sajenje <zuzeLink>Zuze Reforestation Projects</zuzeLink>. Zuze je vodilna neprofitna organizacija z izjemnim poslanstvom! Eno drevo stane {{seedlingCost}} sadik.</p>',
    'warning-planting-disabled': 'Sajenje v tem projektu trenutno ni mogoče.',
    'kpi-planted-total': 'Posajena drevesa: <bold>{{plantedTreesByAllUsers}}</bold>',
    'kpi-restored-total': 'Skupaj obnovljeno: <bold>{{plantedTreesByAllUsers}}</bold> m²',
    'kpi-planted-by-you': 'Vaša posajena drevesa: <bold>{{plantedTreesByUser}}</bold>',
    'kpi-restored-by-you': 'Obnovili ste: <bold>{{plantedTreesByUser}}</bold> m²',
    'action-learn-more': 'Nauči se več',
    'action-plant': 'Posadi',
    'action-restore': 'Obnovi',
    'heading-haiti': 'Obnovite izginule gozdove na Haitiju',
    'heading-madagascar': 'Gojite mangrove na Madagaskarju',
    'heading-nepal': 'Podprite kmete, ki v Nepalu obnavljajo gozdove',
    'heading-indonesia': 'Obnovite gozdove, ki jih je v Indoneziji opustošila pridelava palmovega olja',
    'heading-mozambique': 'Pomagajte ustaviti krčenje gozdov v Mozambiku',
    'heading-kenya': 'Obnovite koridorje za divje živali v Keniji',
    'heading-nicaragua': 'Podprite kmetijsko-gozdarske projekte v Nikaragvi',
    'heading-honduras': 'Obnovite izginule gozdove v Hondurasu',
    'heading-farnham_heath': 'Ustvarite pestra vresišča v Farnham Heathu',
    'heading-loch_leven': 'Posadite kapusnice v jezeru Loch Leven',
    'heading-middleton_lakes': 'Ustvarite varna območja za gnezdenje in hranjenje v Middleton Lakes',
  },
  'plant-trees': {
    'no-seedlings': 'Ups! Nimate dovolj sadik',
    'cta-plant': 'Posadi',
    'cta-restore': 'Obnovi',
    'cta-learn-more-button': 'Nauči se več',
    'cta-buy': 'Kupi 🌱',
    rspb: {
      'no-seedlings_one':
        'Za obnovo <bold>1 m²</bold> potrebujete <bold>{{cost}} sadik</bold>.<br>Da začnete svojo obnovitveno pot, si morate zaslužiti še manjkajoče sadike: <bold>{{seedlings}}</bold>.',
      'no-seedlings_other':
        'Za obnovo <bold>1 m²</bold> potrebujete <bold>{{cost}} sadik</bold>.<br>Da začnete svojo obnovitveno pot, si morate zaslužiti še manjkajoče sadike: <bold>{{seedlings}}</bold>.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Koliko dreves želite posaditi ${place}?`),
    ...family(
      {
        farnham_heath: 'Farnham Heatha',
        loch_leven: 'jezera Loch Leven',
        middleton_lakes: 'Middleton Lakes',
      },
      'heading-*',
      (place) => `Koliko sadik želite porabiti za obnovo ${place}?`,
    ),
    ...family(RUEGEN, 'heading-*', (place) => `Koliko sadik želite porabiti ${place}?`),
  },
  'planted-tree-modal': {
    heading: 'Super!',
    'heading-rspb': 'Odlično!',
    text: 'Iz sadik zrastejo zrela drevesa. Letos bodo odstranila <bold>{{amount}} kg</bold> CO2!',
    'text-rspb': 'V ta namen ste porabili <bold>{{amount}}</bold> svojih sadik.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Posadili ste {{amount}}🌳 ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `Posadili ste {{amount}} 🌱 ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Obnovili ste {{amount}} m² ⛰️ ${place} in zajeli {{carbonCaptured}} kg CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Obnovili ste {{amount}} m² ⛰️ ${place} in zajeli {{carbonCaptured}} t CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Super!',
    'subheading-redeamed': 'Izkoristili ste {{seedlings}} 🌱',
    'subheading-purchased': 'Kupili ste {{seedlings}} 🌱',
    text: 'Za {{amount}} sadik posadite do {{trees}} dreves, ki lahko vsako leto vežejo <bold>{{co2}} kg</bold> CO2!',
  },
  trees: {
    'loading-error': 'Zaradi nepričakovane napake podatki žal niso na voljo',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Vaš gozd ${place}`),
    ...treeStage(
      1,
      'To drevo je bilo posajeno',
      'Ta drevesa (<bold>{{numberOfTrees}}</bold>) so bila posajena',
    ),
    ...treeStage(
      2,
      'Ta sadika je bila posajena',
      'Te sadike (<bold>{{numberOfTrees}}</bold>) so bile posajene',
    ),
    ...treeStage(
      3,
      'To mlado drevo je bilo posajeno',
      'Ta mlada drevesa (<bold>{{numberOfTrees}}</bold>) so bila posajena',
    ),
    ...treeStage(
      4,
      'To zrelo drevo je bilo posajeno',
      'Ta zrela drevesa (<bold>{{numberOfTrees}}</bold>) so bila posajena',
    ),
  },
  'buy-seedlings': {
    heading: 'Nimate sadik za sajenje',
    text: 'Zaslužite več nagradnih sadik ali kupite dodatne, da pomagate obnoviti opustošene gozdove in odstraniti CO2 iz ozračja.',
  },
  faqs: {
    heading: 'Pogosto zastavljena vprašanja',
    title: 'Vprašanja',
    'trees-balance-emission': {
      heading: 'Kako lahko drevesa uravnotežijo vaše emisije?',
      content:
        '<p>Drevesa vdihavajo ogljikov dioksid in iz njega gradijo les, korenine in liste. Kar so vzela iz zraka, ostane v njih, dokler stojijo.</p><p>Iz vsake sadike, ki jo posadite, zraste drevo, ki v naslednjih 25 letih v povprečju odstrani približno 12,5 kg CO₂ na leto.</p><p>To odštejemo od vašega letnega odtisa. Najboljša tona CO₂ je še vedno tista, ki sploh ne nastane, zato drevesa dobre navade dopolnjujejo, ne pa nadomeščajo.</p>',
    },
    'tree-types': {
      heading: 'Katera drevesa sadimo?',
      content:
        '<p>Večinoma mangrove. Hitro rastejo, v koreninah in blatu okoli njih shranijo veliko ogljika ter varujejo obale pred nevihtami.</p>Dlje od obale sadimo domorodne vrste, ki jih tamkajšnji gojitelji poznajo in izberejo sami. Mnoge med njimi rodijo tudi sadje.',
    },
    'planting-locations': {
      heading: 'Kako izbiramo lokacije?',
      content:
        '<p>Sadimo tam, kjer so gozdovi izginili in kjer si jih ljudje želijo nazaj.</p><p>Naš partner išče kraje z izčrpano zemljo, pravim podnebjem za domorodna drevesa in skupnostjo, ki bo zanje skrbela.¹</p><p>Mnogi od teh krajev so med najrevnejšimi na svetu, zato sajenje prinaša tudi stalno in pošteno plačano delo.</p><p>Novo območje odpremo šele, ko so pravice do zemljišča dokončno urejene.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Kako varujemo vaša drevesa?',
      content:
        '<p>Ljudje, ki drevesa sadijo, živijo ob njih in se s skrbjo zanje tudi preživljajo.</p><p>Čuvaji iz okoliških vasi varujejo mlade gozdove pred ognjem, pašo in sečnjo.¹</p><p>Nekatere sadike ne preživijo. Zato jih posadimo več, kot jih štejemo, da vaše drevo zares stoji.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Kako sylva sadi vaša drevesa?',
      content:
        '<p>Na začetku vsakega meseca seštejemo vse sadike, ki so bile prejšnji mesec posajene v aplikaciji, in zanje plačamo partnerju za sajenje.¹</p><p>Drevesa pridejo v zemljo v naslednji sezoni sajenja. Vsako plačilo lahko preverite v našem javnem registru sajenja.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Kako deluje virtualni gozd?',
      content:
        '<p>Vsako drevo na vašem zemljevidu predstavlja pravo drevo v tem projektu. Začne kot drobna mladika in na zemljevidu raste tako kot v zemlji.</p><p>Obiščite ga kdaj pa kdaj: po enem mesecu je že krepka sadika, po pol leta pa zrelo drevo.</p>',
    },
    'planting-partner': {
      heading: 'Spoznajte našega partnerja za sajenje Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects je neprofitna organizacija, ki obnavlja gozdove tako, da zaposluje ljudi, ki živijo ob njih.¹</p><p>Ti vzgojijo sadike, jih posadijo in varujejo, dokler ne zmorejo same.</p><p>Družine imajo tako lasten dohodek in dober razlog, da gozd ohranijo.</p><p>Z gozdom se vrnejo čista voda, rodovitna zemlja in živali, ki so odšle.</p><p>Boljših rok za vaša drevesa si ne bi mogli želeti.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Devet planetarnih meja in drevesa',
      content:
        '<p>Znanstveniki so opisali devet meja, znotraj katerih lahko ljudje na Zemlji dobro živimo, od podnebja do sladke vode in pestrosti življenja. Več jih je že prekoračenih. Gozdovi pomagajo pri več mejah hkrati: shranjujejo ogljik, zadržujejo vodo, varujejo tla in dajejo dom večini kopenskih vrst.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Zakaj saditi drevesa?',
      content:
        '<p>Ker pomaga in ker lahko začnemo že danes.</p><p>Gozdovi vsrkajo dober del CO₂, ki ga ljudje izpustimo vsako leto.¹</p><p>So dom večine kopenskih živali in rastlin.²</p><p>Hladijo zrak, prinašajo dež in zadržijo zemljo, ko dež pride.³</p><p>Mnogim milijonom ljudi pa dajejo hrano, zdravila in delo.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'O projektu',
    'heading-progress': 'Napredek',
    'heading-why-this-project': 'Zakaj ta projekt?',
    'action-restore': 'Obnovi',
    'content-about-honduras':
      'Nekoč je gozd pokrival polovico Hondurasa, a so velik del posekali za les in pašnike. Na obalah in v gričih družine zdaj znova gojijo mangrove in bore. Mlada drevesa zadržijo pobočja, ko pridejo orkani.',
    'content-about-indonesia':
      'Na indonezijskih otokih so se deževni gozd in mangrove umaknili palmovemu olju in ribnikom za kozice. Gojitelji v opuščene ribnike znova spuščajo plimo in ob njihovih robovih sadijo mangrove. Najprej se vrnejo ribe in raki, za njimi pa ribiči.',
    'content-about-kenya':
      'V kenijskem višavju in ob obali so gozdovi vodni stolpi države. Nova drevesa zapolnjujejo vrzeli med preostalimi gozdovi, da se lahko sloni in druge živali znova selijo. Ženske in moški, ki jih sadijo, za to prejmejo pošteno dnevno plačilo.',
    'content-about-madagascar':
      'Večina madagaskarskih živali in rastlin ne živi nikjer drugje, večina tamkajšnjega gozda pa je izginila. Mangrove ob zahodni obali dajejo življenjski prostor lemurjem, pticam in ribam. Hkrati preprečujejo, da bi voda odplavila zemljo z gričev v morje.',
    'content-about-mozambique':
      'Mangrove v Mozambiku varujejo dolgo obalo pred cikloni. Kjer so jih posekali za oglje, jih vaščani zdaj znova sadijo, ob oseki tudi na tisoče na dan. Vsak, ki sadi, s tem delom preživlja celo družino.',
    'content-about-nepal':
      'V strmih nepalskih hribih gozd pred zemeljskimi plazovi varuje vasi pod seboj. Kmetje na golih pobočjih sadijo domorodna drevesa, zase pa še krmna in sadna. Kar tam zraste, ostane v rokah skupnosti.',
    'content-about-nicaragua':
      'V Nikaragvi mali kmetje sadijo drevesa med kavovce in kakavovce. Senca ohranja zemljo vlažno, pridelek stalen in ptice doma. Kmetija z drevesi zasluži več kot kmetija brez njih.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Drevo<br />Posajeno',
      'planted-trees_other': 'Drevesa<br />posajena',
      'planting-jobs_one': 'Delovno mesto<br />pri sajenju',
      'planting-jobs_other': 'Delovna mesta<br />pri sajenju',
      'local-planting-jobs_one': 'Lokalno<br />delovno mesto',
      'local-planting-jobs_other': 'Lokalna<br />delovna mesta',
      'biodiversity-restored-text': 'Biotska raznovrstnost<br>Obnovljena',
      'removed-yearly-text': 'Odstranjeno<br>letno',
      'carbon-captured-text': 'Zajet<br>ogljik',
      'habitats-restored-text': 'Habitati<br>Obnovljeni',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Stopnja<br>vezave',
      scale: '{{kpi}} m²',
      'scale-text': 'Obseg',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} kvadratnih čevljev',
      'biodiversity-restored-sq-mi': '{{value, number}} kvadratnih milj',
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
} satisfies Catalogue<typeof english, 'sl'>;
