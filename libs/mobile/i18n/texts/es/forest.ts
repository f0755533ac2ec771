/*
 * Builds the Spanish texts for the forest, planting and restoration screens, partly by hand and
 * partly from patterns. Small maps link project ids to Spanish place names, and family turns such
 * a map, a key pattern with a star and a sentence function into one entry per place. Three helpers
 * wrap family for texts that also vary by unit, plural or tree stage, and their results are spread
 * into the catalogue when the module loads. Dollar placeholders are filled at that moment, whereas
 * those in double braces stay in the string until lookup. Spread order matters, because a later
 * entry with the same key replaces an earlier one.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * These two stand apart from the other tree projects because treesIn words them differently: the
 * noun is capitalised inside the bold part and a slash comes before the CO₂ figure. Moving a place
 * from here to FURTHER_PROJECTS changes that line but not its headings, which are built from both
 * maps together.
 */
const HAITI_AND_MADAGASCAR = { haiti: 'Haití', madagascar: 'Madagascar' };
/**
 * The keys are ids that end up inside text keys, so they stay as they are in each language; only
 * the names on the right are translated. For example kenya: 'Kenia' yields the key heading-kenya
 * with the text "Tu bosque en Kenia". An id added here gets its pattern texts at once, but the
 * handwritten ones, such as its heading under projects and its description under project-details,
 * still have to be added by hand.
 */
const FURTHER_PROJECTS = {
  nepal: 'Nepal',
  indonesia: 'Indonesia',
  mozambique: 'Mozambique',
  kenya: 'Kenia',
  nicaragua: 'Nicaragua',
  honduras: 'Honduras',
};
/**
 * The nine projects where trees are planted, for sentences that are worded alike in all of them.
 * The two source maps share no id, so the order of the spreads has no effect. Land that is
 * restored by the square metre is kept out, since its sentences speak of m² or of seedlings spent,
 * not of a number of trees.
 */
const TREE_PROJECTS = { ...HAITI_AND_MADAGASCAR, ...FURTHER_PROJECTS };
/**
 * Places whose result is measured as restored area. The ids contain underscores, which also
 * separate plural endings in other keys, so they must be copied exactly: heading_loch_leven-kg is
 * the id loch_leven between "heading_" and "-kg". The names stay in English here, but the question
 * about spending seedlings under plant-trees uses its own map, because Spanish needs the
 * preposition and article there, as in "del lago Leven".
 */
const SITES = {
  farnham_heath: 'Farnham Heath',
  loch_leven: 'Loch Leven',
  middleton_lakes: 'Middleton Lakes',
};
/**
 * Kept apart from SITES because the two share only the square metre lines of landIn. Elsewhere
 * these places get sentences of their own: "Tu bosque en Rügen 1" as a location heading, and a
 * planting message without a captured CO₂ figure, where the sites have one text for kg and one for
 * t.
 */
const RUEGEN = { ruegen_1: 'Rügen 1', ruegen_2: 'Rügen 2' };

/**
 * Makes the lines "trees planted in a place, CO₂ removed" for one unit: nine projects with a
 * singular and a plural each, so 18 entries per call. The unit goes into the key and shown into
 * the text, because two keys can share a symbol: treesIn('tUS', 't') makes
 * trees-in-nepal-tUS_other, which reads "árboles en Nepal" and ends in "{{CO2Removed}} t". Unit is
 * generic so that the literal passed in, and not just string, can reach the type of the keys. The
 * plural follows the number of trees, never the CO₂.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    FURTHER_PROJECTS,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> árbol en ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    FURTHER_PROJECTS,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> árboles en ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    HAITI_AND_MADAGASCAR,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}} Árbol</bold> en ${place} / <bold>{{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    HAITI_AND_MADAGASCAR,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}} Árboles</bold> en ${place} / <bold>{{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * The counterpart of treesIn for land. It needs no plural pair, since "m²" reads the same for 1
 * and for 20, and it takes a single argument because the unit is printed just as it stands in the
 * key. The entry for Farnham Heath must stay below the spread: family has already made that key,
 * and the later one replaces it with a text that has no dot before the CO₂ figure. A call thus
 * gives five entries, not six; landIn('kg') includes trees-in-loch_leven-kg with "· {{CO2Removed}}
 * kg".
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    { ...SITES, ...RUEGEN },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> En ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> En Farnham Heath / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Makes six sentences for one growth stage: singular and plural, each for today, yesterday and any
 * other age. Here the star stands for the whole rest of the key, so the map keys carry the day and
 * the plural ending together. treeStage(1, 'árbol', 'árboles', 'tu') makes tree-stage1-day0_one,
 * "Este árbol se plantó hoy y crece feliz en tu bosque de {{project}}." Ages 0 and 1 have words of
 * their own, as "hace 1 días" would be wrong Spanish. The plural follows the number of trees, not
 * the days, so one tree aged 9 days uses tree-stage1_one.
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, other: string, your: string) => ({
  ...family(
    { _one: 'hace {{plantAge}} días', '-day0_one': 'hoy', '-day1_one': 'ayer' },
    `tree-stage${stage}*`,
    (day) => `Este ${one} se plantó ${day} y crece feliz en ${your} bosque de {{project}}.`,
  ),
  ...family(
    { _other: 'hace {{plantAge}} días', '-day0_other': 'hoy', '-day1_other': 'ayer' },
    `tree-stage${stage}*`,
    (day) =>
      `Estos <bold>{{numberOfTrees}}</bold> ${other} se plantaron ${day} y crecen felices en ${your} bosque de {{project}}.`,
  ),
});

/**
 * Where seedlings are short, the plural follows the missing amount, not the price: with a price of
 * 7 and 1 missing, the _one form says "7 plántulas" and "falta 1 plántula". Heading keys differ by
 * one character, heading-haiti in plant-trees but heading_haiti in planted-tree-modal, so patterns
 * can't be swapped between groups. In trees, the handwritten tree-stage4-day1_other has to follow
 * the treeStage calls to replace the generated "su" with "tu". The raised figures in the FAQ texts
 * refer to the shared footnotes, so adding, dropping or reordering one must be matched there.
 */
export const forest = {
  title: 'Bosque',
  'title-rspb': 'Restauración',
  'no-map': 'Tu navegador no puede mostrar el mapa. Todo lo demás del bosque funciona sin él.',
  'check-mark': '¡Toca un árbol para ver cuánto ha crecido!',
  'not-enough-seedlings-modal-heading': '¡Ups!',
  'not-enough-seedlings-modal-subheading': 'No tienes suficientes plántulas para restaurar',
  'not-enough-seedlings-modal-trees-subheading': 'No tienes suficientes plántulas para plantar',
  'not-enough-seedlings-modal-text_one':
    'Para restaurar 1 m² de terreno necesitas reunir <bold>{{seedlings}} plántulas</bold>. Aún te falta {{seedlingsMissing}} plántula para tu viaje de restauración.',
  'not-enough-seedlings-modal-text_other':
    'Para restaurar 1 m² de terreno necesitas reunir <bold>{{seedlings}} plántulas</bold>. Aún te faltan {{seedlingsMissing}} plántulas para tu viaje de restauración.',
  'not-enough-seedlings-modal-trees-text_one':
    'Para plantar un árbol necesitas reunir <bold>{{seedlings}} plántulas</bold>. Aún te falta {{seedlingsMissing}} plántula.',
  'not-enough-seedlings-modal-trees-text_other':
    'Para plantar un árbol necesitas reunir <bold>{{seedlings}} plántulas</bold>. Aún te faltan {{seedlingsMissing}} plántulas.',
  'my-forest': {
    title: 'Mi Bosque',
    heading: 'Resumen Del Bosque De {{username}}',
    'heading-fallback': 'Resumen De Tu Bosque',
    'content-no-trees':
      'Aún no has plantado ningún árbol.<br />¡Gana o compra plántulas para hacer crecer tu bosque y compensar tus emisiones!<br />Cuando empiece a crecer, aquí aparecerá el resumen de sus árboles.',
    'action-visit': 'Visitar',
    'heading-buy-seedlings': 'Compra plántulas para eliminar CO₂',
    'seedling-product-discount': '{{discount, percent}} Descuento',
    'heading-voucher': '¿Tienes Un Cupón?',
    'text-redeem-code': 'Usa El Código',
    'action-redeem': 'Canjear',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg De CO₂ / Año',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb De CO₂ / Año',
    'seedling-product-offset-t': '{{offsetValue, number}} t De CO₂ / Año',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t De CO₂ / Año',
    kpis: {
      'trees-planted_one': 'Árbol<br>plantado',
      'trees-planted_other': 'Árboles<br>plantados',
      'co2-removed-text': 'Eliminado al año',
      seedlings_one: 'Planta de semillero',
      seedlings_other: 'Plántulas',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} t CO2',
      'co2-removed-units-lb': '{{CO2Removed}} libras de CO2',
      'co2-removed-units-ton': '{{CO2Removed}} toneladas de CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'lb'),
      ...treesIn('tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'mi restauración',
    heading: 'Resumen de restauración de {{username}}',
    'heading-fallback': 'Su resumen de restauración',
    content: '<p>¡Hola! ¡Mire cómo avanza su viaje de restauración y cuánto impacto está generando!</p>',
    'content-nothing-restored':
      '<p>Aún no has restaurado ningún hábitat.</p><p>¡Revisa tu comportamiento cada día, gana tus primeras 7 plántulas y comienza tu propio viaje de restauración!</p><p>Cuando hayas restaurado algún hábitat, encontrarás aquí un resumen.</p>',
    kpis: {
      'carbon-captured': 'Carbono<br>capturado',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Hábitats<br>restaurados',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Plántula<br>disponible',
      available_seedlings_other: 'Plántulas<br>disponibles',
    },
  },
  'forest-location': {
    'action-learn': 'Más información',
    'action-plant': 'Planta',
    'action-restore': 'Restaurar',
    ...family({ ...TREE_PROJECTS, ...RUEGEN }, 'heading-*', (place) => `Tu bosque en ${place}`),
    ...family(SITES, 'heading-*', (place) => `Su área restaurada en ${place}`),
  },
  projects: {
    title: 'Proyectos',
    heading: 'Acerca De Nuestros Proyectos',
    content:
      '<p>Echa un vistazo a todos los proyectos de restauración de la biodiversidad que puedes apoyar en sylva.</p><p>Planta árboles y restaura bosques devastados para aumentar aún más tu impacto en el medio ambiente.</p><p>Todos los proyectos están a cargo de nuestro socio de plantación exclusivo, <zuzeLink>Zuze Reforestation Projects</zuzeLink>, una destacada organización sin ánimo de lucro con una misión increíble. Gasta {{seedlingCost}} plántulas para plantar un árbol.</p>',
    'warning-planting-disabled': 'Ahora mismo no es posible plantar en este proyecto.',
    'kpi-planted-total': 'Árboles plantados: <bold>{{plantedTreesByAllUsers}}</bold>',
    'kpi-restored-total': 'Restaurado en total: <bold>{{plantedTreesByAllUsers}}</bold> m²',
    'kpi-planted-by-you': 'Árboles plantados por ti: <bold>{{plantedTreesByUser}}</bold>',
    'kpi-restored-by-you': 'Restaurado por usted: <bold>{{plantedTreesByUser}}</bold> m²',
    'action-learn-more': 'Más información',
    'action-plant': 'Planta',
    'action-restore': 'Restaurar',
    'heading-haiti': 'Restaura Los Bosques Desaparecidos De Haití',
    'heading-madagascar': 'Cultiva Manglares En Madagascar',
    'heading-nepal': 'Apoya A Los Campesinos Que Recuperan Los Bosques De Nepal',
    'heading-indonesia': 'Restaura Los Bosques Arrasados Por El Aceite De Palma En Indonesia',
    'heading-mozambique': 'Ayuda A Frenar La Deforestación En Mozambique',
    'heading-kenya': 'Restaura Los Corredores De Fauna De Kenia',
    'heading-nicaragua': 'Apoya Proyectos Agroforestales En Nicaragua',
    'heading-honduras': 'Restaura Los Bosques Desaparecidos De Honduras',
    'heading-farnham_heath': 'Crea brezales de distintas edades en Farnham Heath',
    'heading-loch_leven': 'Planta brásicas en Loch Leven',
    'heading-middleton_lakes': 'Cree zonas protegidas de nidificación y alimentación en Middleton Lakes',
  },
  'plant-trees': {
    'no-seedlings': '¡Ups! No tienes suficientes plántulas',
    'cta-plant': 'Planta',
    'cta-restore': 'Restaurar',
    'cta-learn-more-button': 'Más información',
    'cta-buy': 'Comprar 🌱',
    rspb: {
      'no-seedlings_one':
        'Para restaurar <bold>1 m²</bold> necesitas <bold>{{cost}} plántulas</bold>.<br>Aún falta <bold>{{seedlings}} plántula</bold> para comenzar su viaje de restauración.',
      'no-seedlings_other':
        'Para restaurar <bold>1 m²</bold> necesitas <bold>{{cost}} plántulas</bold>.<br>Aún faltan <bold>{{seedlings}} plántulas</bold> para comenzar su viaje de restauración.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `¿Cuántos árboles quieres plantar en ${place}?`),
    ...family(
      {
        farnham_heath: 'de Farnham Heath',
        loch_leven: 'del lago Leven',
        middleton_lakes: 'de los lagos Middleton',
      },
      'heading-*',
      (ofPlace) => `¿Cuántas plántulas desea gastar en la restauración ${ofPlace}?`,
    ),
    ...family(RUEGEN, 'heading-*', (place) => `¿Cuántas plántulas quieres gastar en ${place}?`),
  },
  'planted-tree-modal': {
    heading: '¡Genial!',
    'heading-rspb': '¡Bien hecho!',
    text: '¡De retoños a árboles maduros! Lo que has plantado eliminará <bold>{{amount}} kg</bold> de CO2 este año.',
    'text-rspb': 'Para ello has gastado <bold>{{amount}}</bold> de tus plántulas.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Has plantado {{amount}} 🌳 en ${place}`),
    ...family(RUEGEN, 'heading_*', (place) => `Has plantado {{amount}} 🌱 en ${place}`),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Has restaurado {{amount}} m² ⛰️ en ${place} y capturado {{carbonCaptured}} kg de CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Has restaurado {{amount}} m² ⛰️ en ${place} y capturado {{carbonCaptured}} t de CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: '¡Genial!',
    'subheading-redeamed': 'Has canjeado {{seedlings}} 🌱',
    'subheading-purchased': 'Has comprado {{seedlings}} 🌱',
    text: 'Gaste {{amount}} plántulas en plantar árboles. ¡Con {{trees}} más en su bosque puede capturar <bold>{{co2}} kg</bold> de CO2 al año!',
  },
  trees: {
    'loading-error': 'Lo sentimos, los datos no están disponibles debido a un error inesperado',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Tu bosque en ${place}`),
    ...treeStage(1, 'árbol', 'árboles', 'tu'),
    ...treeStage(2, 'árbol joven', 'árboles jóvenes', 'su'),
    ...treeStage(3, 'árbol joven', 'árboles jóvenes', 'su'),
    ...treeStage(4, 'árbol maduro', 'árboles maduros', 'su'),
    'tree-stage4-day1_other':
      'Estos <bold>{{numberOfTrees}}</bold> árboles maduros se plantaron ayer y crecen felices en tu bosque de {{project}}.',
  },
  'buy-seedlings': {
    heading: 'No tienes plántulas para plantar',
    text: 'Gana más plántulas como recompensa o compra plántulas adicionales para ayudar a restaurar bosques devastados y eliminar CO2 de la atmósfera.',
  },
  faqs: {
    heading: 'Preguntas frecuentes',
    title: 'Preguntas frecuentes',
    'trees-balance-emission': {
      heading: '¿Cómo pueden los árboles compensar las emisiones?',
      content:
        '<p>Los árboles absorben dióxido de carbono y con él forman su madera, sus raíces y sus hojas. Lo que han absorbido no vuelve al aire mientras sigan en pie.</p><p>Cada plántula que planta el usuario se convierte en un árbol que elimina de media unos 12,5\u00a0kg de CO₂ al año durante los próximos 25 años.</p><p>Eso se descuenta de su huella anual. Aun así, la mejor tonelada de CO₂ es la que nunca se emite: los árboles se suman a los buenos hábitos, no los sustituyen.</p>',
    },
    'tree-types': {
      heading: '¿Qué árboles plantamos?',
      content:
        '<p>Sobre todo, mangles. Crecen rápido, almacenan mucho carbono en sus raíces y en el lodo que las rodea, y protegen las costas de las tormentas.</p>Tierra adentro plantamos especies autóctonas que los cultivadores locales conocen y eligen. Muchas de ellas también dan fruto.',
    },
    'planting-locations': {
      heading: '¿Cómo se eligen los lugares?',
      content:
        '<p>Plantamos donde se han perdido bosques y donde la gente quiere recuperarlos.</p><p>Nuestro socio busca lugares con suelos degradados, un clima adecuado para los árboles autóctonos y una comunidad que los cuide.¹</p><p>Muchos de esos lugares están entre los más pobres del mundo, así que plantar también aporta trabajo estable y con un salario justo.</p><p>Solo se empieza a plantar en un lugar cuando los derechos sobre la tierra están resueltos de forma definitiva.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: '¿Cómo se protegen los árboles?',
      content:
        '<p>Quienes plantan los árboles viven junto a ellos y se ganan la vida cuidándolos.</p><p>Guardas contratados en los pueblos protegen los bosques jóvenes del fuego, el ganado y la tala.¹</p><p>Algunas plántulas no salen adelante. Por eso se plantan más de las que se cuentan, para que el árbol del usuario sea uno de los que siguen en pie.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: '¿Cómo planta sylva los árboles?',
      content:
        '<p>Al principio de cada mes sumamos todas las plántulas que se plantaron en la aplicación el mes anterior y se las pagamos a nuestro socio de plantación.¹</p><p>Los árboles llegan a la tierra en la siguiente temporada de plantación. Todos los pagos se pueden consultar en nuestro registro público de plantación.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: '¿Cómo funciona el bosque virtual?',
      content:
        '<p>Cada árbol que el usuario ve en su mapa representa uno real de ese proyecto. Empieza como plántula y crece en el mapa igual que en la tierra.</p><p>Vale la pena visitarlo de vez en cuando: al cabo de un mes es un árbol joven y, al cabo de medio año, un árbol maduro.</p>',
    },
    'planting-partner': {
      heading: '¡Presentamos a nuestro socio de plantación, Zuze Reforestation Projects!',
      content:
        '<p>Zuze Reforestation Projects es una organización sin ánimo de lucro que restaura bosques dando trabajo a quienes viven junto a ellos.¹</p><p>Son ellos quienes cultivan las plántulas, las plantan y las protegen hasta que pueden valerse por sí solas.</p><p>Así las familias tienen ingresos propios y una buena razón para mantener el bosque en pie.</p><p>Con el bosque vuelven el agua limpia, la tierra fértil y los animales que se habían marchado.</p><p>Los árboles no podrían estar en mejores manos.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Los nueve límites planetarios y los árboles',
      content:
        '<p>La ciencia ha descrito nueve límites dentro de los cuales las personas pueden vivir bien en la Tierra, desde el clima hasta el agua dulce y la variedad de la vida. Varios de ellos ya se han sobrepasado. Los bosques ayudan con más de uno a la vez: almacenan carbono, retienen el agua, conservan el suelo y dan un hogar a la mayoría de las especies terrestres.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: '¿Por qué debemos plantar árboles?',
      content:
        '<p>Porque funciona y porque podemos empezar hoy mismo.</p><p>Los bosques absorben buena parte del CO₂ que la humanidad emite cada año.¹</p><p>Son el hogar de la mayoría de los animales y las plantas terrestres.²</p><p>Refrescan el aire, traen la lluvia y sujetan el suelo cuando esta llega.³</p><p>Y para muchos millones de personas son fuente de alimento, medicinas y trabajo.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'Acerca de',
    'heading-progress': 'Progreso',
    'heading-why-this-project': '¿Por qué este proyecto?',
    'action-restore': 'Restaurar',
    'content-about-honduras':
      'La mitad de Honduras estuvo cubierta de bosques, y gran parte se taló para obtener madera y pastos. En las costas y en las colinas, las familias vuelven a cultivar mangles y pinos. Los árboles jóvenes sujetan las laderas cuando llegan los huracanes.',
    'content-about-indonesia':
      'En las islas de Indonesia, la selva y los manglares han dejado paso al aceite de palma y a los estanques de camarones. Los cultivadores devuelven el agua de las mareas a los estanques abandonados y plantan mangles en sus orillas. Primero regresan los peces y los cangrejos, y detrás de ellos, los pescadores.',
    'content-about-kenya':
      'En las tierras altas de Kenia y a lo largo de su costa, los bosques son los depósitos de agua del país. Los nuevos árboles unen los bosques que quedan para que los elefantes y otros animales puedan volver a desplazarse. Las mujeres y los hombres que los plantan reciben un jornal justo.',
    'content-about-madagascar':
      'La mayoría de los animales y las plantas de Madagascar no viven en ningún otro lugar, y la mayor parte de su bosque ha desaparecido. Los manglares de la costa oeste dan refugio a lémures, aves y peces. Además, evitan que la tierra de las colinas acabe en el mar.',
    'content-about-mozambique':
      'Los manglares de Mozambique protegen de los ciclones su larga costa. Donde se talaron para hacer carbón vegetal, los pueblos vuelven a plantarlos: miles de mangles en un solo día, con la marea baja. Con ese trabajo, cada persona que planta mantiene a toda una familia.',
    'content-about-nepal':
      'En las empinadas colinas de Nepal, un bosque protege de los deslizamientos de tierra al pueblo que tiene debajo. Los campesinos plantan árboles autóctonos en las laderas desnudas, junto con árboles forrajeros y frutales para ellos mismos. Lo que allí crece queda en manos de la comunidad.',
    'content-about-nicaragua':
      'En Nicaragua, los pequeños agricultores plantan árboles entre su café y su cacao. La sombra mantiene húmedo el suelo, estable la cosecha y a los pájaros en casa. Una finca con árboles rinde más que una sin ellos.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Árbol plantado',
      'planted-trees_other': 'Árboles plantados',
      'planting-jobs_one': 'Empleo de plantación<br />',
      'planting-jobs_other': 'Empleos de plantación',
      'local-planting-jobs_one': 'Empleo local de plantación<br />',
      'local-planting-jobs_other': 'Empleos locales de plantación',
      'biodiversity-restored-text': 'Biodiversidad<br>restaurada',
      'removed-yearly-text': 'Eliminado al año',
      'carbon-captured-text': 'Carbono<br>capturado',
      'habitats-restored-text': 'Hábitats<br>restaurados',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Tasa de captura<br>',
      scale: '{{kpi}} m²',
      'scale-text': 'Superficie',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} pies cuadrados',
      'biodiversity-restored-sq-mi': '{{value, number}} millas cuadradas',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} lb',
      'co2-removed-yearly-t': '{{value, number}} t',
      'co2-removed-yearly-ton': '{{value, number}} tonelada',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} lb',
      'co2-removed-t': '{{value, number}} t',
      'co2-removed-ton': '{{value, number}} tonelada',
    },
  },
} satisfies Catalogue<typeof english, 'es'>;
