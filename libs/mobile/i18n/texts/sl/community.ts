/*
 * Holds the Slovene wording for the community screens: leaderboards, team editing and overview,
 * company and site pages, confirmation dialogs and team invitations. It is plain data built once
 * when the module loads, with no functions and no substitution of its own; values in double braces
 * are left in the strings for the code that looks a text up. The English texts come in as a type
 * only, so they shape the check at compile time and are not loaded by this import. The closing
 * satisfies clause compares the object with Catalogue for 'sl' but keeps the object's own,
 * narrower type for importers.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * Keys are the contract, so translate values only and keep placeholder names and paired tags such
 * as <bold> intact. A suffix selects a variant: removing one member uses content_one, which names
 * {{member}}, while content_other shows {{count}}. The invitation caption has four variants for
 * site and challenge being present or absent, and the two without a challenge use {{teamName}}
 * instead; the combined suffix is spelled NoChallengeNoSite, with a capital N. The locked and
 * unlocked notices quote the button labels Odkleni and Zakleni, so change those together with
 * action-unlock and action-lock. The company team leaderboard describes a total per site, the site
 * one an average per team member.
 */
export const community = {
  title: 'Skupnost',
  'team-leaderboard': { title: 'Ekipna lestvica' },
  'site-leaderboard': { title: 'Lestvica spletnega mesta' },
  'member-leaderboard': { title: 'Lestvica članov' },
  'invite-members': { title: 'Povabite člane' },
  'member-management': {
    title: 'Upravljanje članov',
    'team-lead-success_one': 'uspeh! {{leader}} je postal vodja ekipe!',
    'team-lead-success_other': 'uspeh! Novih vodij ekipe: {{count}}',
    'name-team-lead': '{{name}} (vodja ekipe)',
    'action-cancel': 'Prekliči',
    'action-edit': 'Uredi',
    'action-make-lead': 'Imenuj za vodjo ekipe',
    'action-remove': 'Odstrani',
  },
  'edit-team': {
    'title-edit': 'Uredite svojo ekipo',
    'title-create': 'Ustvarite svojo ekipo',
    'error-no-team':
      'Trenutno niste član nobene ekipe. Vrnite se in se pridružite kateri od ekip na seznamu.',
    'action-done': 'Končano',
    'action-delete': 'Izbriši ekipo',
    'name-placeholder': 'Vnesite ime svoje ekipe',
    'error-no-team-name': 'Vnesite ime ekipe.',
  },
  team: {
    title: 'Ekipa',
    'join-team': { action: 'Pridruži se', heading: 'Pridružite se svoji ekipi' },
    overview: {
      'action-edit': 'Uredi',
      'action-lock': 'Zakleni',
      'action-unlock': 'Odkleni',
      'action-invite': 'Povabi',
      'action-leave': 'Zapusti',
      'action-manage-members': 'člani',
      'team-leads_one': '<bold>Vodja ekipe</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Vodja ekipe</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (ti)',
      'active-member_one': 'Aktiven član: <bold>{{members}}</bold>',
      'active-member_other': 'Aktivnih članov: <bold>{{members}}</bold>',
      'team-locked':
        'Ta ekipa je <bold>zaklenjena</bold>. Novi člani se ji lahko pridružijo šele, ko spodaj pritisnete ikono <bold>Odkleni</bold>.',
      'team-unlocked':
        'Ta ekipa je <bold>odklenjena</bold>. Če želite preprečiti, da bi se ji pridružili novi člani, spodaj pritisnite ikono <bold>Zakleni</bold>.',
      'heading-fallback': 'Moja ekipa',
    },
    'member-leaderboard': {
      heading: 'Lestvica članov',
      'heading-tooltip':
        'Člani ekipe z največ zasluženimi sadikami. Ta lestvica se ponastavi ob vsakem izzivu!',
      action: 'Poglej vse',
    },
  },
  company: {
    title: 'Podjetje',
    kpis: {
      'active-members_one': 'Aktiven<br>član',
      'active-members_other': 'Aktivnih<br>članov',
      'seedlings-earned_one': 'Zaslužene<br>sadike',
      'seedlings-earned_other': 'Zaslužene<br>sadike',
      'climate-actions_one': 'Podnebje<br>Akcija',
      'climate-actions_other': 'Podnebje<br>Akcije',
      'heading-fallback': 'Moje podjetje',
      'heading-tooltip': 'To so ključni kazalniki vseh ekip v vašem podjetju.',
    },
    'create-team': {
      content: 'Začnite sodelovati s svojimi soigralci!',
      heading: 'Ustvarite lastno ekipo',
      action: 'Ustvari ekipo',
    },
    'site-leaderboard': { heading: 'Lestvica spletnega mesta' },
    'team-leaderboard': {
      heading: 'Ekipna lestvica',
      'heading-tooltip': 'Skupno število zasluženih sadik na spletno mesto.',
      action: 'Poglej vse',
    },
    'member-leaderboard': {
      heading: 'Lestvica članov',
      'heading-tooltip': 'Sodelavci, ki so doslej zaslužili največ sadik.',
      action: 'Poglej vse',
    },
    'join-team': {
      content: 'Pridružite se ekipi, vstopite v igro in izzovite svoje sodelavce!',
      heading: 'Še nimate ekipe?',
      action: 'Pridružite se ekipi',
    },
  },
  site: {
    title: 'Spletno mesto',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'To so ključni kazalniki vseh ekip na vašem spletnem mestu.',
    },
    'team-leaderboard': {
      heading: 'Ekipna lestvica',
      'heading-tooltip':
        'Povprečno število zasluženih sadik na člana ekipe. Ta lestvica se ponastavi ob vsakem izzivu!',
      action: 'Poglej vse',
    },
    'member-leaderboard': {
      heading: 'Lestvica članov',
      'heading-tooltip':
        'Člani spletnega mesta z največ zasluženimi sadikami. Ta lestvica se ponastavi ob vsakem izzivu!',
      action: 'Poglej vse',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Moja ekipa',
    content: 'Ste prepričani, da želite izbrisati to ekipo?',
    'action-confirm': 'Potrdi',
    'action-cancel': 'Prekliči',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Moja ekipa',
    last: 'Ste prepričani, da želite zapustiti to ekipo? Ste njen zadnji član, zato bo ob vašem odhodu izbrisana.',
    content: 'Ste prepričani, da želite zapustiti to ekipo?',
    'action-confirm': 'Potrdi',
    'action-cancel': 'Prekliči',
  },
  'remove-member-confirmation': {
    heading: 'Odstrani člana',
    content_one: 'Ste prepričani, da želite iz te ekipe odstraniti člana {{member}}?',
    content_other: 'Ste prepričani, da želite iz te ekipe odstraniti izbrane člane ({{count}})?',
    'action-cancel': 'Prekliči',
    'action-confirm': 'Potrdi',
  },
  'invitation-modal': {
    caption:
      'To je ekipa <bold>{{membersCount}} članov</bold> s spletnega mesta <bold>{{site}}</bold>. Trenutno sodeluje v izzivu <bold>“{{challenge}}”</bold>.',
    caption_noSite:
      'To je ekipa <bold>{{membersCount}} članov</bold>. Trenutno sodeluje v izzivu <bold>“{{challenge}}”</bold>.',
    caption_noChallenge:
      'To je ekipa <bold>{{membersCount}} članov</bold> s spletnega mesta <bold>{{site}}</bold>. Začnite svojo trajnostno pot z ekipo {{teamName}}.',
    caption_NoChallengeNoSite:
      'To je ekipa <bold>{{membersCount}} članov</bold>. Začnite svojo trajnostno pot z ekipo {{teamName}}.',
    title: 'Živjo, {{name}}!',
    'subtitle-locked':
      '{{referrerName}} vas je povabil v ekipo {{team}}, ki pa je zdaj zaklenjena! Zato se ji ne morete več pridružiti.',
    subtitle: '{{referrerName}} vas vabi, da se pridružite ekipi {{team}}!',
  },
} satisfies Catalogue<typeof english, 'sl'>;
