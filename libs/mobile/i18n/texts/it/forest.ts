/*
 * Builds the Italian texts for the forest screens as one nested object of message strings. Small
 * records hold the wording for places, and helper functions turn those records into groups of
 * keyed messages through the family helper. The results are spread into the object next to texts
 * written out by hand. This happens once, when the module loads; the double-brace placeholders
 * stay in the strings as plain text to be filled in later, while the dollar-brace parts are
 * resolved here. The closing satisfies check holds the finished object against the type of the
 * English texts.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * Values carry their own preposition because Italian needs "ad" before Haiti and "in" before the
 * other countries, so templates insert them straight after a noun or verb without adding one. The
 * keys become part of the message keys and must match the English ones. One entry here feeds
 * twelve messages: eight from treesIn (four units, two plural forms) plus one heading in each of
 * forest-location, plant-trees, planted-tree-modal and trees. The longer headings under projects
 * and the content-about texts are written by hand, so a new project needs those added separately.
 */
const TREE_PROJECTS = {
  haiti: 'ad Haiti',
  madagascar: 'in Madagascar',
  nepal: 'in Nepal',
  indonesia: 'in Indonesia',
  mozambique: 'in Mozambico',
  kenya: 'in Kenya',
  nicaragua: 'in Nicaragua',
  honduras: 'in Honduras',
};
/**
 * Bare names without a preposition, unlike the tree projects, because the sentences around them
 * differ: "ripristinata a Farnham Heath" needs "a", while "per ripristinare Farnham Heath" takes
 * the name directly. Each template that uses this record therefore supplies its own "a" where
 * needed. A preposition added to a value here would be doubled in the first kind of sentence and
 * wrong in the second. restoredIn does not read this record, so a new site has to be entered there
 * as well.
 */
const SITES = {
  farnham_heath: 'Farnham Heath',
  loch_leven: 'Loch Leven',
  middleton_lakes: 'Middleton Lakes',
};
/**
 * Kept apart from SITES because the wording differs: these places get "La tua foresta a Rügen 1"
 * and a planting message, where the sites get "La tua area ripristinata a" and a restoring
 * message. The values are bare names too, with "a" coming from the templates. landIn is the one
 * place that merges both records, and since they share no key, nothing is overwritten there.
 */
const RUEGEN = { ruegen_1: 'Rügen 1', ruegen_2: 'Rügen 2' };

/**
 * Returns sixteen messages per call: eight projects, each in a singular and a plural form. Two
 * family calls are needed because the noun changes from "albero" to "alberi". The unit goes into
 * the key and shown goes into the visible text, so the two can differ: treesIn('lb', 'libbre')
 * yields the key trees-in-haiti-lb_one with "albero ad Haiti" and "{{CO2Removed}} libbre", and
 * treesIn('tUS', 't') shows a plain "t". The type parameter keeps the literal type of the unit
 * instead of widening it to string, which lets the keys be typed precisely.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (inPlace) => `<bold>{{treesPlanted}}</bold> albero ${inPlace} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (inPlace) => `<bold>{{treesPlanted}}</bold> alberi ${inPlace} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * Covers the places measured in area, five per call, under the same trees-in prefix as treesIn.
 * There is a single form without a plural suffix, since "m²" does not change with the number. The
 * value still arrives in the treesPlanted placeholder, although the text presents it as square
 * metres. The unit serves as both key part and visible label, so landIn('kg') gives
 * trees-in-loch_leven-kg ending in "kg". A unit whose label differs from its key, as with lb and
 * "libbre" above, would need a second parameter like the one in treesIn.
 */
const landIn = <Unit extends string>(unit: Unit) =>
  family(
    { ...SITES, ...RUEGEN },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> a ${place} / <bold>{{CO2Removed}} ${unit}</bold>`,
  );

/**
 * Supplies the success headings for restored land, three per call. It has its own record because
 * the last place reads "ai laghi di Middleton", which a fixed "a" in the template could not
 * produce. The key pattern has an underscore before the place and a hyphen before the unit:
 * restoredIn('t') yields heading_loch_leven-t. The neighbouring tree and Rügen headings in
 * planted-tree-modal use the underscore as well but end without a unit, because their sentences
 * mention no captured carbon. Two placeholders must be filled here: amount for the area and
 * carbonCaptured for the CO2.
 */
const restoredIn = <Unit extends string>(unit: Unit) =>
  family(
    {
      farnham_heath: 'a Farnham Heath',
      loch_leven: 'a Loch Leven',
      middleton_lakes: 'ai laghi di Middleton',
    },
    `heading_*-${unit}`,
    (inPlace) => `Hai ripristinato {{amount}} m² ⛰️ ${inPlace} e catturato {{carbonCaptured}} ${unit} di CO2`,
  );

/**
 * Here the record holds key endings instead of places, so one call gives six messages for a growth
 * stage. The day0 and day1 entries say "oggi" and "ieri", which avoids phrases such as "1 giorni
 * fa" and leaves plantAge out. treeStage(2, 'alberello', 'alberelli') produces, among others,
 * tree-stage2-day1_other: "Questi {{numberOfTrees}} alberelli sono stati piantati ieri e crescono
 * felici", completed by the shared ending about the project. The fragments must stay without a
 * final full stop, as the template adds it. Nouns passed in must be masculine to agree with
 * "Questo" and "piantato".
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string) =>
  family(
    {
      _one: `Questo ${one} è stato piantato {{plantAge}} giorni fa e cresce felice`,
      _other: `Questi <bold>{{numberOfTrees}}</bold> ${other} sono stati piantati {{plantAge}} giorni fa e crescono felici`,
      '-day0_one': `Questo ${one} è stato piantato oggi e cresce felice`,
      '-day0_other': `Questi <bold>{{numberOfTrees}}</bold> ${other} sono stati piantati oggi e crescono felici`,
      '-day1_one': `Questo ${one} è stato piantato ieri e cresce felice`,
      '-day1_other': `Questi <bold>{{numberOfTrees}}</bold> ${other} sono stati piantati ieri e crescono felici`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} nella tua foresta del progetto {{project}}.`,
  );

/**
 * Used for both the singular and plural key of the modal text, so an edit changes both forms at
 * once. The placeholders mean different things: seedlings is the price of one square metre,
 * seedlingsMissing is what the user still lacks. With 7 and 2, the text says that 7 are needed and
 * that 2 more must be earned. Swapping them would still give a fluent sentence with the wrong
 * figures.
 */
const tooFewToRestore =
  'Per ripristinare 1 m² di terreno ti servono <bold>{{seedlings}} piantine</bold>. Per proseguire il tuo percorso di ripristino devi guadagnare {{seedlingsMissing}} piantine in più.';
/**
 * Counterpart of the text above for planting a tree, stored under the two trees-text keys. It
 * takes the same pair of placeholders with the same meaning, so the values can be supplied in the
 * same way for both modals; here seedlings is the price of one tree instead of one square metre.
 */
const tooFewToPlant =
  'Per piantare un albero ti servono <bold>{{seedlings}} piantine</bold>. Devi guadagnare {{seedlingsMissing}} piantine in più.';
/**
 * Beware of the placeholder names: in this text cost is the price and seedlings is the shortfall,
 * whereas in the two texts above seedlings is the price. With cost 7 and seedlings 3 it reads that
 * 7 are needed and 3 more must be earned. Copying wording between these constants without renaming
 * the placeholders would show the wrong number. It fills both plural forms of the no-seedlings
 * message inside plant-trees.
 */
const tooFewForHabitat =
  'Per ripristinare <bold>1 m²</bold> ti servono <bold>{{cost}} piantine</bold>.<br>Per iniziare il tuo percorso di ripristino devi guadagnare <bold>{{seedlings}} piantine in più</bold>.';

/**
 * Spread order matters inside this object, because a later key replaces an earlier one of the same
 * name. In forest-location the hand-written heading-loch_leven follows the SITES family and so
 * replaces its generated "La tua area ripristinata a Loch Leven"; placed before the spread, it
 * would be lost. Placeholder names, format words such as number and percent, and tags such as bold
 * are read by code, so they stay untranslated. In the faqs, answers with raised numbers also carry
 * a footnotes entry looked up by the same key, so marks and notes have to be changed together.
 */
export const forest = {
  title: 'foresta',
  'title-rspb': 'Restauro',
  'no-map': 'Il tuo browser non riesce a mostrare la mappa. Tutto il resto della foresta funziona lo stesso.',
  'check-mark': "Clicca sull'albero per vedere quanto è cresciuto!",
  'not-enough-seedlings-modal-heading': 'Ops!',
  'not-enough-seedlings-modal-subheading': 'Non hai abbastanza piantine da ripristinare',
  'not-enough-seedlings-modal-trees-subheading': 'Non hai abbastanza piantine da piantare',
  'not-enough-seedlings-modal-text_one': tooFewToRestore,
  'not-enough-seedlings-modal-text_other': tooFewToRestore,
  'not-enough-seedlings-modal-trees-text_one': tooFewToPlant,
  'not-enough-seedlings-modal-trees-text_other': tooFewToPlant,
  'my-forest': {
    title: 'La mia foresta',
    heading: 'Riepilogo della foresta di {{username}}',
    'heading-fallback': 'Il riepilogo della tua foresta',
    'content-no-trees':
      'Non hai ancora piantato alberi.<br />Guadagna o acquista piantine per far crescere la tua foresta e bilanciare le tue emissioni! <br />Dopo il primo albero troverai qui il riepilogo della tua foresta.',
    'action-visit': 'Visita',
    'heading-buy-seedlings': 'Acquista piantine per rimuovere CO2',
    'seedling-product-discount': '{{discount, percent}} Sconto',
    'heading-voucher': 'Hai un buono?',
    'text-redeem-code': 'Usa il codice',
    'action-redeem': 'Riscattare',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2/anno',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb di CO2/anno',
    'seedling-product-offset-t': '{{offsetValue, number}} tCO2/anno',
    'seedling-product-offset-tUs': '{{offsetValue, number}} tCO2/anno',
    kpis: {
      'trees-planted_one': 'Albero<br>piantato',
      'trees-planted_other': 'Alberi<br>piantati',
      'co2-removed-text': 'Rimosso<br>Annualmente',
      seedlings_one: 'Piantina',
      seedlings_other: 'Piantine',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} t CO2',
      'co2-removed-units-lb': '{{CO2Removed}} libbre di CO2',
      'co2-removed-units-ton': '{{CO2Removed}} tonnellata di CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'libbre'),
      ...treesIn('tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Il mio restauro',
    heading: 'Riepilogo del restauro di {{username}}',
    'heading-fallback': 'Il riepilogo del tuo restauro',
    content:
      '<p>Ehi! Guarda a che punto è il tuo percorso di ripristino e quanto stai già facendo per la natura!</p>',
    'content-nothing-restored':
      '<p>Non hai ancora ripristinato nessun habitat.</p><p>Fai ogni giorno la revisione del tuo comportamento, guadagna le tue prime 7 piantine e inizia il tuo percorso di ripristino!</p><p>Quando avrai ripristinato degli habitat, ne troverai qui il riepilogo.</p>',
    kpis: {
      'carbon-captured': 'Carbonio<br>catturato',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Habitat<br>Ripristinati',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Piantina<br>disponibile',
      available_seedlings_other: '<br>piantine disponibili',
    },
  },
  'forest-location': {
    'action-learn': 'Saperne di più',
    'action-plant': 'Pianta',
    'action-restore': 'Ristabilire',
    ...family(TREE_PROJECTS, 'heading-*', (inPlace) => `La tua foresta ${inPlace}`),
    ...family(SITES, 'heading-*', (place) => `La tua area ripristinata a ${place}`),
    'heading-loch_leven': 'La vostra area ripristinata a Loch Leven',
    ...family(RUEGEN, 'heading-*', (place) => `La tua foresta a ${place}`),
  },
  projects: {
    title: 'Progetti',
    heading: 'Informazioni sui nostri progetti',
    content:
      "<p>Dai un'occhiata a tutti i progetti di ripristino della biodiversità che puoi sostenere su sylva.</p><p>Pianta alberi e ripristina le foreste devastate per fare ancora di più per l'ambiente.</p><p>Tutti i progetti sono gestiti dal nostro partner esclusivo per la riforestazione, <zuzeLink>Zuze Reforestation Projects</zuzeLink>, un'importante organizzazione non profit con una missione straordinaria! Un albero costa {{seedlingCost}} piantine.</p>",
    'warning-planting-disabled': 'Al momento non è possibile piantare in questo progetto.',
    'kpi-planted-total': 'Alberi piantati: <bold>{{plantedTreesByAllUsers}}</bold>',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> m² restaurati in totale',
    'kpi-planted-by-you': 'Alberi piantati da te: <bold>{{plantedTreesByUser}}</bold>',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² restaurati da te',
    'action-learn-more': 'Saperne di più',
    'action-plant': 'Pianta',
    'action-restore': 'Ristabilire',
    'heading-haiti': 'Ripristina le foreste scomparse di Haiti',
    'heading-madagascar': 'Fai crescere le mangrovie in Madagascar',
    'heading-nepal': 'Sostieni i contadini che fanno rinascere le foreste in Nepal',
    'heading-indonesia': "Ripristina le foreste devastate dall'olio di palma in Indonesia",
    'heading-mozambique': 'Aiuta a fermare la deforestazione in Mozambico',
    'heading-kenya': 'Ripristina i corridoi della fauna selvatica in Kenya',
    'heading-nicaragua': 'Sostieni i progetti agroforestali in Nicaragua',
    'heading-honduras': "Ripristina le foreste scomparse dell'Honduras",
    'heading-farnham_heath': 'Crea nuovi habitat di brughiera a Farnham Heath',
    'heading-loch_leven': 'Pianta Brassicacee A Loch Leven',
    'heading-middleton_lakes': 'Crea aree protette di nidificazione e alimentazione ai laghi Middleton',
  },
  'plant-trees': {
    'no-seedlings': 'Ops! Non hai abbastanza piantine',
    'cta-plant': 'Pianta',
    'cta-restore': 'Ristabilire',
    'cta-learn-more-button': 'Saperne di più',
    'cta-buy': 'Acquista 🌱',
    rspb: { 'no-seedlings_one': tooFewForHabitat, 'no-seedlings_other': tooFewForHabitat },
    ...family(TREE_PROJECTS, 'heading-*', (inPlace) => `Quanti alberi vuoi piantare ${inPlace}?`),
    ...family(SITES, 'heading-*', (place) => `Quante piantine vuoi usare per ripristinare ${place}?`),
    ...family(RUEGEN, 'heading-*', (place) => `Quante piantine vuoi usare a ${place}?`),
  },
  'planted-tree-modal': {
    heading: 'Eccezionale!',
    'heading-rspb': 'Ben fatto!',
    text: "Le piantine diventeranno alberi maturi e già quest'anno rimuoveranno <bold>{{amount}} kg</bold> di CO2!",
    'text-rspb': 'Per farlo hai usato <bold>{{amount}}</bold> delle tue piantine.',
    ...family(TREE_PROJECTS, 'heading_*', (inPlace) => `Hai piantato {{amount}} 🌳 ${inPlace}`),
    ...family(RUEGEN, 'heading_*', (place) => `Hai piantato {{amount}}  🌱 a ${place}`),
    ...restoredIn('kg'),
    ...restoredIn('t'),
  },
  'purchased-seedlings-modal': {
    heading: 'Eccezionale!',
    'subheading-redeamed': 'Hai riscattato {{seedlings}}🌱 ',
    'subheading-purchased': 'Hai acquistato {{seedlings}}🌱 ',
    text: "Con {{amount}} piantine puoi piantare {{trees}} 🌳 e rimuovere <bold>{{co2}} kg</bold> di CO2 all'anno!",
  },
  trees: {
    'loading-error': 'Spiacenti, i dati non sono disponibili a causa di un errore imprevisto',
    ...family(TREE_PROJECTS, 'heading-*', (inPlace) => `La tua foresta ${inPlace}`),
    ...treeStage(1, 'albero', 'alberi'),
    ...treeStage(2, 'alberello', 'alberelli'),
    ...treeStage(3, 'giovane albero', 'giovani alberi'),
    ...treeStage(4, 'albero maturo', 'alberi maturi'),
  },
  'buy-seedlings': {
    heading: 'Non hai piantine da piantare',
    text: "Guadagna altre piantine o acquistane di nuove per aiutare a ripristinare le foreste devastate e rimuovere CO2 dall'atmosfera.",
  },
  faqs: {
    heading: 'Domande frequenti',
    title: 'Domande frequenti',
    'trees-balance-emission': {
      heading: 'Come possono gli alberi bilanciare le vostre emissioni?',
      content:
        '<p>Gli alberi assorbono anidride carbonica e ne fanno legno, radici e foglie. Quello che hanno assorbito resta fuori dall’aria finché rimangono in piedi.</p><p>Ogni piantina che pianti diventa un albero che nei prossimi 25 anni rimuoverà in media circa 12,5 kg di CO₂ all’anno.</p><p>Li sottraiamo dalla tua impronta annuale. La migliore tonnellata di CO₂ resta comunque quella che non viene mai emessa: gli alberi si aggiungono alle buone abitudini, non le sostituiscono.</p>',
    },
    'tree-types': {
      heading: 'Quali alberi piantiamo?',
      content:
        '<p>Soprattutto mangrovie. Crescono in fretta, immagazzinano molto carbonio nelle radici e nel fango che le circonda e riparano le coste dalle tempeste.</p>Nell’entroterra piantiamo specie autoctone che i coltivatori del posto conoscono e scelgono; molte danno anche frutti.',
    },
    'planting-locations': {
      heading: 'Come vengono scelti i luoghi?',
      content:
        '<p>Piantiamo dove le foreste sono andate perdute e dove la gente le rivuole.</p><p>Il nostro partner cerca luoghi con terreni degradati, il clima giusto per gli alberi autoctoni e una comunità che se ne prenda cura.¹</p><p>Molti di questi luoghi sono tra i più poveri del mondo: piantare alberi porta anche un lavoro stabile e pagato il giusto.</p><p>Si comincia a piantare solo quando i diritti sul terreno sono chiariti una volta per tutte.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Come vengono protetti i tuoi alberi?',
      content:
        '<p>Chi pianta gli alberi vive accanto a loro e si guadagna da vivere prendendosene cura.</p><p>Guardiani assunti nei villaggi proteggono le giovani foreste dal fuoco, dal pascolo e dal taglio.¹</p><p>Alcune piantine non ce la fanno. Per questo se ne piantano più di quante se ne contano: così il tuo albero è uno di quelli che restano in piedi.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Come fa Sylva a piantare i tuoi alberi?',
      content:
        '<p>All’inizio di ogni mese sommiamo tutte le piantine piantate nell’app il mese prima e le paghiamo al nostro partner per la riforestazione.¹</p><p>Gli alberi vengono poi messi a dimora nella prima stagione adatta. Puoi consultare ogni pagamento nel nostro registro pubblico degli alberi piantati.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Come funziona il bosco virtuale?',
      content:
        '<p>Ogni albero sulla tua mappa ne rappresenta uno vero in quel progetto. Nasce come piantina e cresce sulla mappa come cresce nella terra.</p><p>Vai a trovarlo ogni tanto: dopo un mese è un alberello e dopo sei mesi è un albero maturo.</p>',
    },
    'planting-partner': {
      heading: 'Ecco il nostro partner per la riforestazione: Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects è un’organizzazione non profit che ripristina le foreste dando lavoro a chi ci vive accanto.¹</p><p>Sono loro a coltivare le piantine, a piantarle e a proteggerle finché non se la cavano da sole.</p><p>Così le famiglie hanno un reddito proprio e un buon motivo per lasciare in piedi la foresta.</p><p>Con la foresta tornano l’acqua pulita, la terra fertile e gli animali che se n’erano andati.</p><p>Non potremmo desiderare mani migliori per i tuoi alberi.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'I nove limiti del pianeta e gli alberi',
      content:
        '<p>Gli scienziati hanno descritto nove limiti entro i quali l’umanità può vivere bene sulla Terra, dal clima all’acqua dolce, fino alla varietà della vita. Diversi sono già stati superati. Le foreste aiutano su più fronti insieme: immagazzinano carbonio, trattengono l’acqua, proteggono il suolo e danno una casa alla maggior parte delle specie terrestri.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Perché dovremmo piantare alberi?',
      content:
        '<p>Perché funziona, e perché possiamo cominciare oggi.</p><p>Le foreste assorbono buona parte della CO₂ che l’umanità emette ogni anno.¹</p><p>Sono la casa della maggior parte degli animali e delle piante terrestri.²</p><p>Rinfrescano l’aria, portano la pioggia e, quando arriva, trattengono il suolo.³</p><p>E per molti milioni di persone sono la fonte di cibo, medicine e lavoro.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'Di',
    'heading-progress': 'Progresso',
    'heading-why-this-project': 'Perché questo progetto?',
    'action-restore': 'Ristabilire',
    'content-about-honduras':
      'Un tempo metà dell’Honduras era coperta di foreste, e gran parte è stata abbattuta per farne legname e pascoli. Sulle coste e sulle colline le famiglie fanno ora ricrescere mangrovie e pini. I giovani alberi trattengono i pendii quando arrivano gli uragani.',
    'content-about-indonesia':
      'Nelle isole dell’Indonesia la foresta pluviale e le mangrovie hanno ceduto il posto all’olio di palma e agli allevamenti di gamberi. I coltivatori riportano la marea negli stagni abbandonati e piantano mangrovie lungo i bordi. Prima tornano i pesci e i granchi, poi i pescatori.',
    'content-about-kenya':
      'Sugli altopiani del Kenya e lungo la costa, le foreste sono le riserve d’acqua del Paese. I nuovi alberi colmano i vuoti tra i boschi rimasti, così che gli elefanti e gli altri animali possano tornare a spostarsi. Le donne e gli uomini che li piantano ricevono una giusta paga giornaliera.',
    'content-about-madagascar':
      'Gran parte degli animali e delle piante del Madagascar non vive in nessun altro luogo, e quasi tutta la sua foresta è scomparsa. Le mangrovie della costa occidentale danno una casa a lemuri, uccelli e pesci. Inoltre impediscono che la terra delle colline finisca in mare.',
    'content-about-mozambique':
      'Le mangrovie del Mozambico proteggono la sua lunga costa dai cicloni. Dove sono state tagliate per farne carbone, i villaggi le ripiantano, a migliaia in un solo giorno di bassa marea. Con questo lavoro ogni persona che pianta mantiene un’intera famiglia.',
    'content-about-nepal':
      'Sui ripidi pendii del Nepal, una foresta protegge dalle frane il villaggio a valle. I contadini piantano alberi autoctoni sui versanti spogli, insieme ad alberi da frutto e da foraggio per sé. Quello che cresce lì resta nelle mani della comunità.',
    'content-about-nicaragua':
      'In Nicaragua i piccoli agricoltori piantano alberi tra il caffè e il cacao. L’ombra mantiene umido il terreno e costante il raccolto, e offre riparo agli uccelli. Una fattoria con gli alberi rende più di una senza.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Albero<br />piantato',
      'planted-trees_other': 'Alberi<br />piantati',
      'planting-jobs_one': 'Posto<br />di lavoro',
      'planting-jobs_other': '<br />locali che creano posti di lavoro',
      'local-planting-jobs_one': 'Posto di lavoro<br />locale',
      'local-planting-jobs_other': '<br />locali che creano posti di lavoro',
      'biodiversity-restored-text': 'Biodiversità<br>ripristinata',
      'removed-yearly-text': 'Rimosso<br>Annualmente',
      'carbon-captured-text': 'Carbonio<br>catturato',
      'habitats-restored-text': 'Habitat<br>Ripristinati',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Tasso di sequestro<br>',
      scale: '{{kpi}} m²',
      'scale-text': 'Superficie',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} piedi quadrati',
      'biodiversity-restored-sq-mi': '{{value, number}} mi quadrato',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} libbre',
      'co2-removed-yearly-t': '{{value, number}} T',
      'co2-removed-yearly-ton': '{{value, number}} tonnellata',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} libbre',
      'co2-removed-t': '{{value, number}} T',
      'co2-removed-ton': '{{value, number}} tonnellata',
    },
  },
} satisfies Catalogue<typeof english, 'it'>;
