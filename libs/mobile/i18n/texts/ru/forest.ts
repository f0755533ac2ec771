/*
 * Builds the Russian texts for planting trees, restoring land, the project pages and the common
 * questions. Wordings that vary by place, unit or age are generated: a table goes through family,
 * which puts each key where the pattern has its star and passes the value to a wording function.
 * The results are spread into one object beside handwritten entries, and a later entry replaces an
 * earlier one with the same key. This runs while the module loads, so the tables and helpers must
 * be initialised before the forest object. Double-brace placeholders survive it and are filled
 * when a text is shown.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * Each value is a whole phrase, preposition and case ending included, because Russian says на for
 * Haiti and Madagascar but в for Nepal or Kenya. Templates can then append it unchanged: nepal
 * gives Ваш лес в Непале. The phrases start in lower case since they follow other words. The keys
 * become part of text keys, as in heading-nepal, heading_nepal and trees-in-nepal-kg_one, so
 * renaming one renames its text in each family built from this table, and adding one adds a text
 * to each of them.
 */
const TREE_PROJECTS = {
  haiti: 'на Гаити',
  madagascar: 'на Мадагаскаре',
  nepal: 'в Непале',
  indonesia: 'в Индонезии',
  mozambique: 'в Мозамбике',
  kenya: 'в Кении',
  nicaragua: 'в Никарагуа',
  honduras: 'в Гондурасе',
};
/**
 * Kept apart from the tree projects because the wording differs: these places ask how many
 * seedlings to spend on restoration, and the success message reports square metres and captured
 * carbon instead of trees. That message exists for kg and t, so the three entries yield six keys
 * there, such as heading_loch_leven-kg. The phrases are not shared everywhere. landIn has its own
 * capitalised versions, and the headings in forest-location and projects are written by hand, so a
 * change of spelling here does not reach those.
 */
const SITES = {
  farnham_heath: 'в Фарнем-Хит',
  loch_leven: 'в Лох-Левене',
  middleton_lakes: 'в Миддлтон-Лейкс',
};
/**
 * These two share wording with both other groups, hence a table of their own. In forest-location
 * they are merged with the tree projects and read Ваш лес на Рюгене 1. In plant-trees they ask how
 * many seedlings to spend, without mentioning restoration, and in planted-tree-modal they show a
 * seedling emoji and no carbon figure, so their keys there have no unit ending. The digit belongs
 * to the phrase and tells the two apart on screen.
 */
const RUEGEN = { ruegen_1: 'на Рюгене 1', ruegen_2: 'на Рюгене 2' };

/**
 * Makes the tree count lines of my-forest for one unit of removed CO2. The unit goes into the key
 * and shown is what the reader sees, which lets t and tUS have separate keys while both display т.
 * The trees argument is the noun for the other form, passed in because the calls differ: деревья
 * for kg, деревьев for lb. Unit is a type parameter so that the literal passed in, such as kg, is
 * kept in the type of the key pattern instead of widening to string.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string, trees: string) => {
  // Takes its arguments in two steps: the noun first, which leaves a function of the place alone,
  // the shape family calls for each table entry. Noun, place and unit label are fixed here,
  // whereas {{treesPlanted}} and {{CO2Removed}} stay as text for later. With дерево, then в
  // Непале, and фунта as the label, the line reads {{treesPlanted}} дерево в Непале ·
  // {{CO2Removed}} фунта, with the bold tags around the count and the carbon part.
  const row = (noun: string) => (place: string) =>
    `<bold>{{treesPlanted}}</bold> ${noun} ${place} <bold>· {{CO2Removed}} ${shown}</bold>`;
  // Eight projects in two number forms give 16 keys per call, and the four calls in my-forest give
  // 64. The endings _one and _other keep the two families from overwriting each other. The one
  // form has the fixed noun дерево, so the trees argument affects the other form alone. Where a
  // single place needs a different line, the caller writes that key after the spread, as it does
  // for Madagascar and Nepal in kg; placed before the spread, it would be replaced by the
  // generated line.
  return {
    ...family(TREE_PROJECTS, `trees-in-*-${unit}_one`, row('дерево')),
    ...family(TREE_PROJECTS, `trees-in-*-${unit}_other`, row(trees)),
  };
};

/**
 * Counterpart of treesIn for places measured in square metres. The sign м² does not change with
 * the number, so there is one text per place and no plural ending: five keys per unit, built for
 * kg and t. The place phrases are capitalised here because they stand as a label after the area.
 * The last property repeats the Farnham Heath key to give it a line without the dot before the
 * carbon figure. It must stay after the spread, or the generated line would win.
 */
const landIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    {
      farnham_heath: 'В Фарнем-Хит',
      loch_leven: 'В Лох-Левене',
      middleton_lakes: 'В Миддлтон-Лейкс',
      ruegen_1: 'На Рюгене 1',
      ruegen_2: 'На Рюгене 2',
    },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} м²</bold> ${place} / <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} м²</bold> В Фарнем-Хит / <bold>{{CO2Removed}} ${shown}</bold>`,
});

/**
 * The keys are endings for the tree-stage texts and bring their own hyphen, because the pattern
 * has none before its star: stage 1 planted today gets tree-stage1-day0_one. The values complete
 * the word for planted. Today and yesterday have words of their own, and the general entry counts
 * days through {{plantAge}}. It uses the short дн., which reads the same after 2, 5 or 21, so the
 * age needs no plural forms even though the number of trees has them.
 */
const PLANTED = { '': '{{plantAge}} дн. назад', '-day0': 'сегодня', '-day1': 'вчера' };

/** Russian takes the text for one tree for 21 as well, so that one names no tree. */
const treeStage = <Stage extends number>(stage: Stage, few: string, many: string, one = '', more = '') => {
  // Wording for more than one tree, again in two steps: the noun form first, then the time phrase
  // that family supplies from PLANTED. It also reads more, the plural clause of the stage, which
  // brings its own leading comma so that the sentence still joins up when a stage passes no
  // clause. For stage 2 with деревец and сегодня the result is: Эти {{numberOfTrees}} деревец
  // посажены сегодня, уже подросли и счастливо растут, followed by the forest name.
  const several = (trees: string) => (when: string) =>
    `Эти <bold>{{numberOfTrees}}</bold> ${trees} посажены ${when}${more} и счастливо растут в вашем лесу «{{project}}».`;
  // Three time phrases in three number forms make nine keys per stage, 36 for the four calls under
  // trees. The many form takes the genitive plural, as after 5 (деревьев); the other form takes
  // the genitive singular, which Russian uses after 2, 3 and 4 and after fractions (дерева).
  // Swapping the two arguments would still compile, since both are strings, but would give wrong
  // grammar. The one and more clauses differ in number too: подросло against подросли. Stage 4
  // passes just the singular clause, because its plural nouns already say взрослых.
  return {
    ...family(
      PLANTED,
      `tree-stage${stage}*_one`,
      (when) => `Посажено ${when}${one} и счастливо растет в вашем лесу «{{project}}».`,
    ),
    ...family(PLANTED, `tree-stage${stage}*_many`, several(many)),
    ...family(PLANTED, `tree-stage${stage}*_other`, several(few)),
  };
};

/**
 * Mixes generated and handwritten entries, so check both before adding a key. In the texts about
 * missing seedlings the plural form follows {{seedlingsMissing}}: 1 takes саженец, 5 takes
 * саженцев, and the other form has саженца. The total {{seedlings}} keeps саженцев in all three.
 * Headings in plant-trees join three families without clashes because their tables share no keys.
 * Under faqs, the answers with raised numbers are the ones that carry footnotes, taken from the
 * shared addresses module by the same name as the question; keep the marks in step with those
 * notes.
 */
export const forest = {
  title: 'Лес',
  'title-rspb': 'Реставрация',
  'no-map': 'Ваш браузер не может показать карту. Все остальное в лесу работает и без нее.',
  'check-mark': 'Нажмите на дерево, чтобы увидеть, насколько оно выросло!',
  'not-enough-seedlings-modal-heading': 'Упс!',
  'not-enough-seedlings-modal-subheading': 'Не хватает саженцев для восстановления',
  'not-enough-seedlings-modal-trees-subheading': 'Не хватает саженцев для посадки',
  'not-enough-seedlings-modal-text_one':
    'Для восстановления 1 м² земли необходимо собрать <bold>{{seedlings}} саженцев</bold>. На данный момент вам еще нужно заработать еще {{seedlingsMissing}} саженец для вашего пути восстановления.',
  'not-enough-seedlings-modal-text_many':
    'Для восстановления 1 м² земли необходимо собрать <bold>{{seedlings}} саженцев</bold>. На данный момент вам еще нужно заработать еще {{seedlingsMissing}} саженцев для вашего пути восстановления.',
  'not-enough-seedlings-modal-text_other':
    'Для восстановления 1 м² земли необходимо собрать <bold>{{seedlings}} саженцев</bold>. На данный момент вам еще нужно заработать еще {{seedlingsMissing}} саженца для вашего пути восстановления.',
  'not-enough-seedlings-modal-trees-text_one':
    'Чтобы посадить одно дерево нужно собрать <bold>{{seedlings}} саженцев</bold>. А пока вам еще предстоит заработать еще {{seedlingsMissing}} саженец.',
  'not-enough-seedlings-modal-trees-text_many':
    'Чтобы посадить одно дерево нужно собрать <bold>{{seedlings}} саженцев</bold>. А пока вам еще предстоит заработать еще {{seedlingsMissing}} саженцев.',
  'not-enough-seedlings-modal-trees-text_other':
    'Чтобы посадить одно дерево нужно собрать <bold>{{seedlings}} саженцев</bold>. А пока вам еще предстоит заработать еще {{seedlingsMissing}} саженца.',
  'my-forest': {
    title: 'Мой Лес',
    heading: 'Сводка по лесу {{username}}',
    'heading-fallback': 'Краткое описание вашего леса',
    'content-no-trees':
      'Вы еще не посадили ни одного дерева.<br />Зарабатывайте или покупайте саженцы, чтобы вырастить свой лес и уравновесить свои выбросы! <br />Когда вы начнете, здесь появится обзор посаженных деревьев.',
    'action-visit': 'Посещать',
    'heading-buy-seedlings': 'Купить саженцы для удаления CO2',
    'seedling-product-discount': '{{discount, percent}} Скидка',
    'heading-voucher': 'У вас есть ваучер?',
    'text-redeem-code': 'Используйте код',
    'action-redeem': 'Выкупать',
    'seedling-product-offset-kg': '{{offsetValue, number}} кг CO2/год',
    'seedling-product-offset-lb': '{{offsetValue, number}} фунт CO2 в год',
    'seedling-product-offset-t': '{{offsetValue, number}} т CO2/год',
    'seedling-product-offset-tUs': '{{offsetValue, number}} т CO2/год',
    kpis: {
      'trees-planted_one': 'Дерево<br>посажено',
      'trees-planted_other': 'Деревья<br>посажено',
      'co2-removed-text': 'Удалено<br>Ежегодно',
      seedlings_one: 'Рассада',
      seedlings_other: 'Саженцы',
      'co2-removed-units-kg': '{{CO2Removed}} кг CO2',
      'co2-removed-units-t': '{{CO2Removed}} т CO2',
      'co2-removed-units-lb': '{{CO2Removed}} фунтов CO2',
      'co2-removed-units-ton': '{{CO2Removed}} тонн CO2',
      ...treesIn('kg', 'кг', 'деревья'),
      'trees-in-madagascar-kg_other':
        '<bold>{{treesPlanted}}</bold> деревьев на Мадагаскаре <bold>· {{CO2Removed}} кг</bold>',
      'trees-in-nepal-kg_other':
        '<bold>{{treesPlanted}}</bold> деревьев в Непале <bold>· {{CO2Removed}} кг</bold>',
      ...treesIn('t', 'т', 'деревья'),
      ...treesIn('lb', 'фунта', 'деревьев'),
      ...treesIn('tUS', 'т', 'деревья'),
      'trees-in-honduras-tUS_other':
        '<bold>{{treesPlanted}}</bold> деревьев в Гондурасе <bold>· {{CO2Removed}} т</bold>)',
      ...landIn('kg', 'кг'),
      ...landIn('t', 'т'),
    },
  },
  'my-restoration': {
    title: 'Мое восстановление',
    heading: 'Сводка восстановления {{username}}',
    'heading-fallback': 'Сводка вашего восстановления',
    content:
      '<p>Привет! Взгляните, как продвигается ваш путь восстановления и какую пользу вы уже принесли!</p>',
    'content-nothing-restored':
      '<p>Вы еще не восстановили ни одного места обитания.</p><p>Ежедневно делайте обзор своего поведения, заработайте первые 7 саженцев и начните свой путь восстановления!</p><p>Когда вы восстановите первые места обитания, здесь появится их обзор.</p>',
    kpis: {
      'carbon-captured': 'Углерод<br>уловлен',
      'carbon-captured-kg': '{{carbonCaptured}} кг CO₂',
      'carbon-captured-t': '{{carbonCaptured}} т CO₂',
      'habitats-restored': 'Места обитания<br>восстановлено',
      'habitats-restored-sq-m': '{{habitatsRestored}} м²',
      available_seedlings_one: 'В наличии<br>Саженец',
      available_seedlings_other: 'В наличии<br>Саженцы',
    },
  },
  'forest-location': {
    'action-learn': 'Узнать больше',
    'action-plant': 'Растение',
    'action-restore': 'Восстановить',
    ...family({ ...TREE_PROJECTS, ...RUEGEN }, 'heading-*', (place) => `Ваш лес ${place}`),
    'heading-farnham_heath': 'Ваша восстановленная территория в Фарнхем-Хит',
    'heading-loch_leven': 'Ваша восстановленная территория в Лех-Левене',
    'heading-middleton_lakes': 'Ваша восстановленная территория в Миддлтон-Лейкс',
  },
  projects: {
    title: 'Проекты',
    heading: 'О наших проектах',
    content:
      '<p>Взгляните на все проекты по восстановлению биоразнообразия, которые вы можете поддержать в sylva.</p><p>Сажайте деревья и восстанавливайте опустошенные леса, чтобы приносить природе еще больше пользы.</p><p>Все проекты ведет наш эксклюзивный партнер по посадке <zuzeLink>Zuze Reforestation Projects</zuzeLink>. «Зузе» — ведущая некоммерческая организация с замечательной миссией! Потратьте {{seedlingCost}} саженцев, чтобы посадить одно дерево.</p>',
    'warning-planting-disabled': 'Посадка в этом проекте в настоящее время невозможна.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}}</bold> Посаженные деревья',
    'kpi-restored-total': '<bold>{{plantedTreesByAllUsers}}</bold> м² отреставрировано всего',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}}</bold> посажено вами',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> м² восстановлено вами',
    'action-learn-more': 'Узнать больше',
    'action-plant': 'Растение',
    'action-restore': 'Восстановить',
    'heading-haiti': 'Восстановить исчезнувшие леса на Гаити',
    'heading-madagascar': 'Выращивание мангровых зарослей на Мадагаскаре',
    'heading-nepal': 'Поддержите фермеров, возрождающих леса в Непале',
    'heading-indonesia': 'Восстановить в Индонезии леса, погубленные ради пальмового масла',
    'heading-mozambique': 'Помогите остановить вырубку лесов в Мозамбике',
    'heading-kenya': 'Восстановление коридоров дикой природы в Кении',
    'heading-nicaragua': 'Поддержка проектов агролесомелиорации в Никарагуа',
    'heading-honduras': 'Восстановить исчезнувшие леса в Гондурасе',
    'heading-farnham_heath': 'Создайте разновозрастные вересковые пустоши в Фарнхэм-Хит',
    'heading-loch_leven': 'Растение Brassicas в Лох-Левене',
    'heading-middleton_lakes': 'Создайте защищенные места гнездования и кормежки в озерах Миддлтон',
  },
  'plant-trees': {
    'no-seedlings': 'Упс! У вас не хватает саженцев',
    'cta-plant': 'Растение',
    'cta-restore': 'Восстановить',
    'cta-learn-more-button': 'Узнать больше',
    'cta-buy': 'Купить 🌱',
    rspb: {
      'no-seedlings_one':
        'Чтобы восстановить <bold>1 м²</bold>, нужно <bold>{{cost}} саженцев</bold>.<br>До начала вашего пути восстановления осталось заработать еще <bold>{{seedlings}} саженец</bold>.',
      'no-seedlings_many':
        'Чтобы восстановить <bold>1 м²</bold>, нужно <bold>{{cost}} саженцев</bold>.<br>До начала вашего пути восстановления осталось заработать еще <bold>{{seedlings}} саженцев</bold>.',
      'no-seedlings_other':
        'Чтобы восстановить <bold>1 м²</bold>, нужно <bold>{{cost}} саженцев</bold>.<br>До начала вашего пути восстановления осталось заработать еще <bold>{{seedlings}} саженца</bold>.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Сколько деревьев вы хотите посадить ${place}?`),
    ...family(
      SITES,
      'heading-*',
      (place) => `Сколько саженцев вы хотите потратить на восстановление ${place}?`,
    ),
    ...family(RUEGEN, 'heading-*', (place) => `Сколько саженцев вы хотите потратить ${place}?`),
  },
  'planted-tree-modal': {
    heading: 'Потрясающе!',
    'heading-rspb': 'Отличная работа!',
    text: 'Из саженцев вырастут взрослые деревья, которые за этот год удалят <bold>{{amount}}\u00a0кг</bold> CO2!',
    'text-rspb': 'Потрачено ваших саженцев: <bold>{{amount}}</bold>.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Вы посадили {{amount}} 🌳 ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `Вы посадили {{amount}} 🌱 ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Вы восстановили {{amount}} м² ⛰️ ${place} и уловили {{carbonCaptured}} кг CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Вы восстановили {{amount}} м² ⛰️ ${place} и уловили {{carbonCaptured}} т CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Потрясающе!',
    'subheading-redeamed': 'Вы получили {{seedlings}} 🌱',
    'subheading-purchased': 'Вы купили {{seedlings}} 🌱',
    text: 'Потратьте {{amount}} 🌱 и посадите {{trees}} 🌳: это минус <bold>{{co2}}\u00a0кг</bold> CO2 в год!',
  },
  trees: {
    'loading-error': 'К сожалению, из-за непредвиденной ошибки данные недоступны',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Ваш лес ${place}`),
    ...treeStage(1, 'дерева', 'деревьев'),
    ...treeStage(2, 'деревца', 'деревец', ', уже подросло', ', уже подросли'),
    ...treeStage(3, 'молодых дерева', 'молодых деревьев', ', окрепло', ', окрепли'),
    ...treeStage(4, 'взрослых дерева', 'взрослых деревьев', ', стало взрослым'),
  },
  'buy-seedlings': {
    heading: 'У вас нет саженцев для посадки',
    text: 'Заработайте еще саженцев или докупите их, чтобы помочь восстановить опустошенные леса и удалить CO2 из атмосферы.',
  },
  faqs: {
    heading: 'Часто задаваемые вопросы',
    title: 'Вопросы',
    'trees-balance-emission': {
      heading: 'Как деревья уравновешивают ваши выбросы?',
      content:
        '<p>Деревья вдыхают углекислый газ и строят из него древесину, корни и листья. Пока дерево стоит, все, что оно впитало, не вернется в воздух.</p><p>Каждый посаженный вами саженец вырастает в дерево, которое в ближайшие 25 лет будет удалять в среднем около 12,5 кг CO2 в год.</p><p>Мы вычитаем это из вашего годового углеродного следа. И все же лучшая тонна CO2 — та, что вообще не попала в воздух, поэтому деревья дополняют полезные привычки, а не заменяют их.</p>',
    },
    'tree-types': {
      heading: 'Какие деревья мы сажаем?',
      content:
        '<p>В основном мангровые. Они быстро растут, накапливают много углерода в корнях и в иле вокруг них и защищают берега от штормов.</p>Дальше от моря мы сажаем местные породы: их хорошо знают и сами выбирают те, кто их выращивает. Многие из этих деревьев еще и плодоносят.',
    },
    'planting-locations': {
      heading: 'Как выбираются места?',
      content:
        '<p>Мы сажаем там, где леса исчезли и где люди хотят их вернуть.</p><p>Наш партнер ищет места с истощенной землей, подходящим для местных деревьев климатом и жителями, которые будут о них заботиться.¹</p><p>Многие из этих мест — одни из самых бедных в мире, поэтому посадка дает людям еще и постоянную работу с достойной оплатой.</p><p>Посадка начинается только тогда, когда права на землю окончательно закреплены.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Как охраняют ваши деревья?',
      content:
        '<p>Те, кто сажает деревья, живут рядом с ними и зарабатывают на жизнь уходом за ними.</p><p>Охранников нанимают в окрестных деревнях: они берегут молодой лес от пожаров, скота и вырубки.¹</p><p>Некоторые саженцы не приживаются. Поэтому сажают больше, чем засчитывают: ваше дерево — из тех, что прижились.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Как sylva сажает ваши деревья?',
      content:
        '<p>В начале каждого месяца мы подсчитываем все саженцы, посаженные в приложении за прошлый месяц, и оплачиваем их нашему партнеру по посадке.¹</p><p>Сами деревья высаживают в землю в ближайший сезон посадки. Каждый платеж можно найти в нашем открытом реестре посадок.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Как устроен виртуальный лес?',
      content:
        '<p>За каждым деревом на вашей карте стоит настоящее дерево в этом проекте. Сначала это саженец, и на карте он растет так же, как в земле.</p><p>Навещайте его время от времени: через месяц это уже деревце, а через полгода — взрослое дерево.</p>',
    },
    'planting-partner': {
      heading: 'Знакомьтесь: наш партнер по посадке Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects — некоммерческая организация, которая восстанавливает леса и нанимает для этого людей, живущих рядом с ними.¹</p><p>Они выращивают саженцы, сажают их и оберегают, пока те не смогут расти сами.</p><p>Так у семей появляется собственный доход и веская причина беречь лес.</p><p>Вместе с лесом возвращаются чистая вода, плодородная почва и звери, которые когда-то ушли.</p><p>Лучших рук для ваших деревьев нельзя и пожелать.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Девять планетарных границ и деревья',
      content:
        '<p>Ученые описали девять границ, в пределах которых людям хорошо живется на Земле: от климата до пресной воды и разнообразия жизни. Несколько из них уже перейдены. Леса помогают сразу с несколькими: они накапливают углерод, удерживают воду, сохраняют почву и дают дом большинству видов, живущих на суше.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Зачем сажать деревья?',
      content:
        '<p>Потому что это работает и потому что начать можно уже сегодня.</p><p>Леса поглощают значительную часть CO2, который люди выбрасывают каждый год.¹</p><p>В них живет большинство наземных животных и растений.²</p><p>Они охлаждают воздух, приносят дожди и не дают им смыть почву.³</p><p>А многим миллионам людей они дают пищу, лекарства и работу.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'О проекте',
    'heading-progress': 'Прогресс',
    'heading-why-this-project': 'Почему именно этот проект?',
    'action-restore': 'Восстановить',
    'content-about-honduras':
      'Когда-то леса покрывали половину Гондураса, но многие из них вырубили ради древесины и пастбищ. Теперь на побережье и в холмах местные семьи снова выращивают мангры и сосны. Молодые деревья удерживают склоны, когда приходят ураганы.',
    'content-about-indonesia':
      'На островах Индонезии тропические леса и мангры уступили место пальмовому маслу и креветочным прудам. Местные жители возвращают в заброшенные пруды приливную воду и сажают по их краям мангры. Первыми возвращаются рыба и крабы, а за ними и рыбаки.',
    'content-about-kenya':
      'Леса в горах Кении и на ее побережье снабжают водой всю страну. Новые деревья соединяют уцелевшие участки леса, чтобы слоны и другие животные снова могли кочевать. Женщины и мужчины, которые их сажают, получают достойную оплату за каждый день работы.',
    'content-about-madagascar':
      'Большинство животных и растений Мадагаскара не встречается больше нигде, а большей части его лесов уже нет. Мангры на западном побережье служат домом лемурам, птицам и рыбам. А еще они не дают почве с холмов уходить в море.',
    'content-about-mozambique':
      'Мангры Мозамбика защищают его длинное побережье от циклонов. Там, где их вырубили на древесный уголь, жители деревень сажают их снова, тысячами за день во время отлива. Этой работой каждый из них кормит целую семью.',
    'content-about-nepal':
      'На крутых склонах Непала лес защищает от оползней деревню, которая стоит ниже. Крестьяне сажают на голых склонах местные деревья, а для себя — кормовые и плодовые. Все, что там вырастет, остается в руках общины.',
    'content-about-nicaragua':
      'В Никарагуа мелкие фермеры сажают деревья среди кофе и какао. В тени почва не пересыхает, урожай стабилен, а птицы не улетают. Ферма с деревьями приносит больше дохода, чем без них.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} м²',
      'planted-trees_one': 'Посажено<br />дерево',
      'planted-trees_other': 'Посажено<br />деревьев',
      'planting-jobs_one': 'Рабочее место<br />на посадке',
      'planting-jobs_other': 'Рабочие места<br />на посадке',
      'local-planting-jobs_one': 'Рабочее место<br />для местных',
      'local-planting-jobs_other': 'Рабочие места<br />для местных',
      'biodiversity-restored-text': 'Биоразнообразие<br>восстановлено',
      'removed-yearly-text': 'Удалено<br>Ежегодно',
      'carbon-captured-text': 'Углерод<br>уловлен',
      'habitats-restored-text': 'Места обитания<br>восстановлено',
      'sequestration-rate': '{{kpi}} кг C/га',
      'sequestration-rate-text': 'Скорость<br>поглощения',
      scale: '{{kpi}} м²',
      'scale-text': 'Площадь',
      'carbon-captured-kg': '{{carbonCaptured}} кг CO₂',
      'carbon-captured-t': '{{carbonCaptured}} т CO₂',
      'biodiversity-restored-m2': '{{value, number}} м²',
      'biodiversity-restored-km2': '{{value, number}} км²',
      'biodiversity-restored-sq-ft': '{{value, number}} кв. футов',
      'biodiversity-restored-sq-mi': '{{value, number}} кв. миль',
      'co2-removed-yearly-kg': '{{value, number}} кг',
      'co2-removed-yearly-lb': '{{value, number}} фунтов',
      'co2-removed-yearly-t': '{{value, number}} т',
      'co2-removed-yearly-ton': '{{value, number}} тонн',
      'co2-removed-kg': '{{value, number}} кг',
      'co2-removed-lb': '{{value, number}} фунтов',
      'co2-removed-t': '{{value, number}} т',
      'co2-removed-ton': '{{value, number}} тонн',
    },
  },
} satisfies Catalogue<typeof english, 'ru'>;
