/*
 * Holds the Portuguese wording for the challenge tab, from the countdown and start of a challenge
 * through daily reviews, streaks and rewards to the closing summary and rankings. Strings carry
 * slots in double braces for values and tags such as bold, p, date and position for styled parts,
 * so both must survive a change of wording. Counted texts come in _one and _other pairs. When
 * withAllForms runs with 'pt', a category the language has beyond these takes the _other text, at
 * every depth of nesting.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

/**
 * In Portuguese plural rules 0 counts as one, like 1, so the _one texts must also read acceptably
 * for zero. Keys such as user-rank-other end in "-other", not "_other", so withAllForms leaves
 * them alone: there the word means another user, not a plural. The slot duration is a date range
 * in challenge-screen.dates but a number of days in the summaries, where 14 gives "14 dias". The
 * impact slot is in grams and estimatedCO2Reduction in kilograms: 350 g is 0.35 kg. rule_1 to
 * rule_3 write their rewards of 2 and 3 seedlings into the words, so changed rewards need new
 * wording.
 */
export const challenge = {
  'bottom-tab-label': 'Desafio',
  'team-position': 'Posição da equipe: <bold>{{teamPosition}}</bold>',
  'total-teams_one': 'Entre <bold>{{teams}}</bold> equipe',
  'total-teams_other': 'Entre todas as <bold>{{teams}}</bold> equipes',
  'team-progress': 'Progresso da equipe',
  'average-seedlings-earned_one': 'Média de<br>mudas<br>ganha',
  'average-seedlings-earned_other': 'Média de<br>mudas<br>ganha',
  'your-progress': 'Seu progresso',
  'challenge-rules_one':
    '• Mantenha sua sequência para ganhar mais créditos de mudas e restaurar mais áreas florestais (1 m² = {{cost}} crédito de mudas).<br>• O objetivo do desafio é ganhar o máximo de mudas possível. <br>• As sequências ficam em pausa no fim de semana',
  'challenge-rules_other':
    '• Mantenha sua sequência para ganhar mais créditos de mudas e restaurar mais áreas florestais (1 m² = {{cost}} créditos de mudas).<br>• O objetivo do desafio é ganhar o máximo de mudas possível. <br>• As sequências ficam em pausa no fim de semana',
  'seedlings-earned_one': 'Muda<br>ganha',
  'seedlings-earned_other': 'Mudas<br>ganhas',
  actions: {
    skip: 'Pular',
    'header-question': 'O que você fez de forma consciente?',
    'header-actions': 'Ações do Desafio',
    'cta-continue': 'Continuar',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Datas: <date>{{duration}}</date>',
    'members-screen': 'Membros',
    'team-number-text_one': '+ {{remainingMembers}} membros',
    'team-number-text_other': '+ {{remainingMembers}} membros',
    'challenge-description': 'Descrição: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'O desafio terminou',
      'summary-trees':
        'Parabéns! Em <bold>{{duration}} dias</bold>, você e {{participants}} dos seus colegas ganharam <bold>{{seedlingsEarned}} mudas</bold>, reduziram aproximadamente <bold>{{estimatedCO2Reduction}} kgCO2</bold>, plantaram <bold>{{treesPlanted}} árvores</bold> e concluíram <bold>{{totalActions}} acções</bold>.',
      summary:
        'Em <bold>{{duration}}</bold> dias, você e {{participants}} dos seus colegas ganharam <bold>{{seedlingsEarned}}</bold> mudas, reduziram aproximadamente <bold>{{estimatedCO2Reduction}}</bold> kg de CO2, restauraram <bold>{{sqmRestored}}</bold> m2 de terra e concluíram <bold>{{totalActions}}</bold> ações.',
      'summary-sqm':
        'Parabéns! Em <bold>{{duration}} dias</bold>, você e {{participants}} dos seus colegas ganharam <bold>{{seedlingsEarned}} mudas</bold>, reduziram aproximadamente <bold>{{estimatedCO2Reduction}} kgCO2</bold>, restauraram <bold>{{sqmRestored}} m²</bold> de terra e concluíram <bold>{{totalActions}} ações</bold>.',
      'challenge-end-subtitle': 'Pode sempre encontrar este resumo no histórico do desafio.',
      'personal-title': 'Conquistas pessoais',
    },
    'history-overview': {
      'challenge-duration': 'Datas: {{date}}',
      'active-users-subtitle': 'Usuários mais ativos',
      'active-teams-subtitle': 'Equipes mais ativas',
      'seedling-progress-title': 'Progresso de Mudas',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Progresso<br>de mudas<br>do Sítio',
      'rank-1': '{{name}} - <position>1º lugar!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2º lugar!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3º lugar!</position>\u00a0✌️',
      'user-rank-other': 'ganhou {{seedlings}} mudas!',
      'user-rank-self': 'Parabéns, você ganhou {{seedlings}} mudas!',
      'team-rank-other': 'ganhou {{seedlings}} mudas por membro!',
      'team-rank-self': 'Parabéns, a sua equipa ganhou {{seedlings}} mudas por membro!',
    },
    'notification-setting': {
      'notification-title': 'Notificações da revisão diária',
      'notification-tooltip':
        'Todos os dias receberá um lembrete à hora selecionada para rever o seu progresso. (Exceto se já tiver efectuado a revisão nesse dia)',
      'toggle-text': 'Ativar notificações',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Dia de sequência',
    'streak-overlay-subtitle_other': 'Dias de sequência',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} mins',
      'action-learn': 'Saber mais',
    },
    'challenge-history-screen': { button: 'Detalhes' },
  },
  'challenge-start-sheet': {
    heading: 'Desafio “{{challenge}}”',
    text: 'Você terá uma rápida introdução ao desafio e 10 segundos para fazer a revisão de hoje de <bold>“{{challenge}}”</bold>',
    cta: 'Começar desafio',
  },
  'streak-overlay': {
    rule_1_seedling: 'Você é incrível! Mantenha sua sequência para continuar ganhando 3 mudas por avaliação!',
    rule_2_seedling:
      'Você está em uma sequência de 2 dias. Faça a revisão amanhã para começar a ganhar 2 mudas por revisão.',
    rule_3_seedling:
      'Você está em uma sequência de {{streak}} dias. Chegue a uma sequência de {{third}} dias para começar a ganhar 3 mudas por revisão.',
    title: 'Bom trabalho!',
    text: 'Streaks aumentam suas recompensas diárias de mudas!',
    cta: 'Continuar',
  },
  'no-challenge': {
    heading: 'Nenhum desafio ativo',
    'heading-card': 'Nenhum desafio',
    text: 'No momento, não há desafios programados para você. Se quiser continuar fazendo a diferença, que tal conversar com a equipe de sustentabilidade da sua empresa?',
  },
  'reflection-sheet': {
    text: 'Reserve 10 segundos para refletir sobre seu comportamento e fazer a revisão.',
    'cta-no': 'Não',
    'cta-yes': 'Sim',
  },
  'upcoming-challenge': {
    heading: 'Próximo desafio',
    subheading: 'O desafio começa em:',
    'text-notifications-disabled': 'Toque neste botão para ativar as notificações sobre o desafio.',
    cta: 'Me avise',
    'text-notifications-enabled': 'Você receberá uma notificação quando o desafio começar.',
  },
  'content-reward': {
    header: 'Recompensa de Conhecimento',
    explanation_one:
      'Incrível! Você ganhou <bold>{{amount}} muda</bold> por aprender sobre sustentabilidade.',
    explanation_other:
      'Incrível! Você ganhou <bold>{{amount}} mudas</bold> por aprender sobre sustentabilidade.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Mudas',
    seedlings_other: '{{amount}} Mudas',
    'cta-restore': 'Restaurar',
    'cta-plant': 'Plantar',
    'cta-great': 'Ótimo',
    'explanation-welcome-reward':
      'Incrível! Seu engajamento diário é recompensado com mudas. Como presente de boas-vindas, você recebe mudas extras para restaurar seu primeiro metro quadrado de terra!',
    explanation:
      'Incrível! Seu engajamento diário é recompensado com mudas. Ganhe {{smallestCost}} mudas para restaurar 1m² de terra!',
    'explanation-trees-welcome-reward':
      'Incrível! Seu engajamento diário é recompensado com mudas. Como presente de boas-vindas, você recebe mudas extras para plantar sua primeira árvore!',
    'explanation-trees':
      'Incrível! Seu engajamento diário é recompensado com mudas. Ganhe {{smallestCost}} mudas para plantar uma árvore!',
    'header-welcome-reward': 'Recompensa de boas-vindas!',
    header: 'Recompensa diária!',
    'explanation-streak':
      'Incrível! Você está em uma sequência e ganha mudas extras na sua recompensa diária.',
    'explanation-impact_one':
      'Incrível! Você concluiu <bold>{{numberOfActions}} Ação do Desafio</bold> e pode até ter reduzido suas emissões diárias em <bold>{{impact}}gCO₂</bold>.',
    'explanation-impact_other':
      'Incrível! Você concluiu <bold>{{numberOfActions}} Ações do Desafio</bold> e pode até ter reduzido suas emissões diárias em <bold>{{impact}}gCO₂</bold>.',
  },
  'review-sheet': {
    heading: 'Faça a revisão de hoje',
    text: 'Ei, {{user}}<bold>!</bold> Reserve 10 segundos e faça sua revisão de <bold>“{{challenge}}”</bold>. Vamos lá!',
    cta: 'Faça a revisão',
  },
  'tip-of-the-day': { header: 'Dica do dia!', 'cta-got-it': 'Entendi' },
} satisfies Catalogue<typeof english, 'pt'>;
