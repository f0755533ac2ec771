/*
 * Supplies the Spanish texts about challenges, from the daily review and its rewards to streaks,
 * rankings and the history of finished challenges. A lookup walks the nested keys to one string,
 * fills the names in double braces with values, and leaves tags such as bold, date or position for
 * the rendering side to turn into styles. The English catalogue is imported as a type only, so it
 * shapes the check at the end of the object without being loaded along with the Spanish.
 * Placeholders and tag names are therefore part of the contract with the screens, while the words
 * around them are free to change.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

/**
 * The endings _one and _other form plural pairs: a cost of 1 reads "1 crédito", 7 reads "7
 * créditos". In explanation-impact the form follows numberOfActions, not the grams. The hyphen in
 * user-rank-other marks no plural: it speaks of somebody else, where user-rank-self addresses the
 * reader. The rank texts join the emoji with a no-break space, so that it can't wrap onto a line
 * of its own. Some amounts are written out, such as the 3 and 2 seedlings in streak-overlay or the
 * 10 seconds of the review, so they must be edited by hand when the rules change; streak and third
 * are filled in.
 */
export const challenge = {
  'bottom-tab-label': 'Reto',
  'team-position': 'Puesto del equipo: <bold>{{teamPosition}}</bold>',
  'total-teams_one': 'De <bold>{{teams}}</bold> equipo',
  'total-teams_other': 'De <bold>{{teams}}</bold> equipos',
  'team-progress': 'Progreso del equipo',
  'average-seedlings-earned_one': 'Plántula<br>ganada<br>de media',
  'average-seedlings-earned_other': 'Plántulas<br>ganadas<br>de media',
  'your-progress': 'Tu progreso',
  'challenge-rules_one':
    '• Mantenga su racha para ganar más créditos para plántulas y restaurar más terreno forestal (1 m² = {{cost}} crédito para plántulas).<br>• El objetivo del desafío es ganar tantas plántulas como sea posible.<br>• Las rachas se pausan durante el fin de semana',
  'challenge-rules_other':
    '• Mantenga su racha para ganar más créditos para plántulas y restaurar más terreno forestal (1 m² = {{cost}} créditos para plántulas).<br>• El objetivo del desafío es ganar tantas plántulas como sea posible.<br>• Las rachas se pausan durante el fin de semana',
  'seedlings-earned_one': 'Plántula<br>ganada',
  'seedlings-earned_other': 'Plántulas<br>ganadas',
  actions: {
    skip: 'Omitir',
    'header-question': '¿Qué has hecho por el clima?',
    'header-actions': 'Acciones del reto',
    'cta-continue': 'Continuar',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Fechas: <date>{{duration}}</date>',
    'members-screen': 'Miembros',
    'team-number-text_one': '+ {{remainingMembers}} miembro',
    'team-number-text_other': '+ {{remainingMembers}} miembros',
    'challenge-description': 'Descripción: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'El desafío ha terminado',
      'summary-trees':
        '¡Felicitaciones! En <bold>{{duration}} días</bold>, tú y {{participants}} de tus colegas habéis ganado <bold>{{seedlingsEarned}} plantones</bold>, reducido aproximadamente <bold>{{estimatedCO2Reduction}} kgCO2</bold>, plantado <bold>{{treesPlanted}} árboles</bold> y completado <bold>{{totalActions}} acciones</bold>.',
      summary:
        'En <bold>{{duration}}</bold> días, usted y {{participants}} de sus colegas han ganado <bold>{{seedlingsEarned}}</bold> plantones, reducido aproximadamente <bold>{{estimatedCO2Reduction}}</bold> kgCO2, restaurado <bold>{{sqmRestored}}</bold> m² de terreno y completado <bold>{{totalActions}}</bold> acciones.',
      'summary-sqm':
        '¡Felicitaciones! En <bold>{{duration}} días</bold>, tú y {{participants}} de tus colegas habéis ganado <bold>{{seedlingsEarned}} plantones</bold>, reducido aproximadamente <bold>{{estimatedCO2Reduction}} kgCO2</bold>, restaurado <bold>{{sqmRestored}} m²</bold> de terreno y completado <bold>{{totalActions}} acciones</bold>.',
      'challenge-end-subtitle': 'Siempre encontrarás este resumen en el historial de desafíos.',
      'personal-title': 'Logros personales',
    },
    'history-overview': {
      'challenge-duration': 'Fechas: {{date}}',
      'active-users-subtitle': 'Usuarios más activos',
      'active-teams-subtitle': 'Equipos más activos',
      'seedling-progress-title': 'Progreso de las plántulas',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Semilleros<br>ganados en<br>el sitio',
      'rank-1': '{{name}} - <position>¡1er puesto!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>¡2º puesto!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>¡3er puesto!</position>\u00a0✌️',
      'user-rank-other': '¡Ha ganado {{seedlings}} plántulas!',
      'user-rank-self': '¡Felicitaciones, has ganado {{seedlings}} plántulas!',
      'team-rank-other': '¡Ha ganado {{seedlings}} plántulas por miembro!',
      'team-rank-self': '¡Felicitaciones, tu equipo ha ganado {{seedlings}} plántulas por miembro!',
    },
    'notification-setting': {
      'notification-title': 'Notificaciones de la revisión',
      'notification-tooltip':
        'Cada día, a la hora elegida, recibirás un recordatorio para revisar tu progreso, a menos que ese día ya lo hayas hecho.',
      'toggle-text': 'Activar notificaciones',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Día de racha',
    'streak-overlay-subtitle_other': 'Días de racha',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} mins',
      'action-learn': 'Más información',
    },
    'challenge-history-screen': { button: 'Detalles' },
  },
  'challenge-start-sheet': {
    heading: 'Reto “{{challenge}}”',
    text: 'Verás una breve introducción al desafío y tendrás 10 segundos para completar la revisión de hoy de <bold>“{{challenge}}”</bold>.',
    cta: 'Iniciar Reto',
  },
  'streak-overlay': {
    rule_1_seedling: '¡Eres increíble! ¡Mantén tu racha para seguir ganando 3 plántulas por revisión!',
    rule_2_seedling: 'Llevas una racha de 2 días. Vuelve mañana para empezar a ganar 2 plántulas por reseña.',
    rule_3_seedling:
      'Llevas una racha de {{streak}} días. Llega a los {{third}} días para empezar a ganar 3 plántulas por revisión.',
    title: '¡Buen trabajo!',
    text: '¡Las rachas aumentan tus recompensas diarias de plántulas!',
    cta: 'Continuar',
  },
  'no-challenge': {
    heading: 'No hay retos activos',
    'heading-card': 'Sin retos',
    text: 'Ahora mismo no hay ningún desafío programado para ti. Para seguir generando impacto, lo mejor es hablar con el equipo de sostenibilidad de su empresa.',
  },
  'reflection-sheet': {
    text: 'Tómate 10 segundos para reflexionar sobre tu comportamiento y revisarlo.',
    'cta-no': 'No',
    'cta-yes': 'Sí',
  },
  'upcoming-challenge': {
    heading: 'Próximo reto',
    subheading: 'El desafío comienza en:',
    'text-notifications-disabled': 'Pulse este botón para activar las notificaciones sobre el desafío.',
    cta: 'Avísame',
    'text-notifications-enabled': 'Le avisaremos cuando comience el desafío.',
  },
  'content-reward': {
    header: 'Recompensa del conocimiento',
    explanation_one:
      '¡Genial! Has ganado <bold>{{amount}} plántula</bold> por aprender sobre sustentabilidad.',
    explanation_other:
      '¡Genial! Has ganado <bold>{{amount}} plántulas</bold> por aprender sobre sustentabilidad.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} plántula',
    seedlings_other: '{{amount}} plántulas',
    'cta-restore': 'Restaurar',
    'cta-plant': 'Planta',
    'cta-great': 'Genial',
    'explanation-welcome-reward':
      '¡Genial! Tu compromiso diario se recompensa con plántulas. Como regalo de bienvenida, ¡recibes plántulas extra para restaurar tu primer metro cuadrado de terreno!',
    explanation:
      '¡Genial! Tu compromiso diario se recompensa con plántulas. ¡Gana {{smallestCost}} plántulas para restaurar 1 m² de terreno!',
    'explanation-trees-welcome-reward':
      '¡Genial! Tu compromiso diario se recompensa con plántulas. Como regalo de bienvenida, ¡recibes plántulas extra para plantar tu primer árbol!',
    'explanation-trees':
      '¡Genial! Tu compromiso diario se recompensa con plántulas. ¡Gana {{smallestCost}} plántulas para plantar un árbol!',
    'header-welcome-reward': '¡Recompensa de bienvenida!',
    header: '¡Recompensa diaria!',
    'explanation-streak': '¡Genial! Gracias a tu racha, tu recompensa diaria incluye plántulas extra.',
    'explanation-impact_one':
      '¡Genial! Has completado <bold>{{numberOfActions}} acción del reto</bold> y quizás hayas reducido tus emisiones diarias en <bold>{{impact}} gCO₂</bold>.',
    'explanation-impact_other':
      '¡Genial! Has completado <bold>{{numberOfActions}} acciones del reto</bold> y quizás hayas reducido tus emisiones diarias en <bold>{{impact}} gCO₂</bold>.',
  },
  'review-sheet': {
    heading: 'Haz la revisión de hoy',
    text: '¡Hola, <bold>{{user}}</bold>! Tómate 10 segundos y completa tu revisión de <bold>“{{challenge}}”</bold>. ¡Vamos!',
    cta: 'Hacer la revisión',
  },
  'tip-of-the-day': { header: '¡Consejo del día!', 'cta-got-it': 'Entendido' },
} satisfies Catalogue<typeof english, 'es'>;
