/*
 * Builds the Portuguese wording for planting trees and restoring land, from forest summaries and
 * planting dialogs to help articles and figures with units. Place names sit in three small tables,
 * and the family helper turns a table, a key pattern and a sentence function into one text per
 * entry. Three local builders wrap that helper for the most repetitive groups, and their results
 * are spread into the exported object beside handwritten texts. This happens once, when the module
 * loads; double-brace placeholders stay in the strings to be filled later. Where a generated
 * sentence needs different wording, a handwritten key after the spread replaces it.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * Each value already includes its preposition, because Portuguese varies it by country: 'no
 * Nepal', 'na Indonésia', 'em Honduras'. Sentence templates must therefore place the value
 * directly after the noun or verb; adding 'em' in a template would give 'em no Nepal'. The table
 * keys become part of the text keys, so renaming one renames every text generated from it. One
 * entry yields twelve texts: eight from the treesIn calls and one each in forest-location,
 * plant-trees, planted-tree-modal and trees. The headings under projects and the descriptions
 * under project-details are written by hand and do not follow from this table.
 */
const TREE_PROJECTS = {
  haiti: 'no Haiti',
  madagascar: 'em Madagascar',
  nepal: 'no Nepal',
  indonesia: 'na Indonésia',
  mozambique: 'em Moçambique',
  kenya: 'no Quênia',
  nicaragua: 'na Nicarágua',
  honduras: 'em Honduras',
};
/**
 * Unlike the country table, these values are bare names, so each template supplies its own
 * preposition: 'Sua área restaurada em Loch Leven' but 'na restauração de Loch Leven'. That is why
 * the two tables cannot share a sentence function. The underscore belongs to the key itself, while
 * hyphens separate the parts of a text key, as in trees-in-loch_leven-kg. Entries here are
 * measured in square metres of restored land, not in trees, and the planting dialog gives each a
 * kg and a t version because its sentence also states the carbon captured.
 */
const SITES = {
  farnham_heath: 'Farnham Heath',
  loch_leven: 'Loch Leven',
  middleton_lakes: 'Middleton Lakes',
};
/**
 * Keys are plain ASCII while the displayed names carry the umlaut. These two entries share the
 * square-metre summaries with SITES, which is why landIn merges both tables, but they stay
 * separate because their other texts differ. Their location heading speaks of a forest, 'Sua
 * floresta em Rügen 1', instead of a restored area, and their planting message has no carbon
 * figure. Moving them into SITES would therefore replace heading_ruegen_1 in planted-tree-modal
 * with heading_ruegen_1-kg and heading_ruegen_1-t, and a lookup of the shorter key would no longer
 * find its text.
 */
const RUEGEN = { ruegen_1: 'Rügen 1', ruegen_2: 'Rügen 2' };

/**
 * Produces a singular and a plural text for each of the eight countries, sixteen per call. The
 * unit goes into the key and shown goes into the sentence; they are separate because the key part
 * tUS is displayed as plain 't'. For example, treesIn('tUS', 't') gives trees-in-nepal-tUS_other
 * with '{{treesPlanted}} árvores no Nepal · {{CO2Removed}} t', leaving aside the bold tags. The
 * ${...} parts are resolved here at load time, whereas the double-brace names remain as text for
 * the later lookup. Unit is a type parameter so that the literal passed in is not reduced to plain
 * string.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> árvore ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> árvores ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * Produces five texts per call, one for each entry of SITES and RUEGEN, with no plural pair
 * because the figure is an area: {{treesPlanted}} is followed by m² here despite its name. A
 * single argument is enough since the unit reads the same in key and sentence, so landIn('t')
 * yields trees-in-loch_leven-t ending in '{{CO2Removed}} t'. The Farnham Heath entry is written
 * again without the middle dot before the carbon figure. It must stay below the spread, because
 * the later of two equal keys wins. The as const keeps that computed key from widening to string.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    { ...SITES, ...RUEGEN },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> Em ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> Em Farnham Heath / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Produces six texts for one growth stage: singular and plural, each for an age in days, for today
 * (-day0) and for yesterday (-day1), so nobody reads 'há 0 dias' or 'há 1 dias'. The table keys
 * are suffixes that bring their own hyphen or underscore, which is why the pattern has no
 * separator before the star. With treeStage(2, 'muda', 'mudas'), the key tree-stage2-day1_other
 * says that {{numberOfTrees}} mudas 'foram plantadas ontem', then adds the shared ending with
 * {{project}}. Both nouns must be feminine, because 'Esta', 'Estas', 'plantada' and 'plantadas'
 * are fixed in the sentences.
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string) =>
  family(
    {
      _one: `Esta ${one} foi plantada há {{plantAge}} dias e está crescendo feliz`,
      _other: `Estas <bold>{{numberOfTrees}}</bold> ${other} foram plantadas há {{plantAge}} dias e estão crescendo felizes`,
      '-day0_one': `Esta ${one} foi plantada hoje e está crescendo feliz`,
      '-day0_other': `Estas <bold>{{numberOfTrees}}</bold> ${other} foram plantadas hoje e estão crescendo felizes`,
      '-day1_one': `Esta ${one} foi plantada ontem e está crescendo feliz`,
      '-day1_other': `Estas <bold>{{numberOfTrees}}</bold> ${other} foram plantadas ontem e estão crescendo felizes`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} na sua floresta de {{project}}.`,
  );

/**
 * Order matters wherever a spread meets a handwritten key, as the later one wins:
 * heading-mozambique, tree-stage3-day0_one and trees-in-honduras-tUS_other would fall back to the
 * generated wording if moved above their spreads. Separators are part of the key, so
 * planted-tree-modal uses heading_nepal where plant-trees uses heading-nepal. In faqs, the raised
 * numbers in content refer to the footnotes taken from the addresses module, up to four in
 * why-plant; keep their numbering when rewording. A form like {{value, number}} asks for
 * formatting at display time, so neither the name nor the format after the comma may be
 * translated.
 */
export const forest = {
  title: 'Floresta',
  'title-rspb': 'Restauração',
  'no-map': 'Seu navegador não consegue desenhar o mapa. O resto da floresta funciona sem ele.',
  'check-mark': 'Clique na árvore para ver o quanto ela cresceu!',
  'not-enough-seedlings-modal-heading': 'Ops!',
  'not-enough-seedlings-modal-subheading': 'Você não tem mudas suficientes para restaurar',
  'not-enough-seedlings-modal-trees-subheading': 'Você não tem mudas suficientes para plantar',
  'not-enough-seedlings-modal-text_one':
    'Para restaurar 1 m² de terra, você precisa juntar <bold>{{seedlings}} mudas</bold>. Você ainda precisa ganhar mais {{seedlingsMissing}} mudas para sua jornada de restauração.',
  'not-enough-seedlings-modal-text_other':
    'Para restaurar 1 m² de terra, você precisa juntar <bold>{{seedlings}} mudas</bold>. Você ainda precisa ganhar mais {{seedlingsMissing}} mudas para sua jornada de restauração.',
  'not-enough-seedlings-modal-trees-text_one':
    'Para plantar uma árvore, você precisa juntar <bold>{{seedlings}} mudas</bold>. Você ainda precisa ganhar mais {{seedlingsMissing}} mudas.',
  'not-enough-seedlings-modal-trees-text_other':
    'Para plantar uma árvore, você precisa juntar <bold>{{seedlings}} mudas</bold>. Você ainda precisa ganhar mais {{seedlingsMissing}} mudas.',
  'my-forest': {
    title: 'Minha floresta',
    heading: 'Resumo da floresta de {{username}}',
    'heading-fallback': 'Resumo da sua floresta',
    'content-no-trees':
      'Você ainda não plantou nenhuma árvore.<br />Ganhe ou compre mudas para começar a cultivar sua floresta e equilibrar suas emissões! <br />Assim que começar, você verá aqui um resumo das árvores que plantou.',
    'action-visit': 'Visita',
    'heading-buy-seedlings': 'Compre mudas para remover CO2',
    'seedling-product-discount': '{{discount, percent}} Desconto',
    'heading-voucher': 'Você tem um voucher?',
    'text-redeem-code': 'Use o código',
    'action-redeem': 'Resgatar',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg de CO2 / Ano',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb de CO2 / Ano',
    'seedling-product-offset-t': '{{offsetValue, number}} t de CO2 / Ano',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t de CO2 / Ano',
    kpis: {
      'trees-planted_one': 'Árvore<br>plantada',
      'trees-planted_other': 'Árvores<br>Plantadas',
      'co2-removed-text': 'Removido<br>anualmente',
      seedlings_one: 'Plantinha',
      seedlings_other: 'Mudas',
      'co2-removed-units-kg': '{{CO2Removed}} kg de CO2',
      'co2-removed-units-t': '{{CO2Removed}} tCO2',
      'co2-removed-units-lb': '{{CO2Removed}} libras de CO2',
      'co2-removed-units-ton': '{{CO2Removed}} toneladas de CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'lb'),
      ...treesIn('tUS', 't'),
      'trees-in-honduras-tUS_other':
        '<bold>{{treesPlanted}}</bold> árvores em Honduras <bold>· {{CO2Removed}} t</bold>)',
      ...landIn('kg'),
      ...landIn('t'),
      'trees-in-middleton_lakes-kg':
        '<bold>{{treesPlanted}} m²</bold> Em Lagos Middleton / <bold>· {{CO2Removed}} kg</bold>',
    },
  },
  'my-restoration': {
    title: 'Minha restauração',
    heading: 'Resumo de Restauração de {{username}}',
    'heading-fallback': 'Seu Resumo de Restauração',
    content: '<p>Ei! Veja o progresso da sua jornada de restauração e o impacto que você está causando!</p>',
    'content-nothing-restored':
      '<p>Você ainda não restaurou nenhum habitat.</p><p>Revise seu comportamento diariamente, ganhe suas primeiras 7 mudas e comece sua própria jornada de restauração!</p><p>Assim que restaurar habitats, você verá aqui um resumo deles.</p>',
    kpis: {
      'carbon-captured': 'Carbono<br>capturado',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Habitats<br>Restaurados',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Disponível<br>Mudas',
      available_seedlings_other: 'Disponíveis<br>Mudas',
    },
  },
  'forest-location': {
    'action-learn': 'Saber mais',
    'action-plant': 'Plantar',
    'action-restore': 'Restaurar',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Sua floresta ${place}`),
    'heading-mozambique': 'A sua floresta em Moçambique',
    ...family(SITES, 'heading-*', (place) => `Sua área restaurada em ${place}`),
    'heading-loch_leven': 'Sua área restaurada em Lech Leven',
    ...family(RUEGEN, 'heading-*', (place) => `Sua floresta em ${place}`),
  },
  projects: {
    title: 'Projetos',
    heading: 'Sobre Nossos Projetos',
    content:
      '<p>Conheça todos os projetos de restauração da biodiversidade que você pode apoiar no sylva.</p><p>Plante árvores e restaure florestas devastadas para fazer ainda mais pelo meio ambiente.</p><p>Todos os projetos são conduzidos pelo nosso parceiro de plantio exclusivo, <zuzeLink>Projetos de Reflorestamento Zuze</zuzeLink>. Zuze é uma organização sem fins lucrativos de destaque, com uma missão incrível! Gaste {{seedlingCost}} mudas para plantar uma árvore.</p>',
    'warning-planting-disabled': 'O plantio neste projeto atualmente não é possível.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}}</bold> árvores plantadas',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> m² restaurados no total',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}}</bold> árvores plantadas por você',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² restaurados por você',
    'action-learn-more': 'Saber mais',
    'action-plant': 'Plantar',
    'action-restore': 'Restaurar',
    'heading-haiti': 'Restaure as florestas desaparecidas no Haiti',
    'heading-madagascar': 'Cultive manguezais em Madagascar',
    'heading-nepal': 'Apoie agricultores que estão trazendo as florestas de volta no Nepal',
    'heading-indonesia': 'Restaure florestas devastadas pela produção de óleo de palma na Indonésia',
    'heading-mozambique': 'Ajude a parar a desflorestação em Moçambique',
    'heading-kenya': 'Restaure corredores de vida selvagem no Quênia',
    'heading-nicaragua': 'Apoie projetos agroflorestais na Nicarágua',
    'heading-honduras': 'Restaure as florestas desaparecidas em Honduras',
    'heading-farnham_heath': 'Crie habitats de charneca em sucessão em Farnham Heath',
    'heading-loch_leven': 'Plante brássicas em Loch Leven',
    'heading-middleton_lakes': 'Crie áreas protegidas de nidificação e alimentação nos lagos Middleton',
  },
  'plant-trees': {
    'no-seedlings': 'Ops! Você não tem mudas suficientes',
    'cta-plant': 'Plantar',
    'cta-restore': 'Restaurar',
    'cta-learn-more-button': 'Saber mais',
    'cta-buy': 'Compre 🌱',
    rspb: {
      'no-seedlings_one':
        'Para restaurar <bold>1 m²</bold>, você precisa de <bold>{{cost}} mudas</bold>.<br>Você ainda precisa ganhar <bold>mais {{seedlings}} mudas</bold> para começar sua jornada de restauração.',
      'no-seedlings_other':
        'Para restaurar <bold>1 m²</bold>, você precisa de <bold>{{cost}} mudas</bold>.<br>Você ainda precisa ganhar <bold>mais {{seedlings}} mudas</bold> para começar sua jornada de restauração.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Quantas árvores você quer plantar ${place}?`),
    'heading-mozambique': 'Quantas árvores pretende plantar em Moçambique?',
    ...family(SITES, 'heading-*', (place) => `Quantas mudas você quer gastar na restauração de ${place}?`),
    'heading-middleton_lakes': 'Quantas mudas você quer gastar na restauração dos lagos Middleton?',
    ...family(RUEGEN, 'heading-*', (place) => `Quantas mudas você quer gastar em ${place}?`),
  },
  'planted-tree-modal': {
    heading: 'Incrível!',
    'heading-rspb': 'Bom trabalho!',
    text: 'Eles começam como mudas que se transformarão em árvores maduras que removerão <bold>kg </bold> {{amount}} CO2 este ano!',
    'text-rspb': 'Para isso, você gastou <bold>{{amount}}</bold> das suas mudas.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Você plantou {{amount}} 🌳 ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `Você plantou {{amount}}  🌱 em ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Você restaurou {{amount}} m² ⛰️ em ${place} e capturou {{carbonCaptured}} kg de CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Você restaurou {{amount}} m² ⛰️ em ${place} e capturou {{carbonCaptured}} t de CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Incrível!',
    'subheading-redeamed': 'Você resgatou {{seedlings}} 🌱 ',
    'subheading-purchased': 'Você comprou {{seedlings}} 🌱 ',
    text: 'Gaste {{amount}} mudas para plantar {{trees}} árvore, que pode sequestrar <bold>kg </bold> {{co2}} CO2 anualmente!',
  },
  trees: {
    'loading-error': 'Desculpe, os dados não estão disponíveis devido a um erro inesperado',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Sua floresta ${place}`),
    'heading-mozambique': 'A sua floresta em Moçambique',
    ...treeStage(1, 'árvore', 'árvores'),
    ...treeStage(2, 'muda', 'mudas'),
    ...treeStage(3, 'jovem árvore', 'jovens árvores'),
    'tree-stage3-day0_one': 'Esta jovem árvore foi plantada hoje e está crescendo feliz em {{project}}.',
    ...treeStage(4, 'árvore madura', 'árvores maduras'),
  },
  'buy-seedlings': {
    heading: 'Você não tem mudas para plantar',
    text: 'Ganhe mais mudas como recompensa ou compre mudas extras para ajudar a restaurar florestas devastadas e remover CO2 da atmosfera.',
  },
  faqs: {
    heading: 'Perguntas frequentes',
    title: 'Perguntas frequentes',
    'trees-balance-emission': {
      heading: 'Como as árvores podem equilibrar suas emissões?',
      content:
        '<p>As árvores absorvem dióxido de carbono e, com ele, formam madeira, raízes e folhas. O que retiraram do ar fica fora dele enquanto estiverem de pé.</p><p>Cada muda que você planta cresce e se torna uma árvore que remove, em média, cerca de 12,5 kg de CO2 por ano ao longo dos próximos 25 anos.</p><p>Descontamos isso da sua pegada anual. Ainda assim, a melhor tonelada de CO2 é aquela que nunca é emitida. Por isso, as árvores complementam os bons hábitos, sem substituí-los.</p>',
    },
    'tree-types': {
      heading: 'Que árvores plantamos?',
      content:
        '<p>Principalmente árvores de mangue. Elas crescem rápido, armazenam muito carbono nas raízes e na lama ao redor e protegem o litoral das tempestades.</p>Mais para o interior, plantamos espécies nativas que os produtores locais conhecem e escolhem. Muitas delas também dão frutos.',
    },
    'planting-locations': {
      heading: 'Como os locais são escolhidos?',
      content:
        '<p>Plantamos onde as florestas se perderam e onde as pessoas as querem de volta.</p><p>Nosso parceiro procura lugares com terras degradadas, o clima certo para árvores nativas e uma comunidade que vai cuidar delas.¹</p><p>Muitos desses lugares estão entre os mais pobres do mundo, por isso o plantio também traz trabalho estável e com pagamento justo.</p><p>Uma área só é aberta depois que os direitos sobre a terra estão definitivamente resolvidos.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Como suas árvores são protegidas?',
      content:
        '<p>As pessoas que plantam as árvores moram ao lado delas e tiram seu sustento do cuidado com elas.</p><p>Guardas contratados nos próprios vilarejos protegem as florestas jovens do fogo, do gado e do corte.¹</p><p>Algumas mudas não vingam. Por isso, plantamos mais do que contamos, para que a sua árvore seja uma que fica de pé.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Como sylva planta suas árvores?',
      content:
        '<p>No início de cada mês, somamos todas as mudas plantadas no aplicativo no mês anterior e pagamos por elas ao nosso parceiro de plantio.¹</p><p>As árvores vão para a terra na estação de plantio seguinte. Você pode consultar todos os pagamentos no nosso registro público de plantio.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Como funciona a floresta virtual?',
      content:
        '<p>Cada árvore no seu mapa representa uma árvore de verdade naquele projeto. Ela começa como muda e cresce no mapa como cresce na terra.</p><p>Faça uma visita de vez em quando: depois de um mês, ela já ganhou altura e, depois de meio ano, está crescida.</p>',
    },
    'planting-partner': {
      heading: 'Conheça nosso parceiro de plantio, Projetos de Reflorestamento Zuze!',
      content:
        '<p>Projetos de Reflorestamento Zuze é uma organização sem fins lucrativos que restaura florestas contratando as pessoas que moram ao lado delas.¹</p><p>Elas cultivam as mudas, fazem o plantio e cuidam das árvores até que possam crescer sozinhas.</p><p>Isso dá às famílias uma renda própria e um bom motivo para manter a floresta de pé.</p><p>Com a floresta, voltam a água limpa, o solo fértil e os animais que tinham ido embora.</p><p>Suas árvores não poderiam estar em melhores mãos.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Os nove limites planetários e as árvores',
      content:
        '<p>Cientistas descreveram nove limites dentro dos quais as pessoas podem viver bem na Terra, do clima à água doce e à variedade da vida. Vários deles já foram ultrapassados. As florestas ajudam com mais de um ao mesmo tempo: armazenam carbono, retêm água, conservam o solo e abrigam a maioria das espécies terrestres.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Por que devemos plantar árvores?',
      content:
        '<p>Porque funciona, e porque podemos começar hoje.</p><p>As florestas absorvem boa parte do CO2 que as pessoas emitem todos os anos.¹</p><p>Elas são o lar da maioria dos animais e plantas terrestres.²</p><p>Refrescam o ar, trazem a chuva e seguram o solo quando ela cai.³</p><p>E, para muitos milhões de pessoas, é delas que vêm comida, remédios e trabalho.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'Sobre',
    'heading-progress': 'Progresso',
    'heading-why-this-project': 'Por que este projeto?',
    'action-restore': 'Restaurar',
    'content-about-honduras':
      'Metade de Honduras já foi coberta por florestas, e boa parte delas foi derrubada para dar madeira e pasto. No litoral e nas montanhas, famílias agora trazem de volta os manguezais e os pinheiros. As árvores jovens seguram as encostas quando chegam os furacões.',
    'content-about-indonesia':
      'Nas ilhas da Indonésia, a floresta tropical e os manguezais deram lugar ao óleo de palma e aos viveiros de camarão. Os produtores devolvem a água da maré aos viveiros abandonados e plantam árvores de mangue nas margens. Primeiro voltam os peixes e os caranguejos, e depois deles os pescadores.',
    'content-about-kenya':
      'Nas terras altas e no litoral do Quénia, as florestas são as caixas-d’água do país. Novas árvores fecham os espaços entre as matas que restaram, para que elefantes e outros animais possam voltar a circular. As mulheres e os homens que as plantam recebem uma diária justa.',
    'content-about-madagascar':
      'A maioria dos animais e plantas de Madagascar não vive em nenhum outro lugar, e a maior parte da floresta já desapareceu. Os manguezais da costa oeste dão a lêmures, aves e peixes um lugar para viver. Eles também impedem que o solo das colinas seja levado para o mar.',
    'content-about-mozambique':
      'Os manguezais de Moçambique protegem dos ciclones o seu longo litoral. Onde foram cortados para fazer carvão, os vilarejos agora os replantam, milhares de mudas por dia na maré baixa. Com esse trabalho, cada pessoa que planta sustenta uma família inteira.',
    'content-about-nepal':
      'Nas montanhas íngremes do Nepal, a floresta protege dos deslizamentos o vilarejo que fica logo abaixo. Agricultores plantam árvores nativas nas encostas nuas, além de forragem e árvores frutíferas para uso próprio. O que cresce ali fica nas mãos da comunidade.',
    'content-about-nicaragua':
      'Na Nicarágua, pequenos agricultores plantam árvores no meio do café e do cacau. A sombra mantém o solo úmido, a colheita estável e os pássaros por perto. Um sítio com árvores rende mais do que um sem elas.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Árvore<br />plantada',
      'planted-trees_other': 'Árvores<br />Plantadas',
      'planting-jobs_one': 'Trabalho de plantio local<br />',
      'planting-jobs_other': 'Empregos de plantio local<br />',
      'local-planting-jobs_one': 'Trabalho de plantio local<br />',
      'local-planting-jobs_other': 'Empregos de plantio local<br />',
      'biodiversity-restored-text': 'Biodiversidade<br>Restaurada',
      'removed-yearly-text': 'Removido<br>anualmente',
      'carbon-captured-text': 'Carbono<br>capturado',
      'habitats-restored-text': 'Habitats<br>Restaurados',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Taxa de sequestro<br>',
      scale: '{{kpi}} m²',
      'scale-text': 'Escala',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} pés quadrados',
      'biodiversity-restored-sq-mi': '{{value, number}} milhas quadradas',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} libras',
      'co2-removed-yearly-t': '{{value, number}} t',
      'co2-removed-yearly-ton': '{{value, number}} tonelada',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} libras',
      'co2-removed-t': '{{value, number}} t',
      'co2-removed-ton': '{{value, number}} tonelada',
    },
  },
} satisfies Catalogue<typeof english, 'pt'>;
