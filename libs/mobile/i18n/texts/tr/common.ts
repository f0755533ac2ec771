/*
 * Gives the Turkish wording shared across the app: general errors, labels for controls, date
 * patterns, the image picker and the permission dialogs. Most entries are text to show as it
 * stands or after filling placeholders, but the dates group holds format patterns that a date
 * formatter reads. The permission texts are grouped first by what is asked for and then by
 * platform and state, so a caller picks one whole dialog with title, message and both buttons. The
 * object is compared with the English shape when compiled.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * The dates entries are dayjs-style tokens, not words, so their letters must not be translated;
 * only order and punctuation are Turkish choices. With the Turkish locale, 5 March 2024 gives "5
 * Mart", "5 Mar", "5 Mart 2024" and "05.03.24" in the order listed. In permissions, the '-blocked'
 * dialogs have a grant button that speaks of allowing access in the settings, while the plain
 * android ones, present for camera and photos, simply say allow; swapping them would promise the
 * wrong next step. The 5 seconds in 'step-back' and 'step-forward' are fixed text and must match
 * the player's real jump.
 */
export const common = {
  errors: {
    unhandled: 'Hata! Bir şeyler ters gitti.',
    'no-internet': 'Hata! İnternetiniz kesilmiş görünüyor. Yeniden bağlanmayı dener misin?',
    'try-again': 'Tekrar dene',
  },
  controls: {
    back: 'Geri',
    next: 'İleri',
    close: 'Kapat',
    open: 'Aç',
    loading: 'Yükleniyor',
    explain: 'Bu ne anlama geliyor?',
    'change-picture': 'Resmi değiştir',
    'your-name': 'Adınız',
    'about-you': 'Hakkınızda',
    play: 'Oynat',
    pause: 'Duraklat',
    'step-back': '5 saniye geri',
    'step-forward': '5 saniye ileri',
    sound: 'Ses',
    'video-controls': 'Video düğmelerini göster veya gizle',
    seedlings: 'Fide',
    progress: 'İlerleme',
    'streak-day': '{{day}}, serinizin bir parçası',
    map: 'Harita',
    planting_one: '{{project}} projesinde {{date}} tarihinde dikilen {{count}} ağaç',
    planting_other: '{{project}} projesinde {{date}} tarihinde dikilen {{count}} ağaç',
  },
  dates: { day: 'D MMMM', 'short-day': 'D MMM', 'whole-day': 'D MMMM YYYY', figures: 'DD.MM.YY' },
  'image-picker': { 'toolbar-title': 'Resmi Kırp', choose: 'Kaydet' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: "Sylva'nın sana bildirim göndermesine izin verilsin mi?",
        message:
          'Sizi olumlu davranış değişikliğine yönlendiren uyarılar alın. Ayarlarda bildirimleri yapılandırabilirsiniz.',
        'dismiss-button': 'İzin verme',
        'grant-button': 'Ayarlarda izin ver',
      },
      'ios-blocked': {
        title: '“sylva” Size Bildirim Göndermek İstiyor',
        message:
          "Sizi olumlu davranış değişikliğine yönlendiren uyarılar alın. Bildirimleri Ayarlar'da yapılandırabilirsiniz.",
        'dismiss-button': 'İzin Verme',
        'grant-button': "Ayarlar'da izin ver",
      },
    },
    camera: {
      'android-blocked': {
        title: "Sylva'nın resim çekmesine ve video kaydetmesine izin verilsin mi?",
        message:
          'Kredi kartınızı tarayarak daha kolay alışveriş yapmanızı sağlar. Ayarlarda kamera iznini yapılandırabilirsiniz.',
        'dismiss-button': 'İzin Verme',
        'grant-button': 'Ayarlarda izin ver',
      },
      'ios-blocked': {
        title: '“sylva” Kameraya Erişmek İstiyor',
        message:
          "Kredi kartınızı tarayarak daha kolay alışveriş yapmanızı sağlar. Kamera erişimini Ayarlar'da yapılandırabilirsiniz.",
        'dismiss-button': 'İzin Verme',
        'grant-button': "Ayarlar'da izin ver",
      },
      android: {
        title: "Sylva'nın resim çekmesine ve video kaydetmesine izin verilsin mi?",
        message: 'Kredi kartınızı tarayarak daha kolay alışveriş yapmanızı sağlar.',
        'dismiss-button': 'İzin Verme',
        'grant-button': 'İzin ver',
      },
    },
    photos: {
      'android-blocked': {
        title: "Sylva'nın bu cihazdaki fotoğraf ve videolara erişmesine izin verilsin mi?",
        message:
          'Profiliniz veya takımınız için resim seçmenizi sağlar. Ayarlarda fotoğraf ve video iznini yapılandırabilirsiniz.',
        'dismiss-button': 'İzin verme',
        'grant-button': 'Ayarlarda izin ver',
      },
      'ios-blocked': {
        title: '“sylva” Fotoğraflarınıza Erişmek İstiyor',
        message:
          "Profiliniz veya takımınız için resim seçmenizi sağlar. Fotoğraf erişimini Ayarlar'da yapılandırabilirsiniz.",
        'dismiss-button': 'İzin Verme',
        'grant-button': "Ayarlar'da izin ver",
      },
      android: {
        title: "Sylva'nın bu cihazdaki fotoğraf ve videolara erişmesine izin verilsin mi?",
        message: 'Profiliniz veya takımınız için resim seçmenizi sağlar.',
        'dismiss-button': 'İzin verme',
        'grant-button': 'İzin ver',
      },
    },
  },
} satisfies Catalogue<typeof english, 'tr'>;
