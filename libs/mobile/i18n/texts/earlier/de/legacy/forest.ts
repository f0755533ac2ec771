/** Texts of the oldest screens: no lookup finds them. */

import { footnotes } from '../../../addresses';
import { family, pairs } from '../../../family';
import { pick } from '../../../pick';
import { forest as earlier } from '../forest';

/**
 * The capital keys become part of the text keys and the values part of the texts: KENYA leads to
 * title-KENYA with "Dein Wald in Kenia". Renaming a key here therefore renames texts in
 * plant-seedlings-modal, overview and planting-location-overview at once. The buttons in project
 * need keys like plant-in-Kenya-button, so that section builds a small map of its own and takes
 * only the German names from here.
 */
const PLACES = {
  HAITI: 'Haiti',
  MADAGASCAR: 'Madagaskar',
  NEPAL: 'Nepal',
  INDONESIA: 'Indonesien',
  MOZAMBIQUE: 'Mosambik',
  KENYA: 'Kenia',
  NICARAGUA: 'Nicaragua',
  HONDURAS: 'Honduras',
};

/** When trees were planted, by the end of the key. */
const PLANTED = { '': 'vor {{plantAge}} Tagen', _0: 'heute', _1: 'gestern' };

/**
 * Gives the hyphenated sections names that can be used in code. The voucher section is exported
 * unchanged as redeem-voucher, and its title also serves as voucher-title in my-forest. Sections
 * needed in one or two places, such as faqs and tree-reward, are read from earlier directly.
 */
const {
  'my-forest': myForest,
  'project-details': details,
  'planting-location-overview': locations,
  'redeem-voucher': voucher,
} = earlier;

/**
 * Appears in my-forest in two shapes: whole under buy-seedlings, and flat, with two picked texts
 * and the heading as buy-trees-title. A change in the earlier buy-seedlings texts reaches both.
 */
const buySeedlings = myForest['buy-seedlings'];
/**
 * Exported as learn-more-button in plant-trees-view, planting-location-overview and project. The
 * overview also picks button_learn-more, so there the same text stands under both names.
 */
const learnMore = locations['button_learn-more'];
/**
 * Takes removed-yearly out because it is exported as co2-removed-yearly; left in the rest, it
 * would appear under both names. The other stats also feed project-details-stats, where numbered
 * tags become named ones: "<0>5</0>" followed by a line break and "Bäume" turns into
 * "<bold>5</bold><br />Bäume". The closing tag is replaced only together with that line break, so
 * a text picked there needs both.
 */
const { 'removed-yearly': removedYearly, ...stats } = details.stats;
/**
 * The nbsp tag is turned into a real no-break space before the texts are split, so the flat
 * about-… keys and the nested about section both get it. With a string as its pattern, replace
 * changes just the first tag in a text. The heading is taken out first, since byProject would
 * otherwise make it about-HEADING; a key content_kenya ends up as about-KENYA, with its 0 tags
 * removed.
 */
const { heading: aboutHeading, ...about } = family(details.about, '*', (text) =>
  text.replace('<nbsp>', '\u00A0'),
);
/**
 * Split like the about texts, with the heading kept away from byProject. In the flat description-…
 * keys a numbered tag becomes a paragraph: "<1>Text</1>" turns into "<paragraph>Text</paragraph>".
 * The pattern takes a single digit, so a tag numbered 10 or higher would stay as it is. The nested
 * description section keeps the numbered tags.
 */
const { heading: descriptionHeading, ...descriptions } = details.description;

/** The texts of `content_<project>` by `<PROJECT>`. */
const byProject = (contents: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(contents).map(([key, text]) => [key.replace('content_', '').toUpperCase(), text]),
  );

/**
 * Both texts appear twice in my-forest: under these names through the spread, and again as title
 * and title_username. Double quotes are used because the second text contains an apostrophe.
 */
const headings = { heading: myForest.heading, heading_username: "{{username}}'s Wald" };
/**
 * Used for seedling-amount and for product.seedling.amount. The second stands after the spread of
 * the earlier seedling texts and so replaces their amount. An amount of 5 reads "🌱5".
 */
const seedlingAmount = '🌱{{amount}}';

/**
 * Works with a name or with a placeholder. Called for PLACES, it gives one finished title for each
 * country; called with "{{project}}", it leaves the gap in the heading to be filled when the text
 * is shown. The wording has no article, so a new place must read well directly after "in".
 */
const forestIn = (place: string) => `Dein Wald in ${place}`;
/**
 * Used through family for six countries and called directly for the other two, whose keys do not
 * fit that pattern: plant-Honduras-button lacks the "in", and plant-in-Nicaragua-button stands at
 * the top level of forest instead of in project.
 */
const plantIn = (place: string) => `In ${place} pflanzen 🌳`;

/**
 * The first argument goes into the key and the second into the text, because they can differ: for
 * tUS the key ends in -tUS while the reader sees "t". The unit is already in the pattern when
 * pairs gets it, and the star is left for the place. Because each call has a different unit, the
 * four results can be spread into overview without overwriting each other. The two templates
 * differ only in Baum and Bäume.
 */
const treesIn = (unit: string, shown: string) =>
  pairs(
    PLACES,
    `heading-*-${unit}`,
    (place) => `<bold>{{value}}</bold> Baum in ${place} <bold>– {{CO2Removed}} ${shown}</bold>`,
    (place) => `<bold>{{value}}</bold> Bäume in ${place} <bold>– {{CO2Removed}} ${shown}</bold>`,
  );

/**
 * The same three sentences are needed with two kinds of tags, so the tag names are arguments. The
 * flat projects-description gets "<paragraph>…</paragraph>" with the partner in bold;
 * projects.description gets the tags 0, 1 and 2, with the partner in a further 2 inside the third.
 * Each name is used for the opening and the closing tag, which keeps them paired. The sentences
 * are joined without spaces, as every one has its own tag.
 */
const aboutProjects = (first: string, second: string, third: string, partner: string) =>
  `<${first}>Hier siehst du alle Projekte, in denen du mit sylva Bäume pflanzen kannst.</${first}>` +
  `<${second}>Jedes davon bringt zerstörte Wälder zurück und hilft den Menschen, die dort leben.</${second}>` +
  `<${third}>Gepflanzt wird von unserem Partner <${partner}>Zuze Reforestation Projects</${partner}>, einer gemeinnützigen Organisation.</${third}>`;

/**
 * Later keys win here too, and the order differs on purpose between sections: in
 * plant-seedlings-modal the earlier texts follow the generated titles and override them, while in
 * planting-location the new "Setzlinge" follows the picked texts. The subtitles add the PLANTED
 * key directly to their name, so plural-subtitle counts days, plural-subtitle_0 says "heute" and
 * plural-subtitle_1 says "gestern". In faqs the raised numbers in a content refer to the notes
 * passed along with it, so adding or moving a number means checking those notes as well.
 */
export const forest = {
  'my-forest': {
    ...pick(buySeedlings, 'not-enough-seedlings', 'earn-or-buy-seedlings-explainer'),
    'buy-trees-title': buySeedlings.heading,
    'voucher-title': voucher.title,
    'redeem-code-title': '🌱🌱',
    'redeem-code-subtitle': 'Löse deinen Code ein',
    'redeem-code-button': 'Einlösen',
    'seedling-amount': seedlingAmount,
    ...family(
      { kg: 'kg', lb: 'lb', t: 't', tUs: 't' },
      'seedling-offset-*',
      (unit) => `{{offsetValue, number}}${unit} CO₂ in diesem Jahr`,
    ),
    'seedling-invite-button': myForest['seedling-invite-button'],
    'seedling-free-reward': '<bold></bold>Belohnung',
    'seedling-discount': '<bold>{{discount, percent}}</bold> Rabatt',
    product: {
      seedling: {
        ...myForest.product.seedling,
        amount: seedlingAmount,
        'free-reward': '<0></0>Belohnung',
      },
    },
    overview: {
      'visit-forest-button': myForest.overview['button_visit-forest'],
      'button_visit-forest': myForest.overview['button_visit-forest'],
      heading: '<0>{{value}}</0> Baum in {{project}} <2>– {{CO2Removed.value}}{{CO2Removed.unit}}</2>',
      heading_plural:
        '<0>{{value}}</0> Bäume in {{project}} <2>– {{CO2Removed.value}}{{CO2Removed.unit}}</2>',
    },
    title: headings.heading,
    title_username: headings.heading_username,
    ...headings,
    'welcome-to-future-forest':
      '<p>Willkommen in deinem zukünftigen Wald!</p><lastP>Noch stehen hier keine Bäume. Kaufe oder verdiene dir Setzlinge und pflanze deinen eigenen Wald.</lastP>',
    'buy-seedlings': buySeedlings,
  },
  'tree-reward': {
    title: 'Eine Belohnung für dich!',
    ...pick(earlier['tree-reward'], 'byline', 'not-now-button', 'plant-button'),
  },
  'plant-seedlings-modal': {
    ...family(PLACES, 'success-title_*', (place) => `Du hast {{amount}}\u00A0🌱 in ${place} gepflanzt!`),
    ...earlier['plant-seedlings-modal'],
  },
  'purchase-seedlings-modal': { 'success-title': 'Du hast {{amount}}\u00A0🌱 gekauft!' },
  ...pick(earlier, 'tab-title-projects', 'tab-title-my-forest', 'tab-title-faqs', 'tab-title'),
  faqs: {
    heading: 'Häufig gestellte Fragen',
    'how-sylva-plants': {
      title: 'Wie pflanzt sylva Bäume für dich?',
      content:
        '<p>Am Anfang jedes Monats zählen wir die Setzlinge, die im Monat davor gekauft wurden, und bezahlen unseren Pflanzpartner dafür, sie zu pflanzen.¹</p><p>Was wir bezahlt haben, steht in einem öffentlichen Pflanzregister.²</p>',
      paragraphs: footnotes['how-sylva-plants'],
    },
    'nine-boundaries': {
      title: 'Was haben Bäume mit den neun planetaren Grenzen zu tun?',
      content:
        '<p>Die neun planetaren Grenzen beschreiben, wie viel die Erde verträgt, vom Klima über das Süßwasser bis zur Artenvielfalt.¹</p><p>Bäume helfen gleich bei mehreren davon: Sie binden Kohlenstoff, halten Wasser im Boden und geben Tieren und Pflanzen ein Zuhause.</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'planting-locations': {
      title: earlier.faqs['planting-locations'].title,
      content:
        '<p>Unser Pflanzpartner arbeitet in Ländern, in denen viel Wald verschwunden ist und viele Menschen vom Wald leben.¹</p><p>Dort sucht er Orte, an denen heimische Bäume gut wachsen und die Gemeinden mitmachen.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'planting-partner': {
      title: 'Wer pflanzt deine Bäume?',
      content:
        '<p>Das macht Zuze Reforestation Projects, eine gemeinnützige Organisation, die zerstörte Wälder zurückbringt.¹</p><p>Sie gibt Menschen Arbeit, die in der Nähe der neuen Wälder leben. So lohnt es sich für sie mehr, Bäume zu pflegen, als sie zu fällen.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'tree-types': {
      title: earlier.faqs['tree-types'].title,
      content:
        '<p>Die meisten sind Mangroven. Sie wachsen schnell, binden viel Kohlenstoff und schützen die Küste vor Wellen und Wind.</p><p>Wo keine Mangroven wachsen, pflanzen wir andere heimische Bäume.</p>',
    },
    'trees-balance-emission': {
      title: 'Wie gleichen Bäume deine Emissionen aus?',
      content:
        '<p>Aus jedem Setzling, den du pflanzt, wird ein Baum. In den nächsten 25 Jahren bindet er im Durchschnitt 12,5 kg CO₂ pro Jahr.</p><p>Das ziehen wir von deinem jährlichen Fußabdruck ab. In der Übersicht deines Fortschritts siehst du es als grünen Kreis.</p>',
    },
    'trees-safety': {
      title: 'Sind deine Bäume sicher?',
      content:
        '<p>Ja, so gut es geht: Wer sie gepflanzt hat, wohnt in der Nähe und passt auf sie auf.¹</p><p>Manche Setzlinge gehen trotzdem ein. Deshalb werden mehr gepflanzt, als wir zählen.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'virtual-forest': {
      title: 'Wie wächst dein virtueller Wald?',
      content:
        '<p>Für jeden Baum, den du pflanzt, kommt einer in deinen virtuellen Wald.</p><p>Dort wird aus dem Sämling ein Setzling, dann ein junger und schließlich ein ausgewachsener Baum.</p>',
    },
    'why-plant': {
      title: 'Warum ist es wichtig, Bäume zu pflanzen?',
      content:
        '<p>Bäume bremsen die Erderwärmung, denn Wälder nehmen einen großen Teil unseres CO₂ wieder auf.¹</p><p>In Wäldern leben die meisten Tiere und Pflanzen an Land.²</p><p>Ihr Schatten kühlt, und ihre Wurzeln halten den Boden fest.³</p><p>Viele Millionen Menschen finden in ihnen Nahrung und Arbeit.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  overview: {
    ...treesIn('kg', 'kg'),
    ...treesIn('t', 't'),
    ...treesIn('lb', 'lb'),
    ...treesIn('tUS', 't'),
  },
  'plant-trees-view': {
    ...earlier['plant-trees-view'],
    'plant-button': 'Pflanzen 🌳',
    'learn-more-button': learnMore,
  },
  'project-details-stats': {
    ...family(
      pick(
        stats,
        'planted-trees',
        'planted-trees_plural',
        'seedlings-for-planting',
        'seedlings-for-planting_plural',
        'local-planting-jobs',
        'less-on-yearly-footprint_percent',
      ),
      '*',
      (text) => text.replace('<0>', '<bold>').replace('</0>\n', '</bold><br />'),
    ),
    ...family(
      { m2: 'm²', km2: 'km²', 'sq-ft': 'sq ft', 'sq-mi': 'sq mi' },
      'biodiversity-restored-*',
      (unit) => `<bold>{{value, number}}</bold> ${unit} Lebensraum wiederhergestellt`,
    ),
    ...family(
      { kg: 'kg', lb: 'lb', t: 't', ton: 'Tonne' },
      'co2-removed-yearly-*',
      (unit) => `<bold>{{value, number}}</bold> ${unit} CO₂ pro Jahr entfernt`,
    ),
  },
  'planting-location-overview': {
    ...family(PLACES, 'title-*', forestIn),
    heading: forestIn('{{project}}'),
    'learn-more-button': learnMore,
    ...pick(
      locations,
      'planting-not-possible',
      'plant-tree-button',
      'button_learn-more',
      'button_plant-trees',
    ),
  },
  'planting-location': {
    ...pick(
      earlier['planting-location'],
      'tree-name-seedling',
      'tree-name-seedlings',
      'tree-name-sapling',
      'tree-name-saplings',
      'tree-name-young-tree',
      'tree-name-young-trees',
      'tree-name-mature-tree',
      'tree-name-mature-trees',
      'title',
    ),
    'tree-name-seedlings': 'Setzlinge',
    ...family(
      PLANTED,
      'singular-subtitle*',
      (day) => `Dein {{treeName}} wurde ${day} gepflanzt und wächst im {{project}}-Wald.`,
    ),
    ...family(
      PLANTED,
      'plural-subtitle*',
      (day) =>
        `{{numberOfTrees}} {{treeNamePlural}} wurden ${day} gepflanzt und wachsen im {{project}}-Wald.`,
    ),
  },
  'project-details': {
    'about-title': aboutHeading,
    ...family(byProject(about), 'about-*', (text) => text.replace(/<\/?0>/g, '')),
    'stats-title': details['stats-title'],
    'description-title': descriptionHeading,
    ...family(byProject(descriptions), 'description-*', (text) =>
      text.replace(/<(\/?)\d>/g, '<$1paragraph>'),
    ),
    about: { ...about, heading: aboutHeading },
    description: { ...descriptions, heading: descriptionHeading },
    stats: { ...stats, 'co2-removed-yearly': removedYearly },
  },
  project: {
    'haiti-heading': 'Hilf mit, <bold>Haiti</bold> wieder grün zu machen',
    'madagascar-heading': 'Mangroven für die Küsten von <bold>Madagaskar</bold>',
    'nepal-heading': 'Neuer Wald für die Hänge von <bold>Nepal</bold>',
    'indonesia-heading': 'Bring die Wälder von <bold>Indonesien</bold> zurück',
    'mozambique-heading': 'Schütze die Dörfer an der Küste von <bold>Mosambik</bold>',
    'kenya-heading': 'Neue Wege für die Wildtiere in <bold>Kenia</bold>',
    'nicaragua-heading': 'Mehr Bäume für die Felder in <bold>Nicaragua</bold>',
    ...family(
      {
        Haiti: PLACES.HAITI,
        Madagascar: PLACES.MADAGASCAR,
        Nepal: PLACES.NEPAL,
        Indonesia: PLACES.INDONESIA,
        Mozambique: PLACES.MOZAMBIQUE,
        Kenya: PLACES.KENYA,
      },
      'plant-in-*-button',
      plantIn,
    ),
    'plant-Honduras-button': plantIn(PLACES.HONDURAS),
    'nicaragua-image-alt-text': 'Nicaragua-Projekt',
    'planted-trees_by-all-users': '<bold>{{plantedTreesByAllUsers}}</bold> Baum gepflanzt',
    'planted-trees_by-all-users_plural': '<bold>{{plantedTreesByAllUsers}}</bold> Bäume gepflanzt',
    'planted-trees_by-user': '<bold>{{plantedTreesByUser}}</bold> Baum von dir gepflanzt',
    'planted-trees_by-user_plural': '<bold>{{plantedTreesByUser}}</bold> Bäume von dir gepflanzt',
    'planting-not-possible': locations['planting-not-possible'],
    'learn-more-button': learnMore,
    'plant-trees-button': 'Bäume pflanzen 🌳',
  },
  'plant-in-Nicaragua-button': plantIn(PLACES.NICARAGUA),
  'honduras-heading': earlier.project['honduras-heading'],
  'projects-title': earlier.projects.heading,
  'projects-description': aboutProjects('paragraph', 'paragraph', 'paragraph', 'bold'),
  projects: { description: aboutProjects('0', '1', '2', '2'), heading: earlier.projects.heading },
  'redeem-voucher': voucher,
};
