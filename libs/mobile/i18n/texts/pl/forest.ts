/*
 * Supplies the Polish wording for forests and restored land, from planting and key figures to
 * project pages and questions. Much of it is generated: small tables map place ids to Polish
 * phrases, and family combines a table, a key pattern with an asterisk and a sentence builder into
 * one entry per place. Three helpers build larger sets this way for trees, land and growth stages,
 * and the exported object spreads the results among handwritten entries. Where a key occurs twice
 * the later one wins, so the order of spreads and single entries matters. All this runs once, when
 * the module loads; double-brace placeholders remain in the strings for later.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * Each phrase carries its own preposition and case ending, because Polish says "na Haiti" but "w
 * Nepalu"; a bare country name would not fit the sentences. The ids become parts of keys, so nepal
 * under heading-* gives heading-nepal with "Twój las w Nepalu", and in plant-trees "Ile drzew
 * chcesz zasadzić w Nepalu?". A new id here adds entries to the key figures in my-forest, to
 * forest-location, plant-trees, planted-tree-modal and trees. The headings under projects and the
 * descriptions under project-details are written out by hand and do not follow this table.
 */
const TREE_PROJECTS = {
  haiti: 'na Haiti',
  madagascar: 'na Madagaskarze',
  nepal: 'w Nepalu',
  indonesia: 'w Indonezji',
  mozambique: 'w Mozambiku',
  kenya: 'w Kenii',
  nicaragua: 'w Nikaragui',
  honduras: 'w Hondurasie',
};
/**
 * These three go through treesIn a second time, with the key unit lb but the shown unit funt. That
 * call follows the one for all projects and replaces their six lb entries: trees-in-nepal-lb_one
 * first ends in "lb" and then in "funt". If the two spreads changed places, the general call would
 * overwrite the special wording. Taking the phrases out of TREE_PROJECTS keeps the places worded
 * alike in both calls. The entry trees-in-nicaragua-lb_other is likewise written after the
 * spreads, so that it wins, while its _one partner keeps "lb".
 */
const { madagascar, nepal, honduras } = TREE_PROJECTS;
/**
 * These phrases fit after a noun or in mid-sentence, as in "Twój przywrócony obszar w Farnham
 * Heath". They feed the headings in forest-location and the success messages in
 * planted-tree-modal, where each site gets one key for kilograms and one for tonnes, such as
 * heading_farnham_heath-kg and heading_farnham_heath-t. Two other places keep their own tables for
 * the same ids: landIn starts its phrases with a capital, and plant-trees needs the genitive
 * without a preposition, as in "przywracanie jezior Middleton". A new or renamed site therefore
 * has to be entered in all three tables, or some of its texts will be absent.
 */
const SITES = {
  farnham_heath: 'w Farnham Heath',
  loch_leven: 'w Loch Leven',
  middleton_lakes: 'w Middleton Lakes',
};
/**
 * Kept apart from SITES because the sentences differ: forest-location says "Twój las na Rugii 1"
 * here, but speaks of a restored area for the sites. In plant-trees the phrase completes "Ile
 * sadzonek chcesz wydać na Rugii 1?". For planted-tree-modal this table is copied and ruegen_2 is
 * given another phrase; the replacement must stand after the spread to take effect, and it leaves
 * this object unchanged for the other users. The capitalised forms in landIn are separate strings,
 * so a change here does not reach them.
 */
const RUEGEN = { ruegen_1: 'na Rugii 1', ruegen_2: 'na Rugii 2' };

/**
 * Builds the singular and the plural entry for each place, so one call with the eight projects
 * yields sixteen. The unit goes into the key and shown goes into the text, which lets tUS be
 * displayed as t and lb as funt. For nepal with kg and kg, the key trees-in-nepal-kg_other holds,
 * bold tags aside, "{{treesPlanted}} drzewa w Nepalu · {{CO2Removed}} kg". Place and unit are
 * filled in at once, whereas the double-brace parts stay for the later values. The type parameters
 * keep ids and units as literal types; with plain strings the check against the English table
 * could no longer tell the keys apart.
 */
const treesIn = <Id extends string, Unit extends string>(
  places: Record<Id, string>,
  unit: Unit,
  shown: string,
) => ({
  ...family(
    places,
    `trees-in-*-${unit}_one`,
    (place) => `<bold>{{treesPlanted}}</bold> drzewo ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    places,
    `trees-in-*-${unit}_other`,
    (place) => `<bold>{{treesPlanted}}</bold> drzewa ${place} <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * Land is measured by area, so treesPlanted stands before m² here, and the keys have no plural
 * suffix. The unit serves both as the end of the key and as the text shown: landIn('t') gives
 * trees-in-ruegen_1-t with "{{treesPlanted}} m² Na Rugii 1 / · {{CO2Removed}} t", bold tags aside.
 * The Farnham Heath entry after the spread replaces the generated one with a version that has no
 * dot before the figure; placed before the spread, it would be lost. Its as const keeps the type
 * of the computed key from widening to string. Each call thus yields five entries, and only kg and
 * t are built.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    {
      farnham_heath: 'W Farnham Heath',
      loch_leven: 'W Loch Leven',
      middleton_lakes: 'W Middleton Lakes',
      ruegen_1: 'Na Rugii 1',
      ruegen_2: 'Na Rugii 2',
    },
    `trees-in-*-${unit}`,
    (place) => `<bold>{{treesPlanted}} m²</bold> ${place} / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `<bold>{{treesPlanted}} m²</bold> W Farnham Heath / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Builds nine texts per stage: three plural forms, each for an age in days, for today and for
 * yesterday. The asterisk ends the pattern, so the table's keys are suffixes: stage 2 with
 * -day1_few gives tree-stage2-day1_few, "Te {{numberOfTrees}} drzewka zostały posadzone wczoraj i
 * pięknie rosną", followed by the shared ending about the project. The general texts say
 * "{{plantAge}} dni temu", which reads properly from 2 upwards; 0 and 1 have the day0 and day1
 * texts. The argument many lands under _other and must be a genitive plural. The argument one must
 * be a neuter noun, since "To" and "zostało posadzone" agree with it.
 */
const treeStage = <Stage extends number>(stage: Stage, one: string, few: string, many: string) =>
  family(
    {
      _one: `To ${one} zostało posadzone {{plantAge}} dni temu i pięknie rośnie`,
      _few: `Te <bold>{{numberOfTrees}}</bold> ${few} zostały posadzone {{plantAge}} dni temu i pięknie rosną`,
      _other: `Tych <bold>{{numberOfTrees}}</bold> ${many} zostało posadzonych {{plantAge}} dni temu i pięknie rośnie`,
      '-day0_one': `To ${one} zostało posadzone dzisiaj i pięknie rośnie`,
      '-day0_few': `Te <bold>{{numberOfTrees}}</bold> ${few} zostały posadzone dzisiaj i pięknie rosną`,
      '-day0_other': `Tych <bold>{{numberOfTrees}}</bold> ${many} zostało posadzonych dzisiaj i pięknie rośnie`,
      '-day1_one': `To ${one} zostało posadzone wczoraj i pięknie rośnie`,
      '-day1_few': `Te <bold>{{numberOfTrees}}</bold> ${few} zostały posadzone wczoraj i pięknie rosną`,
      '-day1_other': `Tych <bold>{{numberOfTrees}}</bold> ${many} zostało posadzonych wczoraj i pięknie rośnie`,
    },
    `tree-stage${stage}*`,
    (planted) => `${planted} w Twoim lesie w projekcie {{project}}.`,
  );

/**
 * Generated keys follow the pattern given at each spread, and the separators differ:
 * forest-location, plant-trees and trees use heading-*, but planted-tree-modal uses heading_*,
 * with -kg or -t added for the sites. Handwritten entries meant to replace a generated one must
 * stay below its spread. In faqs the raised numbers in content point to the footnotes taken from
 * addresses under the same key; why-plant uses 1 to 4, so removing a sentence there also affects
 * the numbering. Some amounts are fixed words, such as the first 7 seedlings in
 * content-nothing-restored, or 12,5 kg a year over 25 years, about 312 kg per tree.
 */
export const forest = {
  title: 'Las',
  'title-rspb': 'Przywrócenie',
  'no-map': 'Twoja przeglądarka nie może wyświetlić mapy. Wszystko inne w lesie działa też bez niej.',
  'check-mark': 'Kliknij drzewo, aby zobaczyć, jak bardzo urosło!',
  'not-enough-seedlings-modal-heading': 'Ups!',
  'not-enough-seedlings-modal-subheading': 'Nie masz wystarczającej liczby sadzonek do przywracania',
  'not-enough-seedlings-modal-trees-subheading': 'Nie masz wystarczającej liczby sadzonek do sadzenia',
  'not-enough-seedlings-modal-text_one':
    'Aby odnowić 1 m² ziemi, musisz zebrać <bold>{{seedlings}} sadzonek</bold>. Na razie musisz jeszcze zdobyć {{seedlingsMissing}} sadzonkę na swoją podróż przywracania.',
  'not-enough-seedlings-modal-text_many':
    'Aby odnowić 1 m² ziemi, musisz zebrać <bold>{{seedlings}} sadzonek</bold>. Na razie musisz jeszcze zdobyć {{seedlingsMissing}} sadzonek na swoją podróż przywracania.',
  'not-enough-seedlings-modal-text_other':
    'Aby odnowić 1 m² ziemi, musisz zebrać <bold>{{seedlings}} sadzonek</bold>. Na razie musisz jeszcze zdobyć {{seedlingsMissing}} sadzonki na swoją podróż przywracania.',
  'not-enough-seedlings-modal-trees-text_one':
    'Aby zasadzić jedno drzewo, musisz zebrać <bold>{{seedlings}} sadzonek</bold>. Na razie musisz jeszcze zarobić {{seedlingsMissing}} sadzonkę.',
  'not-enough-seedlings-modal-trees-text_many':
    'Aby zasadzić jedno drzewo, musisz zebrać <bold>{{seedlings}} sadzonek</bold>. Na razie musisz jeszcze zarobić {{seedlingsMissing}} sadzonek.',
  'not-enough-seedlings-modal-trees-text_other':
    'Aby zasadzić jedno drzewo, musisz zebrać <bold>{{seedlings}} sadzonek</bold>. Na razie musisz jeszcze zarobić {{seedlingsMissing}} sadzonki.',
  'my-forest': {
    title: 'Mój Las',
    heading: 'Podsumowanie lasu {{username}}',
    'heading-fallback': 'Podsumowanie Twojego lasu',
    'content-no-trees':
      'Nie posadziłeś jeszcze żadnych drzew.<br />Zdobądź lub kup sadzonki, aby Twój las zaczął rosnąć i równoważyć Twoje emisje! <br />Gdy zaczniesz, znajdziesz tu podsumowanie swoich drzew.',
    'action-visit': 'Odwiedzać',
    'heading-buy-seedlings': 'Kup sadzonki, aby usunąć CO2',
    'seedling-product-discount': '{{discount, percent}} Rabat',
    'heading-voucher': 'Czy masz kupon?',
    'text-redeem-code': 'Skorzystaj z Kodeksu',
    'action-redeem': 'Odkupić',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2 / rok',
    'seedling-product-offset-lb': '{{offsetValue, number}} funtów CO2 / rok',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO2 / rok',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO2 / rok',
    kpis: {
      'trees-planted_one': 'Drzewo<br>posadzone',
      'trees-planted_other': 'Drzewa<br>posadzone',
      'co2-removed-text': 'Usunięto<br>rocznie',
      seedlings_one: 'Sadzonka',
      seedlings_other: 'Sadzonki',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} ton CO2',
      'co2-removed-units-lb': '{{CO2Removed}} funtów CO2',
      'co2-removed-units-ton': '{{CO2Removed}} ton CO2',
      ...treesIn(TREE_PROJECTS, 'kg', 'kg'),
      ...treesIn(TREE_PROJECTS, 't', 't'),
      ...treesIn(TREE_PROJECTS, 'lb', 'lb'),
      ...treesIn({ madagascar, nepal, honduras }, 'lb', 'funt'),
      'trees-in-nicaragua-lb_other':
        '<bold>{{treesPlanted}}</bold> drzewa w Nikaragui <bold>· {{CO2Removed}} funty</bold>',
      ...treesIn(TREE_PROJECTS, 'tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Moje Przywrócenie',
    heading: 'Podsumowanie przywracania {{username}}',
    'heading-fallback': 'Podsumowanie Twojego przywracania',
    content:
      '<p>Hej! Zobacz, jak postępuje Twoja podróż przywracania i ile już dzięki Tobie się zmieniło!</p>',
    'content-nothing-restored':
      '<p>Nie przywróciłeś jeszcze żadnych siedlisk.</p><p>Codziennie rób recenzję swojego zachowania, zdobądź pierwsze 7 sadzonek i rozpocznij własną podróż przywracania!</p><p>Gdy przywrócisz pierwsze siedliska, znajdziesz tu ich podsumowanie.</p>',
    kpis: {
      'carbon-captured': 'Węgiel<br>przechwycony',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': 'Siedliska<br>Przywrócone',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Dostępne<br>Sadzonka',
      available_seedlings_other: 'Dostępne<br>Sadzonki',
    },
  },
  'forest-location': {
    'action-learn': 'Ucz się więcej',
    'action-plant': 'Zakład',
    'action-restore': 'Przywrócić',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Twój las ${place}`),
    ...family(SITES, 'heading-*', (place) => `Twój przywrócony obszar ${place}`),
    'heading-loch_leven': 'Twój przywrócony obszar w Lech Leven',
    ...family(RUEGEN, 'heading-*', (place) => `Twój las ${place}`),
  },
  projects: {
    title: 'Projektowanie',
    heading: 'O naszych projektach',
    content:
      '<p>Rzuć okiem na wszystkie projekty przywracania bioróżnorodności, które możesz wspierać w sylva.</p><p>Sadź drzewa i przywracaj zniszczone lasy, aby jeszcze bardziej pomóc środowisku.</p><p>Wszystkie projekty są prowadzone przez naszego wyłącznego partnera w zakresie sadzenia: <zuzeLink>Projekty ponownego zalesiania Zuze</zuzeLink>. Zuze to wiodąca organizacja non-profit z niezwykłą misją! Wydaj {{seedlingCost}} sadzonek, aby zasadzić jedno drzewo.</p>',
    'warning-planting-disabled': 'Sadzenie w ramach tego projektu nie jest obecnie możliwe.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}}</bold> Posadzone drzewa',
    'kpi-restored-total': 'Łącznie odrestaurowano <bold>{{plantedTreesByAllUsers}}</bold> m²',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}}</bold> Drzewa posadzone przez Ciebie',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² odrestaurowane przez Ciebie',
    'action-learn-more': 'Ucz się więcej',
    'action-plant': 'Zakład',
    'action-restore': 'Przywrócić',
    'heading-haiti': 'Przywróć utracone lasy na Haiti',
    'heading-madagascar': 'Wyhoduj namorzyny na Madagaskarze',
    'heading-nepal': 'Wesprzyj rolników odtwarzających lasy w Nepalu',
    'heading-indonesia': 'Przywróć lasy zniszczone przez produkcję oleju palmowego w Indonezji',
    'heading-mozambique': 'Pomóż powstrzymać wylesianie w Mozambiku',
    'heading-kenya': 'Przywróć korytarze dzikich zwierząt w Kenii',
    'heading-nicaragua': 'Wesprzyj projekty agroleśnicze w Nikaragui',
    'heading-honduras': 'Przywróć utracone lasy w Hondurasie',
    'heading-farnham_heath': 'Stwórz różnorodne siedliska wrzosowiskowe w Farnham Heath',
    'heading-loch_leven': 'Sadzić Brassicas W Loch Leven',
    'heading-middleton_lakes': 'Stwórz chronione miejsca lęgowe i żerowiska na jeziorach Middleton',
  },
  'plant-trees': {
    'no-seedlings': 'Ups! Nie masz wystarczającej liczby sadzonek',
    'cta-plant': 'Zakład',
    'cta-restore': 'Przywrócić',
    'cta-learn-more-button': 'Ucz się więcej',
    'cta-buy': 'Kup 🌱',
    rspb: {
      'no-seedlings_one':
        'Aby przywrócić <bold>1 m²</bold>, potrzebujesz <bold>{{cost}} Sadzonki</bold>.<br>Na razie musisz jeszcze zarobić <bold>{{seedlings}} więcej sadzonek</bold>, aby rozpocząć swoją podróż przywracania.',
      'no-seedlings_other':
        'Aby odnowić <bold>1 m²</bold>, potrzebujesz <bold>{{cost}} Sadzonki</bold>.<br>Na razie musisz jeszcze zdobyć <bold>{{seedlings}} dodatkowych sadzonek</bold>, aby rozpocząć swoją podróż przywracania.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Ile drzew chcesz zasadzić ${place}?`),
    ...family(
      {
        farnham_heath: 'Farnham Heath',
        loch_leven: 'jeziora Loch Leven',
        middleton_lakes: 'jezior Middleton',
      },
      'heading-*',
      (place) => `Ile sadzonek chcesz wydać na przywracanie ${place}?`,
    ),
    ...family(RUEGEN, 'heading-*', (place) => `Ile sadzonek chcesz wydać ${place}?`),
  },
  'planted-tree-modal': {
    heading: 'Wspaniały!',
    'heading-rspb': 'Dobrze zrobiony!',
    text: 'Na początku to sadzonki, ale wyrosną z nich dojrzałe drzewa, które w tym roku usuną <bold>{{amount}} kg </bold> CO2!',
    'text-rspb': 'W tym celu wydałeś <bold>{{amount}}</bold> swoich sadzonek.',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `Zasadziłeś {{amount}} 🌳 ${place}`),
    ...family(
      { ...RUEGEN, ruegen_2: 'w Rugii 2' },
      'heading_*',
      (place) => `Zasadziłeś {{amount}}  🌱 ${place}`,
    ),
    ...family(
      SITES,
      'heading_*-kg',
      (place) => `Przywróciłeś {{amount}} m² ⛰️ ${place} i przechwyciłeś {{carbonCaptured}} kg CO2`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (place) => `Przywróciłeś {{amount}} m² ⛰️ ${place} i przechwyciłeś {{carbonCaptured}} t CO2`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Wspaniale!',
    'subheading-redeamed': 'Wymieniłeś kod na {{seedlings}} 🌱',
    'subheading-purchased': 'Kupiłeś {{seedlings}} 🌱',
    text: 'Wydaj {{amount}} sadzonek i zasadź drzewa ({{trees}}), które mogą pochłaniać <bold>{{co2}} kg </bold> CO2 rocznie!',
  },
  trees: {
    'loading-error': 'Przepraszamy, dane są niedostępne z powodu nieoczekiwanego błędu',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `Twój las ${place}`),
    ...treeStage(1, 'drzewo', 'drzewa', 'drzew'),
    ...treeStage(2, 'drzewko', 'drzewka', 'drzewek'),
    ...treeStage(3, 'młode drzewo', 'młode drzewa', 'młodych drzew'),
    ...treeStage(4, 'dojrzałe drzewo', 'dojrzałe drzewa', 'dojrzałych drzew'),
  },
  'buy-seedlings': {
    heading: 'Nie masz sadzonek do sadzenia',
    text: 'Zdobądź więcej sadzonek w nagrodę lub dokup kolejne, aby pomóc przywracać zniszczone lasy i usuwać CO2 z atmosfery.',
  },
  faqs: {
    heading: 'Często zadawane pytania',
    title: 'Pytania',
    'trees-balance-emission': {
      heading: 'Jak drzewa mogą zrównoważyć Twoje emisje?',
      content:
        '<p>Drzewa wdychają dwutlenek węgla i budują z niego drewno, korzenie i liście. To, co pochłonęły, nie trafia z powrotem do powietrza, dopóki stoją.</p><p>Z każdej sadzonki, którą zasadzisz, wyrasta drzewo, które przez następne 25 lat usuwa średnio około 12,5 kg CO2 rocznie.</p><p>Odejmujemy to od Twojego rocznego śladu węglowego. Najlepsza tona CO2 to jednak wciąż ta, której nikt nie wyemitował, dlatego drzewa są dodatkiem do dobrych nawyków, a nie ich zamiennikiem.</p>',
    },
    'tree-types': {
      heading: 'Jakie drzewa sadzimy?',
      content:
        '<p>Głównie namorzyny. Rosną szybko, magazynują dużo węgla w korzeniach i w mule wokół nich, a do tego osłaniają wybrzeża przed sztormami.</p>Dalej w głębi lądu sadzimy gatunki rodzime, które miejscowi plantatorzy znają i sami wybierają. Wiele z nich daje też owoce.',
    },
    'planting-locations': {
      heading: 'Jak wybieramy miejsca sadzenia?',
      content:
        '<p>Sadzimy tam, gdzie lasy zniknęły i gdzie ludzie chcą je odzyskać.</p><p>Nasz partner szuka miejsc ze zdegradowaną ziemią, klimatem odpowiednim dla rodzimych drzew i społecznością, która się nimi zaopiekuje.¹</p><p>Wiele z tych miejsc należy do najbiedniejszych na świecie, więc sadzenie daje tam również stałą i uczciwie opłacaną pracę.</p><p>Zaczynamy dopiero wtedy, gdy prawa do ziemi są ostatecznie uregulowane.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Jak chronimy Twoje drzewa?',
      content:
        '<p>Ludzie, którzy sadzą drzewa, mieszkają tuż obok i utrzymują się z opieki nad nimi.</p><p>Strażnicy z okolicznych wiosek chronią młode lasy przed ogniem, wypasem i wycinką.¹</p><p>Niektóre sadzonki się nie przyjmują. Dlatego sadzimy ich więcej, niż liczymy, aby Twoje drzewo było jednym z tych, które rosną.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Jak sylva sadzi Twoje drzewa?',
      content:
        '<p>Na początku każdego miesiąca podliczamy wszystkie sadzonki zasadzone w aplikacji w poprzednim miesiącu i płacimy za nie naszemu partnerowi w zakresie sadzenia.¹</p><p>Drzewa trafiają do ziemi w najbliższym sezonie sadzenia. Każdą płatność możesz sprawdzić w naszym publicznym rejestrze sadzenia.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Jak działa wirtualny las?',
      content:
        '<p>Każde drzewo na Twojej mapie odpowiada prawdziwemu drzewu w danym projekcie. Zaczyna jako sadzonka i rośnie na mapie tak samo jak w ziemi.</p><p>Zaglądaj do niego od czasu do czasu: po miesiącu będzie już drzewkiem, a po pół roku dojrzałym drzewem.</p>',
    },
    'planting-partner': {
      heading: 'Poznaj naszego partnera w zakresie sadzenia: Projekty ponownego zalesiania Zuze!',
      content:
        '<p>Projekty ponownego zalesiania Zuze to organizacja non-profit, która przywraca lasy, zatrudniając ludzi mieszkających tuż obok nich.¹</p><p>To oni hodują sadzonki, sadzą je i pilnują ich, aż poradzą sobie same.</p><p>Dzięki temu rodziny mają własny dochód i dobry powód, aby zachować las.</p><p>Wraz z lasem wracają czysta woda, żyzna gleba i zwierzęta, które wcześniej odeszły.</p><p>Nie moglibyśmy oddać Twoich drzew w lepsze ręce.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Dziewięć granic planetarnych a drzewa',
      content:
        '<p>Naukowcy opisali dziewięć granic, w których ludzie mogą dobrze żyć na Ziemi, od klimatu przez wodę słodką po różnorodność życia. Kilka z nich zostało już przekroczonych. Lasy pomagają w wielu sprawach naraz: magazynują węgiel, zatrzymują wodę, chronią glebę i są domem dla większości gatunków żyjących na lądzie.¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Dlaczego warto sadzić drzewa?',
      content:
        '<p>Bo to działa i możemy zacząć już dziś.</p><p>Lasy pochłaniają sporą część CO2, które ludzie emitują każdego roku.¹</p><p>Są domem dla większości zwierząt i roślin żyjących na lądzie.²</p><p>Chłodzą powietrze i sprowadzają deszcz, a gdy pada, zatrzymują glebę na miejscu.³</p><p>A wielu milionom ludzi dają pożywienie, leki i pracę.⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'O projekcie',
    'heading-progress': 'Postęp',
    'heading-why-this-project': 'Dlaczego ten projekt?',
    'action-restore': 'Przywrócić',
    'content-about-honduras':
      'Połowę Hondurasu pokrywał kiedyś las, ale znaczną jego część wycięto na drewno i pod pastwiska. Dziś na wybrzeżach i wzgórzach rodziny sadzą na nowo namorzyny i sosny. Młode drzewa umacniają zbocza, gdy nadchodzą huragany.',
    'content-about-indonesia':
      'Na wyspach Indonezji las deszczowy i namorzyny ustąpiły miejsca palmom olejowym i stawom krewetkowym. Plantatorzy wpuszczają wodę przypływu z powrotem do opuszczonych stawów i sadzą namorzyny wzdłuż ich brzegów. Najpierw wracają ryby i kraby, a za nimi rybacy.',
    'content-about-kenya':
      'Na wyżynach Kenii i wzdłuż jej wybrzeża to lasy zaopatrują kraj w wodę. Nowe drzewa wypełniają luki między ocalałymi lasami, dzięki czemu słonie i inne zwierzęta znów mogą wędrować. Kobiety i mężczyźni, którzy je sadzą, dostają za to uczciwą dniówkę.',
    'content-about-madagascar':
      'Większość zwierząt i roślin Madagaskaru nie żyje nigdzie indziej, a większości jego lasów już nie ma. Namorzyny na zachodnim wybrzeżu dają dom lemurom, ptakom i rybom. Sprawiają też, że deszcz nie spłukuje gleby ze wzgórz do morza.',
    'content-about-mozambique':
      'Namorzyny Mozambiku osłaniają jego długie wybrzeże przed cyklonami. Tam, gdzie wycięto je na węgiel drzewny, mieszkańcy wiosek sadzą je na nowo, tysiące dziennie podczas odpływu. Każdy, kto sadzi, utrzymuje z tej pracy całą rodzinę.',
    'content-about-nepal':
      'Na stromych wzgórzach Nepalu las chroni leżącą niżej wioskę przed osuwiskami. Rolnicy sadzą na nagich zboczach rodzime drzewa, a dla siebie także drzewa owocowe i paszowe. To, co tam wyrośnie, pozostaje w rękach mieszkańców.',
    'content-about-nicaragua':
      'W Nikaragui drobni rolnicy sadzą drzewa wśród kawy i kakao. W ich cieniu gleba nie wysycha, plony są pewne, a ptaki mają swój dom. Gospodarstwo z drzewami zarabia więcej niż gospodarstwo bez nich.',
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Drzewo<br />posadzone',
      'planted-trees_other': 'Drzewa<br />posadzone',
      'planting-jobs_one': 'Praca<br />przy sadzeniu',
      'planting-jobs_other': 'Miejsca pracy<br />przy sadzeniu',
      'local-planting-jobs_one': 'Lokalne<br />miejsce pracy',
      'local-planting-jobs_other': 'Lokalne<br />miejsca pracy',
      'biodiversity-restored-text': 'Przyroda<br>przywrócona',
      'removed-yearly-text': 'Usunięto<br>rocznie',
      'carbon-captured-text': 'Węgiel<br>przechwycony',
      'habitats-restored-text': 'Siedliska<br>Przywrócone',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Tempo<br>pochłaniania',
      scale: '{{kpi}} m²',
      'scale-text': 'Obszar',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} ft²',
      'biodiversity-restored-sq-mi': '{{value, number}} mi²',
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
} satisfies Catalogue<typeof english, 'pl'>;
