/*
 * Builds the French texts for the forest, restoration, planting and project screens, partly
 * written out and partly generated. Maps from a place key to a French phrase feed the family
 * helper, which puts each map key where the star stands in a key pattern and passes the phrase to
 * a function that writes the sentence. Three local helpers wrap that step for texts that also vary
 * by unit or growth stage, and their results are spread into the exported object. Generation
 * happens once, when the module loads; {{...}} slots survive it untouched and are filled later,
 * unlike the ${...} parts, which are resolved here.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * The preposition is stored with the country because French changes it: 'en Haïti', 'à
 * Madagascar', 'au Népal'. A sentence template can therefore append the phrase as it is, so 'Votre
 * forêt' plus the kenya entry gives 'Votre forêt au Kenya'. The map keys become part of the text
 * keys, for example heading-kenya, so renaming one renames the texts derived from it in the kpis,
 * location, planting, planted-tree and trees sections. The longer titles under projects and the
 * descriptions under project-details are written by hand and do not follow a change made here.
 * Phrases start in lower case since they land mid-sentence.
 */
const TREE_PROJECTS = {
  haiti: 'en Haïti',
  madagascar: 'à Madagascar',
  nepal: 'au Népal',
  indonesia: 'en Indonésie',
  mozambique: 'au Mozambique',
  kenya: 'au Kenya',
  nicaragua: 'au Nicaragua',
  honduras: 'au Honduras',
};
/**
 * Places whose texts speak of restored land, in square metres, instead of planted trees, which is
 * why they stay apart from the countries above. They give 'Votre zone restaurée à Farnham Heath'
 * as a location heading, and the planted-tree modal runs through them twice, once for keys ending
 * in -kg and once for -t, so loch_leven yields heading_loch_leven-kg and heading_loch_leven-t. The
 * phrases only fit after wording that accepts 'à' or 'dans'. The planting question needs 'de',
 * 'du' or 'des' and the land figures need a capital, so both of those carry their own map, to be
 * extended alongside this one.
 */
const SITES = {
  farnham_heath: 'à Farnham Heath',
  loch_leven: 'dans le Loch Leven',
  middleton_lakes: 'dans les lacs Middleton',
};
/**
 * Kept separate because these two places take tree wording in one spot and seedling wording in
 * others. The location headings merge them with the countries, giving 'Votre forêt à Rügen 1'; the
 * two maps share no key, so neither overwrites the other in that merge. The planting question asks
 * how many 'semis' to spend instead of how many trees to plant, and the planted-tree heading shows
 * a seedling emoji where the countries get a tree. Their land figures come from the map inside
 * landIn, which repeats both keys with a capital letter, so a rename has to be made there too.
 */
const RUEGEN = { ruegen_1: 'à Rügen 1', ruegen_2: 'à Rügen 2' };

/**
 * Makes the trees-and-CO2 line for each country in both numbers. The unit goes into the key and
 * shown into the text, and they may differ: treesIn('lb', 'livres') gives the key
 * trees-in-nepal-lb_other, whose text ends in 'livres', while 'tUS' is displayed as plain 't'.
 * Eight countries in two forms make sixteen entries per call. The two family results cannot
 * collide, since one set of keys ends in _one and the other in _other. Unit is a type parameter so
 * that the literal passed in stays visible in the key types; shown never reaches a key, so string
 * is enough.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> arbre ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> arbres ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * Counterpart of treesIn for land: {{treesPlanted}} carries an area in m² here, so there is no
 * singular or plural form, and the unit serves both as key suffix and as displayed text. Each
 * phrase opens with a capital because it is set off after the figure. The explicit farnham_heath
 * entry must stay after the spread: it has the same key as a generated one and replaces it, so the
 * text without the middle dot wins and a call still yields five entries. The as const there gives
 * the key a template literal type instead of plain string.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    {
      farnham_heath: 'À Farnham Heath',
      loch_leven: 'Dans le Loch Leven',
      middleton_lakes: 'Dans les lacs Middleton',
      ruegen_1: 'À Rügen 1',
      ruegen_2: 'À Rügen 2',
    },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> À Farnham Heath / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Produces six texts for one growth stage: singular and plural for a tree planted today, yesterday
 * or longer ago. Day 0 and day 1 have their own wording, which avoids 'il y a 1 jours'. The
 * singular argument brings its determiner, 'Cet arbre', but the plural one is a bare noun, since
 * 'Ces' and the number are put before it; both must be masculine to agree with 'planté' and
 * 'plantés'. The verb closes each map entry because it varies in number, while the shared ending
 * is added last. For stage 2, '-day0_one' becomes tree-stage2-day0_one, starting 'Ce jeune arbre a
 * été planté aujourd'hui'.
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string) =>
  family(
    {
      _one: `${one} a été planté il y a {{plantAge}} jours et pousse`,
      _other: `Ces <bold>{{numberOfTrees}}</bold> ${other} ont été plantés il y a {{plantAge}} jours et poussent`,
      '-day0_one': `${one} a été planté aujourd'hui et pousse`,
      '-day0_other': `Ces <bold>{{numberOfTrees}}</bold> ${other} ont été plantés aujourd'hui et poussent`,
      '-day1_one': `${one} a été planté hier et pousse`,
      '-day1_other': `Ces <bold>{{numberOfTrees}}</bold> ${other} ont été plantés hier et poussent`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} joyeusement dans votre forêt {{project}}.`,
  );

/**
 * One text serves both plural keys of the modal because the sentence puts no noun after the
 * missing number: 'il vous en manque encore 1' and 'il vous en manque encore 4' both read
 * correctly. Here {{seedlings}} is the full price of 1 m² and {{seedlingsMissing}} is the gap, so
 * with a price of 10 and 6 in hand the slots take 10 and 4. The tree version of the same modal
 * does name the noun after the gap, 'plant supplémentaire' or 'plants supplémentaires', and so
 * needs two separate strings.
 */
const MISSING_FOR_RESTORATION =
  "Pour restaurer 1 m² de terrain, il vous faut <bold>{{seedlings}} plants</bold>. Pour l'instant, il vous en manque encore {{seedlingsMissing}} pour votre parcours de restauration.";

/**
 * Slot names are used differently from the constant above: the price of 1 m² is {{cost}}, and
 * {{seedlings}} is the number still missing. With a price of 10 and 6 in hand, cost is 10 and
 * seedlings is 4; passing the price as seedlings, as the other text expects, would show the wrong
 * gap. Both plural keys under rspb point here, which works because 'semis' is spelled the same in
 * the singular and the plural. The two constants cannot replace one another without changing the
 * values their callers supply.
 */
const TOO_FEW_TO_RESTORE =
  "Pour restaurer <bold>1 m²</bold>, il vous faut <bold>{{cost}} semis</bold>.<br>Pour l'instant, il vous manque encore <bold>{{seedlings}} semis</bold> pour commencer votre parcours de restauration.";

/**
 * Order matters around the spreads: a later key replaces an equal earlier one, so
 * tree-stage1-day1_one has to follow treeStage(1, ...) to take effect. Unit suffixes are not
 * uniform and are case-sensitive: the product offsets use tUs, the tree lines tUS, and other
 * figures ton. The planted-tree modal joins places with an underscore, heading_kenya, while other
 * sections use a hyphen, heading-kenya. In the FAQ, raised numbers in the content go with a
 * footnotes field taken from the shared addresses module; answers without such numbers have no
 * field, so add or remove the two together.
 */
export const forest = {
  title: 'Fôret',
  'title-rspb': 'Restauration',
  'no-map': 'Votre navigateur ne peut pas afficher la carte. Tout le reste de la forêt fonctionne sans elle.',
  'check-mark': 'Cliquez sur un arbre pour voir combien il a grandi\u00a0!',
  'not-enough-seedlings-modal-heading': 'Oops!',
  'not-enough-seedlings-modal-subheading': "Vous n'avez pas assez de plants pour la restauration",
  'not-enough-seedlings-modal-trees-subheading': "Vous n'avez pas assez de plants pour planter un arbre",
  'not-enough-seedlings-modal-text_one': MISSING_FOR_RESTORATION,
  'not-enough-seedlings-modal-text_other': MISSING_FOR_RESTORATION,
  'not-enough-seedlings-modal-trees-text_one':
    'Pour planter un arbre, il vous faut <bold>{{seedlings}} plants</bold>. Gagnez {{seedlingsMissing}} plant supplémentaire pour y arriver.',
  'not-enough-seedlings-modal-trees-text_other':
    'Pour planter un arbre, il vous faut <bold>{{seedlings}} plants</bold>. Gagnez {{seedlingsMissing}} plants supplémentaires pour y arriver.',
  'my-forest': {
    title: 'Ma forêt',
    heading: 'Résumé De La Forêt De {{username}}',
    'heading-fallback': 'Votre Résumé Forestier',
    'content-no-trees':
      "Vous n'avez pas encore planté d'arbres.<br />Gagnez ou achetez des plants pour faire pousser votre forêt et compenser vos émissions\u00a0! <br />Dès que vous aurez commencé, vous trouverez ici un aperçu de vos arbres.",
    'action-visit': 'Visite',
    'heading-buy-seedlings': 'Acheter Des Arbres Pour Éliminer Le CO₂',
    'seedling-product-discount': '{{discount, percent}} Remise',
    'heading-voucher': 'Avez-vous Un Bon?',
    'text-redeem-code': 'Utilisez Le Code',
    'action-redeem': 'Racheter',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO₂ / Année',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb CO₂ / Année',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO₂ / Année',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO₂ / Année',
    kpis: {
      'trees-planted_one': 'Arbre<br>Planté',
      'trees-planted_other': 'Arbres<br>Plantés',
      'co2-removed-text': 'Supprimé<br>Annuel',
      seedlings_one: 'Semis',
      seedlings_other: 'Semis',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} tCO2',
      'co2-removed-units-lb': '{{CO2Removed}} livre de CO2',
      'co2-removed-units-ton': '{{CO2Removed}} tonne de CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'livres'),
      ...treesIn('tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Ma restauration',
    heading: 'Résumé de la restauration de {{username}}',
    'heading-fallback': 'Votre résumé de restauration',
    content:
      "<p>Hé\u00a0! Regardez où en est votre parcours de restauration et tout l'impact que vous avez déjà\u00a0!</p>",
    'content-nothing-restored':
      "<p>Vous n'avez pas encore restauré d'habitats.</p><p>Faites votre examen chaque jour, gagnez vos 7 premiers plants et commencez votre propre parcours de restauration\u00a0!</p><p>Dès que vous aurez restauré des habitats, vous en trouverez ici un aperçu.</p>",
    kpis: {
      'carbon-captured': 'Carbone<br>Capturé',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} tCO₂',
      'habitats-restored': 'Habitats<br>restaurés',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Disponible<br>Semis',
      available_seedlings_other: '<br>Plants disponibles',
    },
  },
  'forest-location': {
    'action-learn': 'apprendre encore plus',
    'action-plant': 'Plante',
    'action-restore': 'Restaurer',
    ...family({ ...TREE_PROJECTS, ...RUEGEN }, 'heading-*', (place) => `Votre forêt ${place}`),
    ...family(SITES, 'heading-*', (place) => `Votre zone restaurée ${place}`),
  },
  projects: {
    title: 'Projets',
    heading: 'À Propos De Nos Projets',
    content:
      "<p>Découvrez tous les projets de restauration de la biodiversité que vous pouvez soutenir sur sylva.</p><p>Plantez des arbres et restaurez des forêts dévastées pour faire encore plus pour l'environnement.</p><p>Tous les projets sont menés par notre partenaire de plantation exclusif, <zuzeLink>Zuze Reforestation Projets</zuzeLink>. Zuze est une organisation à but non lucratif de premier plan, avec une mission formidable\u00a0! Dépensez {{seedlingCost}} plants pour planter un arbre.</p>",
    'warning-planting-disabled': "Il n'est pas possible de planter dans ce projet pour le moment.",
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}} arbres plantés</bold>',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> m² restaurés au total',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}} arbres plantés</bold> par vous',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² restaurés par vous',
    'action-learn-more': 'apprendre encore plus',
    'action-plant': 'Plante',
    'action-restore': 'Restaurer',
    'heading-haiti': 'Restaurez Les Forêts Disparues En Haïti',
    'heading-madagascar': 'Faites Pousser Des Mangroves À Madagascar',
    'heading-nepal': 'Soutenez Les Paysans Qui Font Renaître Les Forêts Au Népal',
    'heading-indonesia': "Restaurez Les Forêts Dévastées Par L'huile De Palme En Indonésie",
    'heading-mozambique': 'Aidez À Stopper La Déforestation Au Mozambique',
    'heading-kenya': 'Restaurez Les Corridors De La Faune Sauvage Au Kenya',
    'heading-nicaragua': "Soutenez Des Projets D'agroforesterie Au Nicaragua",
    'heading-honduras': 'Restaurez les forêts disparues au Honduras',
    'heading-farnham_heath': 'Créez des landes riches et variées à Farnham Heath',
    'heading-loch_leven': 'Plantez des brassicacées dans le Loch Leven',
    'heading-middleton_lakes':
      "Créez des zones protégées de nidification et d'alimentation dans les lacs Middleton",
  },
  'plant-trees': {
    'no-seedlings': "Oops! Vous n'avez pas assez de plants",
    'cta-plant': 'Plante',
    'cta-restore': 'Restaurer',
    'cta-learn-more-button': 'apprendre encore plus',
    'cta-buy': 'Achetez 🌱',
    rspb: {
      'no-seedlings_one': TOO_FEW_TO_RESTORE,
      'no-seedlings_other': TOO_FEW_TO_RESTORE,
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Combien d'arbres voulez-vous planter ${place}`),
    ...family(
      {
        farnham_heath: 'de Farnham Heath',
        loch_leven: 'du Loch Leven',
        middleton_lakes: 'des lacs Middleton',
      },
      'heading-*',
      (place) => `Combien de semis voulez-vous dépenser pour la restauration ${place}\u00a0?`,
    ),
    ...family(RUEGEN, 'heading-*', (place) => `Combien de semis voulez-vous dépenser ${place}\u00a0?`),
  },
  'planted-tree-modal': {
    heading: 'Génial!',
    'heading-rspb': 'Bien joué!',
    text: 'Ces jeunes arbres deviendront des arbres matures qui élimineront <bold>{{amount}} kg</bold> de CO2 par an\u00a0!',
    'text-rspb': 'Pour cela, vous avez dépensé <bold>{{amount}}</bold> de vos plants.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Vous en avez planté {{amount}} 🌳 ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `Vous en avez planté {{amount}}  🌱 ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Vous avez restauré {{amount}} m² ⛰️ ${place} et capturé {{carbonCaptured}} kg de CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Vous avez restauré {{amount}} m² ⛰️ ${place} et capturé {{carbonCaptured}} t de CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Génial!',
    'subheading-redeamed': 'Vous avez échangé {{seedlings}}🌱 ',
    'subheading-purchased': 'Vous en avez acheté {{seedlings}}🌱 ',
    text: 'Dépensez {{amount}} plants pour planter {{trees}} arbres, qui peuvent absorber <bold>{{co2}} kg</bold> de CO2 par an\u00a0!',
  },
  trees: {
    'loading-error': "Désolé, les données ne sont pas disponibles en raison d'une erreur inattendue",
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Votre forêt ${place}`),
    ...treeStage(1, 'Cet arbre', 'arbres'),
    'tree-stage1-day1_one':
      'Cet arbre a été planté hier et pousse joyeusement dans votre forêt {{project}} .',
    ...treeStage(2, 'Ce jeune arbre', 'jeunes arbres'),
    ...treeStage(3, 'Ce jeune arbre', 'jeunes arbres'),
    ...treeStage(4, 'Cet arbre mature', 'arbres matures'),
  },
  'buy-seedlings': {
    heading: "Vous N'avez Pas De Plants À Planter",
    text: "Gagnez davantage de plants en récompense ou achetez-en pour aider à restaurer des forêts dévastées et à éliminer le CO₂ de l'atmosphère.",
  },
  faqs: {
    heading: 'Questions fréquemment posées',
    title: 'FAQ',
    'trees-balance-emission': {
      heading: 'Comment les arbres peuvent-ils compenser vos émissions\u00a0?',
      content:
        "<p>Les arbres absorbent du dioxyde de carbone et en font leur bois, leurs racines et leurs feuilles. Ce qu'ils ont absorbé ne retourne pas dans l'air tant qu'ils sont debout.</p><p>Chaque plant que vous mettez en terre devient un arbre qui élimine environ 12,5 kg de CO2 par an, en moyenne sur les 25 prochaines années.</p><p>Nous déduisons cela de votre empreinte annuelle. La meilleure tonne de CO2 reste celle qui n'est jamais émise\u00a0: les arbres s'ajoutent aux bonnes habitudes, ils ne les remplacent pas.</p>",
    },
    'tree-types': {
      heading: 'Quels arbres plantons-nous\u00a0?',
      content:
        '<p>Surtout des palétuviers, les arbres des mangroves. Ils poussent vite, stockent beaucoup de carbone dans leurs racines et dans la vase qui les entoure, et protègent les côtes des tempêtes.</p>Plus loin dans les terres, nous plantons des espèces indigènes que les planteurs locaux connaissent et choisissent. Beaucoup donnent aussi des fruits.',
    },
    'planting-locations': {
      heading: 'Comment les sites sont-ils choisis\u00a0?',
      content:
        "<p>Nous plantons là où des forêts ont disparu et où les habitants souhaitent les voir revenir.</p><p>Notre partenaire recherche des terres dégradées, un climat qui convient aux arbres indigènes et une communauté prête à en prendre soin.¹</p><p>Beaucoup de ces endroits comptent parmi les plus pauvres du monde. Les plantations y apportent donc aussi un travail stable et correctement payé.</p><p>Un site n'est ouvert qu'une fois les droits sur les terres définitivement réglés.</p>",
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Comment vos arbres sont-ils protégés\u00a0?',
      content:
        "<p>Les personnes qui plantent les arbres vivent juste à côté et gagnent leur vie en s'en occupant.</p><p>Des gardiens recrutés dans les villages protègent les jeunes forêts du feu, du bétail et de l'abattage.¹</p><p>Certains plants ne survivent pas. Nous en plantons donc plus que nous n'en comptons, pour que votre arbre soit bien un arbre debout.</p>",
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Comment sylva plante-t-elle vos arbres\u00a0?',
      content:
        "<p>Au début de chaque mois, nous additionnons tous les arbres plantés dans l'application le mois précédent et les payons à notre partenaire de plantation.¹</p><p>Ils sont ensuite mis en terre à la saison de plantation suivante. Vous pouvez consulter chaque paiement dans notre registre public des plantations.²</p>",
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Comment fonctionne la forêt virtuelle\u00a0?',
      content:
        "<p>Chaque arbre de votre carte correspond à un vrai arbre du projet. C'est d'abord un petit plant, qui grandit sur votre carte comme il grandit en terre.</p><p>Rendez-lui visite de temps en temps\u00a0: au bout d'un mois, c'est un jeune arbre, et au bout de six mois, il est devenu grand.</p>",
    },
    'planting-partner': {
      heading: 'Voici notre partenaire de plantation, Zuze Reforestation Projects\u00a0!',
      content:
        "<p>Zuze Reforestation Projects est une organisation à but non lucratif qui restaure des forêts en employant les personnes qui vivent à côté.¹</p><p>Elles font pousser les plants, les mettent en terre et veillent sur eux jusqu'à ce qu'ils se débrouillent tout seuls.</p><p>Les familles y gagnent un revenu à elles et une bonne raison de laisser la forêt debout.</p><p>Avec la forêt reviennent l'eau propre, les sols fertiles et les animaux qui étaient partis.</p><p>Vos arbres ne pourraient pas être entre de meilleures mains.</p>",
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Les neuf limites planétaires et les arbres',
      content:
        "<p>Les scientifiques ont décrit neuf limites à l'intérieur desquelles l'humanité peut bien vivre sur Terre, du climat à l'eau douce et à la diversité du vivant. Plusieurs d'entre elles sont déjà franchies. Les forêts agissent sur plus d'une à la fois\u00a0: elles stockent le carbone, retiennent l'eau, maintiennent les sols et abritent la plupart des espèces terrestres.¹</p>",
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Pourquoi planter des arbres\u00a0?',
      content:
        "<p>Parce que cela fonctionne, et parce que nous pouvons commencer aujourd'hui.</p><p>Les forêts absorbent une bonne partie du CO2 que l'humanité émet chaque année.¹</p><p>Elles abritent la plupart des animaux et des plantes terrestres.²</p><p>Elles rafraîchissent l'air, font venir la pluie et retiennent le sol quand elle tombe.³</p><p>Et pour des millions de personnes, elles sont une source de nourriture, de remèdes et de travail.⁴</p>",
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'sur',
    'heading-progress': 'le progrès',
    'heading-why-this-project': 'Pourquoi ce projet\u00a0?',
    'action-restore': 'Restaurer',
    'content-about-honduras':
      "La moitié du Honduras était autrefois couverte de forêts, dont une grande partie a été abattue pour le bois et les pâturages. Sur les côtes et dans les collines, des familles font aujourd'hui repousser mangroves et pins. Les jeunes arbres retiennent la terre des pentes quand arrivent les ouragans.",
    'content-about-indonesia':
      "Dans les îles d'Indonésie, la forêt tropicale et les mangroves ont cédé la place aux palmiers à huile et aux bassins à crevettes. Les planteurs ramènent l'eau des marées dans les bassins abandonnés et plantent des palétuviers sur leurs bords. Les poissons et les crabes reviennent d'abord, puis les pêcheurs.",
    'content-about-kenya':
      "Sur les hauts plateaux du Kenya et le long de sa côte, les forêts sont les châteaux d'eau du pays. De nouveaux arbres relient les bois qui restent, pour que les éléphants et les autres animaux puissent à nouveau circuler. Les femmes et les hommes qui les plantent reçoivent un salaire journalier équitable.",
    'content-about-madagascar':
      "La plupart des animaux et des plantes de Madagascar ne vivent nulle part ailleurs, et la plus grande partie de sa forêt a disparu. Le long de la côte ouest, les mangroves offrent un lieu de vie aux lémuriens, aux oiseaux et aux poissons. Elles empêchent aussi la terre des collines d'être emportée vers la mer.",
    'content-about-mozambique':
      "Les mangroves du Mozambique protègent sa longue côte des cyclones. Là où elles ont été coupées pour faire du charbon de bois, les villages les replantent, des milliers d'arbres par jour à marée basse. Chaque personne qui plante fait vivre toute une famille grâce à ce travail.",
    'content-about-nepal':
      'Sur les collines escarpées du Népal, une forêt protège le village en contrebas des glissements de terrain. Les paysans plantent des arbres indigènes sur les pentes nues, ainsi que des arbres fourragers et fruitiers pour leur propre usage. Ce qui pousse là reste entre les mains de la communauté.',
    'content-about-nicaragua':
      "Au Nicaragua, de petits producteurs plantent des arbres parmi leurs caféiers et leurs cacaoyers. L'ombre garde le sol humide, les récoltes régulières et les oiseaux sur place. Une ferme avec des arbres rapporte plus qu'une ferme qui n'en a pas.",
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Arbre Planté',
      'planted-trees_other': 'Arbres Plantés',
      'planting-jobs_one': 'Travail de plantation local<br />',
      'planting-jobs_other': 'Emplois De Plantation Locaux',
      'local-planting-jobs_one': 'Travail de plantation local<br />',
      'local-planting-jobs_other': 'Emplois De Plantation Locaux',
      'biodiversity-restored-text': 'Biodiversité<br>restaurée',
      'removed-yearly-text': 'Supprimé<br>Annuel',
      'carbon-captured-text': 'Carbone<br>Capturé',
      'habitats-restored-text': 'Habitats<br>restaurés',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Taux de séquestration<br>',
      scale: '{{kpi}} m²',
      'scale-text': 'Surface',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} tCO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}}km²',
      'biodiversity-restored-sq-ft': '{{value, number}} pieds carrés',
      'biodiversity-restored-sq-mi': '{{value, number}} milles carrés',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} lb',
      'co2-removed-yearly-t': '{{value, number}} t',
      'co2-removed-yearly-ton': '{{value, number}} tonne',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} lb',
      'co2-removed-t': '{{value, number}} t',
      'co2-removed-ton': '{{value, number}} tonne',
    },
  },
} satisfies Catalogue<typeof english, 'fr'>;
