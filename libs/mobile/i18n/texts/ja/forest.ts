/*
 * Builds the Japanese texts for the forest, restoration, planting, seedling purchase and FAQ
 * screens. Sentences that differ only by place are generated: the name maps feed family, and its
 * results are spread into the exported object beside texts written out by hand. Small helpers fix
 * the key pattern and the sentence, and are called once per unit or tree stage. Spread order
 * matters, because a later entry replaces an earlier one with the same key. FAQ footnotes come
 * from the addresses module, so only their markers appear in the text.
 */
import { footnotes } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { forest as english } from '../en/forest';
import { family } from '../family';

/**
 * The keys are project ids that take the place of the star in a key pattern, so haiti under
 * heading-* gives heading-haiti; the values are display names. Adding a project here adds entries
 * wherever the map is used: the my-forest kpis, forest-location, plant-trees, planted-tree-modal
 * and trees. The headings under projects and the descriptions under project-details are written by
 * hand and have to be added separately.
 */
const TREE_PROJECTS = {
  haiti: 'ハイチ',
  madagascar: 'マダガスカル',
  nepal: 'ネパール',
  indonesia: 'インドネシア',
  mozambique: 'モザンビーク',
  kenya: 'ケニア',
  nicaragua: 'ニカラグア',
  honduras: 'ホンジュラス',
};
/**
 * These places are described by restored area, not by number of trees. Some uses spread the map
 * and then replace a name, as restoredIn does with loch_leven. The replacement has to follow the
 * spread to take effect, and it changes only the copy, so plant-trees, which passes SITES as it
 * is, still shows リーブン湖.
 */
const SITES = {
  farnham_heath: 'ファーナム ヒース',
  loch_leven: 'リーブン湖',
  middleton_lakes: 'ミドルトン湖',
};
/**
 * Kept apart from SITES because its sentences differ: landIn writes the area with a spaced m²
 * here, and planted-tree-modal counts 🌱 where the SITES text gives square metres. The number is
 * part of the id, so heading-* yields heading-ruegen_1. In plant-trees only ruegen_2 gets another
 * name, and ruegen_1 keeps the one given here.
 */
const RUEGEN = { ruegen_1: 'リューゲン島 1', ruegen_2: 'リューゲン島 2' };

/**
 * Creates one counted text per tree project for a unit. The unit goes into the key and shown into
 * the sentence, because the two can differ: treesIn('lb', 'ポンド') gives trees-in-haiti-lb_other
 * with ポンド in the text, and treesIn('tUS', 't') prints t under a tUS key. Only place and shown are
 * resolved here. The double-brace parts have no dollar sign, so the template literal leaves them
 * in the string to be filled later. The Unit type parameter stops the argument's type from
 * widening to string.
 */
const treesIn = <Unit extends string>(unit: Unit, shown: string) =>
  family(
    TREE_PROJECTS,
    `trees-in-*-${unit}_other`,
    (place) => `${place}の <bold>{{treesPlanted}}</bold> の木 <bold>· {{CO2Removed}} ${shown}</bold>`,
  );

/**
 * Merges two families for one unit, since SITES and RUEGEN format the area differently; their ids
 * don't overlap, so neither spread overwrites the other. Unlike treesIn, the keys carry no _other
 * suffix. The unit serves both as key part and as printed text: landIn('kg') gives
 * trees-in-ruegen_1-kg, whose sentence ends in kg. That suits kg and t, but a unit whose Japanese
 * wording differs from its key would need a second argument, as in treesIn. The parentheses around
 * the braces make them an object and not a function body.
 */
const landIn = <Unit extends string>(unit: Unit) => ({
  ...family(
    SITES,
    `trees-in-*-${unit}`,
    (place) => `${place}の <bold>{{treesPlanted}}㎡</bold> <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
  ...family(
    RUEGEN,
    `trees-in-*-${unit}`,
    (place) => `${place}の <bold>{{treesPlanted}} m²</bold> <bold>· {{CO2Removed}} ${unit}</bold>`,
  ),
});

/**
 * Gives the message for a restored area, one key per site and unit, such as
 * heading_farnham_heath-kg. With an amount of 4 and carbonCaptured of 2, that entry reads ファーナム
 * ヒースで 4 m² ⛰️ を復元し、2 kg の CO2 を吸収しました. The unit is printed as passed, so the caller must supply
 * the carbon figure in the unit of the key it picks. The loch_leven name is replaced for this
 * message only.
 */
const restoredIn = <Unit extends string>(unit: Unit) =>
  family(
    { ...SITES, loch_leven: 'リーベン湖' },
    `heading_*-${unit}`,
    (place) => `${place}で {{amount}} m² ⛰️ を復元し、{{carbonCaptured}} ${unit} の CO2 を吸収しました`,
  );

/**
 * Here the map keys are key endings, not places, and the values are half-sentences. The star
 * directly follows the stage, so stage 1 gives tree-stage1_other, tree-stage1-day0_other and
 * tree-stage1-day1_other. The plain form prints plantAge, so 5 reads 5 日前, while day0 and day1 say
 * 今日 and 昨日 and need no age. The recentForest word goes only into those two; the plain form has 森林
 * built in. Each half must end in a noun, because the frame continues with the particle で.
 */
const treeStage = <Stage extends number>(stage: Stage, trees: string, recentForest: string) =>
  family(
    {
      _other: `${trees}は {{plantAge}} 日前に植えられ、あなたの {{project}}の森林`,
      '-day0_other': `${trees}は今日植えられ、あなたの {{project}}の${recentForest}`,
      '-day1_other': `${trees}は昨日植えられ、あなたの {{project}}の${recentForest}`,
    },
    `tree-stage${stage}*`,
    (planted) => `これらの <bold>{{numberOfTrees}}</bold> 本の${planted}ですくすくと育っています。`,
  );

/**
 * In the my-forest kpis, trees-in-honduras-tUS_other must stay below treesIn('tUS', 't'), which
 * creates the same key; placed above, it would be overwritten. The other spreads side by side
 * don't collide, as they differ in unit, stage or place. Markers such as ¹ and ² in FAQ content
 * point to that entry's footnotes, so keep their number and order when rewording. Some figures are
 * plain text and follow no setting, such as the first 7 seedlings in content-nothing-restored or
 * the 12.5 kg of CO2 a year in the FAQ.
 */
export const forest = {
  title: '森',
  'title-rspb': '復元',
  'no-map': 'お使いのブラウザでは地図を表示できません。森のほかの機能は、地図がなくても使えます。',
  'check-mark': '木をタップすると、どれくらい育ったかがわかります！',
  'not-enough-seedlings-modal-heading': 'おっと！',
  'not-enough-seedlings-modal-subheading': '復元するのに十分な苗がありません',
  'not-enough-seedlings-modal-trees-subheading': '植える苗が足りない',
  'not-enough-seedlings-modal-text_other':
    '1 平方メートルの土地を修復するには、<bold>{{seedlings}} 個の苗木</bold>が必要です。あと {{seedlingsMissing}} 個の苗木を獲得すると、修復できます。',
  'not-enough-seedlings-modal-trees-text_other':
    '1 本の木を植えるには、<bold>{{seedlings}} 個の苗木</bold>が必要です。あと {{seedlingsMissing}} 個の苗木を獲得すると、植えられます。',
  'my-forest': {
    title: '私の森',
    heading: '{{username}}のフォレストの概要',
    'heading-fallback': 'あなたの森の概要',
    'content-no-trees':
      'まだ木を植えていません。<br />苗木を獲得または購入して森林を育て、排出量を相殺しましょう！<br />木を植えると、その概要がここに表示されます。',
    'action-visit': '見る',
    'heading-buy-seedlings': 'CO2を除去するために苗を購入する',
    'seedling-product-discount': '{{discount, percent}} 割引',
    'heading-voucher': 'バウチャーをお持ちですか?',
    'text-redeem-code': 'コードを使用する',
    'action-redeem': '償還',
    'seedling-product-offset-kg': '{{offsetValue, number}} kg CO2 / 年',
    'seedling-product-offset-lb': '{{offsetValue, number}} ポンド CO2 / 年',
    'seedling-product-offset-t': '{{offsetValue, number}} t CO2 / 年',
    'seedling-product-offset-tUs': '{{offsetValue, number}} t CO2 / 年',
    kpis: {
      'trees-planted_other': '<br>本の木が植えられました',
      'co2-removed-text': '年間<br>件削除されました',
      seedlings_other: '苗木',
      'co2-removed-units-kg': '{{CO2Removed}} kg CO2',
      'co2-removed-units-t': '{{CO2Removed}} t CO2',
      'co2-removed-units-lb': '{{CO2Removed}} ポンド CO2',
      'co2-removed-units-ton': '{{CO2Removed}} トン CO2',
      ...treesIn('kg', 'kg'),
      ...treesIn('t', 't'),
      ...treesIn('lb', 'ポンド'),
      ...treesIn('tUS', 't'),
      'trees-in-honduras-tUS_other':
        'ホンジュラスの <bold>{{treesPlanted}}</bold> の木 <bold>· {{CO2Removed}} t</bold>)',
      ...landIn('kg'),
      ...landIn('t'),
    },
  },
  'my-restoration': {
    title: '私の修復',
    heading: '{{username}}の復元の概要',
    'heading-fallback': 'あなたの修復の概要',
    content: '<p>こんにちは！復興の歩みを振り返って、あなたがどれだけ貢献しているかを確かめましょう！</p>',
    'content-nothing-restored':
      '<p>まだ生息地を復元していません。</p><p>毎日自分の行動をレビューして、最初の 7 個の苗木を獲得し、あなたの手で復興を始めましょう！</p><p>生息地を復元すると、その概要がここに表示されます。</p>',
    kpis: {
      'carbon-captured': '炭素<br>吸収量',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'habitats-restored': '生息地<br>が復元されました',
      'habitats-restored-sq-m': '{{habitatsRestored}}㎡',
      available_seedlings_other: '利用可能な<br>個の苗木',
    },
  },
  'forest-location': {
    'action-learn': 'もっと詳しく知る',
    'action-plant': '植物',
    'action-restore': '復元する',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `${place}にあるあなたの森`),
    ...family(RUEGEN, 'heading-*', (place) => `${place}にあるあなたの森`),
    ...family(
      { ...SITES, loch_leven: 'レッヒ レーベン', middleton_lakes: 'ミドルトン・レイクス' },
      'heading-*',
      (place) => `${place}であなたが復元したエリア`,
    ),
  },
  projects: {
    title: 'プロジェクト',
    heading: '私たちのプロジェクトについて',
    content:
      '<p>sylva で支援できる、生物多様性を復元するプロジェクトをすべてご覧ください。</p><p>木を植え、荒廃した森林を復元して、環境への貢献をさらに広げましょう。</p><p>すべてのプロジェクトは、私たちの専属の植林パートナーである<zuzeLink>ズーゼ リフォレステーションによって運営されています。プロジェクト</zuzeLink>を担うズーゼは、すばらしい使命を掲げる先進的な非営利団体です！{{seedlingCost}} 個の苗木で 1 本の木を植えられます。</p>',
    'warning-planting-disabled': '現在、このプロジェクトでは植樹できません。',
    'kpi-planted-total': 'みんなで <bold>{{plantedTreesByAllUsers}}</bold> 本の木を植えました',
    'kpi-restored-total': 'みんなで <bold>{{plantedTreesByAllUsers}}</bold> ㎡を復元しました',
    'kpi-planted-by-you': 'あなたは <bold>{{plantedTreesByUser}}</bold> 本の木を植えました',
    'kpi-restored-by-you': 'あなたは <bold>{{plantedTreesByUser}}</bold> 平方メートルを復元しました',
    'action-learn-more': 'もっと詳しく知る',
    'action-plant': '植物',
    'action-restore': '復元する',
    'heading-haiti': 'ハイチの失われた森を復元する',
    'heading-madagascar': 'マダガスカルでマングローブを育てる',
    'heading-nepal': 'ネパールで森をよみがえらせる農家を支援する',
    'heading-indonesia': 'パーム油の生産で荒廃したインドネシアの森を復元する',
    'heading-mozambique': 'モザンビークの森林破壊を食い止める',
    'heading-kenya': 'ケニアで野生動物の通り道を復元する',
    'heading-nicaragua': 'ニカラグアのアグロフォレストリーを支援する',
    'heading-honduras': 'ホンジュラスの失われた森を復元する',
    'heading-farnham_heath': 'ファーナム・ヒースにヒースの茂る生息地をつくる',
    'heading-loch_leven': 'リーブン湖にアブラナ科の植物を植える',
    'heading-middleton_lakes': 'ミドルトン湖に安全な営巣地と餌場をつくる',
  },
  'plant-trees': {
    'no-seedlings': 'おっとっと！苗が足りない',
    'cta-plant': '植物',
    'cta-restore': '復元する',
    'cta-learn-more-button': 'もっと詳しく知る',
    'cta-buy': '🌱を購入する',
    rspb: {
      'no-seedlings_other':
        '<bold>1 平方メートル</bold>を復元するには、<bold>{{cost}} 個の苗木</bold>が必要です。<br>あと <bold>{{seedlings}} 個の苗木</bold>を獲得すると、復元を始められます。',
    },
    ...family(TREE_PROJECTS, 'heading-*', (place) => `${place}に何本の木を植えますか?`),
    ...family(SITES, 'heading-*', (place) => `${place}の修復に何個の苗木を使いますか?`),
    ...family(
      { ...RUEGEN, ruegen_2: 'リューゲン 2' },
      'heading-*',
      (place) => `${place}で何個の苗木を使いますか?`,
    ),
  },
  'planted-tree-modal': {
    heading: 'すばらしい！',
    'heading-rspb': 'よくできました！',
    text: 'はじめは小さな幼木ですが、やがて成木へと育ちます。今年は <bold>{{amount}} kg </bold>の CO2 を除去してくれます！',
    'text-rspb': 'そのために <bold>{{amount}}</bold> 個の苗木を使いました。',
    ...family(TREE_PROJECTS, 'heading_*', (place) => `${place}に {{amount}} 個の 🌳 を植えました`),
    ...family(RUEGEN, 'heading_*', (place) => `${place}に {{amount}} 個の  🌱 を植えました`),
    ...restoredIn('kg'),
    ...restoredIn('t'),
  },
  'purchased-seedlings-modal': {
    heading: 'すばらしい！',
    'subheading-redeamed': '{{seedlings}} 個を引き換えました 🌱 ',
    'subheading-purchased': '{{seedlings}} 個を購入しました 🌱 ',
    text: '{{amount}} 個の苗木で {{trees}} 本の樹木を植えると、年間 <bold>{{co2}} kg </bold>の CO2 を吸収できます！',
  },
  trees: {
    'loading-error': '申し訳ありません。予期しないエラーのため、データを表示できません。',
    ...family(TREE_PROJECTS, 'heading-*', (place) => `${place}にあるあなたの森`),
    ...treeStage(1, '木', '森林'),
    ...treeStage(2, '幼木', '森林'),
    ...treeStage(3, '若木', 'フォレスト'),
    ...treeStage(4, '成木', 'フォレスト'),
  },
  'buy-seedlings': {
    heading: '植える苗がありません',
    text: '報酬の苗木をもっと獲得するか、苗木を追加で購入して、荒廃した森林を復元し、大気中の CO2 を除去しましょう。',
  },
  faqs: {
    heading: 'よくある質問',
    title: 'よくある質問',
    'trees-balance-emission': {
      heading: '木はなぜ排出量を相殺できるのですか？',
      content:
        '<p>木は二酸化炭素を吸い込み、それをもとに幹や根、葉をつくります。取り込まれた炭素は、木が立っているかぎり大気に戻りません。</p><p>あなたが植える苗木は 1 本ずつ木に育ち、これからの 25年間、平均して年に約 12.5 kg の CO2 を除去します。</p><p>私たちはその量を、あなたの年間の排出量から差し引きます。それでも、いちばん良いのは CO2 をそもそも出さないことです。木は良い習慣の代わりではなく、良い習慣にプラスするものです。</p>',
    },
    'tree-types': {
      heading: 'どんな木を植えるのですか？',
      content:
        '<p>主にマングローブです。成長が早く、根とまわりの泥に多くの炭素を蓄え、海岸を嵐から守ってくれます。</p>内陸では、地元の生産者がよく知っていて自分たちで選んだ、その土地本来の樹種を植えています。実のなる木もたくさんあります。',
    },
    'planting-locations': {
      heading: '植える場所はどうやって選ぶのですか？',
      content:
        '<p>森林が失われ、人々がその復活を願っている場所に植えています。</p><p>パートナーが探すのは、土地が荒廃していて、在来の木に合った気候があり、木を見守ってくれる地域の人々がいる場所です。¹</p><p>こうした場所の多くは、世界で最も貧しい地域にあります。そのため植林は、公正な賃金が支払われる安定した仕事にもなります。</p><p>植林を始めるのは、土地の権利が完全に確定してからです。</p>',
      footnotes: footnotes['planting-locations'],
    },
    'trees-safety': {
      heading: '木はどうやって守られているのですか？',
      content:
        '<p>木を植えた人々は、木のすぐそばに住み、その世話をすることで暮らしを立てています。</p><p>村の人々が監視員として雇われ、若い森林を火事や家畜、伐採から守っています。¹</p><p>なかには育たない苗木もあります。そこで、記録する本数よりも多めに植えています。あなたの木が必ず育つようにするためです。</p>',
      footnotes: footnotes['trees-safety'],
    },
    'how-sylva-plants': {
      heading: 'シルヴァはどうやって木を植えるのですか？',
      content:
        '<p>毎月の初めに、前の月にアプリで植えられた苗木をすべて数え、その代金を植林パートナーに支払います。¹</p><p>木は、次の植樹の季節に実際の土地に植えられます。支払いはすべて、公開されている植林の記録で確認できます。²</p>',
      footnotes: footnotes['how-sylva-plants'],
    },
    'virtual-forest': {
      heading: 'バーチャル フォレストのしくみは？',
      content:
        '<p>地図に表示される木は、どれもそのプロジェクトに実在する木です。苗木から始まり、実際の木と同じように、地図の上でも育っていきます。</p><p>ときどき見に来てください。1 か月で幼木になり、半年もたてば立派な木に育ちます。</p>',
    },
    'planting-partner': {
      heading: '植林パートナー、ズーゼ リフォレステーション プロジェクトのご紹介！',
      content:
        '<p>ズーゼ (Zuze Reforestation Projects) は、森林のそばで暮らす人々を雇い、森林を復元している非営利団体です。¹</p><p>地元の人々が苗木を育て、植え、木が自分の力で育つようになるまで見守ります。</p><p>それは家族にとって自分たちの収入となり、森林を残していく大きな理由にもなります。</p><p>森林がよみがえると、きれいな水と豊かな土、そして姿を消していた動物たちも帰ってきます。</p><p>あなたの木を安心して任せられる、最高のパートナーです。</p>',
      footnotes: footnotes['planting-partner'],
    },
    'nine-boundaries': {
      heading: '地球の 9 つの限界と木',
      content:
        '<p>科学者たちは、人類が地球で豊かに暮らしていくために超えてはならない 9 つの限界を示しています。気候から淡水、生命の多様性まで、そのいくつかはすでに超えられてしまいました。森林は、そのいくつもを同時に守る助けになります。炭素を蓄え、水を保ち、土を守り、陸に生きる種のほとんどにすみかを与えてくれるのです。¹</p>',
      footnotes: footnotes['nine-boundaries'],
    },
    'why-plant': {
      heading: 'なぜ木を植えるのですか？',
      content:
        '<p>確かな効果があり、今日から始められるからです。</p><p>森林は、人間が毎年排出する CO2 のかなりの部分を吸収しています。¹</p><p>陸に生きる動植物のほとんどが、森林をすみかとしています。²</p><p>森林は空気を冷やし、雨を呼び、その雨から土を守ります。³</p><p>そして何百万、何千万もの人々にとって、森林は食べ物や薬、仕事を与えてくれる場所なのです。⁴</p>',
      footnotes: footnotes['why-plant'],
    },
  },
  'project-details': {
    heading: '概要',
    'heading-progress': '進捗状況',
    'heading-why-this-project': 'なぜこのプロジェクトなのですか?',
    'action-restore': '復元する',
    'content-about-honduras':
      'かつてホンジュラスの半分は森林に覆われていましたが、その多くが木材や牧草地のために伐採されました。今、海岸や丘では、家族たちがマングローブや松の木をふたたび育てています。若い木々は、ハリケーンが来ても斜面が崩れないように支えてくれます。',
    'content-about-indonesia':
      'インドネシアの島々では、熱帯雨林とマングローブがパーム油の農園やエビの養殖池に姿を変えました。生産者たちは、使われなくなった池に潮の流れを取り戻し、そのふちにマングローブを植えています。まず魚とカニが戻り、そのあとに漁師たちが続きます。',
    'content-about-kenya':
      'ケニアの高地や海岸沿いで、森林は国の水がめの役割を果たしています。新しい木々が、残された森林のすき間をつなぎ、ゾウなどの動物がふたたび行き来できるようになります。木を植える人々には、公正な日当が支払われます。',
    'content-about-madagascar':
      'マダガスカルの動植物のほとんどは、ほかのどこにも生息していません。そしてその森林の大部分は、すでに失われました。西海岸のマングローブは、キツネザルや鳥、魚に生きる場所を与え、丘の土が海に流れ出るのも防いでいます。',
    'content-about-mozambique':
      'モザンビークのマングローブは、長い海岸線をサイクロンから守っています。木炭のために伐採された場所では、村の人々が引き潮のあいだに 1日で何千本もの木を植え直しています。この仕事が、植える人それぞれの家族の暮らしを支えています。',
    'content-about-nepal':
      'ネパールの急な山肌では、森林がふもとの村を土砂崩れから守っています。農家の人々は、木のない斜面にその土地本来の木を植え、自分たちのために飼料や果物の木も一緒に育てています。そこで育ったものは、地域の人々のものです。',
    'content-about-nicaragua':
      'ニカラグアでは、小さな農家がコーヒーやカカオのあいだに木を植えています。木陰のおかげで土は潤い、収穫は安定し、鳥たちもすみ続けられます。木のある農園は、ない農園よりも多くの収入をもたらします。',
    kpis: {
      'habitats-restored': '{{habitatsRestored}}㎡',
      'planted-trees_other': '<br />本の木が植えられました',
      'planting-jobs_other': '件の<br />植栽ジョブ',
      'local-planting-jobs_other': 'ローカル<br />件の植栽ジョブ',
      'biodiversity-restored-text': '生物多様性<br>が復元されました',
      'removed-yearly-text': '年間<br>件削除されました',
      'carbon-captured-text': '炭素<br>吸収量',
      'habitats-restored-text': '生息地<br>が復元されました',
      'sequestration-rate': '{{kpi}} C kg/ha',
      'sequestration-rate-text': '隔離率<br>',
      scale: '{{kpi}}㎡',
      'scale-text': '規模',
      'carbon-captured-kg': '{{carbonCaptured}} kg CO₂',
      'carbon-captured-t': '{{carbonCaptured}} t CO₂',
      'biodiversity-restored-m2': '{{value, number}} 平方メートル',
      'biodiversity-restored-km2': '{{value, number}} km²',
      'biodiversity-restored-sq-ft': '{{value, number}} 平方フィート',
      'biodiversity-restored-sq-mi': '{{value, number}}平方マイル',
      'co2-removed-yearly-kg': '{{value, number}} kg',
      'co2-removed-yearly-lb': '{{value, number}} ポンド',
      'co2-removed-yearly-t': '{{value, number}}t',
      'co2-removed-yearly-ton': '{{value, number}}トン',
      'co2-removed-kg': '{{value, number}} kg',
      'co2-removed-lb': '{{value, number}} ポンド',
      'co2-removed-t': '{{value, number}}t',
      'co2-removed-ton': '{{value, number}}トン',
    },
  },
} satisfies Catalogue<typeof english, 'ja'>;
