/*
 * Holds the German texts of the forest: planting, restoring, the projects, the questions and
 * answers, and the figures. Where a sentence differs just by place, unit or age of a tree, it is
 * not written out but built while the module loads: a record of names and a key pattern go into
 * family, and the resulting entries are spread into the object. The finished object has ordinary
 * keys, so i18next, the compiler and catalogues.test.ts treat built and written texts alike. The
 * order within the object matters, because a written text can replace a built one above it.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * The keys go into the names of the texts and must equal those used in English; the values are
 * what the user reads. The names stand bare because the sentences that use them write "in"
 * themselves: "Dein Wald in ${place}" becomes "Dein Wald in Nepal". A project added here gets
 * texts in the figures, the headings of locations and of trees, the question before planting and
 * the message after it. catalogues.test.ts names those that have no English original.
 */
const TREE_PROJECTS = {
  haiti: 'Haiti',
  madagascar: 'Madagaskar',
  nepal: 'Nepal',
  indonesia: 'Indonesien',
  mozambique: 'Mosambik',
  kenya: 'Kenia',
  nicaragua: 'Nicaragua',
  honduras: 'Honduras',
};
/**
 * Unlike the tree projects, these names bring their preposition along, so a sentence sets ${place}
 * directly after the noun: "Ihr wiederhergestelltes Gebiet in Farnham Heath". Used in a sentence
 * made for TREE_PROJECTS they would read "in in Farnham Heath".
 */
const SITES = {
  farnham_heath: 'in Farnham Heath',
  loch_leven: 'in Loch Leven',
  middleton_lakes: 'in Middleton Lakes',
};
/**
 * Kept apart from SITES because the sentences differ, not just the preposition, which is "auf" for
 * an island. After planting, these two get a single heading about what was planted, while the
 * sites get one for kg and one for t that also tells the carbon captured.
 */
const RUEGEN = { ruegen_1: 'auf Rügen 1', ruegen_2: 'auf Rügen 2' };

/**
 * The figures for trees, one line per project, unit and plural form: 8 projects with 2 forms make
 * 16 texts a call. The unit goes into the key and shown into the text, as the two can differ:
 * treesIn('lb', 'Pfund') makes "trees-in-nepal-lb_one" with the text
 * "<bold>{{treesPlanted}}</bold> Baum in Nepal <bold>· {{CO2Removed}} Pfund</bold>", and "tUS" is
 * shown as "t". Unit is a type parameter so that the exact key reaches the compiler; as a plain
 * string it could not be compared with the English keys.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> Baum in ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> Bäume in ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * The same figures for restored land. They need no plural forms, since "m²" reads alike for 1 and
 * for 20, and the unit serves as key and as text in one. The places have a list of their own here
 * because they begin with a capital. The entry after the spread replaces the one that family made
 * for Farnham Heath, whose text goes without the dot before {{CO2Removed}}; placed before the
 * spread it would be overwritten. landIn('kg') thus gives 5 texts, among them
 * "trees-in-ruegen_1-kg".
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    {
      farnham_heath: 'In Farnham Heath',
      loch_leven: 'In Loch Leven',
      middleton_lakes: 'In Middleton Lakes',
      ruegen_1: 'Auf Rügen 1',
      ruegen_2: 'Auf Rügen 2',
    },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> In Farnham Heath / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Makes the 6 texts of a stage: planted some days ago, today (day0) or yesterday (day1), each for
 * one tree and for several. Here the record holds the endings of the keys, and its values are the
 * first halves of the sentences, up to the verb that must agree in number. The plural suffix stays
 * last in the key, where i18next looks for it. treeStage(1, 'Baum', 'Bäume', 'Ihrem') gives
 * "tree-stage1-day1_one": "Dieser Baum wurde gestern gepflanzt und wächst fröhlich in Ihrem
 * {{project}}-Wald." The nouns must come declined to follow "Dieser" and "Diese", as in "junge
 * Baum" and "jungen Bäume", and your must suit "in".
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string, your: string) =>
  family(
    {
      _one: `Dieser ${one} wurde vor {{plantAge}} Tagen gepflanzt und wächst`,
      _other: `Diese <bold>{{numberOfTrees}}</bold> ${other} wurden vor {{plantAge}} Tagen gepflanzt und wachsen`,
      '-day0_one': `Dieser ${one} wurde heute gepflanzt und wächst`,
      '-day0_other': `Diese <bold>{{numberOfTrees}}</bold> ${other} wurden heute gepflanzt und wachsen`,
      '-day1_one': `Dieser ${one} wurde gestern gepflanzt und wächst`,
      '-day1_other': `Diese <bold>{{numberOfTrees}}</bold> ${other} wurden gestern gepflanzt und wachsen`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} fröhlich in ${your} {{project}}-Wald.`,
  );

/**
 * Written entries that follow a spread win over the built ones: heading-loch_leven,
 * tree-stage3-day0_one and tree-stage4_other have wording of their own and must stay below the
 * family or treeStage call that makes the same key. In the answers, the raised figures belong to
 * the footnotes by position, so ¹ is footnote "0" and the ⁴ in why-plant is "3"; an answer that
 * gains or loses a figure needs its entry in addresses.ts changed too. Line breaks are written as
 * <br> or <br />, whichever the English text has, because catalogues.test.ts compares the
 * spelling.
 */
export const forest = {
  title: 'Wald',
  'title-rspb': 'Wiederherstellung',
  'no-map': 'Ihr Browser kann die Karte nicht anzeigen. Alles andere im Wald funktioniert auch ohne sie.',
  'check-mark': 'Klicke auf einen Baum, um zu sehen, wie sehr er gewachsen ist!',
  'not-enough-seedlings-modal-heading': 'Hoppla!',
  'not-enough-seedlings-modal-subheading': 'Nicht genug Setzlinge zum Wiederherstellen',
  'not-enough-seedlings-modal-trees-subheading': 'Nicht genug Setzlinge zum Pflanzen',
  'not-enough-seedlings-modal-text_one':
    'Um 1 m² Land wiederherzustellen, müssen Sie <bold>{{seedlings}} Setzlinge</bold> sammeln. Für Ihre Wiederherstellungsreise fehlt Ihnen noch {{seedlingsMissing}} Setzling.',
  'not-enough-seedlings-modal-text_other':
    'Um 1 m² Land wiederherzustellen, musst Du <bold>{{seedlings}} Setzlinge</bold> sammeln. Für Deine Wiederherstellungsreise fehlen Dir noch {{seedlingsMissing}} Setzlinge.',
  'not-enough-seedlings-modal-trees-text_one':
    'Um einen Baum zu pflanzen, müssen Sie <bold>{{seedlings}} Setzlinge</bold> sammeln. Ihnen fehlt noch {{seedlingsMissing}} Setzling.',
  'not-enough-seedlings-modal-trees-text_other':
    'Um einen Baum zu pflanzen, müssen Sie <bold>{{seedlings}} Setzlinge</bold> sammeln. Ihnen fehlen noch {{seedlingsMissing}} Setzlinge.',
  'my-forest': {
    title: 'Mein Wald',
    heading: "{{username}}'s Wald",
    'heading-fallback': 'Dein Wald',
    'content-no-trees':
      'Sie haben noch keine Bäume gepflanzt.<br />Verdienen oder kaufen Sie Setzlinge, um Ihren Wald wachsen zu lassen und Ihre Emissionen auszugleichen!<br />Sobald Sie begonnen haben, finden Sie hier eine Übersicht Ihrer Bäume.',
    'action-visit': 'Besuchen',
    'heading-buy-seedlings': 'Kaufe Bäume, Um CO₂ Zu Entfernen',
    'seedling-product-discount': '{{discount, percent}} Nachlass',
    'heading-voucher': 'Hast Du Einen Gutschein?',
    'text-redeem-code': 'Verwende Den Code',
    'action-redeem': 'Einlösen',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO₂ / Jahr',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb CO₂ / Jahr',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO₂ / Jahr',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO₂ / Jahr',
    kpis: {
      'trees-planted_one': 'Baum<br>gepflanzt',
      'trees-planted_other': 'Bäume<br>gepflanzt',
      'co2-removed-text': 'Jährlich<br>entfernt',
      seedlings_one: 'Sämling',
      seedlings_other: 'Sämlinge',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO₂',
      'co2-removed-units-t': '{{CO2Removed}} t CO₂',
      'co2-removed-units-lb': '{{CO2Removed}} lb CO2',
      'co2-removed-units-ton': '{{CO2Removed}} Tonnen CO₂',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'Pfund'),
      ...treesIn('tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Meine Wiederherstellung',
    heading: '{{username}}s Wiederherstellungszusammenfassung',
    'heading-fallback': 'Ihre Wiederherstellungszusammenfassung',
    content:
      '<p>Hey! Hier sehen Sie, wie Ihre Wiederherstellungsreise vorangeht und wie viel Sie schon bewirken!</p>',
    'content-nothing-restored':
      '<p>Sie haben noch keine Lebensräume wiederhergestellt.</p><p>Überprüfen Sie täglich Ihr Verhalten, verdienen Sie Ihre ersten 7 Setzlinge und beginnen Sie Ihre eigene Wiederherstellungsreise!</p><p>Sobald Sie Lebensräume wiederhergestellt haben, finden Sie hier eine Übersicht.</p>',
    kpis: {
      'carbon-captured': 'Kohlenstoff<br>gebunden',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Lebensräume<br>restauriert',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Verfügbarer<br>Setzling',
      available_seedlings_other: 'Verfügbare<br>Setzlinge',
    },
  },
  'forest-location': {
    'action-learn': 'Erfahre Mehr',
    'action-plant': 'Pflanzen',
    'action-restore': 'Wiederherstellen',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Dein Wald in ${place}`),
    ...family(SITES, 'heading-*', (place) => `Ihr wiederhergestelltes Gebiet ${place}`),
    'heading-loch_leven': 'Ihr wiederhergestellter Bereich in Loch Leven',
    'heading-ruegen_1': 'Ihr Wald auf Rügen 1',
    'heading-ruegen_2': 'Dein Wald auf Rügen 2',
  },
  projects: {
    title: 'Projekte',
    heading: 'Über Unsere Projekte',
    content:
      '<p>Werfen Sie einen Blick auf alle Projekte zur Wiederherstellung der Artenvielfalt, die Sie mit sylva unterstützen können.</p><p>Pflanzen Sie Bäume und stellen Sie zerstörte Wälder wieder her, um noch mehr für die Umwelt zu bewirken.</p><p>Alle Projekte werden von unserem exklusiven Pflanzpartner <zuzeLink>Zuze Reforestation Projects</zuzeLink> durchgeführt, einer führenden gemeinnützigen Organisation mit einer großartigen Mission! Ein Baum kostet {{seedlingCost}} Setzlinge.</p>',
    'warning-planting-disabled': 'In diesem Projekt kann derzeit nicht gepflanzt werden.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}}</bold> gepflanzte Bäume',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> m² insgesamt wiederhergestellt',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}}</bold> von Dir gepflanzte Bäume',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² von Ihnen wiederhergestellt',
    'action-learn-more': 'Erfahre Mehr',
    'action-plant': 'Pflanzen',
    'action-restore': 'Wiederherstellen',
    'heading-haiti': 'Bring Die Verschwundenen Wälder In Haiti Zurück',
    'heading-madagascar': 'Pflanze Mangroven In Madagaskar',
    'heading-nepal': 'Unterstütze Kleinbauern In Nepal, Die Wälder Nachwachsen Lassen',
    'heading-indonesia': 'Vom Palmöl Zerstörte Wälder In Indonesien Wiederherstellen',
    'heading-mozambique': 'Hilf Mit, Die Entwaldung In Mosambik Zu Stoppen',
    'heading-kenya': 'Wildtierkorridore In Kenia Wiederherstellen',
    'heading-nicaragua': 'Unterstütze Agroforstprojekte In Nicaragua',
    'heading-honduras': 'Bring Die Verschwundenen Wälder In Honduras Zurück',
    'heading-farnham_heath': 'Vielfältige Heidelandschaften in Farnham Heath schaffen',
    'heading-loch_leven': 'Kohlgewächse in Loch Leven pflanzen',
    'heading-middleton_lakes': 'Geschützte Nist- und Futterplätze in Middleton Lakes schaffen',
  },
  'plant-trees': {
    'no-seedlings': 'Hoppla! Sie haben nicht genug Setzlinge',
    'cta-plant': 'Pflanzen',
    'cta-restore': 'Wiederherstellen',
    'cta-learn-more-button': 'Erfahre Mehr',
    'cta-buy': 'Kaufen 🌱',
    rspb: {
      'no-seedlings_one':
        'Um <bold>1 m²</bold> wiederherzustellen, brauchen Sie <bold>{{cost}} Setzlinge</bold>.<br>Dir fehlt noch <bold>{{seedlings}} Setzling</bold>, um Deine Wiederherstellungsreise zu beginnen.',
      'no-seedlings_other':
        'Um <bold>1 m²</bold> wiederherzustellen, brauchen Sie <bold>{{cost}} Setzlinge</bold>.<br>Ihnen fehlen noch <bold>{{seedlings}} Sämlinge</bold>, um Ihre Wiederherstellungsreise zu beginnen.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Wie viele Bäume möchtest Du in ${place} pflanzen?`),
    ...family(
      SITES,
      'heading-*',
      (place) => `Wie viele Setzlinge möchten Sie für die Wiederherstellung ${place} ausgeben?`,
    ),
    ...family(RUEGEN, 'heading-*', (place) => `Wie viele Setzlinge möchten Sie ${place} ausgeben?`),
  },
  'planted-tree-modal': {
    heading: 'Großartig!',
    'heading-rspb': 'Gut gemacht!',
    text: 'Aus Setzlingen werden ausgewachsene Bäume, die dieses Jahr <bold>{{amount}} kg</bold> CO2 aus der Luft holen!',
    'text-rspb': 'Dafür haben Sie <bold>{{amount}}</bold> Ihrer Setzlinge ausgegeben.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Sie haben {{amount}} 🌳 in ${place} gepflanzt`),
    ...family(RUEGEN, 'heading_*', (place) => `Du hast {{amount}} 🌱 ${place} gepflanzt`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) =>
        `Sie haben {{amount}} m² ⛰️ ${place} wiederhergestellt und {{carbonCaptured}} kg CO2 gebunden`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) =>
        `Sie haben {{amount}} m² ⛰️ ${place} wiederhergestellt und {{carbonCaptured}} t CO2 gebunden`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Großartig!',
    'subheading-redeamed': 'Sie haben {{seedlings}} 🌱 eingelöst',
    'subheading-purchased': 'Sie haben {{seedlings}} 🌱 gekauft',
    text: 'Mit {{amount}} Setzlingen können Sie {{trees}}-mal einen Baum pflanzen und so jährlich <bold>{{co2}} kg</bold> CO2 binden!',
  },
  trees: {
    'loading-error': 'Leider sind die Daten wegen eines unerwarteten Fehlers nicht verfügbar',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Dein Wald in ${place}`),
    ...treeStage(1, 'Baum', 'Bäume', 'Ihrem'),
    ...treeStage(2, 'Setzling', 'Setzlinge', 'Deinem'),
    ...treeStage(3, 'junge Baum', 'jungen Bäume', 'Deinem'),
    'tree-stage3-day0_one':
      'Dieser junge Baum wurde heute gepflanzt und wächst fröhlich in Ihrem {{project}}-Wald.',
    ...treeStage(4, 'ausgewachsene Baum', 'alten Bäume', 'Ihrem'),
    'tree-stage4_other':
      'Diese <bold>{{numberOfTrees}}</bold> ausgewachsenen Bäume wurden vor {{plantAge}} Tagen gepflanzt und wachsen fröhlich in Deinem {{project}}-Wald.',
  },
  'buy-seedlings': {
    heading: 'Du Hast Keine Setzlinge Zum Pflanzen',
    text: 'Verdiene Dir weitere Setzlinge oder kaufe welche dazu, um zerstörte Wälder wiederherzustellen und CO₂ aus der Atmosphäre zu entfernen.',
  },
  faqs: {
    heading: 'Häufig gestellte Fragen',
    title: 'FAQs',
    'trees-balance-emission': {
      heading: 'Wie können Bäume Deine Emissionen ausgleichen?',
      content:
        '<p>Bäume atmen Kohlendioxid ein und bauen daraus Holz, Wurzeln und Blätter. Was sie aufgenommen haben, bleibt der Luft erspart, solange sie stehen.</p><p>Aus jedem Setzling, den Sie pflanzen, wird ein Baum, der in den nächsten 25 Jahren durchschnittlich etwa 12,5 kg CO2 pro Jahr entfernt.</p><p>Das rechnen wir gegen Ihren jährlichen Fußabdruck auf. Die beste Tonne CO2 ist immer noch die, die gar nicht erst entsteht – Bäume ergänzen gute Gewohnheiten, sie ersetzen sie nicht.</p>',
    },
    'tree-types': {
      heading: 'Welche Bäume pflanzen wir?',
      content:
        '<p>Vor allem Mangroven. Sie wachsen schnell, speichern in ihren Wurzeln und im Schlamm ringsum viel Kohlenstoff und schützen die Küsten vor Stürmen.</p>Weiter im Landesinneren pflanzen wir heimische Arten, die die Menschen vor Ort kennen und auswählen. Viele davon tragen auch Früchte.',
    },
    'planting-locations': {
      heading: 'Wie werden die Standorte ausgewählt?',
      content:
        '<p>Wir pflanzen dort, wo Wälder verloren gegangen sind und wo die Menschen sie zurückhaben möchten.</p><p>Unser Partner sucht nach Orten mit ausgelaugten Böden, dem richtigen Klima für heimische Bäume und einer Gemeinschaft, die sich um sie kümmert.¹</p><p>Viele dieser Orte gehören zu den ärmsten der Welt. Das Pflanzen bringt dort auch dauerhafte und fair bezahlte Arbeit.</p><p>Ein Standort wird erst eröffnet, wenn die Rechte am Land endgültig geklärt sind.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Wie werden Deine Bäume geschützt?',
      content:
        '<p>Wer die Bäume pflanzt, lebt neben ihnen und verdient seinen Lebensunterhalt damit, sie zu pflegen.</p><p>Wächter aus den Dörfern schützen die jungen Wälder vor Feuer, Weidetieren und Abholzung.¹</p><p>Manche Setzlinge schaffen es nicht. Deshalb werden mehr gepflanzt als gezählt, damit Ihr Baum einer ist, der steht.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Wie pflanzt sylva Deine Bäume?',
      content:
        '<p>Zu Beginn jedes Monats zählen wir alle Setzlinge zusammen, die im Monat davor in der App gepflanzt wurden, und bezahlen sie bei unserem Pflanzpartner.¹</p><p>In der nächsten Pflanzzeit kommen die Bäume dann in die Erde. Jede Zahlung können Sie in unserem öffentlichen Pflanzregister nachsehen.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Wie funktioniert der virtuelle Wald?',
      content:
        '<p>Jeder Baum auf Ihrer Karte steht für einen echten in diesem Projekt. Er beginnt als Sämling und wächst auf der Karte so wie in der Erde.</p><p>Besuchen Sie ihn ab und zu: Nach einem Monat ist er ein Setzling, nach einem halben Jahr ist er ausgewachsen.</p>',
    },
    'planting-partner': {
      heading: 'Das ist Dein Pflanzpartner Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects ist eine gemeinnützige Organisation, die Wälder wiederherstellt und dafür die Menschen anstellt, die neben ihnen leben.¹</p><p>Sie ziehen die Setzlinge, pflanzen sie und behüten sie, bis sie allein zurechtkommen.</p><p>So haben Familien ein eigenes Einkommen und einen guten Grund, den Wald stehen zu lassen.</p><p>Mit dem Wald kommen sauberes Wasser, fruchtbarer Boden und die Tiere zurück, die verschwunden waren.</p><p>Bessere Hände könnten wir uns für Ihre Bäume nicht wünschen.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Die neun planetaren Grenzen und Bäume',
      content:
        '<p>Die Wissenschaft beschreibt neun Grenzen, innerhalb derer Menschen auf der Erde gut leben können, vom Klima über das Süßwasser bis zur Vielfalt des Lebens. Mehrere davon sind überschritten. Wälder helfen bei mehr als einer zugleich: Sie speichern Kohlenstoff, halten Wasser und Boden fest und sind das Zuhause der meisten Arten an Land.¹</p><p>Wo Wald zu Acker oder Weide wird, fällt weniger Regen und Dürren dauern länger. Neue Wälder kehren diesen Wandel um.</p><p>Auch im Kreislauf des Süßwassers wirken Bäume mit: Ihre Wurzeln holen Wasser aus der Tiefe, und ihre Blätter geben es an die Luft zurück, aus der es wieder als Regen fällt.</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Warum sollten wir Bäume pflanzen?',
      content:
        '<p>Weil es wirkt, und weil wir heute damit anfangen können.</p><p>Wälder nehmen einen guten Teil des CO2 auf, das die Menschen jedes Jahr ausstoßen.¹</p><p>Sie sind das Zuhause der meisten Tiere und Pflanzen an Land.²</p><p>Sie kühlen die Luft, bringen Regen und halten den Boden fest, wenn er kommt.³</p><p>Und viele Millionen Menschen finden in ihnen Nahrung, Medizin und Arbeit.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'Über das Projekt',
    'heading-progress': 'Fortschritt',
    'heading-why-this-project': 'Warum dieses Projekt?',
    'action-restore': 'Wiederherstellen',
    'content-about-honduras':
      'Halb Honduras war einmal von Wald bedeckt, und viel davon wurde für Holz und Weideland gefällt. An den Küsten und in den Hügeln ziehen Familien jetzt wieder Mangroven und Kiefern heran. Die jungen Bäume halten die Hänge fest, wenn die Hurrikans kommen.',
    'content-about-indonesia':
      'Auf Indonesiens Inseln sind Regenwald und Mangroven dem Palmöl und den Garnelenteichen gewichen. Die Pflanzer lassen die Gezeiten zurück in die verlassenen Teiche und setzen Mangroven an ihre Ränder. Zuerst kehren Fische und Krabben zurück, dann die Fischer.',
    'content-about-kenya':
      'Im Hochland Kenias und an der Küste sind die Wälder die Wasserspeicher des Landes. Neue Bäume schließen die Lücken zwischen den verbliebenen Wäldern, damit Elefanten und andere Tiere wieder wandern können. Wer sie pflanzt, bekommt dafür einen fairen Tageslohn.',
    'content-about-madagascar':
      'Die meisten Tiere und Pflanzen Madagaskars leben nirgendwo sonst, und der größte Teil seines Waldes ist verschwunden. Mangroven an der Westküste geben Lemuren, Vögeln und Fischen einen Platz zum Leben. Außerdem verhindern sie, dass der Boden der Hügel ins Meer gespült wird.',
    'content-about-mozambique':
      'Die Mangroven Mosambiks schützen die lange Küste vor Zyklonen. Wo sie für Holzkohle gefällt wurden, pflanzen die Dörfer sie jetzt neu, Tausende an einem Tag bei Ebbe. Mit dieser Arbeit ernährt jeder, der pflanzt, eine ganze Familie.',
    'content-about-nepal':
      'An den steilen Hängen Nepals schützt ein Wald das Dorf darunter vor Erdrutschen. Bauern bepflanzen kahle Hänge mit heimischen Bäumen und setzen für sich selbst Futter- und Obstbäume dazu. Was dort wächst, bleibt in den Händen der Gemeinschaft.',
    'content-about-nicaragua':
      'In Nicaragua pflanzen Kleinbauern Bäume zwischen Kaffee und Kakao. Der Schatten hält den Boden feucht, die Ernte beständig und die Vögel zu Hause. Ein Hof mit Bäumen bringt mehr ein als einer ohne.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Baum gepflanzt',
      'planted-trees_other': 'Bäume gepflanzt',
      'planting-jobs_one': 'Arbeitsplatz<br />beim Pflanzen',
      'planting-jobs_other': 'Arbeitsplätze<br />beim Pflanzen',
      'local-planting-jobs_one': 'Arbeitsplatz<br />vor Ort',
      'local-planting-jobs_other': 'Arbeitsplätze<br />vor Ort',
      'biodiversity-restored-text': 'Artenvielfalt<br>restauriert',
      'removed-yearly-text': 'Jährlich<br>entfernt',
      'carbon-captured-text': 'Kohlenstoff<br>gebunden',
      'habitats-restored-text': 'Lebensräume<br>restauriert',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Bindungs-<br>rate',
      scale: '{{kpi}} m²',
      'scale-text': 'Fläche',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} sq ft',
      'biodiversity-restored-sq-mi': '{{value, number}} sq mi',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} lb',
      'co2-removed-yearly-t': '{{value, number}} t',
      'co2-removed-yearly-ton': '{{value, number}} Tonne',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} lb',
      'co2-removed-t': '{{value, number}} t',
      'co2-removed-ton': '{{value, number}} Tonne',
    },
  },
} satisfies Catalogue<typeof english, 'de'>;
