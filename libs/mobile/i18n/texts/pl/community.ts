/*
 * Supplies the Polish wording for teams, sites and companies: leaderboards, key figures, joining,
 * editing and leaving a team, managing members and answering an invitation. The screens for team,
 * company and site have groups of their own, and similar labels are repeated in each, so a wording
 * used in several places has to be changed in all of them. Confirmation dialogs keep their
 * question next to the labels of their two buttons. Some entries vary by a suffix, either for the
 * count or for details that an invitation lacks. Names and numbers enter through placeholders, and
 * the keys are checked against the type of the English table.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * Plural pairs may need different values: team-lead-success_one names the leader, while _other
 * shows the count, and content_one and content_other differ likewise with member and count. The
 * invitation captions vary by suffix, whose case matters: caption_noSite starts small but
 * caption_NoChallengeNoSite starts with a capital. The two captions without a challenge also need
 * teamName, whereas the subtitles call the team's name team. The team-locked and team-unlocked
 * texts quote the labels of action-unlock and action-lock, so renaming a button means editing the
 * sentence that points to it. The last text replaces content when the leaver is the team's final
 * member, because the team is then deleted.
 */
export const community = {
  title: 'Wspólnota',
  'team-leaderboard': { title: 'Tabela liderów zespołu' },
  'site-leaderboard': { title: 'Tablica liderów witryny' },
  'member-leaderboard': { title: 'Tabela wyników członków' },
  'invite-members': { title: 'Zaproś członków' },
  'member-management': {
    title: 'Zarządzaj członkami',
    'team-lead-success_one': 'Powodzenie! {{leader}} został liderem zespołu!',
    'team-lead-success_other': 'Powodzenie! {{count}} członków zostało Liderami Zespołu!',
    'name-team-lead': '{{name}} (lider zespołu)',
    'action-cancel': 'Anulować',
    'action-edit': 'Edytować',
    'action-make-lead': 'Zostań liderem zespołu',
    'action-remove': 'Usunąć',
  },
  'edit-team': {
    'title-edit': 'Edytuj swój zespół',
    'title-create': 'Stwórz swój zespół',
    'error-no-team':
      'Obecnie nie należysz do żadnego zespołu. Wróć i dołącz do jednego z zespołów na liście.',
    'action-done': 'Gotowe',
    'action-delete': 'Usuń zespół',
    'name-placeholder': 'Wpisz nazwę zespołu',
    'error-no-team-name': 'Proszę wpisać nazwę zespołu.',
  },
  team: {
    title: 'Zespół',
    'join-team': { action: 'Dołączyć', heading: 'Dołącz do swojego zespołu' },
    overview: {
      'action-edit': 'Edytować',
      'action-lock': 'Zamek',
      'action-unlock': 'Odblokować',
      'action-invite': 'Zaprosić',
      'action-leave': 'Wyjechać',
      'action-manage-members': 'Członkowie',
      'team-leads_one': '<bold>Lider zespołu</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Liderzy zespołów</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (Ty)',
      'active-member_one': '<bold>{{members}}</bold> Aktywny członek',
      'active-member_other': '<bold>{{members}}</bold> Aktywni członkowie',
      'team-locked':
        'Ten zespół jest <bold>zablokowany</bold>. Nikt nowy nie może dołączyć, dopóki nie naciśniesz poniżej ikony <bold>Odblokować</bold>.',
      'team-unlocked':
        'Ten zespół jest <bold>odblokowany</bold>. Naciśnij poniżej ikonę <bold>Zamek</bold>, aby nikt nowy nie mógł dołączyć.',
      'heading-fallback': 'Moja drużyna',
    },
    'member-leaderboard': {
      heading: 'Tabela wyników członków',
      'heading-tooltip':
        'Członkowie zespołu, którzy zdobyli najwięcej sadzonek. Ta tabela wyników zaczyna się od nowa z każdym wyzwaniem!',
      action: 'Pokaż wszystko',
    },
  },
  company: {
    title: 'Firma',
    kpis: {
      'active-members_one': 'Aktywny członek<br>',
      'active-members_other': 'Aktywnych<br>członków',
      'seedlings-earned_one': 'Sadzonki<br>Zdobyte',
      'seedlings-earned_other': 'Sadzonki<br>Zdobyte',
      'climate-actions_one': 'Akcja Klimat<br>',
      'climate-actions_other': 'Klimat<br>Działania',
      'heading-fallback': 'Moja firma',
      'heading-tooltip': 'To wskaźniki KPI wszystkich zespołów w Twojej firmie.',
    },
    'create-team': {
      content: 'Zacznij współpracować ze swoją drużyną!',
      heading: 'Stwórz własny zespół',
      action: 'Stwórz zespół',
    },
    'site-leaderboard': { heading: 'Tablica liderów witryny' },
    'team-leaderboard': {
      heading: 'Tabela liderów zespołu',
      'heading-tooltip': 'Łączna liczba zdobytych sadzonek na stanowisko.',
      action: 'Pokaż wszystko',
    },
    'member-leaderboard': {
      heading: 'Tabela wyników członków',
      'heading-tooltip': 'Koledzy, którzy łącznie zdobyli najwięcej sadzonek.',
      action: 'Pokaż wszystko',
    },
    'join-team': {
      content: 'Dołącz do zespołu, wejdź do gry i rzuć wyzwanie kolegom z pracy!',
      heading: 'Nie masz jeszcze zespołu?',
      action: 'Dołącz do drużyny',
    },
  },
  site: {
    title: 'Strona',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'To wskaźniki KPI wszystkich zespołów w Twojej witrynie.',
    },
    'team-leaderboard': {
      heading: 'Tabela liderów zespołu',
      'heading-tooltip':
        'Średnia liczba sadzonek zdobytych na członka zespołu. Ta tabela liderów zaczyna się od nowa z każdym wyzwaniem!',
      action: 'Pokaż wszystko',
    },
    'member-leaderboard': {
      heading: 'Tabela wyników członków',
      'heading-tooltip':
        'Członkowie witryny, którzy zdobyli najwięcej sadzonek. Ta tabela wyników zaczyna się od nowa z każdym wyzwaniem!',
      action: 'Pokaż wszystko',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Moja drużyna',
    content: 'Czy na pewno chcesz usunąć ten zespół?',
    'action-confirm': 'Potwierdzać',
    'action-cancel': 'Anulować',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Moja drużyna',
    last: 'Czy na pewno chcesz opuścić ten zespół? Jesteś jego ostatnim członkiem, więc po Twoim odejściu zostanie usunięty.',
    content: 'Czy na pewno chcesz opuścić ten zespół?',
    'action-confirm': 'Potwierdzać',
    'action-cancel': 'Anulować',
  },
  'remove-member-confirmation': {
    heading: 'Usuń członka',
    content_one: 'Czy na pewno chcesz usunąć użytkownika {{member}} z tego zespołu?',
    content_other: 'Czy na pewno chcesz usunąć {{count}} członków z tego zespołu?',
    'action-cancel': 'Anulować',
    'action-confirm': 'Potwierdzać',
  },
  'invitation-modal': {
    caption:
      'Ten zespół należy do witryny <bold>{{site}}</bold>. Liczy <bold>{{membersCount}} członków</bold> i realizuje wyzwanie <bold>„{{challenge}}”</bold>.',
    caption_noSite:
      'Ten zespół liczy <bold>{{membersCount}} członków</bold> i realizuje wyzwanie <bold>„{{challenge}}”</bold>.',
    caption_noChallenge:
      'Ten zespół należy do witryny <bold>{{site}}</bold>. Liczy <bold>{{membersCount}} członków</bold>. Rozpocznij swoją podróż ku zrównoważonemu rozwojowi z zespołem {{teamName}}',
    caption_NoChallengeNoSite:
      'Ten zespół liczy <bold>{{membersCount}} członków</bold>. Rozpocznij swoją podróż ku zrównoważonemu rozwojowi z zespołem {{teamName}}',
    title: 'Hej, {{name}}!',
    'subtitle-locked':
      '{{referrerName}} zaprasza Cię do zespołu {{team}}, ale jest on teraz zablokowany! Nie możesz już do niego dołączyć.',
    subtitle: '{{referrerName}} zaprasza Cię do zespołu {{team}}!',
  },
} satisfies Catalogue<typeof english, 'pl'>;
