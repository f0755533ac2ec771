/** Texts of earlier screens: no present screen shows them. */

import { footnotes } from '../../addresses';

/**
 * Held apart from the main object because these labels are published there twice: the whole object
 * goes in under 'tab-title', and each label is also copied to a flat key such as
 * 'tab-title-projects'. Changing a label here therefore changes both forms, so 'Projekte' is read
 * the same through either path. A new tab added here appears under 'tab-title' by itself, but its
 * flat key has to be written by hand. The key 'my-forest' contains a hyphen, which is why it is
 * quoted here and read with brackets further down.
 */
const tabTitles = {
  faqs: 'FAQs',
  'my-forest': 'Meine Wälder',
  projects: 'Projekte',
};

/**
 * Text in double braces and the tags around words are slots, not German: keep their names and
 * numbers when rewording. Plural forms are separate keys, marked by the suffix _plural in some
 * groups and by _one and _other in others. The top-level overview headings combine country, unit
 * and count, so 'heading-KENYA-lb_other' is the plural for Kenya in pounds; eight countries, four
 * units and two counts give 64 entries, and another country needs eight more. Raised digits in the
 * FAQ answers are typed into the text while their notes come from the imported footnotes, so
 * renumbering concerns both.
 */
export const forest = {
  'my-forest': {
    overview: {
      'button_visit-forest': 'Wald besuchen',
      heading: '<0>{{value}} Baum</0> in {{project}} / <2>{{CO2Removed.value}} {{CO2Removed.unit}} CO₂</2>',
      heading_plural:
        '<0>{{value}} Bäume</0> in {{project}} / <2>{{CO2Removed.value}} {{CO2Removed.unit}} CO₂</2>',
    },
    'seedling-invite-button': 'Einladen',
    'seedling-free-reward': 'Kostenlose Belohnung',
    'co2-tUS': '{{CO2Removed}} US-Tonnen CO₂',
    'buy-seedlings': {
      'earn-or-buy-seedlings-explainer':
        'Verdiene dir Setzlinge oder kaufe welche, um Bäume zu pflanzen und CO₂ aus der Luft zu entfernen.',
      heading: 'Setzlinge kaufen',
      'not-enough-seedlings': 'Du hast keine Setzlinge zum Pflanzen.',
    },
    heading: 'Dein Wald',
    heading_username: 'Der Wald von {{username}}',
    product: {
      seedling: {
        amount: '🌱 {{amount}}',
        button_invite: 'Einladen',
        discount: '<0>{{discount, percent}}</0> Rabatt',
        'free-reward': '<0></0>Kostenlose Belohnung',
        offset: '{{offsetValue, number}}{{offsetUnit}} CO₂ in diesem Jahr',
      },
    },
    'seedling-amount': '🌱 {{amount}}',
    'welcome-to-future-forest':
      '<p>Willkommen in deinem zukünftigen Wald!</p><lastP>Noch stehen hier keine Bäume.</lastP>',
    'no-trees': {
      planted: 'Du hast noch keine Bäume gepflanzt.<br />Kaufe Setzlinge und lass deinen Wald wachsen!',
    },
    'redeem-code-title': '',
  },
  'planting-location-overview': {
    'co2-removed-yearly-kg': '{{CO2Removed}} kg CO₂ pro Jahr',
    'co2-removed-yearly-lb': '{{CO2Removed}} Pfund CO₂ pro Jahr',
    'co2-removed-yearly-tUS': '{{CO2Removed}} US-Tonnen CO₂ pro Jahr',
    'co2-removed-yearly-ton': '{{CO2Removed}} Tonnen CO₂ pro Jahr',
    'co2-removed-yearly-t': '{{CO2Removed}} t CO₂ pro Jahr',
    'button_learn-more': 'Mehr erfahren',
    'button_plant-trees': 'Bäume pflanzen',
    'plant-tree-button': 'Baum pflanzen',
    'planting-not-possible': 'In diesem Projekt kann zurzeit nicht gepflanzt werden.',
    'title-HAITI': 'Dein Wald in Haiti',
    'title-HONDURAS': 'Dein Wald in Honduras',
    'title-INDONESIA': 'Dein Wald in Indonesien',
    'title-KENYA': 'Dein Wald in Kenia',
    'title-MADAGASCAR': 'Dein Wald in Madagaskar',
    'title-MOZAMBIQUE': 'Dein Wald in Mosambik',
    'title-NEPAL': 'Dein Wald in Nepal',
    'title-NICARAGUA': 'Dein Wald in Nicaragua',
  },
  project: {
    'haiti-heading': 'Bring die verschwundenen Wälder in <bold>Haiti</bold> zurück',
    'honduras-heading': 'Bring die verschwundenen Wälder in Honduras zurück',
    'indonesia-heading': 'Stelle für Palmöl zerstörte Wälder in <bold>Indonesien</bold> wieder her',
    'kenya-heading': 'Stelle die Wege der Wildtiere in <bold>Kenia</bold> wieder her',
    'madagascar-heading': 'Pflanze Mangroven in <bold>Madagaskar</bold>',
    'mozambique-heading': 'Hilf mit, die Entwaldung in <bold>Mosambik</bold> zu stoppen',
    'nepal-heading': 'Hilf Kleinbauern in <bold>Nepal</bold>, die Wälder nachwachsen zu lassen',
    'nicaragua-heading': 'Unterstütze Bäume auf den Feldern in <bold>Nicaragua</bold>',
    'plant-in-Honduras-button': 'In Honduras pflanzen',
    'plant-Honduras-button': '',
    'plant-in-Mozambique-button': '',
    'plant-in-Nepal-button': '',
  },
  projects: {
    about: '',
    'about-header': 'Über die Projekte',
    description:
      '<0>Hier findest du alle Projekte, in denen du mit sylva Bäume pflanzen kannst.</0><1>Jeder Baum hilft, einen zerstörten Wald wiederherzustellen, und nimmt CO₂ aus der Luft auf.</1><2>Gepflanzt wird von Menschen, die in der Nähe leben und damit ihr Geld verdienen.</2>',
    heading: 'Unsere Projekte',
  },
  'plant-trees-view': {
    'title-HAITI': 'Wie viele Bäume möchtest du in Haiti pflanzen?',
    'title-HONDURAS': 'Wie viele Bäume möchtest du in Honduras pflanzen?',
    'title-INDONESIA': 'Wie viele Bäume möchtest du in Indonesien pflanzen?',
    'title-KENYA': 'Wie viele Bäume möchtest du in Kenia pflanzen?',
    'title-MADAGASCAR': 'Wie viele Bäume möchtest du in Madagaskar pflanzen?',
    'title-MOZAMBIQUE': 'Wie viele Bäume möchtest du in Mosambik pflanzen?',
    'title-NEPAL': 'Wie viele Bäume möchtest du in Nepal pflanzen?',
    'title-NICARAGUA': 'Wie viele Bäume möchtest du in Nicaragua pflanzen?',
  },
  'plant-seedlings-modal': {
    'dismiss-button': 'Schließen',
    'failure-title': 'Das hat nicht geklappt',
    plantedFailed:
      'Deine Setzlinge konnten nicht gepflanzt werden. Bitte prüfe deine Internetverbindung und versuche es noch einmal.',
    purchaseSuccess: 'Dein Kauf hat geklappt. Jetzt kannst du deine Setzlinge pflanzen!',
    purchaseWeeklySuccess: 'Dein Kauf hat geklappt. Ab jetzt bekommst du jede Woche neue Setzlinge!',
    'share-button': 'Teilen',
    plantedWeeklyOffsetSuccess:
      'Deine Setzlinge entfernen in diesem Jahr {{valueInKg}} kg CO₂ aus der Luft und in den nächsten 25 Jahren {{valueInTonnes}} t.',
  },
  'planting-location': {
    title: 'Deine Bäume in {{project}}',
    'tree-name-seedling': 'Sämling',
    'tree-name-seedlings': 'Sämlinge',
    'tree-name-sapling': 'Setzling',
    'tree-name-saplings': 'Setzlinge',
    'tree-name-young-tree': 'junger Baum',
    'tree-name-young-trees': 'junge Bäume',
    'tree-name-mature-tree': 'ausgewachsener Baum',
    'tree-name-mature-trees': 'ausgewachsene Bäume',
    'singular-subtitle': 'Dein {{treeName}} wurde vor {{plantAge}} Tagen in {{project}} gepflanzt.',
    'singular-subtitle_plural': 'Dein {{treeName}} wurde gestern in {{project}} gepflanzt.',
    'plural-subtitle': '{{numberOfTrees}} {{treeNamePlural}} wurden heute in {{project}} gepflanzt.',
    'plural-subtitle_plural': '{{numberOfTrees}} {{treeNamePlural}} wurden gestern in {{project}} gepflanzt.',
  },
  'project-details-stats': {
    'removed-yearly_one': '',
    'removed-yearly_other': '',
    'biodiversity-restored_one': '',
    'biodiversity-restored_other': '',
    'planted-trees': '',
    'co2-removed-yearl': '',
    'seedlings-for-planting': '',
    'seedlings-for-planting_plural': '',
    'seedlings-for-planting_one': 'Setzling',
    'seedlings-for-planting_other': 'Setzlinge',
    'biodiversity-restored-sq-mi': '{{value, number}} Quadratmeilen',
    'less-on-yearly-footprint_percent': '<bold>{{value, percent}}</bold> weniger<br />Fußabdruck pro Jahr',
  },
  'project-details': {
    'stats-title': 'Zahlen zum Projekt',
    about: {
      heading: 'Über das Projekt',
      content_haiti:
        '<0>Haiti war früher zum größten Teil von Wald bedeckt. Vieles davon wurde für Holzkohle und Ackerland gefällt. Ohne Bäume spült der Regen den fruchtbaren Boden von den Hängen.</0>',
      content_honduras:
        '<0>Honduras hat Kiefernwälder in den Bergen und Mangroven an den Küsten. Viel Wald ist für Holz und Weideland verschwunden. Darunter leiden vor allem die Familien auf dem Land.</0>',
      content_indonesia:
        '<0>In Indonesien wachsen rund 20<nbsp>% aller Mangroven der Welt. Viele Wälder mussten Palmöl und Garnelenteichen weichen. Mit ihnen verschwinden Tiere, Pflanzen und der Schutz der Küsten.</0>',
      content_kenya:
        '<0>Die Bergwälder Kenias speichern das Wasser für große Teile des Landes. Wo sie gefällt werden, trocknen Flüsse aus. Auch Elefanten und andere Wildtiere verlieren ihre Wege.</0>',
      content_madagascar:
        '<0>Über 80<nbsp>% der Pflanzenarten Madagaskars wachsen nirgendwo sonst. Ein großer Teil der Wälder ist schon verschwunden. Viele Menschen sind arm und brauchen das Land und das Holz zum Leben.</0>',
      content_mozambique:
        '<0>Mosambik hat eine der längsten Küsten Afrikas. Viele Mangroven wurden dort für Brennholz und Holzkohle gefällt. Seitdem treffen Stürme und Hochwasser die Dörfer stärker.</0>',
      content_nepal:
        '<0>Rund 40<nbsp>% von Nepal sind mit Wald bedeckt. An vielen steilen Hängen fehlen die Bäume aber. Dort drohen in der Regenzeit Erdrutsche.</0>',
      content_nicaragua:
        '<0>In Nicaragua wachsen große Regenwälder. Jedes Jahr geht Wald für Viehweiden und Felder verloren. Viele Kleinbauern spüren, dass der Boden schlechter und das Wetter trockener wird.</0>',
    },
    description: {
      heading: 'Warum dieses Projekt?',
      content_haiti:
        '<0>Neue Bäume halten den Boden an den Hängen fest.</0><1>Sie geben den Familien Schatten, Früchte und Holz.</1><2>Das Pflanzen schafft außerdem Arbeit in Gegenden, in denen es wenig davon gibt.</2>',
      content_honduras:
        '<0>Neue Wälder schützen Hänge und Küsten, wenn Hurrikans kommen.</0><1>Wer die Bäume pflanzt und pflegt, verdient damit ein eigenes Einkommen.</1>',
      content_indonesia:
        '<0>Mangroven speichern viel Kohlenstoff in ihren Wurzeln und im Schlamm ringsum.</0><1>Zwischen ihren Wurzeln wachsen Fische und Krabben heran, von denen die Menschen an der Küste leben.</1>',
      content_kenya:
        '<0>Neue Bäume verbinden Wälder, die heute voneinander getrennt sind, damit Tiere wieder wandern können.</0><1>Sie halten Wasser im Boden und bringen den Menschen vor Ort Arbeit.</1>',
      content_madagascar:
        '<0>Mangroven wachsen schnell und speichern viel CO₂.</0><1>Sie schützen die Küste vor Stürmen und geben Fischen und Vögeln ein Zuhause.</1><2>Die Dörfer pflanzen sie selbst und werden dafür bezahlt.</2>',
      content_mozambique:
        '<0>Neue Mangroven bremsen Wellen und Wind, bevor sie die Dörfer erreichen.</0><1>Die Arbeit beim Pflanzen gibt vielen Familien ein sicheres Einkommen.</1>',
      content_nepal:
        '<0>Die Wurzeln der Bäume halten die Hänge fest und schützen die Dörfer darunter.</0><1>Kleinbauern ernten Früchte und Futter für ihre Tiere.</1><2>Auch seltene Tiere finden wieder Platz zum Leben.</2>',
      content_nicaragua:
        '<0>Bäume zwischen Kaffee und Kakao spenden Schatten und halten den Boden feucht.</0><1>So ernten die Kleinbauern zuverlässiger und müssen keinen neuen Wald fällen.</1>',
    },
    stats: {
      heading: 'Das hat das Projekt erreicht',
      'biodiversity-restored': '<0>{{value, number}}__UNIT__</0>\nLebensraum wiederhergestellt',
      'removed-yearly': '<0>{{value, number}}__UNIT__</0>\nCO₂ pro Jahr entfernt',
      'less-on-yearly-footprint_percent': '<0>{{value, percent}}</0>\nweniger Fußabdruck pro Jahr',
      'local-planting-jobs': '<0>{{value, number}}</0>\nArbeitsplätze beim Pflanzen vor Ort',
      'planted-trees': '<0>{{value, number}}</0>\nBaum gepflanzt',
      'seedlings-for-planting': '<0>{{value, number}}</0>\nSetzling zum Pflanzen',
      'planted-trees_plural': '<0>{{value, number}}</0>\nBäume gepflanzt',
      'seedlings-for-planting_plural': '<0>{{value, number}}</0>\nSetzlinge zum Pflanzen',
    },
  },
  'tree-reward': {
    byline: '{{companyName}} hat dich mit Setzlingen belohnt. Such dir aus, wo du sie pflanzen möchtest!',
    'your-company-byline': '',
    'not-now-button': 'Nicht jetzt',
    'plant-button': 'Pflanzen',
  },
  overview: {
    'heading-HAITI-kg_one': '<bold>{{treesPlanted}} Baum</bold> in Haiti / <bold>{{CO2Removed}} kg</bold>',
    'heading-HAITI-kg_other': '<bold>{{treesPlanted}} Bäume</bold> in Haiti / <bold>{{CO2Removed}} kg</bold>',
    'heading-HAITI-lb_one': '<bold>{{treesPlanted}} Baum</bold> in Haiti / <bold>{{CO2Removed}} lb</bold>',
    'heading-HAITI-lb_other': '<bold>{{treesPlanted}} Bäume</bold> in Haiti / <bold>{{CO2Removed}} lb</bold>',
    'heading-HAITI-t_one': '<bold>{{treesPlanted}} Baum</bold> in Haiti / <bold>{{CO2Removed}} t</bold>',
    'heading-HAITI-t_other': '<bold>{{treesPlanted}} Bäume</bold> in Haiti / <bold>{{CO2Removed}} t</bold>',
    'heading-HAITI-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Haiti / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-HAITI-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Haiti / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-HONDURAS-kg_one':
      '<bold>{{treesPlanted}} Baum</bold> in Honduras / <bold>{{CO2Removed}} kg</bold>',
    'heading-HONDURAS-kg_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Honduras / <bold>{{CO2Removed}} kg</bold>',
    'heading-HONDURAS-lb_one':
      '<bold>{{treesPlanted}} Baum</bold> in Honduras / <bold>{{CO2Removed}} lb</bold>',
    'heading-HONDURAS-lb_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Honduras / <bold>{{CO2Removed}} lb</bold>',
    'heading-HONDURAS-t_one':
      '<bold>{{treesPlanted}} Baum</bold> in Honduras / <bold>{{CO2Removed}} t</bold>',
    'heading-HONDURAS-t_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Honduras / <bold>{{CO2Removed}} t</bold>',
    'heading-HONDURAS-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Honduras / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-HONDURAS-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Honduras / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-INDONESIA-kg_one':
      '<bold>{{treesPlanted}} Baum</bold> in Indonesien / <bold>{{CO2Removed}} kg</bold>',
    'heading-INDONESIA-kg_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Indonesien / <bold>{{CO2Removed}} kg</bold>',
    'heading-INDONESIA-lb_one':
      '<bold>{{treesPlanted}} Baum</bold> in Indonesien / <bold>{{CO2Removed}} lb</bold>',
    'heading-INDONESIA-lb_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Indonesien / <bold>{{CO2Removed}} lb</bold>',
    'heading-INDONESIA-t_one':
      '<bold>{{treesPlanted}} Baum</bold> in Indonesien / <bold>{{CO2Removed}} t</bold>',
    'heading-INDONESIA-t_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Indonesien / <bold>{{CO2Removed}} t</bold>',
    'heading-INDONESIA-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Indonesien / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-INDONESIA-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Indonesien / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-KENYA-kg_one': '<bold>{{treesPlanted}} Baum</bold> in Kenia / <bold>{{CO2Removed}} kg</bold>',
    'heading-KENYA-kg_other': '<bold>{{treesPlanted}} Bäume</bold> in Kenia / <bold>{{CO2Removed}} kg</bold>',
    'heading-KENYA-lb_one': '<bold>{{treesPlanted}} Baum</bold> in Kenia / <bold>{{CO2Removed}} lb</bold>',
    'heading-KENYA-lb_other': '<bold>{{treesPlanted}} Bäume</bold> in Kenia / <bold>{{CO2Removed}} lb</bold>',
    'heading-KENYA-t_one': '<bold>{{treesPlanted}} Baum</bold> in Kenia / <bold>{{CO2Removed}} t</bold>',
    'heading-KENYA-t_other': '<bold>{{treesPlanted}} Bäume</bold> in Kenia / <bold>{{CO2Removed}} t</bold>',
    'heading-KENYA-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Kenia / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-KENYA-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Kenia / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-MADAGASCAR-kg_one':
      '<bold>{{treesPlanted}} Baum</bold> in Madagaskar / <bold>{{CO2Removed}} kg</bold>',
    'heading-MADAGASCAR-kg_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Madagaskar / <bold>{{CO2Removed}} kg</bold>',
    'heading-MADAGASCAR-lb_one':
      '<bold>{{treesPlanted}} Baum</bold> in Madagaskar / <bold>{{CO2Removed}} lb</bold>',
    'heading-MADAGASCAR-lb_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Madagaskar / <bold>{{CO2Removed}} lb</bold>',
    'heading-MADAGASCAR-t_one':
      '<bold>{{treesPlanted}} Baum</bold> in Madagaskar / <bold>{{CO2Removed}} t</bold>',
    'heading-MADAGASCAR-t_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Madagaskar / <bold>{{CO2Removed}} t</bold>',
    'heading-MADAGASCAR-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Madagaskar / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-MADAGASCAR-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Madagaskar / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-MOZAMBIQUE-kg_one':
      '<bold>{{treesPlanted}} Baum</bold> in Mosambik / <bold>{{CO2Removed}} kg</bold>',
    'heading-MOZAMBIQUE-kg_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Mosambik / <bold>{{CO2Removed}} kg</bold>',
    'heading-MOZAMBIQUE-lb_one':
      '<bold>{{treesPlanted}} Baum</bold> in Mosambik / <bold>{{CO2Removed}} lb</bold>',
    'heading-MOZAMBIQUE-lb_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Mosambik / <bold>{{CO2Removed}} lb</bold>',
    'heading-MOZAMBIQUE-t_one':
      '<bold>{{treesPlanted}} Baum</bold> in Mosambik / <bold>{{CO2Removed}} t</bold>',
    'heading-MOZAMBIQUE-t_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Mosambik / <bold>{{CO2Removed}} t</bold>',
    'heading-MOZAMBIQUE-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Mosambik / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-MOZAMBIQUE-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Mosambik / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-NEPAL-kg_one': '<bold>{{treesPlanted}} Baum</bold> in Nepal / <bold>{{CO2Removed}} kg</bold>',
    'heading-NEPAL-kg_other': '<bold>{{treesPlanted}} Bäume</bold> in Nepal / <bold>{{CO2Removed}} kg</bold>',
    'heading-NEPAL-lb_one': '<bold>{{treesPlanted}} Baum</bold> in Nepal / <bold>{{CO2Removed}} lb</bold>',
    'heading-NEPAL-lb_other': '<bold>{{treesPlanted}} Bäume</bold> in Nepal / <bold>{{CO2Removed}} lb</bold>',
    'heading-NEPAL-t_one': '<bold>{{treesPlanted}} Baum</bold> in Nepal / <bold>{{CO2Removed}} t</bold>',
    'heading-NEPAL-t_other': '<bold>{{treesPlanted}} Bäume</bold> in Nepal / <bold>{{CO2Removed}} t</bold>',
    'heading-NEPAL-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Nepal / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-NEPAL-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Nepal / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-NICARAGUA-kg_one':
      '<bold>{{treesPlanted}} Baum</bold> in Nicaragua / <bold>{{CO2Removed}} kg</bold>',
    'heading-NICARAGUA-kg_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Nicaragua / <bold>{{CO2Removed}} kg</bold>',
    'heading-NICARAGUA-lb_one':
      '<bold>{{treesPlanted}} Baum</bold> in Nicaragua / <bold>{{CO2Removed}} lb</bold>',
    'heading-NICARAGUA-lb_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Nicaragua / <bold>{{CO2Removed}} lb</bold>',
    'heading-NICARAGUA-t_one':
      '<bold>{{treesPlanted}} Baum</bold> in Nicaragua / <bold>{{CO2Removed}} t</bold>',
    'heading-NICARAGUA-t_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Nicaragua / <bold>{{CO2Removed}} t</bold>',
    'heading-NICARAGUA-tUS_one':
      '<bold>{{treesPlanted}} Baum</bold> in Nicaragua / <bold>{{CO2Removed}} US-Tonnen</bold>',
    'heading-NICARAGUA-tUS_other':
      '<bold>{{treesPlanted}} Bäume</bold> in Nicaragua / <bold>{{CO2Removed}} US-Tonnen</bold>',
  },
  'plant-in-Nicaragua-button': 'In Nicaragua pflanzen',
  'purchase-seedlings-modal': {
    'success-title': 'Du hast {{amount}}<nbsp>🌱 gekauft!',
  },
  'redeem-voucher': {
    byline: 'Gib deinen Gutscheincode ein und du bekommst kostenlose Setzlinge.',
    'enter-code': 'Code eingeben',
    title: 'Hast du einen Gutschein?',
  },
  'tab-title': tabTitles,
  'tab-title-faqs': tabTitles.faqs,
  'tab-title-my-forest': tabTitles['my-forest'],
  'tab-title-projects': tabTitles.projects,
  'honduras-heading': '',
  faqs: {
    'how-sylva-plants': {
      title: 'Wie pflanzt sylva deine Bäume?',
      content:
        '<p>Jeden Monat zählen wir alle Setzlinge, die in der App gepflanzt wurden, und bezahlen sie bei unserem Pflanzpartner.¹</p><p>In der nächsten Pflanzzeit kommen die Bäume in die Erde. Unsere Zahlungen kannst du öffentlich einsehen.²</p>',
      footnotes: { '0': '', '1': '' },
      paragraphs: footnotes['how-sylva-plants'],
    },
    'nine-boundaries': {
      title: 'Die neun planetaren Grenzen und Bäume',
      content:
        '<p>Die Wissenschaft beschreibt neun Grenzen, innerhalb derer Menschen auf der Erde gut leben können. Mehrere davon sind schon überschritten.¹</p><p>Wälder helfen bei mehreren zugleich: Sie speichern Kohlenstoff, halten Wasser im Boden und sind das Zuhause vieler Arten.</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'planting-locations': {
      title: 'Wie werden die Standorte ausgewählt?',
      content:
        '<p>Wir pflanzen dort, wo Wälder verloren gegangen sind und die Menschen sie zurückhaben möchten.¹</p><p>Wichtig sind auch das richtige Klima für heimische Bäume und eine Gemeinschaft, die sich um sie kümmert.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'planting-partner': {
      title: 'Wer ist unser Pflanzpartner?',
      content:
        '<p>Zuze Reforestation Projects ist eine gemeinnützige Organisation, die Wälder wiederherstellt.¹</p><p>Sie stellt dafür Menschen an, die in der Nähe leben. So haben Familien ein Einkommen und einen guten Grund, den Wald zu schützen.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'tree-types': {
      title: 'Welche Bäume pflanzen wir?',
      content:
        '<p>Vor allem Mangroven. Sie wachsen schnell, speichern viel Kohlenstoff und schützen die Küsten vor Stürmen.</p><p>Weiter im Landesinneren pflanzen wir heimische Arten, die zum Boden und zum Klima passen.</p>',
    },
    'trees-balance-emission': {
      title: 'Wie können Bäume deine Emissionen ausgleichen?',
      content:
        '<p>Bäume nehmen CO₂ aus der Luft auf und speichern den Kohlenstoff in Holz, Wurzeln und Blättern.</p><p>Das rechnen wir gegen deinen Fußabdruck auf. Am besten ist trotzdem das CO₂, das gar nicht erst entsteht.</p>',
    },
    'trees-safety': {
      title: 'Wie werden deine Bäume geschützt?',
      content:
        '<p>Die Menschen, die die Bäume pflanzen, leben in der Nähe und pflegen sie auch danach.</p><p>Sie schützen die jungen Wälder vor Feuer, Weidetieren und Abholzung.¹</p>',
      footnotes: footnotes['trees-safety'],
    },
    'virtual-forest': {
      title: 'Wie funktioniert der virtuelle Wald?',
      content:
        '<p>Jeder Baum in deinem virtuellen Wald steht für einen echten Baum im selben Projekt.</p><p>Er beginnt als Sämling und wächst mit der Zeit. Schau ab und zu vorbei!</p>',
    },
    'why-plant': {
      title: 'Warum sollten wir Bäume pflanzen?',
      content:
        '<p>Wälder nehmen einen großen Teil des CO₂ auf, das die Menschen ausstoßen.¹ Sie sind das Zuhause der meisten Tiere und Pflanzen an Land.²</p><p>Sie kühlen die Luft und halten den Boden fest.³ Und viele Millionen Menschen leben von ihnen.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
};
