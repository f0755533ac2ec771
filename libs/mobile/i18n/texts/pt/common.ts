/*
 * Supplies general Portuguese wording: error notes, control labels, date patterns, the picture
 * cropper's buttons and the permission prompts. It is plain data with no logic of its own; a text
 * is found by its key path, and its double-brace placeholders are filled when it is shown. Both
 * imports are type-only, so they vanish at runtime and the English catalogue serves here purely as
 * a shape to check against. The closing satisfies clause makes that check at compile time, while
 * the export keeps its own inferred type.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * Keys and placeholder names such as {{count}}, {{date}} and {{project}} are what callers bind to,
 * so translate only the words around them. In dates, square brackets mark literal text: 5 March
 * 2024 under 'D [de] MMMM' reads '5 de março', while an unbracketed 'de' would have its d taken
 * for a weekday token. 'DD/MM/YY' puts the day first and gives 05/03/24. Under permissions, the
 * -blocked variants point the user to the system settings, called configurações on Android and
 * Ajustes on iOS, whereas the plain android variants offer a direct 'Permitir'.
 */
export const common = {
  errors: {
    unhandled: 'Ops, algo deu errado.',
    'no-internet': 'Ops, sua internet parece cair. Tentar se reconectar?',
    'try-again': 'Tente novamente',
  },
  controls: {
    back: 'Voltar',
    next: 'Avançar',
    close: 'Fechar',
    open: 'Abrir',
    loading: 'Carregando',
    explain: 'O que isso significa?',
    'change-picture': 'Alterar a foto',
    'your-name': 'Seu nome',
    'about-you': 'Sobre você',
    play: 'Reproduzir',
    pause: 'Pausar',
    'step-back': 'Voltar 5 segundos',
    'step-forward': 'Avançar 5 segundos',
    sound: 'Som',
    'video-controls': 'Mostrar ou ocultar os botões do vídeo',
    seedlings: 'Mudas',
    progress: 'Progresso',
    'streak-day': '{{day}}, parte da sua sequência',
    map: 'Mapa',
    planting_one: '{{count}} árvore plantada em {{date}} no projeto {{project}}',
    planting_other: '{{count}} árvores plantadas em {{date}} no projeto {{project}}',
  },
  dates: {
    day: 'D [de] MMMM',
    'short-day': 'D [de] MMM',
    'whole-day': 'D [de] MMMM [de] YYYY',
    figures: 'DD/MM/YY',
  },
  'image-picker': { 'toolbar-title': 'Recortar foto', choose: 'Salvar' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Permitir que o sylva envie notificações para você?',
        message:
          'Receba estímulos que ajudam você a mudar seus hábitos para melhor. Gerencie as notificações nas configurações.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir nas configurações',
      },
      'ios-blocked': {
        title: '“sylva” deseja enviar notificações para você',
        message:
          'Receba estímulos que ajudam você a mudar seus hábitos para melhor. Gerencie as notificações nos Ajustes.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir nos Ajustes',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Permitir que o sylva tire fotos e grave vídeos?',
        message:
          'Assim você pode escanear seu cartão de crédito na hora da compra. Gerencie o acesso à câmera nas configurações.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir nas configurações',
      },
      'ios-blocked': {
        title: '“sylva” deseja acessar a câmera',
        message:
          'Assim você pode escanear seu cartão de crédito na hora da compra. Gerencie o acesso à câmera nos Ajustes.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir nos Ajustes',
      },
      android: {
        title: 'Permitir que o sylva tire fotos e grave vídeos?',
        message: 'Assim você pode escanear seu cartão de crédito na hora da compra.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Permitir que o sylva acesse fotos e vídeos neste dispositivo?',
        message:
          'Assim você pode escolher uma foto para seu perfil ou sua equipe. Gerencie o acesso a fotos e vídeos nas configurações.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir nas configurações',
      },
      'ios-blocked': {
        title: '“sylva” deseja acessar suas fotos',
        message:
          'Assim você pode escolher uma foto para seu perfil ou sua equipe. Gerencie o acesso às fotos nos Ajustes.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir nos Ajustes',
      },
      android: {
        title: 'Permitir que o sylva acesse fotos e vídeos neste dispositivo?',
        message: 'Assim você pode escolher uma foto para seu perfil ou sua equipe.',
        'dismiss-button': 'Não permitir',
        'grant-button': 'Permitir',
      },
    },
  },
} satisfies Catalogue<typeof english, 'pt'>;
