/*
 * Provides the Turkish wording for teams, sites and companies: leaderboards, membership, team
 * editing, confirmations and invitations. The groups follow the screens, so short phrases such as
 * the cancel label are repeated in several places and can be changed for one screen without
 * touching another. Several keys differ by suffix alone, either for singular and plural or for
 * which facts are known, and the caller's lookup has to arrive at the right one. The object holds
 * no logic, and its match with the English shape is checked at compile time.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * Some plural pairs need different values: removing one member names {{member}}, while removing 3
 * shows {{count}} as "3 üyeyi", so a caller should supply both. {{teamLeads, list}} asks for list
 * formatting and expects several names, not one joined string. Leaderboard tooltips describe
 * different measures: the team and site member boards restart with each challenge, but the company
 * one counts to date. The invitation captions cover the four combinations of site and challenge;
 * without a challenge they use {{teamName}}, though the subtitles use {{team}}. Suffixes must be
 * matched exactly, and the combined one starts with a capital N.
 */
export const community = {
  title: 'Toplum',
  'team-leaderboard': { title: 'Takım Liderlik Tablosu' },
  'site-leaderboard': { title: 'Site Skor Tablosu' },
  'member-leaderboard': { title: 'Üye Skor Tablosu' },
  'invite-members': { title: 'Üyeleri Davet Edin' },
  'member-management': {
    title: 'Üyeler',
    'team-lead-success_one': 'Başarı! {{leader}} Takım Lideri oldu!',
    'team-lead-success_other': 'Başarı! {{count}} üye Takım Lideri oldu!',
    'name-team-lead': '{{name}} (Takım Lideri)',
    'action-cancel': 'İptal etmek',
    'action-edit': 'Düzenlemek',
    'action-make-lead': 'Takım Lideri Yap',
    'action-remove': 'Kaldır',
  },
  'edit-team': {
    'title-edit': 'Ekibinizi Düzenleyin',
    'title-create': 'Ekibinizi Oluşturun',
    'error-no-team': 'Şu anda bir ekibin üyesi değilsiniz. Geri dönüp listeden bir ekibe katılın.',
    'action-done': 'Tamam',
    'action-delete': 'Ekibi Sil',
    'name-placeholder': 'Ekibinizin Adını Girin',
    'error-no-team-name': 'Lütfen bir ekip adı girin.',
  },
  team: {
    title: 'Takım',
    'join-team': { action: 'Katıl', heading: 'Takımınıza Katılın' },
    overview: {
      'action-edit': 'Düzenlemek',
      'action-lock': 'Kilitle',
      'action-unlock': 'Kilidi aç',
      'action-invite': 'Davet etmek',
      'action-leave': 'Ayrıl',
      'action-manage-members': 'Üyeler',
      'team-leads_one': '<bold>Takım Lideri</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Takım Liderleri</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (Siz)',
      'active-member_one': '<bold>{{members}}</bold> Aktif Üye',
      'active-member_other': '<bold>{{members}}</bold> Aktif Üyeler',
      'team-locked':
        'Bu takım <bold>kilitli</bold>. Aşağıdaki <bold>kilidi aç</bold> simgesine basmadığınız sürece yeni üyeler katılamaz.',
      'team-unlocked':
        'Bu takım <bold>kilitli değil</bold>. Yeni kullanıcıların katılmasını önlemek için aşağıdaki <bold>kilitle</bold> simgesine basın.',
      'heading-fallback': 'Takımım',
    },
    'member-leaderboard': {
      heading: 'Üye Skor Tablosu',
      'heading-tooltip': 'En çok fidan kazanan takım üyeleri. Bu liderlik tablosu her mücadelede sıfırlanır!',
      action: 'Hepsini gör',
    },
  },
  company: {
    title: 'Şirket',
    kpis: {
      'active-members_one': 'Aktif<br>Üye',
      'active-members_other': 'Aktif<br>Üye',
      'seedlings-earned_one': 'Kazanılan<br>Fide',
      'seedlings-earned_other': 'Kazanılan<br>Fide',
      'climate-actions_one': 'İklim<br>Eylemi',
      'climate-actions_other': 'İklim<br>Eylemler',
      'heading-fallback': 'Şirketim',
      'heading-tooltip': "Bunlar şirketinizdeki tüm takımların KPI'larıdır.",
    },
    'create-team': {
      content: 'Takım arkadaşlarınızla iş birliği yapmaya başlayın!',
      heading: 'Kendi Takımınızı Oluşturun',
      action: 'Takım oluştur',
    },
    'site-leaderboard': { heading: 'Site Skor Tablosu' },
    'team-leaderboard': {
      heading: 'Takım Liderlik Tablosu',
      'heading-tooltip': 'Saha başına kazanılan toplam fidan sayısı.',
      action: 'Hepsini gör',
    },
    'member-leaderboard': {
      heading: 'Üye Skor Tablosu',
      'heading-tooltip': 'Bugüne kadar en çok fidan kazanan iş arkadaşlarınız.',
      action: 'Hepsini gör',
    },
    'join-team': {
      content: 'Oyuna girmek ve iş arkadaşlarınıza meydan okumak için bir takıma katılın!',
      heading: 'Takımınız Yok mu?',
      action: 'Takıma katıl',
    },
  },
  site: {
    title: 'Alan',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': "Bunlar sitenizdeki tüm takımların KPI'larıdır.",
    },
    'team-leaderboard': {
      heading: 'Takım Liderlik Tablosu',
      'heading-tooltip':
        'Takım üyesi başına kazanılan ortalama fidan sayısı. Bu liderlik tablosu her mücadelede sıfırlanır!',
      action: 'Hepsini gör',
    },
    'member-leaderboard': {
      heading: 'Üye Skor Tablosu',
      'heading-tooltip': 'En çok fidan kazanan site üyeleri. Bu liderlik tablosu her mücadelede sıfırlanır!',
      action: 'Hepsini gör',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Takımım',
    content: 'Bu ekibi silmek istediğinizden emin misiniz?',
    'action-confirm': 'Onaylamak',
    'action-cancel': 'İptal etmek',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Takımım',
    last: 'Bu takımdan ayrılmak istediğinizden emin misiniz? Son üyesi sen olduğun için, ayrıldığında bu takım silinecek.',
    content: 'Bu takımdan ayrılmak istediğinden emin misin?',
    'action-confirm': 'Onaylamak',
    'action-cancel': 'İptal etmek',
  },
  'remove-member-confirmation': {
    heading: 'Üyeyi Kaldır',
    content_one: '{{member}} adlı üyeyi bu takımdan kaldırmak istediğinizden emin misiniz?',
    content_other: '{{count}} üyeyi bu takımdan kaldırmak istediğinizden emin misiniz?',
    'action-cancel': 'İptal etmek',
    'action-confirm': 'Onaylamak',
  },
  'invitation-modal': {
    caption:
      'Bu ekip <bold>{{site}}</bold> Sitesindedir. Bu ekibin <bold>{{membersCount}} Üyesi</bold> var ve şu anda <bold>“{{challenge}}”</bold> mücadelesini sürdürüyor.',
    caption_noSite:
      'Bu ekibin <bold>{{membersCount}} Üyesi</bold> var ve şu anda <bold>"{{challenge}}"</bold> mücadelesini sürdürüyor.',
    caption_noChallenge:
      'Bu ekip <bold>{{site}}</bold> Sitesindedir. Bu ekibin <bold>{{membersCount}} Üyesi</bold> var. Sürdürülebilirlik yolculuğunuza {{teamName}} ile başlayın.',
    caption_NoChallengeNoSite:
      'Bu ekibin <bold>{{membersCount}} Üyesi</bold> var. Sürdürülebilirlik yolculuğunuza {{teamName}} ile başlayın.',
    title: 'Merhaba {{name}}!',
    'subtitle-locked':
      '{{referrerName}} sizi {{team}} ekibine katılmaya davet etti, ancak ekip artık kilitli! Bu ekibe katılamazsınız.',
    subtitle: '{{referrerName}} sizi {{team}} ekibine katılmaya davet ediyor!',
  },
} satisfies Catalogue<typeof english, 'tr'>;
