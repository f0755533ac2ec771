/*
 * Builds the Turkish texts for the forest area, partly written out and partly generated for each
 * planting place. Small tables hold place names already carrying their Turkish case ending, and
 * family combines such a table with a starred key pattern and a sentence function to yield many
 * entries at once. Three helpers wrap it for tree counts, restored land and growth stages, and
 * their results are spread into the exported object. All this runs once when the module loads, so
 * the tables and helpers must stand above the export. Footnotes come from a shared module, so the
 * translation holds just the marks.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * Place names in the "in ..." form, stored whole because the ending changes with the vowels and
 * last consonant: "Nepal'de", "Kenya'da", "Mozambik'te", "Honduras'ta". Sentences either use the
 * value as it is or add "ki" directly, turning "Haiti'de" into "Haiti'deki", so a value must end
 * in this suffix with no space after it. The keys become part of the message keys. A new entry
 * here reaches the tree counts and the generated headings, but the "to ..." forms in
 * 'planted-tree-modal' and the headings under projects are written separately and need their own
 * line.
 */
const TREE_PROJECTS = {
  haiti: "Haiti'de",
  madagascar: "Madagaskar'da",
  nepal: "Nepal'de",
  indonesia: "Endonezya'da",
  mozambique: "Mozambik'te",
  kenya: "Kenya'da",
  nicaragua: "Nikaragua'da",
  honduras: "Honduras'ta",
};
/**
 * Restoration sites, in the same "in ..." form as the tree projects but kept apart because their
 * sentences speak of restored square metres instead of planted trees. "Gölleri'nde" takes an extra
 * n, as Turkish requires after a possessive ending, which is one more reason not to attach endings
 * in code. The table feeds landIn, the location and planting headings, and two sets of headings in
 * 'planted-tree-modal', one with captured carbon in kg and one in t. Adding a site therefore
 * creates entries in all of these places.
 */
const SITES = {
  farnham_heath: "Farnham Heath'te",
  loch_leven: "Loch Leven'de",
  middleton_lakes: "Middleton Gölleri'nde",
};
/**
 * These two places are measured in square metres like the sites, so landIn merges both tables, yet
 * their headings differ: the location heading says "Ormanınız", your forest, where the sites say
 * restored area. Merging this table into SITES for good would change those headings. The ending
 * after a digit follows the number as spoken, so both take 'de here, while the "to ..." forms used
 * in 'planted-tree-modal' split into "1'e" and "2'ye" and are listed there by hand.
 */
const RUEGEN = { ruegen_1: "Rügen 1'de", ruegen_2: "Rügen 2'de" };

/**
 * Generates a singular and a plural entry per tree project for one carbon unit. The unit goes into
 * the key and shown into the sentence, since they can differ: treesIn('tUS', 't') yields keys
 * ending in tUS_one and tUS_other whose text reads t. For Kenya and kg, the singular starts
 * "Kenya'daki" and the plural "Kenya'da". Only the ${...} parts are filled here; the double braces
 * are plain characters in a template string and wait for the later lookup. Unit is generic so that
 * the literal type of the argument is kept instead of widening to string.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) => ({
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_one`,
    (there) => `${there}ki <bold>{{treesPlanted}}</bold> ağaç <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
  ...family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (there) => `${there} <bold>{{treesPlanted}}</bold> ağaç <bold>· {{CO2Removed}} ${shown}</bold>`,
  ),
});

/**
 * Produces one entry per restoration place and unit, without plural forms, because the figure is
 * an area. Despite its name, {{treesPlanted}} is shown as square metres here. For Loch Leven and t
 * the result is "Loch Leven'de <bold>{{treesPlanted}} m²</bold> / <bold>· {{CO2Removed}}
 * t</bold>". The last property has the same key that the spread already made for farnham_heath and
 * replaces it with a line that has no dot before the carbon figure. A later property wins, so it
 * must stay below the spread. The unit serves as both key part and visible text.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    { ...SITES, ...RUEGEN },
    `trees-in-*-${unit}`,
    (there) => `${there} <bold>{{treesPlanted}} m²</bold> / <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  [`trees-in-farnham_heath-${unit}` as const]: `Farnham Heath'te <bold>{{treesPlanted}} m²</bold> / <bold>{{CO2Removed}} ${unit}</bold>`,
});

/**
 * Makes six sentences for one growth stage: singular and plural, each for planted today, yesterday
 * or {{plantAge}} days ago. The record keys are suffixes with their own leading underscore or
 * hyphen, as the star comes straight after the stage number. Thus treeStage(2, 'fidan') gives
 * 'tree-stage2-day1_other' as "Bu <bold>{{numberOfTrees}}</bold> fidan dün dikildi ve {{project}}
 * ormanınızda mutlu mutlu büyüyor." Days 0 and 1 have their own wording, so they need no age. The
 * first half must end without a space, because the sentence function adds it before "dikildi".
 */
const treeStage = <Stage extends number>(stage: Stage, tree: string) =>
  family(
    {
      _one: `Bu ${tree} {{plantAge}} gün önce`,
      _other: `Bu <bold>{{numberOfTrees}}</bold> ${tree} {{plantAge}} gün önce`,
      '-day0_one': `Bu ${tree} bugün`,
      '-day0_other': `Bu <bold>{{numberOfTrees}}</bold> ${tree} bugün`,
      '-day1_one': `Bu ${tree} dün`,
      '-day1_other': `Bu <bold>{{numberOfTrees}}</bold> ${tree} dün`,
    },
    `tree-stage${stage}*`,
    (since) => `${since} dikildi ve {{project}} ormanınızda mutlu mutlu büyüyor.`,
  );

/**
 * Used under both plural keys, since the Turkish sentence is the same for one missing seedling or
 * many. {{seedlings}} is the full price and {{seedlingsMissing}} the shortfall: with a price of 7
 * and 4 in hand, they are 7 and 3. Take care not to copy values across from the rspb texts under
 * 'plant-trees', where {{cost}} is the price and {{seedlings}} is the number still to be earned.
 */
const MISSING_TO_RESTORE =
  "1 m²'lik araziyi yenilemek için <bold>{{seedlings}} fidan</bold> toplamanız gerekiyor. Restorasyon yolculuğunuz için {{seedlingsMissing}} fidan daha kazanmalısınız.";
/**
 * Counterpart of the restoring message for the keys containing '-trees-', again shared by singular
 * and plural. It takes the same two placeholders with the same meanings, so a caller can switch
 * between the messages by key alone. The goal is worded as planting one tree, not renewing 1 m²,
 * which is why the two strings are separate; a change in the general wording has to be made in
 * both.
 */
const MISSING_TO_PLANT =
  'Bir ağaç dikmek için <bold>{{seedlings}} fidan</bold> toplamanız gerekiyor. Bunun için {{seedlingsMissing}} fidan daha kazanmalısınız.';

/**
 * Spread order matters in the 'my-forest' kpis: the two handwritten kg_one lines replace entries
 * from treesIn('kg', 'kg') to drop the "ki", and would be overwritten if they stood above it. In
 * the faqs, the raised figures ¹ to ⁴ point to the shared footnotes of the same entry, so a
 * rewrite has to keep their number and order; 'why-plant' uses four. The link tag inside the
 * projects content needs its exact name for the renderer. Forms such as {{value, number}} ask for
 * locale number formatting, so the caller should pass a number, not preformatted text.
 */
export const forest = {
  title: 'Orman',
  'title-rspb': 'Restorasyon',
  'no-map': 'Tarayıcınız haritayı çizemiyor. Ormandaki diğer her şey harita olmadan da çalışır.',
  'check-mark': 'Ne kadar büyüdüğünü görmek için ağaca dokunun!',
  'not-enough-seedlings-modal-heading': 'Hata!',
  'not-enough-seedlings-modal-subheading': 'Yenilemek İçin Yeterli Fidanınız Yok',
  'not-enough-seedlings-modal-trees-subheading': 'Ağaç Dikmek İçin Yeterli Fidanınız Yok',
  'not-enough-seedlings-modal-text_one': MISSING_TO_RESTORE,
  'not-enough-seedlings-modal-text_other': MISSING_TO_RESTORE,
  'not-enough-seedlings-modal-trees-text_one': MISSING_TO_PLANT,
  'not-enough-seedlings-modal-trees-text_other': MISSING_TO_PLANT,
  'my-forest': {
    title: 'Benim Ormanım',
    heading: '{{username}} Orman Özeti',
    'heading-fallback': 'Orman Özetiniz',
    'content-no-trees':
      'Henüz hiç ağaç dikmediniz.<br />Ormanınızı büyütmeye ve emisyonlarınızı dengelemeye başlamak için fidan kazanın veya satın alın!<br />Başladığınızda, diktiğiniz ağaçların özetini burada bulacaksınız.',
    'action-visit': 'Ziyaret etmek',
    'heading-buy-seedlings': "CO2'yi Gidermek İçin Fidan Satın Alın",
    'seedling-product-discount': '{{discount, percent}} İndirim',
    'heading-voucher': 'Kuponunuz Var mı?',
    'text-redeem-code': 'Kodu Kullan',
    'action-redeem': 'Tazmin etmek',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2 / Yıl',
    'seedling-product-offset-lb': '{{offsetValue, number}} lb CO2 / Yıl',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO2 / Yıl',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO2 / Yıl',
    kpis: {
      'trees-planted_one': 'Ağaç<br>Dikildi',
      'trees-planted_other': 'Dikilen<br>Ağaçlar',
      'co2-removed-text': 'Kaldırıldı<br>Yıllık',
      seedlings_one: 'Fide',
      seedlings_other: 'Fideler',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} ton CO2',
      'co2-removed-units-lb': '{{CO2Removed}} lb CO2',
      'co2-removed-units-ton': '{{CO2Removed}} ton CO2',
      ...treesIn('kg', 'kg'),
      'trees-in-haiti-kg_one': "Haiti'de <bold>{{treesPlanted}}</bold> ağaç <bold>· {{CO2Removed}} kg</bold>",
      'trees-in-madagascar-kg_one':
        "Madagaskar'da <bold>{{treesPlanted}}</bold> ağaç <bold>· {{CO2Removed}} kg</bold>",
      ...treesIn('t', 't'),
      ...treesIn('lb', 'lb'),
      ...treesIn('tUS', 't'),
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: 'Benim Restorasyonum',
    heading: '{{username}} Restorasyon Özeti',
    'heading-fallback': 'Restorasyon Özetiniz',
    content:
      '<p>Merhaba! Restorasyon yolculuğunuzda ne kadar ilerlediğinize ve nasıl bir etki yarattığınıza bakın!</p>',
    'content-nothing-restored':
      '<p>Henüz hiçbir yaşam alanını yenilemediniz.</p><p>Davranışınızı her gün gözden geçirin, ilk 7 fidanınızı kazanın ve kendi restorasyon yolculuğunuza başlayın!</p><p>Yaşam alanlarını yenilediğinizde bunların özetini burada bulacaksınız.</p>',
    kpis: {
      'carbon-captured': 'Yakalanan<br>Karbon',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} ton CO₂',
      'habitats-restored': 'Habitatlar<br>Yenilendi',
      'habitats-restored-sq-m': '{{habitatsRestored}} m²',
      available_seedlings_one: 'Mevcut<br>Fide',
      available_seedlings_other: 'Mevcut<br>Fidan',
    },
  },
  'forest-location': {
    'action-learn': 'Daha fazla bilgi edin',
    'action-plant': 'Bitki',
    'action-restore': 'Eski haline getirmek',
    ...family(TREE_PROJECTS, 'heading-*', (there) => `${there}ki ormanınız`),
    ...family(SITES, 'heading-*', (there) => `${there}ki Restore Edilen Alanınız`),
    ...family(RUEGEN, 'heading-*', (there) => `${there}ki Ormanınız`),
  },
  projects: {
    title: 'Projeler',
    heading: 'Projelerimiz Hakkında',
    content:
      "<p>Sylva'da destekleyebileceğiniz tüm biyoçeşitlilik restorasyonu projelerine göz atın.</p><p>Çevre üzerindeki etkinizi daha da artırmak için ağaç dikin ve tahrip olmuş ormanları restore edin.</p><p>Tüm projeleri tek dikim ortağımız olan <zuzeLink>Zuze Ağaçlandırma Projeleri</zuzeLink> yürütüyor. Zuze, harika bir misyonu olan, alanında öncü, kâr amacı gütmeyen bir kuruluştur! Bir ağaç dikmek için {{seedlingCost}} fidan harcayın.</p>",
    'warning-planting-disabled': 'Bu projede şu anda dikim yapılamıyor.',
    'kpi-planted-total': '<bold>{{plantedTreesByAllUsers}}</bold> ağaç dikildi',
    'kpi-restored-total': 'Toplam <bold>{{plantedTreesByAllUsers}}</bold> m² restore edilmiş',
    'kpi-planted-by-you': '<bold>{{plantedTreesByUser}}</bold> ağaç diktiniz',
    'kpi-restored-by-you': '<bold>{{plantedTreesByUser}}</bold> m² restore ettiniz',
    'action-learn-more': 'Daha fazla bilgi edin',
    'action-plant': 'Bitki',
    'action-restore': 'Eski haline getirmek',
    'heading-haiti': "Haiti'de Yok Olan Ormanları Restore Edin",
    'heading-madagascar': "Madagaskar'da Mangrov Yetiştirin",
    'heading-nepal': "Nepal'de Ormanları Yeniden Yeşerten Çiftçileri Destekleyin",
    'heading-indonesia': "Endonezya'da Palm Yağı Üretiminin Tahrip Ettiği Ormanları Restore Edin",
    'heading-mozambique': "Mozambik'te Ormansızlaşmayı Durdurmaya Yardım Edin",
    'heading-kenya': "Kenya'da Yaban Hayatı Koridorlarını Restore Edin",
    'heading-nicaragua': "Nikaragua'da Tarımsal Ormancılık Projelerini Destekleyin",
    'heading-honduras': "Honduras'ta Yok Olan Ormanları Restore Edin",
    'heading-farnham_heath': "Farnham Heath'te Doğal Gelişen Heathland Yaşam Alanları Oluşturun",
    'heading-loch_leven': "Loch Leven'de Brassica Dikin",
    'heading-middleton_lakes': "Middleton Gölleri'nde Korunan Yuvalama ve Beslenme Alanları Oluşturun",
  },
  'plant-trees': {
    'no-seedlings': 'Hata! Yeterli fidanınız yok',
    'cta-plant': 'Bitki',
    'cta-restore': 'Eski haline getirmek',
    'cta-learn-more-button': 'Daha fazla bilgi edin',
    'cta-buy': 'Satın al 🌱',
    rspb: {
      'no-seedlings_one':
        '<bold>1 m²</bold> yenilemek için <bold>{{cost}} Fidana</bold> ihtiyacınız var.<br>Restorasyon yolculuğunuza başlamak için yalnızca <bold>{{seedlings}} fidan daha</bold> kazanmanız gerekiyor.',
      'no-seedlings_other':
        '<bold>1 m²</bold> yenilemek için <bold>{{cost}} Fidana</bold> ihtiyacınız var.<br>Restorasyon yolculuğunuza başlamak için <bold>{{seedlings}} fidan daha</bold> kazanmanız gerekiyor.',
    },
    ...family(TREE_PROJECTS, 'heading-*', (there) => `${there} kaç ağaç dikmek istiyorsunuz?`),
    ...family(SITES, 'heading-*', (there) => `${there}ki Restorasyon İçin Kaç Fidan Harcamak İstiyorsunuz?`),
    ...family(RUEGEN, 'heading-*', (there) => `${there} Kaç Fidan Harcamak İstiyorsunuz?`),
  },
  'planted-tree-modal': {
    heading: 'Mükemmel!',
    'heading-rspb': 'Tebrikler!',
    text: 'Şimdilik birer fidan; zamanla olgun ağaçlara dönüşecek ve bu yıl <bold>{{amount}} kg</bold> CO2 temizleyecekler!',
    'text-rspb': 'Bunun için fidanlarınızdan <bold>{{amount}}</bold> tanesini harcadınız.',
    ...family(
      {
        haiti: "Haiti'ye",
        madagascar: "Madagaskar'a",
        nepal: "Nepal'e",
        indonesia: "Endonezya'ya",
        mozambique: "Mozambik'e",
        kenya: "Kenya'ya",
        nicaragua: "Nikaragua'ya",
        honduras: "Honduras'a",
      },
      'heading_*',
      (thither) => `${thither} {{amount}} 🌳 ektiniz`,
    ),
    ...family(
      { ruegen_1: "Rügen 1'e", ruegen_2: "Rügen 2'ye" },
      'heading_*',
      (thither) => `${thither} {{amount}}  🌱 ektiniz`,
    ),
    ...family(
      SITES,
      'heading_*-kg',
      (there) => `${there} {{amount}} m² ⛰️ Restore Ettiniz ve {{carbonCaptured}} kg CO2 Yakaladınız`,
    ),
    ...family(
      SITES,
      'heading_*-t',
      (there) => `${there} {{amount}} m² ⛰️ Restore Ettiniz ve {{carbonCaptured}} ton CO2 Yakaladınız`,
    ),
  },
  'purchased-seedlings-modal': {
    heading: 'Mükemmel!',
    'subheading-redeamed': 'Kuponunuzu Kullandınız: {{seedlings}} 🌱 ',
    'subheading-purchased': '{{seedlings}} 🌱 satın aldınız ',
    text: '{{amount}} fidan harcayarak yılda <bold>{{co2}} kg</bold> CO2 tutabilen {{trees}} ağaç dikin!',
  },
  trees: {
    'loading-error': 'Üzgünüz, beklenmeyen bir hata nedeniyle verilere ulaşılamıyor',
    ...family(TREE_PROJECTS, 'heading-*', (there) => `${there}ki ormanınız`),
    ...treeStage(1, 'ağaç'),
    ...treeStage(2, 'fidan'),
    ...treeStage(3, 'genç ağaç'),
    ...treeStage(4, 'olgun ağaç'),
  },
  'buy-seedlings': {
    heading: 'Dikecek Fidanınız Yok',
    text: "Tahrip olmuş ormanları restore etmeye ve atmosferdeki CO2'yi ortadan kaldırmaya yardımcı olmak için daha çok fidan ödülü kazanın veya fidan satın alın.",
  },
  faqs: {
    heading: 'Sıkça Sorulan Sorular',
    title: 'SSS',
    'trees-balance-emission': {
      heading: 'Ağaçlar emisyonlarınızı nasıl dengeleyebilir?',
      content:
        "<p>Ağaçlar karbondioksit solur; odunlarını, köklerini ve yapraklarını ondan oluşturur. Aldıkları karbondioksit, ağaçlar ayakta kaldığı sürece havaya karışmaz.</p><p>Diktiğiniz her fidan, önümüzdeki 25 yıl boyunca yılda ortalama 12,5 kg CO2 temizleyen bir ağaca dönüşür.</p><p>Bunu yıllık ayak izinizden düşeriz. Yine de CO2'nin en iyisi, hiç salınmayanıdır; bu yüzden ağaçlar iyi alışkanlıkların yerini tutmaz, onları tamamlar.</p>",
    },
    'tree-types': {
      heading: 'Hangi ağaçları dikiyoruz?',
      content:
        '<p>Çoğunlukla mangrov. Mangrovlar hızlı büyür, köklerinde ve çevrelerindeki çamurda bol miktarda karbon depolar ve kıyıları fırtınalardan korur.</p>İç kesimlerde ise yerel yetiştiricilerin tanıyıp seçtiği yerli türleri dikiyoruz; bunların çoğu meyve de veriyor.',
    },
    'planting-locations': {
      heading: 'Dikim yerleri nasıl seçiliyor?',
      content:
        '<p>Ormanların yok olduğu ve insanların onları geri istediği yerlere ağaç dikiyoruz.</p><p>Dikim ortağımız, toprağı yıpranmış, iklimi yerli ağaçlara uygun ve ağaçlara göz kulak olacak bir topluluğu bulunan yerler arıyor.¹</p><p>Bu yerlerin çoğu dünyanın en yoksul bölgeleri arasında; bu nedenle ağaç dikmek aynı zamanda düzenli ve adil ücretli iş demek.</p><p>Bir yerde dikime ancak arazi hakları kesin olarak netleştikten sonra başlanıyor.</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: 'Ağaçlarınız nasıl korunuyor?',
      content:
        '<p>Ağaçları dikenler onların hemen yanında yaşıyor ve geçimlerini onlara bakarak sağlıyor.</p><p>Genç ormanları yangından, otlatmadan ve kesimden korumak için köylerden bekçiler tutuluyor.¹</p><p>Bazı fidanlar tutmuyor. Bu yüzden sayılandan daha fazlası dikiliyor ki sizin ağacınız ayakta kalanlardan biri olsun.</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'Sylva ağaçlarınızı nasıl dikiyor?',
      content:
        '<p>Her ayın başında, bir önceki ay uygulamada dikilen tüm fidanları sayıp bedelini dikim ortağımıza ödüyoruz.¹</p><p>Ağaçlar da bir sonraki dikim mevsiminde toprakla buluşuyor. Her ödemeyi herkese açık dikim kayıtlarımızda görebilirsiniz.²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'Sanal orman nasıl çalışıyor?',
      content:
        '<p>Haritanızdaki her ağaç, o projedeki gerçek bir ağacın karşılığıdır. Önce bir fidedir ve toprakta nasıl büyüyorsa haritanızda da öyle büyür.</p><p>Ara sıra ziyaret edin: bir ay sonra fidan olur, yarım yıl sonra ise büyümüş bir ağaç.</p>',
    },
    'planting-partner': {
      heading: 'Dikim ortağımız Zuze Ağaçlandırma Projeleri ile tanışın!',
      content:
        '<p>Zuze Ağaçlandırma Projeleri, ormanların yanı başında yaşayan insanlara iş vererek bu ormanları yeniden canlandıran, kâr amacı gütmeyen bir kuruluştur.¹</p><p>Bu insanlar fidanları yetiştirir, diker ve kendi başlarına büyüyebilecekleri güne kadar korur.</p><p>Böylece aileler kendi gelirlerini kazanır; ormanı ayakta tutmak için de iyi bir nedenleri olur.</p><p>Ormanla birlikte temiz su, verimli toprak ve oradan ayrılmış hayvanlar da geri gelir.</p><p>Ağaçlarınızı bundan daha iyi ellere emanet edemezdik.</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: 'Gezegenimizin dokuz sınırı ve ağaçlar',
      content:
        "<p>Bilim insanları, iklimden tatlı suya ve canlı çeşitliliğine kadar, insanların Dünya'da iyi yaşayabilmesi için aşılmaması gereken dokuz sınır tanımladı. Bunların birkaçı çoktan aşıldı. Ormanlar aynı anda birden fazlasına iyi gelir: karbon depolar, suyu tutar, toprağı korur ve karadaki türlerin çoğuna yuva olur.¹</p>",
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'Neden ağaç dikmeliyiz?',
      content:
        "<p>Çünkü işe yarıyor ve hemen bugün başlayabiliriz.</p><p>Ormanlar, insanların her yıl saldığı CO2'nin önemli bir bölümünü içine çekiyor.¹</p><p>Karadaki hayvan ve bitkilerin çoğuna ev sahipliği yapıyor.²</p><p>Havayı serinletiyor, yağmur getiriyor ve yağmur yağdığında toprağı tutuyor.³</p><p>Milyonlarca insan için de yiyecek, ilaç ve iş kaynağı oluyor.⁴</p>",
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: 'Hakkında',
    'heading-progress': 'İlerlemek',
    'heading-why-this-project': 'Neden bu proje?',
    'action-restore': 'Eski haline getirmek',
    'content-about-honduras':
      "Honduras'ın yarısı bir zamanlar ormanlarla kaplıydı; bunların büyük bölümü kereste ve otlak için kesildi. Şimdi kıyılarda ve tepelerde aileler yeniden mangrov ve çam yetiştiriyor. Kasırgalar geldiğinde yamaçları bu genç ağaçlar tutuyor.",
    'content-about-indonesia':
      "Endonezya'nın adalarında yağmur ormanları ve mangrovlar yerini palm yağına ve karides havuzlarına bıraktı. Yetiştiriciler terk edilmiş havuzlara gelgit sularını geri getiriyor ve kenarlarına mangrov dikiyor. Önce balıklar ve yengeçler dönüyor, ardından da balıkçılar.",
    'content-about-kenya':
      "Kenya'nın yaylalarındaki ve kıyılarındaki ormanlar ülkenin su kuleleridir. Yeni ağaçlar, kalan ormanların arasındaki boşlukları kapatıyor; böylece filler ve diğer hayvanlar yeniden dolaşabiliyor. Ağaçları diken kadın ve erkekler adil bir gündelik alıyor.",
    'content-about-madagascar':
      "Madagaskar'ın hayvan ve bitkilerinin çoğu başka hiçbir yerde yaşamıyor, ormanlarının çoğu ise yok oldu. Batı kıyısındaki mangrovlar lemurlara, kuşlara ve balıklara yaşayacak bir yer sunuyor. Tepelerdeki toprağın denize sürüklenmesini de önlüyor.",
    'content-about-mozambique':
      "Mozambik'in mangrovları ülkenin uzun kıyılarını kasırgalardan korur. Odun kömürü için kesildikleri yerlerde köyler onları şimdi yeniden dikiyor; sular çekildiğinde bir günde binlercesini. Ağaç diken herkes bu işle bütün bir aileyi geçindiriyor.",
    'content-about-nepal':
      "Nepal'in dik yamaçlarında orman, aşağısındaki köyü heyelandan korur. Çiftçiler çıplak yamaçlara yerli ağaçların yanı sıra kendileri için yem ve meyve ağaçları da dikiyor. Orada yetişenler topluluğun elinde kalıyor.",
    'content-about-nicaragua':
      "Nikaragua'da küçük çiftçiler kahve ve kakao bitkilerinin arasına ağaç dikiyor. Gölge, toprağı nemli, hasadı düzenli, kuşları yuvasında tutuyor. Ağaçlı bir çiftlik, ağaçsız olandan daha çok kazandırıyor.",
    kpis: {
      'habitats-restored': '{{habitatsRestored}} m²',
      'planted-trees_one': 'Ağaç<br />Dikildi',
      'planted-trees_other': 'Dikilen<br />Ağaçlar',
      'planting-jobs_one': 'Yerel<br />Ekim İşi',
      'planting-jobs_other': 'Yerel<br />Ekim İşleri',
      'local-planting-jobs_one': 'Yerel<br />Ekim İşi',
      'local-planting-jobs_other': 'Yerel<br />Ekim İşleri',
      'biodiversity-restored-text': 'Biyoçeşitlilik<br>Yenilendi',
      'removed-yearly-text': 'Kaldırıldı<br>Yıllık',
      'carbon-captured-text': 'Yakalanan<br>Karbon',
      'habitats-restored-text': 'Habitatlar<br>Yenilendi',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': 'Haciz<br>Oranı',
      scale: '{{kpi}} m²',
      'scale-text': 'Ölçek',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} ton CO₂',
      'biodiversity-restored-m2': '{{value, number}} m²',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} fit kare',
      'biodiversity-restored-sq-mi': '{{value, number}} mil kare',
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
} satisfies Catalogue<typeof english, 'tr'>;
