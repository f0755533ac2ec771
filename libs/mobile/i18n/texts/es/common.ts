/*
 * Supplies the Spanish texts that are shared across screens: general errors, spoken or visible
 * labels of controls, date patterns, the photo cropper and the permission dialogs. Most entries
 * are plain strings that are shown as they stand, but those under dates are patterns that a date
 * formatter reads letter by letter, so they follow its syntax and not Spanish spelling. The
 * permission texts are grouped by what is asked for and then by platform and state, which lets a
 * caller pick a whole dialog with one key.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * In the date patterns, square brackets keep "de" as plain text; without them the d would be read
 * as a weekday token. For 5 March 2024, day gives "5 de marzo", short-day "5 mar", whole-day "5 de
 * marzo de 2024" and figures "05/03/24". The blocked dialogs send the user to the settings,
 * because their grant button can't bring the permission by itself, while the android ones just say
 * "Permitir". Notifications have only the two blocked dialogs. The step labels state 5 seconds in
 * words, so they must change together with the player's step.
 */
export const common = {
  errors: {
    unhandled: '¡Uy! Algo salió mal.',
    'no-internet': 'Vaya, tu Internet está caído. ¿Intentar volver a conectar?',
    'try-again': 'Intentar otra vez',
  },
  controls: {
    back: 'Atrás',
    next: 'Siguiente',
    close: 'Cerrar',
    open: 'Abrir',
    loading: 'Cargando',
    explain: '¿Qué significa esto?',
    'change-picture': 'Cambiar la foto',
    'your-name': 'Tu nombre',
    'about-you': 'Sobre ti',
    play: 'Reproducir',
    pause: 'Pausar',
    'step-back': 'Retroceder 5 segundos',
    'step-forward': 'Avanzar 5 segundos',
    sound: 'Sonido',
    'video-controls': 'Mostrar u ocultar los botones del video',
    seedlings: 'Plántulas',
    progress: 'Progreso',
    'streak-day': '{{day}}, parte de tu racha',
    map: 'Mapa',
    planting_one: '{{count}} árbol plantado el {{date}} en {{project}}',
    planting_other: '{{count}} árboles plantados el {{date}} en {{project}}',
  },
  dates: {
    day: 'D [de] MMMM',
    'short-day': 'D MMM',
    'whole-day': 'D [de] MMMM [de] YYYY',
    figures: 'DD/MM/YY',
  },
  'image-picker': { 'toolbar-title': 'Recortar foto', choose: 'Guardar' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: '¿Permitir que sylva te envíe notificaciones?',
        message:
          'Reciba empujones que le guíen hacia un cambio de comportamiento positivo. Configure las notificaciones en los ajustes.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir en los ajustes',
      },
      'ios-blocked': {
        title: '"sylva" quiere enviarte notificaciones',
        message:
          'Reciba empujones que le guíen hacia un cambio de comportamiento positivo. Configure las notificaciones en Ajustes.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir en Ajustes',
      },
    },
    camera: {
      'android-blocked': {
        title: '¿Permitir que sylva tome fotos y grabe videos?',
        message:
          'Así podrá escanear su tarjeta de crédito al comprar. Configure el permiso de la cámara en los ajustes.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir en los ajustes',
      },
      'ios-blocked': {
        title: '“sylva” quiere acceder a la cámara',
        message:
          'Así podrá escanear su tarjeta de crédito al comprar. Configure el acceso a la cámara en Ajustes.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir en Ajustes',
      },
      android: {
        title: '¿Permitir que sylva tome fotos y grabe videos?',
        message: 'Así podrá escanear su tarjeta de crédito al comprar.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir',
      },
    },
    photos: {
      'android-blocked': {
        title: '¿Permitir que Sylva acceda a las fotos y los videos de este dispositivo?',
        message:
          'Así podrá elegir una foto para su perfil o su equipo. Configure el permiso de fotos y videos en los ajustes.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir en los ajustes',
      },
      'ios-blocked': {
        title: '“sylva” quiere acceder a tus fotos',
        message:
          'Así podrá elegir una foto para su perfil o su equipo. Configure el acceso a las fotos en Ajustes.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir en Ajustes',
      },
      android: {
        title: '¿Permitir que Sylva acceda a las fotos y los videos de este dispositivo?',
        message: 'Así podrá elegir una foto para su perfil o su equipo.',
        'dismiss-button': 'No permitir',
        'grant-button': 'Permitir',
      },
    },
  },
} satisfies Catalogue<typeof english, 'es'>;
