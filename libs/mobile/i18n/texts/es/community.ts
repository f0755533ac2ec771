/*
 * Supplies the Spanish texts for teams, sites and the company: leaderboards, key figures, member
 * management and the dialogs that confirm a deletion, a departure or a removal. Screens pick a
 * group by key and then a string in it, often choosing between variants that depend on a state,
 * such as a locked team, a missing site or the last remaining member. Those variants don't share
 * the same placeholders, so a caller has to supply the values that the chosen variant names.
 * Leaderboard titles recur in several groups, since a page title and the heading of a card are
 * looked up separately; a change of wording has to be made in each place.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * The singular and plural forms may need different values: removing one member names {{member}},
 * removing 3 prints {{count}}, and team-lead-success swaps {{leader}} for {{count}} likewise. The
 * list format in team-leads joins several names into one phrase. The locked and unlocked notices
 * quote the labels of action-unlock and action-lock, so these words must stay equal or the notice
 * points to a button that doesn't exist. The invitation captions differ by ending, and case
 * counts: _noSite and _noChallenge start small, _NoChallengeNoSite has a capital N. Both captions
 * without a challenge also need teamName.
 */
export const community = {
  title: 'Comunidad',
  'team-leaderboard': { title: 'Clasificación de equipos' },
  'site-leaderboard': { title: 'Tabla de clasificación del sitio' },
  'member-leaderboard': { title: 'Clasificación de miembros' },
  'invite-members': { title: 'Invitar a los miembros' },
  'member-management': {
    title: 'Gestionar miembros',
    'team-lead-success_one': '¡Listo! {{leader}} ya es líder de equipo.',
    'team-lead-success_other': '¡Listo! {{count}} miembros ya son líderes de equipo.',
    'name-team-lead': '{{name}} (Líder del equipo)',
    'action-cancel': 'Cancelar',
    'action-edit': 'Editar',
    'action-make-lead': 'Nombrar líder',
    'action-remove': 'Eliminar',
  },
  'edit-team': {
    'title-edit': 'Edita tu equipo',
    'title-create': 'Crea tu equipo',
    'error-no-team': 'Ahora mismo no estás en ningún equipo. Vuelve atrás y únete a uno de la lista.',
    'action-done': 'Listo',
    'action-delete': 'Borrar equipo',
    'name-placeholder': 'Nombre de tu equipo',
    'error-no-team-name': 'Introduce un nombre de equipo.',
  },
  team: {
    title: 'Equipo',
    'join-team': { action: 'Unirse', heading: 'Únete a tu equipo' },
    overview: {
      'action-edit': 'Editar',
      'action-lock': 'Bloquear',
      'action-unlock': 'Desbloquear',
      'action-invite': 'Invitar',
      'action-leave': 'Dejar',
      'action-manage-members': 'Miembros',
      'team-leads_one': '<bold>Líder del equipo</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Líderes del equipo</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (tú)',
      'active-member_one': '<bold>{{members}}</bold> miembro activo',
      'active-member_other': '<bold>{{members}}</bold> miembros activos',
      'team-locked':
        'Este equipo está <bold>bloqueado</bold>. Nadie más podrá unirse hasta que toques el icono <bold>Desbloquear</bold> de abajo.',
      'team-unlocked':
        'Este equipo está <bold>desbloqueado</bold>. Toca el icono <bold>Bloquear</bold> de abajo para que nadie más pueda unirse.',
      'heading-fallback': 'Mi equipo',
    },
    'member-leaderboard': {
      heading: 'Clasificación de miembros',
      'heading-tooltip':
        'Los miembros del equipo que más plántulas han ganado. ¡Esta clasificación empieza de cero con cada desafío!',
      action: 'Ver todo',
    },
  },
  company: {
    title: 'Empresa',
    kpis: {
      'active-members_one': 'Miembro<br>activo',
      'active-members_other': 'Miembros<br>activos',
      'seedlings-earned_one': 'Plántula<br>ganada',
      'seedlings-earned_other': 'Plántulas<br>ganadas',
      'climate-actions_one': 'Acción<br>climática',
      'climate-actions_other': 'Acciones<br>climáticas',
      'heading-fallback': 'Mi empresa',
      'heading-tooltip': 'Estos son los KPI de todos los equipos de tu empresa.',
    },
    'create-team': {
      content: '¡Empieza a colaborar con tus compañeros de equipo!',
      heading: 'Crea tu propio equipo',
      action: 'Crear equipo',
    },
    'site-leaderboard': { heading: 'Tabla de clasificación del sitio' },
    'team-leaderboard': {
      heading: 'Clasificación de equipos',
      'heading-tooltip': 'Número total de plántulas ganadas por sitio.',
      action: 'Ver todo',
    },
    'member-leaderboard': {
      heading: 'Clasificación de miembros',
      'heading-tooltip': 'Los colegas que más plántulas han ganado hasta ahora.',
      action: 'Ver todo',
    },
    'join-team': {
      content: '¡Únete a un equipo para entrar en el juego y desafiar a tus colegas!',
      heading: '¿Aún no tienes equipo?',
      action: 'Unirse a un equipo',
    },
  },
  site: {
    title: 'Sitio',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'Estos son los KPI de todos los equipos de su sitio.',
    },
    'team-leaderboard': {
      heading: 'Clasificación de equipos',
      'heading-tooltip':
        'Plántulas ganadas de media por miembro del equipo. ¡Esta clasificación empieza de cero con cada desafío!',
      action: 'Ver todo',
    },
    'member-leaderboard': {
      heading: 'Clasificación de miembros',
      'heading-tooltip':
        'Los miembros del sitio que más plántulas han ganado. ¡Esta clasificación empieza de cero con cada desafío!',
      action: 'Ver todo',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Mi equipo',
    content: '¿Estás seguro de que quieres borrar este equipo?',
    'action-confirm': 'Confirmar',
    'action-cancel': 'Cancelar',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Mi equipo',
    last: '¿Estás seguro de que quieres dejar este equipo? Eres su último miembro, así que el equipo se borrará cuando lo dejes.',
    content: '¿Estás seguro de que quieres dejar este equipo?',
    'action-confirm': 'Confirmar',
    'action-cancel': 'Cancelar',
  },
  'remove-member-confirmation': {
    heading: 'Eliminar miembro',
    content_one: '¿Estás seguro de que quieres eliminar a {{member}} de este equipo?',
    content_other: '¿Está seguro de que desea eliminar a {{count}} miembros de este equipo?',
    'action-cancel': 'Cancelar',
    'action-confirm': 'Confirmar',
  },
  'invitation-modal': {
    caption:
      'Este equipo es del sitio <bold>{{site}}</bold> y participa en el desafío <bold>“{{challenge}}”</bold>. Miembros: <bold>{{membersCount}}</bold>.',
    caption_noSite:
      'Este equipo participa en el desafío <bold>“{{challenge}}”</bold>. Miembros: <bold>{{membersCount}}</bold>.',
    caption_noChallenge:
      'Este equipo es del sitio <bold>{{site}}</bold>. Miembros: <bold>{{membersCount}}</bold>. Comience su viaje de sostenibilidad con {{teamName}}.',
    caption_NoChallengeNoSite:
      'Miembros de este equipo: <bold>{{membersCount}}</bold>. Comience su viaje de sostenibilidad con {{teamName}}.',
    title: '¡Hola, {{name}}!',
    'subtitle-locked':
      '{{referrerName}} te ha invitado a unirte al equipo {{team}}, ¡pero ahora está bloqueado! Ya no puedes unirte a este equipo.',
    subtitle: '¡{{referrerName}} te invita a unirte al equipo {{team}}!',
  },
} satisfies Catalogue<typeof english, 'es'>;
