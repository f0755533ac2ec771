/*
 * Supplies the Portuguese wording for teams, companies and sites: leaderboards, member management,
 * team editing, and the dialogs that confirm leaving, removing or deleting. Texts are grouped by
 * the screen or dialog they belong to, so the same phrase recurs under several groups and a change
 * of wording has to be made in each of them. Values carry two kinds of markup that must survive
 * translation: double-brace placeholders for data, and bold or br tags for display. Some keys come
 * in variants that differ only in their suffix, and the choice between them is made at lookup, not
 * here.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * The _one and _other endings are singular and plural forms, and a pair may use different
 * placeholders: removing one person shows {{member}}, while removing 3 reads 'remover 3 membros'.
 * The invitation caption has four forms, because site, challenge or both may be absent; each form
 * omits the placeholder that would have no value. Suffix case matters: _NoChallengeNoSite starts
 * with a capital, unlike _noSite and _noChallenge. The team-locked and team-unlocked texts quote
 * the button labels Desbloquear and Bloquear, so reword them together with action-unlock and
 * action-lock. In leave-team-confirmation, the last form also warns that leaving deletes the team.
 */
export const community = {
  title: 'Comunidade',
  'team-leaderboard': { title: 'Tabela de classificação da equipe' },
  'site-leaderboard': { title: 'Tabela de classificação de sites' },
  'member-leaderboard': { title: 'Tabela de classificação de membros' },
  'invite-members': { title: 'Convidar membros' },
  'member-management': {
    title: 'Gerenciar membros',
    'team-lead-success_one': 'Pronto! {{leader}} agora é líder da equipe!',
    'team-lead-success_other': 'Pronto! {{count}} membros agora são líderes da equipe!',
    'name-team-lead': '{{name}} (líder da equipe)',
    'action-cancel': 'Cancelar',
    'action-edit': 'Editar',
    'action-make-lead': 'Tornar líder',
    'action-remove': 'Remover',
  },
  'edit-team': {
    'title-edit': 'Edite sua equipe',
    'title-create': 'Crie sua equipe',
    'error-no-team':
      'No momento, você não faz parte de nenhuma equipe. Volte e entre em uma equipe da lista.',
    'action-done': 'Concluir',
    'action-delete': 'Deletar equipe',
    'name-placeholder': 'Insira o nome da equipe',
    'error-no-team-name': 'Insira um nome para a equipe.',
  },
  team: {
    title: 'Equipe',
    'join-team': { action: 'Entrar', heading: 'Entre na sua equipe' },
    overview: {
      'action-edit': 'Editar',
      'action-lock': 'Bloquear',
      'action-unlock': 'Desbloquear',
      'action-invite': 'Convidar',
      'action-leave': 'Sair',
      'action-manage-members': 'Membros',
      'team-leads_one': '<bold>Líder de equipe</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Líderes de equipe</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (você)',
      'active-member_one': '<bold>{{members}}</bold> Membro Ativo',
      'active-member_other': '<bold>{{members}}</bold> Membros Ativos',
      'team-locked':
        'Esta equipe está <bold>bloqueada</bold>. Novos membros só podem entrar se você tocar em <bold>Desbloquear</bold> abaixo.',
      'team-unlocked':
        'Esta equipe está <bold>desbloqueada</bold>. Toque em <bold>Bloquear</bold> abaixo para impedir a entrada de novos membros.',
      'heading-fallback': 'Meu time',
    },
    'member-leaderboard': {
      heading: 'Tabela de classificação de membros',
      'heading-tooltip':
        'Os membros da equipe que mais ganharam mudas. Esta tabela de classificação recomeça a cada desafio!',
      action: 'Ver tudo',
    },
  },
  company: {
    title: 'Empresa',
    kpis: {
      'active-members_one': 'Membro<br>ativo',
      'active-members_other': '<br>membros ativos',
      'seedlings-earned_one': 'Mudas<br>ganhas',
      'seedlings-earned_other': 'Mudas<br>ganhas',
      'climate-actions_one': 'Ação Climática<br>',
      'climate-actions_other': 'Ações Climáticas<br>',
      'heading-fallback': 'Minha compania',
      'heading-tooltip': 'Estes são os KPI’s de todas as equipes da sua empresa.',
    },
    'create-team': {
      content: 'Comece a colaborar com seus colegas de equipe!',
      heading: 'Crie sua própria equipe',
      action: 'Criar equipe',
    },
    'site-leaderboard': { heading: 'Tabela de classificação de sites' },
    'team-leaderboard': {
      heading: 'Tabela de classificação da equipe',
      'heading-tooltip': 'Total de mudas ganhas por local.',
      action: 'Ver tudo',
    },
    'member-leaderboard': {
      heading: 'Tabela de classificação de membros',
      'heading-tooltip': 'Os colegas que mais ganharam mudas até hoje.',
      action: 'Ver tudo',
    },
    'join-team': {
      content: 'Entre em uma equipe para participar e desafiar seus colegas!',
      heading: 'Ainda sem equipe?',
      action: 'Entrar em uma equipe',
    },
  },
  site: {
    title: 'Site',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'Estes são os KPIs de todas as equipes da sua unidade.',
    },
    'team-leaderboard': {
      heading: 'Tabela de classificação da equipe',
      'heading-tooltip':
        'Média de mudas ganhas por membro da equipe. Esta tabela de classificação recomeça a cada desafio!',
      action: 'Ver tudo',
    },
    'member-leaderboard': {
      heading: 'Tabela de classificação de membros',
      'heading-tooltip':
        'Os membros do site que mais ganharam mudas. Esta tabela de classificação recomeça a cada desafio!',
      action: 'Ver tudo',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Meu time',
    content: 'Tem certeza de que deseja deletar esta equipe?',
    'action-confirm': 'confirme',
    'action-cancel': 'Cancelar',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Meu time',
    last: 'Tem certeza de que deseja sair desta equipe? Você é o último membro, e ela será deletada quando você sair.',
    content: 'Tem certeza de que deseja sair desta equipe?',
    'action-confirm': 'confirme',
    'action-cancel': 'Cancelar',
  },
  'remove-member-confirmation': {
    heading: 'Remover membro',
    content_one: 'Tem certeza de que deseja remover {{member}} desta equipe?',
    content_other: 'Tem certeza de que deseja remover {{count}} membros desta equipe?',
    'action-cancel': 'Cancelar',
    'action-confirm': 'confirme',
  },
  'invitation-modal': {
    caption:
      'Esta equipe é do site <bold>{{site}}</bold>. Ela tem <bold>{{membersCount}} membros</bold> e está realizando o desafio <bold>“{{challenge}}”</bold>.',
    caption_noSite:
      'Esta equipe tem <bold>{{membersCount}} membros</bold> e está realizando o desafio <bold>“{{challenge}}”</bold>.',
    caption_noChallenge:
      'Esta equipe é do site <bold>{{site}}</bold>. Ela tem <bold>{{membersCount}} membros</bold>. Comece sua jornada de sustentabilidade com {{teamName}}.',
    caption_NoChallengeNoSite:
      'Esta equipe tem <bold>{{membersCount}} membros</bold>. Comece sua jornada de sustentabilidade com {{teamName}}.',
    title: 'Ei, {{name}}!',
    'subtitle-locked':
      '{{referrerName}} convidou você para entrar na equipe {{team}}, mas agora ela está bloqueada! Não é mais possível entrar nesta equipe.',
    subtitle: '{{referrerName}} convida você para entrar na equipe {{team}}!',
  },
} satisfies Catalogue<typeof english, 'pt'>;
