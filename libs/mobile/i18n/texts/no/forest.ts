/*
 * Builds the Norwegian texts for the forest and restoration screens, from planting headings and
 * KPI figures to project descriptions and FAQs. Sentences that differ only in place, unit or tree
 * stage are generated: the place maps feed family, directly or through treesIn and landIn,
 * treeStage does the same for ages, and the results are spread into the forest object beside
 * hand-written entries. This runs once as the module loads, so the maps and helpers must be
 * defined above forest, which calls them immediately. Within a group a later key replaces an equal
 * earlier one, so the order of spreads and literals matters.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * Each value carries its own preposition because Norwegian says på Haiti and på Madagaskar but i
 * Nepal. Templates using this map therefore insert the place without adding one: "Skogen din" plus
 * the haiti value becomes "Skogen din på Haiti". The property names become part of the translation
 * keys, as in heading-nepal or trees-in-nepal-kg_one, so renaming one renames those keys as well.
 * An entry added here flows into the tree KPIs, the forest-location, plant-trees and trees
 * headings and the planted-tree-modal heading. The headings under projects and the content-about
 * texts under project-details are written by hand and need their own entry.
 */
const TREE_PROJECTS = {
  haiti: 'på Haiti',
  madagascar: 'på Madagaskar',
  nepal: 'i Nepal',
  indonesia: 'i Indonesia',
  mozambique: 'i Mosambik',
  kenya: 'i Kenya',
  nicaragua: 'i Nicaragua',
  honduras: 'i Honduras',
};
/**
 * These names carry no preposition, unlike the values of TREE_PROJECTS, because the sentences
 * around them differ: the plant-trees heading makes the place a direct object (å restaurere Loch
 * Leven), while the generated forest-location heading writes its own "i" before it. Putting both
 * maps under one template would give a doubled or an absent preposition. These places are measured
 * in restored area, so their planted-tree-modal headings give {{amount}} in m². Those headings
 * also state the captured carbon, which is why they exist once per unit, for example
 * heading_loch_leven-kg and heading_loch_leven-t.
 */
const SITES = {
  farnham_heath: 'Farnham Heath',
  loch_leven: 'Loch Leven',
  middleton_lakes: 'Middleton Lakes',
};
/**
 * Kept apart from SITES because the two groups share a template only for the area KPIs in landIn.
 * Elsewhere these entries get the wording of a planted forest: "Skogen din i Rügen 1" in
 * forest-location, and a planted-tree-modal heading without a carbon figure, which therefore needs
 * no unit in its key (heading_ruegen_1). The plant-trees question differs too, asking how many
 * seedlings to use in the place and not how many to spend on restoring it. As with SITES, the
 * values lack a preposition and the template adds it. The digit is part of the property name and
 * so of the key.
 */
const RUEGEN = { ruegen_1: 'Rügen 1', ruegen_2: 'Rügen 2' };

/**
 * Returns the tree KPI lines for one unit: eight places times two plural forms, so 16 keys. unit
 * goes into the key and shown into the text, as the two can differ: treesIn('tUS', 't') gives
 * trees-in-kenya-tUS_one, whose figure is followed by a plain t. Singular and plural are separate
 * family calls because the noun changes from tre to trær. The plural call also swaps in "i Haiti"
 * by placing haiti after the spread; placed before it, the map's "på Haiti" would win. Unit is
 * generic so that the argument's literal type is kept instead of widening to string.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> tre ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    { ...TREE_PROJECTS, haiti: 'i Haiti' },
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> trær ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * Covers the five area-based places, so treesPlanted is shown in m² and the keys have no _one or
 * _other: landIn('kg') makes trees-in-loch_leven-kg and its siblings. unit serves as both key part
 * and visible text, which fits kg and t, the two units it is called with; a unit whose key and
 * label differ would need a second parameter, as in treesIn. The Farnham Heath entry has its own
 * wording and must follow the spread, because it reuses a key produced there and the later one
 * wins. as const keeps that computed key from being typed as a plain string.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    { ...SITES, ...RUEGEN },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> I ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> i Farnham Heath / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Makes six keys for one growth stage, crossing three ages (today, yesterday and {{plantAge}}
 * days) with singular and plural. The property names here are key endings that bring their own
 * dash or underscore, so the pattern has no separator before the star. treeStage(2, 'Denne
 * spiren', 'spirene') yields tree-stage2-day1_other, which says that these {{numberOfTrees}}
 * spirene were planted yesterday and thrive in the {{project}} forest. one includes its
 * demonstrative because that word varies with gender (dette treet, denne spiren), while other is
 * just the noun phrase after the shared "Disse". Double braces are not template syntax, so they
 * stay in the text.
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string) =>
  family(
    {
      _one: `${one} ble plantet for {{plantAge}} dager siden`,
      _other: `Disse <bold>{{numberOfTrees}}</bold> ${other} ble plantet for {{plantAge}} dager siden`,
      '-day0_one': `${one} ble plantet i dag`,
      '-day0_other': `Disse <bold>{{numberOfTrees}}</bold> ${other} ble plantet i dag`,
      '-day1_one': `${one} ble plantet i går`,
      '-day1_other': `Disse <bold>{{numberOfTrees}}</bold> ${other} ble plantet i går`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} og trives i {{project}}-skogen din.`,
  );

/**
 * A literal that follows a spread with the same key replaces that one entry: trees-in-haiti-kg_one
 * reads "i Haiti", while treesIn still supplies "på Haiti" in the singular for t, lb and tUS.
 * Moving the literal above its spread would undo it. Keys are case-sensitive, so
 * seedling-product-offset-tUs and the trees-in keys with tUS must be requested exactly as spelled.
 * In the FAQs, raised digits in content refer to the footnotes beside it: why-plant uses ¹ to ⁴
 * and so relies on four notes in that order, while questions without such digits have no footnotes
 * property. Adding or reordering marks means changing both.
 */
export const forest = {
  title: 'skog',
  'title-rspb': 'Restaurering',
  'no-map': 'Nettleseren din kan ikke vise kartet. Alt annet i skogen fungerer uten det.',
  'check-mark': 'Klikk på treet for å se hvor mye det har vokst!',
  'not-enough-seedlings-modal-heading': 'Oops!',
  'not-enough-seedlings-modal-subheading': 'Du har ikke nok frøplanter til å restaurere',
  'not-enough-seedlings-modal-trees-subheading': 'Du har ikke nok frøplanter å plante',
  'not-enough-seedlings-modal-text_one':
    'For å restaurere 1 m² natur må du samle <bold>{{seedlings}} frøplanter</bold>. Foreløpig mangler du {{seedlingsMissing}} av frøplantene du trenger for å komme videre på restaureringsreisen din.',
  'not-enough-seedlings-modal-text_other':
    'For å restaurere 1 m² natur må du samle <bold>{{seedlings}} frøplanter</bold>. Foreløpig mangler du {{seedlingsMissing}} av frøplantene du trenger for å komme videre på restaureringsreisen din.',
  'not-enough-seedlings-modal-trees-text_one':
    'For å plante et tre må du samle <bold>{{seedlings}} frøplanter</bold>. Foreløpig mangler du {{seedlingsMissing}} av frøplantene du trenger.',
  'not-enough-seedlings-modal-trees-text_other':
    'For å plante et tre må du samle <bold>{{seedlings}} frøplanter</bold>. For nå mangler du {{seedlingsMissing}} av frøplantene du trenger.',
  'my-forest': {
    title: 'Skogen min',
    heading: "{{username}}'s Skogsammendrag",
    'heading-fallback': 'Din skogsammendrag',
    'content-no-trees':
      'Du har ikke plantet noen trær ennå.<br />Tjen eller kjøp frøplanter for å la skogen din vokse og veie opp for utslippene dine! <br />Når du er i gang, finner du en oversikt over trærne dine her.',
    'action-visit': 'Besøk',
    'heading-buy-seedlings': 'Kjøp frøplanter for å fjerne CO2',
    'seedling-product-discount': '{{discount, percent}} rabatt',
    'heading-voucher': 'Har du en kupong?',
    'text-redeem-code': 'Bruk koden',
    'action-redeem': 'Løs inn',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2 / år',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb CO2/år',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO2 / år',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO2 / år',
    kpis: {
      'trees-planted_one': 'Tre<br>Plantet',
      'trees-planted_other': 'Trær<br>Plantet',
      'co2-removed-text': 'Fjernet<br>årlig',
      seedlings_one: 'Frøplante',
      seedlings_other: 'Frøplanter',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} t CO2',
      'co2-removed-units-lb': '{{CO2Removed}} lb CO2',
      'co2-removed-units-ton': '{{CO2Removed}} tonn CO2',
      ...treesIn('kg', 'kg'),
      'trees-in-haiti-kg_one': '<bold>{{treesPlanted}}</bold> tre i Haiti <bold>· {{CO2Removed}} kg</bold>',
      ...treesIn('t', 't'),
      ...treesIn('lb', 'lb'),
      ...treesIn('tUS', 't'),
      'trees-in-honduras-tUS_other':
        '<bold>{{treesPlanted}}</bold> trær i Honduras <bold>· {{CO2Removed}} t</bold>)',
      ...landIn('kg'),
      'trees-in-ruegen_1-kg': '<bold>{{treesPlanted}} m²</bold> I Rügen <bold>· {{CO2Removed}} kg</bold>',
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Min restaurering',
    heading: '{{username}}s restaureringssammendrag',
    'heading-fallback': 'Ditt restaureringssammendrag',
    content:
      '<p>Hei! Her ser du hvor langt du har kommet på restaureringsreisen din, og hvor mye du utretter!</p>',
    'content-nothing-restored':
      '<p>Du har ikke restaurert noen habitater ennå.</p><p>Gjør anmeldelsen hver dag, tjen dine første 7 frøplanter og start din egen restaureringsreise!</p><p>Når du har restaurert noen habitater, finner du en oversikt over dem her.</p>',
    kpis: {
      'carbon-captured': 'Karbon<br>fanget',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Habitater<br>Restaurert',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Tilgjengelig<br>Frøplante',
      available_seedlings_other: 'Tilgjengelig<br>Frøplanter',
    },
  },
  'forest-location': {
    'action-learn': 'Lære mer',
    'action-plant': 'Anlegg',
    'action-restore': 'Restaurere',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Skogen din ${place}`),
    ...family(SITES, 'heading-*', (place) => `Ditt restaurerte område i ${place}`),
    'heading-loch_leven': 'Ditt restaurerte område i Lech Leven',
    ...family(RUEGEN, 'heading-*', (place) => `Skogen din i ${place}`),
  },
  projects: {
    title: 'Prosjekter',
    heading: 'Om våre prosjekter',
    content:
      '<p>Ta en titt på alle prosjektene for biologisk mangfold som du kan støtte på sylva.</p><p>Plant trær og restaurer ødelagte skoger for å gjøre enda mer for miljøet.</p><p>Alle prosjektene drives av vår faste plantepartner <zuzeLink>Zuze Reforestation Projects</zuzeLink>. Zuze er en ledende non-profit-organisasjon som gjør en utrolig innsats! Bruk {{seedlingCost}} frøplanter for å plante et tre.</p>',
    'warning-planting-disabled': 'Planting i dette prosjektet er foreløpig ikke mulig.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}}</bold> Plantede trær',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> m² restaurert totalt',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}}</bold> Trær plantet av deg',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² restaurert av deg',
    'action-learn-more': 'Lære mer',
    'action-plant': 'Anlegg',
    'action-restore': 'Restaurere',
    'heading-haiti': 'Restaurer de forsvunne skogene på Haiti',
    'heading-madagascar': 'Dyrk mangrover på Madagaskar',
    'heading-nepal': 'Støtt småbønder som lar skogen vokse frem igjen i Nepal',
    'heading-indonesia': 'Restaurer skoger som er ødelagt av palmeoljeproduksjon i Indonesia',
    'heading-mozambique': 'Hjelp til med å stoppe avskogingen i Mosambik',
    'heading-kenya': 'Restaurer dyrenes vandringsveier i Kenya',
    'heading-nicaragua': 'Støtt Agroforestry-prosjekter i Nicaragua',
    'heading-honduras': 'Restaurer de forsvunne skogene i Honduras',
    'heading-farnham_heath': 'Skap varierte Heathland-habitater i Farnham Heath',
    'heading-loch_leven': 'Plant Brassicas i Loch Leven',
    'heading-middleton_lakes': 'Skap vernede hekke- og næringsområder i Middleton Lakes',
  },
  'plant-trees': {
    'no-seedlings': 'Oops! Du har ikke nok frøplanter',
    'cta-plant': 'Anlegg',
    'cta-restore': 'Restaurere',
    'cta-learn-more-button': 'Lære mer',
    'cta-buy': 'Kjøp 🌱',
    rspb: {
      'no-seedlings_one':
        'For å restaurere <bold>1 m²</bold> trenger du <bold>{{cost}} frøplanter</bold>.<br>Foreløpig mangler du <bold>{{seedlings}} frøplante</bold> for å starte restaureringsreisen din.',
      'no-seedlings_other':
        'For å restaurere <bold>1 m²</bold> trenger du <bold>{{cost}} frøplanter</bold>.<br>Foreløpig mangler du <bold>{{seedlings}} frøplanter</bold> for å starte restaureringsreisen din.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Hvor mange trær vil du plante ${place}?`),
    ...family(SITES, 'heading-*', (place) => `Hvor mange frøplanter vil du bruke på å restaurere ${place}?`),
    ...family(RUEGEN, 'heading-*', (place) => `Hvor mange frøplanter vil du bruke i ${place}?`),
  },
  'planted-tree-modal': {
    heading: 'Rått!',
    'heading-rspb': 'Bra gjort!',
    text: 'De starter som små spirer, vokser til modne trær og fjerner <bold>{{amount}} kg </bold> CO2 i år!',
    'text-rspb': 'Til dette har du brukt <bold>{{amount}}</bold> av frøplantene dine.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Du har plantet {{amount}} 🌳 ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `Du har plantet {{amount}}  🌱 i ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Du har restaurert {{amount}} m² ⛰️ i ${place} og fanget {{carbonCaptured}} kg CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Du har restaurert {{amount}} m² ⛰️ i ${place} og fanget {{carbonCaptured}} tonn CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Rått!',
    'subheading-redeamed': 'Du har løst inn {{seedlings}} 🌱 ',
    'subheading-purchased': 'Du har kjøpt {{seedlings}} 🌱 ',
    text: 'Bruk {{amount}} frøplanter på å plante {{trees}} trær, som kan binde <bold>{{co2}} kg </bold> CO2 hvert år!',
  },
  trees: {
    'loading-error': 'Beklager, dataene er utilgjengelige på grunn av en uventet feil',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Skogen din ${place}`),
    ...treeStage(1, 'Dette treet', 'trærne'),
    ...treeStage(2, 'Denne spiren', 'spirene'),
    ...treeStage(3, 'Dette unge treet', 'unge trærne'),
    ...treeStage(4, 'Dette modne treet', 'modne trærne'),
  },
  'buy-seedlings': {
    heading: 'Du har ikke frøplanter å plante',
    text: 'Tjen flere frøplanter eller kjøp noen ekstra, så hjelper du til med å restaurere ødelagte skoger og fjerne CO2 fra atmosfæren.',
  },
  faqs: {
    heading: 'Ofte stilte spørsmål',
    title: 'Vanlige spørsmål',
    'trees-balance-emission': {
      heading: 'Hvordan kan trær veie opp for utslippene dine?',
      content:
        '<p>Trær puster inn karbondioksid og bygger stamme, røtter og blader av det. Det de har tatt opp, holdes borte fra luften så lenge de står.</p><p>Hver frøplante du planter, blir til et tre som i gjennomsnitt fjerner rundt 12,5 kg CO2 i året de neste 25 årene.</p><p>Dette trekker vi fra det årlige fotavtrykket ditt. Det beste tonnet CO2 er likevel det som aldri slippes ut – trærne kommer i tillegg til gode vaner, ikke i stedet for dem.</p>',
    },
    'tree-types': {
      heading: 'Hvilke trær planter vi?',
      content:
        '<p>For det meste mangrover. De vokser fort, lagrer mye karbon i røttene og i mudderet rundt, og skjermer kysten mot stormer.</p>Lenger inn i landet planter vi stedegne arter som folk på stedet kjenner og velger selv. Mange av dem bærer også frukt.',
    },
    'planting-locations': {
      heading: 'Hvordan velges stedene ut?',
      content:
        '<p>Vi planter der skogen har gått tapt, og der folk vil ha den tilbake.</p><p>Partneren vår ser etter steder med utarmet jord, riktig klima for stedegne trær og et lokalsamfunn som vil ta vare på dem.¹</p><p>Mange av disse stedene er blant de fattigste i verden, så plantingen gir også fast arbeid til rettferdig lønn.</p><p>Et område åpnes først når rettighetene til jorden er avklart for godt.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Hvordan beskyttes trærne dine?',
      content:
        '<p>De som planter trærne, bor like ved dem og lever av å stelle dem.</p><p>Vakter fra landsbyene ansettes for å beskytte den unge skogen mot brann, beitedyr og hogst.¹</p><p>Noen frøplanter klarer seg ikke. Derfor plantes det flere enn vi teller med, slik at treet ditt er et av dem som står.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Hvordan planter sylva trærne dine?',
      content:
        '<p>I begynnelsen av hver måned teller vi opp alle frøplantene som ble plantet i appen måneden før, og betaler plantepartneren vår for dem.¹</p><p>Trærne settes så i jorden i neste plantesesong. Du kan slå opp hver eneste betaling i det offentlige planteregisteret vårt.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Hvordan fungerer den virtuelle skogen?',
      content:
        '<p>Hvert tre på kartet ditt står for et ekte tre i prosjektet. Det begynner som en frøplante og vokser på kartet slik det gjør i jorden.</p><p>Besøk det av og til: Etter en måned er det en spire, og etter et halvt år er det fullvokst.</p>',
    },
    'planting-partner': {
      heading: 'Møt plantepartneren vår, Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects er en ideell organisasjon som restaurerer skog ved å ansette dem som bor like ved den.¹</p><p>De dyrker frem frøplantene, planter dem og passer på dem til de klarer seg selv.</p><p>Det gir familiene en egen inntekt og en god grunn til å la skogen stå.</p><p>Når skogen er tilbake, kommer også det rene vannet, den fruktbare jorden og dyrene som hadde forsvunnet.</p><p>Trærne dine kunne ikke vært i bedre hender.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Planetens ni tålegrenser og trærne',
      content:
        '<p>Forskere har beskrevet ni grenser som menneskene må holde seg innenfor for å leve godt på jorden, fra klimaet til ferskvannet og mangfoldet av liv. Flere av dem er overskredet. Skogen hjelper med mer enn én om gangen: Den lagrer karbon, holder på vannet og jorden og er hjem for de fleste artene på land.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Hvorfor bør vi plante trær?',
      content:
        '<p>Fordi det virker, og fordi vi kan begynne i dag.</p><p>Skogen tar opp en god del av all CO2 som menneskene slipper ut hvert år.¹</p><p>Den er hjem for de fleste dyr og planter på land.²</p><p>Den kjøler luften, gir regn og holder på jorden når regnet kommer.³</p><p>Og mange millioner mennesker får mat, medisin og arbeid fra den.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'Om',
    'heading-progress': 'Framgang',
    'heading-why-this-project': 'Hvorfor dette prosjektet?',
    'action-restore': 'Restaurere',
    'content-about-honduras':
      'Halve Honduras var en gang dekket av skog, og mye av den er hogd for å gi tømmer og beitemark. Langs kysten og i åsene planter familier nå mangrover og furutrær på nytt. De unge trærne holder på skråningene når orkanene kommer.',
    'content-about-indonesia':
      'På Indonesias øyer har regnskog og mangrover måttet vike for palmeolje og rekedammer. Nå slipper lokalbefolkningen tidevannet inn igjen i de forlatte dammene og planter mangrover langs kantene. Først kommer fisken og krabbene tilbake, og så kommer fiskerne.',
    'content-about-kenya':
      'I Kenyas høyland og langs kysten er skogene landets vanntårn. Nye trær tetter hullene mellom skogene som er igjen, så elefanter og andre dyr kan vandre på nytt. Kvinnene og mennene som planter dem, får en rettferdig daglønn.',
    'content-about-madagascar':
      'De fleste av Madagaskars dyr og planter finnes ikke noe annet sted, og det meste av skogen er borte. Mangrover langs vestkysten gir lemurer, fugler og fisk et sted å leve. De hindrer også at jorden fra åsene skylles ut i havet.',
    'content-about-mozambique':
      'Mangrovene i Mosambik skjermer den lange kysten mot sykloner. Der de ble hogd til trekull, planter landsbyene dem nå på nytt, tusenvis på en dag ved lavvann. Hver av dem som planter, forsørger en hel familie med arbeidet.',
    'content-about-nepal':
      'I de bratte åsene i Nepal beskytter skogen landsbyen nedenfor mot jordskred. Bønder planter stedegne trær i nakne skråninger, sammen med trær som gir fôr til dyrene og frukt til familien. Det som vokser der, forblir i lokalsamfunnets hender.',
    'content-about-nicaragua':
      'I Nicaragua planter småbønder trær mellom kaffen og kakaoen. Skyggen holder jorden fuktig, avlingen jevn og fuglene hjemme. En gård med trær kaster mer av seg enn en uten.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Tre<br />Plantet',
      'planted-trees_other': 'Trær<br />Plantet',
      'planting-jobs_one': 'Plante-<br />jobb',
      'planting-jobs_other': 'Plante-<br />jobber',
      'local-planting-jobs_one': 'Lokal<br />Plantejobb',
      'local-planting-jobs_other': 'Lokale<br />Plantejobber',
      'biodiversity-restored-text': 'Biologisk mangfold<br>Restaurert',
      'removed-yearly-text': 'Fjernet<br>årlig',
      'carbon-captured-text': 'Karbon<br>fanget',
      'habitats-restored-text': 'Habitater<br>Restaurert',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Sekvestrering<br>Sats',
      scale: '{{kpi}} m²',
      'scale-text': 'Areal',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} sq ft',
      'biodiversity-restored-sq-mi': '{{value, number}} sq mi',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} lb',
      'co2-removed-yearly-t': '{{value, number}} t',
      'co2-removed-yearly-ton': '{{value, number}} tonn',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} lb',
      'co2-removed-t': '{{value, number}} t',
      'co2-removed-ton': '{{value, number}} tonn',
    },
  },
} satisfies Catalogue<typeof english, 'no'>;
