/*
 * Holds the French wording for controls, error notices, date patterns, the image picker and the
 * permission prompts as one nested object of strings. Nothing runs here beyond building that
 * object: keys name a text, values carry the wording, and {{name}} slots stay in place to be
 * filled when a text is shown. Both imports are types only, so they vanish on compilation and the
 * English texts are not loaded through this module. The English object still matters, because its
 * type is handed to Catalogue and the satisfies clause at the end checks this object against the
 * result.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

export const common = {
  errors: {
    unhandled: "Oups, quelque chose s'est mal passé.",
    'no-internet': 'Oups, votre connexion Internet semble interrompue. Pouvez-vous la vérifier\u00a0?',
    'try-again': 'Essayer à nouveau',
  },
  controls: {
    back: 'Retour',
    next: 'Suivant',
    close: 'Fermer',
    open: 'Ouvrir',
    loading: 'Chargement',
    explain: "Qu'est-ce que cela signifie\u00a0?",
    'change-picture': 'Changer la photo',
    'your-name': 'Votre nom',
    'about-you': 'À propos de vous',
    play: 'Lecture',
    pause: 'Pause',
    'step-back': 'Reculer de 5 secondes',
    'step-forward': 'Avancer de 5 secondes',
    sound: 'Son',
    'video-controls': 'Afficher ou masquer les boutons de la vidéo',
    seedlings: 'Semis',
    progress: 'Progrès',
    'streak-day': '{{day}}, dans votre séquence',
    map: 'Carte',
    planting_one: '{{count}} arbre planté le {{date}} dans le projet {{project}}',
    planting_other: '{{count}} arbres plantés le {{date}} dans le projet {{project}}',
  },
  dates: { day: 'D MMMM', 'short-day': 'D MMM', 'whole-day': 'D MMMM YYYY', figures: 'DD/MM/YY' },
  'image-picker': { 'toolbar-title': "Recadrer l'image", choose: 'Sauvegarder' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Autoriser sylva à vous envoyer des notifications',
        message:
          'Recevez des coups de pouce qui vous aident à adopter de meilleures habitudes. Configurez les notifications dans les paramètres.',
        'dismiss-button': 'Ne permettez pas',
        'grant-button': 'Autoriser dans les paramètres',
      },
      'ios-blocked': {
        title: '"sylva" aimerait vous envoyer des notifications',
        message:
          'Recevez des coups de pouce qui vous aident à adopter de meilleures habitudes. Configurez les notifications dans Paramètres.',
        'dismiss-button': 'Ne pas autoriser',
        'grant-button': 'Autoriser dans les paramètres',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Autoriser sylva à prendre des photos et à enregistrer des vidéos\u00a0?',
        message:
          "Vous pourrez ainsi scanner votre carte bancaire lors d'un achat. Configurez l'accès à la caméra dans les paramètres.",
        'dismiss-button': 'Ne pas autoriser',
        'grant-button': 'Autoriser dans les paramètres',
      },
      'ios-blocked': {
        title: '«\u00a0sylva\u00a0» aimerait accéder à la caméra',
        message:
          "Vous pourrez ainsi scanner votre carte bancaire lors d'un achat. Configurez l'accès à la caméra dans Paramètres.",
        'dismiss-button': 'Ne pas autoriser',
        'grant-button': 'Autoriser dans les paramètres',
      },
      android: {
        title: 'Autoriser sylva à prendre des photos et à enregistrer des vidéos\u00a0?',
        message: "Vous pourrez ainsi scanner votre carte bancaire lors d'un achat.",
        'dismiss-button': 'Ne pas autoriser',
        'grant-button': 'Permettre',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Autoriser sylva à accéder aux photos et vidéos de cet appareil\u00a0?',
        message:
          "Vous pourrez ainsi choisir une photo de profil ou d’équipe. Configurez l'accès aux photos et vidéos dans les paramètres.",
        'dismiss-button': 'Ne permettez pas',
        'grant-button': 'Autoriser dans les paramètres',
      },
      'ios-blocked': {
        title: '"sylva" aimerait accéder à vos photos',
        message:
          "Vous pourrez ainsi choisir une photo de profil ou d’équipe. Configurez l'accès aux photos dans Paramètres.",
        'dismiss-button': 'Ne pas autoriser',
        'grant-button': 'Autoriser dans les paramètres',
      },
      android: {
        title: 'Autoriser sylva à accéder aux photos et vidéos de cet appareil\u00a0?',
        message: 'Vous pourrez ainsi choisir une photo de profil ou d’équipe.',
        'dismiss-button': 'Ne permettez pas',
        'grant-button': 'Permettre',
      },
    },
  },
} satisfies Catalogue<typeof english, 'fr'>;
