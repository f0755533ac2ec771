/*
 * Supplies the Turkish texts for joining: signing in, confirming a site, finding or creating a
 * team, inviting others and the welcome that follows. The object is built once, when the module
 * loads, and the two address helpers put their results into it at that moment. Placeholders in
 * double braces stay in the strings until i18next fills them at each translation. The closing
 * `satisfies` checks the object against the English texts through `Catalogue` and still leaves
 * `onboarding` its own inferred type.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Ekip Üyelerinizi Davet Edin',
    text: 'E-\u2060postayla veya doğrudan bağlantıyla davet edin:',
    'cta-button': 'İleri',
    'heading-link': 'Doğrudan bağlantı',
    'disabled-if-locked': '(ekip kilitliyse devre dışı)',
    'cta-copy': 'Kopyala',
    'cta-copied': 'Kopyalandı',
    'heading-email': 'E-\u2060posta Davetiyesi',
    'placeholder-email': sampleAddress('örnek'),
    'cta-invite': 'Davet etmek',
    'heading-add-note': 'Not ekleyin (isteğe bağlı)',
    'placeholder-note': 'Mesajını buraya yaz...',
  },
  'email-sent': 'E-\u2060posta davetiyeniz gönderildi!',
  'email-invalid': 'Lütfen geçerli bir e-\u2060posta adresi girin.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Tebrikler!',
    text: 'Ekibiniz oluşturuldu:',
  },
  'create-team-screen': {
    title: 'Özelleştirerek Başlayalım',
    heading: 'Havalı bir resim seçin ve ekibinize eğlenceli bir ad verin:',
    'cta-button': 'İleri',
  },
  'change-site-confirmation': { title: 'Site Değiştir' },
  'change-site': {
    text: '{{currentSite}} sitesine davet edildiniz. {{newSite}} sitesine geçmek istediğinizden emin misiniz?',
    'cta-confirm': 'Onaylamak',
    'cta-cancel': 'HAYIR',
  },
  'confirm-site-screen': {
    title: 'Lütfen bilgilerinizi onaylayın',
    'display-name': 'Ekran adı:',
    'heading-site': 'Sitenizi seçin:',
    'default-site': 'Lütfen Bir Site Seçin...',
    'heading-department': 'Bölümünüzü seçin:',
    'select-department-default': 'Lütfen Bir Bölüm Seçin...',
    'select-department-sales': 'Satış',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Dijital ve E-ticaret',
    'select-department-commercial': 'Ticaret',
    'select-department-finance': 'Finans',
    'select-department-global_procurement': 'Küresel Satın Alma',
    'select-department-gm': 'GM',
    'select-department-hr': 'İK',
    'select-department-marketing_commercialisation_and_insights': 'Pazarlama, Ticarileştirme ve İçgörüler',
    'select-department-it': 'BT',
    'select-department-r_and_d': 'Ar-Ge',
    'select-department-supply_chain': 'Tedarik Zinciri',
    'select-department-sustainability': 'Sürdürülebilirlik',
    'select-department-strategy_and_transformation': 'Strateji ve Dönüşüm',
    'select-department-corporate_affairs': 'Kurumsal İlişkiler',
    'select-department-health_and_safety': 'Sağlık ve Güvenlik',
    'select-department-facilities_and_security': 'Tesisler ve Güvenlik',
    'select-department-franchise': 'Bayilik',
    'select-department-legal': 'Hukuk',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Tedarik Zinciri Yönetimi',
    'cta-button': 'Onaylamak',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Bu ekibin ilk üyesi siz olacaksınız, arkadaşlarınızı davet etmeyi unutmayın!',
    'footer-small-team': 'Bu ekip şimdilik küçük, büyük bir etki yaratmak için iyi bir yer olabilir!',
    'footer-team-on-rise': 'Bu takım yükselişte, becerileriniz ona çok şey katar!',
    'footer-full-team':
      'Bu takım biraz kalabalıklaşıyor, belki başka bir takımın senin yeteneklerine ihtiyacı vardır?',
    button: '{{teamName}} ekibine katıl',
  },
  'join-team-screen': {
    title: 'Birlikte Daha İyiyiz!',
    description:
      'İşte şirketinizdeki ekipler. Hâlâ yeri olan birini seçin veya kendi ekibinizi oluşturun; ideal bir ekipte 10-15 üye olur.',
    'team-leaderboard': { action: 'Hepsini gör' },
  },
  company: {
    'create-team': {
      content: 'Kodu ekip arkadaşlarınızla paylaşın ve birlikte harekete geçmeye başlayın!',
    },
  },
  'join-team-success-modal': {
    title: 'Tebrikler!',
    subtitle: 'Artık {{team}} ekibinin bir üyesisiniz!',
    caption:
      'Sürdürülebilirlik yolculuğunuza <bold>“{{challenge}}”</bold> mücadelesiyle başlamaya hazırlanın.',
    caption_noActiveChallenge: 'Sürdürülebilirlik yolculuğunuza ekibinizle birlikte başlamaya hazırlanın.',
    'cool-button': 'Mücadeleyi Başlat',
  },
  'welcome-screen': {
    title: "Sylva'ya hoş geldiniz x {{customerName}}",
    title_quenda: "Sylva tarafından desteklenen ZELKORA'ya hoş geldiniz",
    text: 'Tebrikler, <bold>{{userName}}</bold>! Artık <bold>{{customerName}}</bold> topluluğunun ve <bold>{{teamName}}</bold> ekibinin bir parçasısınız!',
    text_no_userName:
      'Tebrikler! Artık <bold>{{customerName}}</bold> topluluğunun ve <bold>{{teamName}}</bold> ekibinin bir parçasısınız!',
    text_no_team:
      'Tebrikler, <bold>{{userName}}</bold>! Artık <bold>{{customerName}}</bold> topluluğunun bir parçasısınız!',
    text_no_team_no_userName: 'Tebrikler! Artık <bold>{{customerName}}</bold> topluluğunun bir parçasısınız!',
    cta: 'Başlayalım!',
  },
  'sign-in-screen': {
    'enter-email-title': "Sylva'ya hoş geldiniz!",
    'enter-email-subtitle': 'Sizi burada görmekten mutluyuz, küçük adımlar büyük etki yaratır!',
    'sso-select': 'SSO Sağlayıcısını Seçin',
    text: 'veya',
    'enter-email-input': 'İş E-\u2060postasını Girin',
    'return-key-label': 'Giriş Yap',
    'enter-email-error': 'Lütfen geçerli bir e-\u2060posta adresi girin.',
    'enter-email-not-work-email':
      'Lütfen iş e-\u2060postanızı girin veya şirketinizin SSO sağlayıcısını seçin.',
    'company-select': 'Şirketi Seçin',
    'terms-and-conditions':
      "Hesap oluşturarak sylva'nın <tc>Şartlar ve Koşullar</tc> ile <pp>Gizlilik Politikası</pp> metinlerini kabul ettiğimi biliyorum.",
    'enter-email-button': 'İleri',
    'terms-and-conditions-error':
      'Lütfen Şartlar ve Koşullar ile Gizlilik Politikası metinlerini okuyup kabul edin.',
    'enter-email-error-user-not-found': `Hata! Hesabınızı bulamadık. \n\nŞirketiniz sylva platformuna kaydoldu mu? Bize ${supportAddress} adresinden ulaşın.`,
    'enter-email-no-sso-invalid-email-error': 'Lütfen SSO kullanmak yerine e-\u2060postanızla oturum açın.',
    'unhandled-error': 'Hata! Bir şeyler ters gitti.',
    'team-locked':
      'Davet edildiğiniz takım şu anda kilitli ve katılıma kapalı. Birazdan başka bir takım seçebilir veya kendi takımınızı oluşturabilirsiniz.',
  },
  'invite-team-member-modal': { 'decline-button': 'Reddetmek', 'accept-button': 'Kabul etmek' },
  'welcome-reward': {
    heading: 'Hoşgeldin Ödülü',
    subheading_one:
      'Üye olduğunuz için {{amount}} fide kazandınız. Onu farklı projelerde yaşam alanlarını restore etmek için kullanın.',
    subheading_other:
      'Üyeliğiniz size {{amount}} fidan kazandırdı. Farklı projelerde yaşam alanlarını restore etmek için bu fidanları kullanın.',
    text: 'Bir sonraki mücadeleniz henüz başlamadı. Bu süreyi uygulamayı keşfederek ve ekibinize yeni kişiler davet edip fidan kazanarak değerlendirin!',
    buttonText: 'Eski haline getirmek',
  },
} satisfies Catalogue<typeof english, 'tr'>;
