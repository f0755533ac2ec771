/*
 * Supplies the Turkish wording for challenges, from the rules and daily reviews to streaks,
 * rewards and the closing summary. It is static data: nothing is computed here, and the
 * double-brace placeholders stay in the strings for the caller's translation layer to fill. Tags
 * such as <bold>, <position> and <date> are likewise part of the text and need a renderer that
 * knows them. The satisfies check at the end compares the object with the English shape at compile
 * time while keeping its own precise type. Placeholder and tag names therefore have to survive any
 * rewording, as only the words around them are Turkish.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

/**
 * One string serves both plural keys of the rules, because a Turkish noun stays singular after a
 * number and the sentence reads the same for any cost. With a cost of 7 the first bullet ends in
 * "1 m² = 7 fide kredisi". The <br> tags separate the three bullets, so dropping one runs two
 * rules together on a line. If the singular and plural wording ever need to differ, give the keys
 * separate strings; editing this constant changes both at once.
 */
const RULES =
  '• Serinizi koruyun, daha çok fide kredisi kazanın ve daha çok orman arazisi yenileyin (1 m² = {{cost}} fide kredisi).<br>• Mücadelenin amacı olabildiğince çok fidan kazanmaktır.<br>• Seriler hafta sonu duraklatılır.';

export const challenge = {
  'bottom-tab-label': 'Meydan okumak',
  'team-position': 'Takım Sırası: <bold>{{teamPosition}}</bold>',
  'total-teams_one': '<bold>{{teams}}</bold> Takım Arasında',
  'total-teams_other': 'Tüm <bold>{{teams}}</bold> Takım Arasında',
  'team-progress': 'Takım İlerlemesi',
  'average-seedlings-earned_one': 'Ortalama<br>Fide<br>Kazanılan',
  'average-seedlings-earned_other': 'Ortalama<br>Fidan<br>Kazanıldı',
  'your-progress': 'İlerlemen',
  'challenge-rules_one': RULES,
  'challenge-rules_other': RULES,
  'seedlings-earned_one': 'Fide<br>Kazanılan',
  'seedlings-earned_other': 'Fideler<br>Kazanılan',
  actions: {
    skip: 'Atla',
    'header-question': 'Nelere özen gösterdin?',
    'header-actions': 'Mücadele Eylemleri',
    'cta-continue': 'Devam etmek',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Tarihler: <date>{{duration}}</date>',
    'members-screen': 'Üyeler',
    'team-number-text_one': '+ {{remainingMembers}} Üye',
    'team-number-text_other': '+ {{remainingMembers}} Üye',
    'challenge-description': 'Açıklama: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'Mücadele sona erdi',
      'summary-trees':
        'Tebrikler! <bold>{{duration}} günde</bold> siz ve iş arkadaşlarınızdan {{participants}} kişi <bold>{{seedlingsEarned}} fidan</bold> kazandınız, yaklaşık <bold>{{estimatedCO2Reduction}} kgCO2</bold> emisyonu önlediniz, <bold>{{treesPlanted}} ağaç</bold> diktiniz ve <bold>{{totalActions}} eylem</bold> tamamladınız.',
      summary:
        '<bold>{{duration}}</bold> günde siz ve iş arkadaşlarınızdan {{participants}} kişi <bold>{{seedlingsEarned}}</bold> fidan kazandınız, yaklaşık <bold>{{estimatedCO2Reduction}}</bold> kgCO2 emisyonu önlediniz, <bold>{{sqmRestored}}</bold> metrekare arazi yenilediniz ve <bold>{{totalActions}}</bold> eylem tamamladınız.',
      'summary-sqm':
        'Tebrikler! <bold>{{duration}} günde</bold> siz ve iş arkadaşlarınızdan {{participants}} kişi <bold>{{seedlingsEarned}} fidan</bold> kazandınız, yaklaşık <bold>{{estimatedCO2Reduction}} kgCO2</bold> emisyonu önlediniz, <bold>{{sqmRestored}} metrekare</bold> arazi yenilediniz ve <bold>{{totalActions}} eylem</bold> tamamladınız.',
      'challenge-end-subtitle': 'Bu özeti her zaman meydan okuma geçmişinde bulabilirsiniz.',
      'personal-title': 'Kişisel Başarılar',
    },
    'history-overview': {
      'challenge-duration': 'Tarihler: {{date}}',
      'active-users-subtitle': 'En Aktif Kullanıcılar',
      'active-teams-subtitle': 'En Aktif Takımlar',
      'seedling-progress-title': 'Fide İlerlemesi',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Site<br>Fideler<br>İlerleme',
      'rank-1': '{{name}} - <position>1. sıra!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2. sıra!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3. sıra!</position>\u00a0✌️',
      'user-rank-other': '{{seedlings}} fidan kazandı!',
      'user-rank-self': 'Tebrikler, {{seedlings}} fidan kazandınız!',
      'team-rank-other': 'üye başına {{seedlings}} fidan kazandı!',
      'team-rank-self': 'Tebrikler, takımınız üye başına {{seedlings}} fidan kazandı!',
    },
    'notification-setting': {
      'notification-title': 'Günlük İnceleme Bildirimleri',
      'notification-tooltip':
        'İlerlemenizi gözden geçirmeniz için her gün seçtiğiniz saatte hatırlatma bildirimi alırsınız (o gün incelemenizi yaptıysanız gelmez).',
      'toggle-text': 'Bildirimleri Aç',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Günlük Seri',
    'streak-overlay-subtitle_other': 'Günlük Seri',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} dk',
      'content-description_other': '{{description}} - {{readingTime}} dakika',
      'action-learn': 'Daha fazla bilgi edin',
    },
    'challenge-history-screen': { button: 'Ayrıntılar' },
  },
  'challenge-start-sheet': {
    heading: '“{{challenge}}” Mücadelesi',
    text: 'Önce mücadeleyi kısaca tanıyacak, ardından bugünkü <bold>"{{challenge}}"</bold> incelemenizi 10 saniyede tamamlayacaksınız.',
    cta: 'Mücadeleyi Başlat',
  },
  'streak-overlay': {
    rule_1_seedling: 'Harikasınız! İnceleme başına 3 fidan kazanmaya devam etmek için serini koru!',
    rule_2_seedling:
      '2 günlük bir seriniz var; inceleme başına 2 fidan kazanmaya başlamak için yarın da inceleme yapın.',
    rule_3_seedling:
      '{{streak}} günlük bir seriniz var; inceleme başına 3 fidan kazanmaya başlamak için {{third}} günlük seriye ulaşın.',
    title: 'Harika İş!',
    text: 'Seriler günlük fidan ödüllerinizi artırır!',
    cta: 'Devam etmek',
  },
  'no-challenge': {
    heading: 'Aktif Mücadele Yok',
    'heading-card': 'Mücadele Yok',
    text: 'Şu anda sizin için planlanmış bir mücadele yok. Etki yaratmaya devam etmek istiyorsanız şirketinizin sürdürülebilirlik ekibiyle görüşebilirsiniz.',
  },
  'reflection-sheet': {
    text: 'Davranışlarınızı düşünüp gözden geçirmek için 10 saniye ayırın.',
    'cta-no': 'HAYIR',
    'cta-yes': 'Evet',
  },
  'upcoming-challenge': {
    heading: 'Yaklaşan Mücadele',
    subheading: 'Mücadelenin Başlamasına Kalan Süre:',
    'text-notifications-disabled': 'Mücadeleyle ilgili bildirimleri açmak için bu düğmeye basın.',
    cta: 'Bana Haber Ver',
    'text-notifications-enabled': 'Yarışma başladığında size haber vereceğiz.',
  },
  'content-reward': {
    header: 'Bilgi Ödülü',
    explanation_one:
      'Mükemmel! Sürdürülebilirlik hakkında bilgi edindiğiniz için <bold>{{amount}} Fidan</bold> kazandınız.',
    explanation_other:
      'Mükemmel! Sürdürülebilirlik hakkında bilgi edindiğiniz için <bold>{{amount}} Fidan</bold> kazandınız.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Fide',
    seedlings_other: '{{amount}} Fide',
    'cta-restore': 'Eski haline getirmek',
    'cta-plant': 'Ağaç Dik',
    'cta-great': 'Harika',
    'explanation-welcome-reward':
      'Mükemmel! Günlük katılımınız için fidanla ödüllendirildiniz. Hoş geldin hediyesi olarak ilk metrekarenizi yenilemeniz için fazladan fidan alıyorsunuz!',
    explanation:
      "Mükemmel! Günlük katılımınız için fidanla ödüllendirildiniz. 1 m²'lik araziyi yenilemek için {{smallestCost}} fidan kazanın!",
    'explanation-trees-welcome-reward':
      'Mükemmel! Günlük katılımınız için fidanla ödüllendirildiniz. Hoş geldin hediyesi olarak ilk ağacınızı dikmeniz için fazladan fidan alıyorsunuz!',
    'explanation-trees':
      'Mükemmel! Günlük katılımınız için fidanla ödüllendirildiniz. Bir ağaç dikmek için {{smallestCost}} fidan kazanın!',
    'header-welcome-reward': 'Hoşgeldin Ödülü!',
    header: 'Günlük ödül!',
    'explanation-streak': 'Mükemmel! Serinizi sürdürüyorsunuz; günlük ödülünüze fazladan fidan eklendi.',
    'explanation-impact_one':
      'Mükemmel! <bold>{{numberOfActions}} Challenge Action</bold> tamamladınız ve belki de günlük emisyonlarınızı <bold>{{impact}} gCO₂</bold> azalttınız.',
    'explanation-impact_other':
      'Mükemmel! <bold>{{numberOfActions}} Mücadele Eylemleri</bold> tamamladınız ve belki de günlük emisyonlarınızı <bold>{{impact}} gCO₂</bold> azalttınız.',
  },
  'review-sheet': {
    heading: 'Bugünün İncelemesini Yapın',
    text: '{{user}}<bold>!</bold> 10 saniye ayırın ve <bold>“{{challenge}}”</bold> incelemenizi tamamlayın. Hadi başlayalım!',
    cta: 'İncelemeyi Yap',
  },
  'tip-of-the-day': { header: 'Günün bahşişi', 'cta-got-it': 'Anladım' },
} satisfies Catalogue<typeof english, 'tr'>;
