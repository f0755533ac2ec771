/** Texts of earlier screens: no present screen shows them. */

import { Habit } from '@sylva/types';
import { family } from '../../family';

/**
 * Shared by the two leaderboard item groups at the end of the community texts, so an entry added,
 * renamed or reworded here changes both. The hyphenated keys are identifiers and stay as they are
 * in every language; just the values on the right are German. The family calls there receive this
 * object together with a callback that hands its argument back unchanged, so the names go in
 * without further wording around them.
 */
const NAMES = {
  'black-tomato': 'Schwarze Tomate',
  'blue-pear': 'Blaue Birne',
  'brown-peanut': 'Braune Erdnuss',
  'coral-cherry': 'Korallenrote Kirsche',
  'golden-salad': 'Goldener Salat',
  'green-radish': 'Grüner Rettich',
  'pink-peach': 'Rosa Pfirsich',
  'red-carrot': 'Rote Karotte',
};

/**
 * Two plural styles coexist: a bare key with a _plural partner is i18next's older form, _one and
 * _other the newer, so rewording a phrase may mean editing up to four entries. Unit suffixes
 * choose whole texts: footprintValue 12 gives "12kg CO₂" under footprint_kg but "12 Pfund CO₂"
 * under footprint_lb. The habit names hold no wording: for an id x the callback yields
 * $t(app:onboarding.company-challenge-overlay.habit-name_x), which i18next resolves at lookup, so
 * that key must exist in the app namespace. They are spread last and would override an equal key
 * above. Opaque key endings must stay exact.
 */
export const community = {
  'screen-title': 'Community',
  'tab-label-company': 'Unternehmen',
  'tab-label-team': 'Team',
  'search-bar': 'Mitglieder suchen',
  'teams-leaderboard': 'Rangliste der Teams',
  'members-leaderboard': 'Rangliste {{name}}',
  'view-all': 'Mehr',
  'invite-link-title': 'Sylva Impact-Programm',
  'invite-link-title-with-customer-name': 'Sylva x {{customerName}} Impact-Programm',
  'invite-link-text': 'Mach mit, um deinen Fußabdruck zu verfolgen, zu verkleinern und auszugleichen.',
  'invite-link-message':
    'Komm in meine Gruppe bei sylva! Öffne diesen Link: {{inviteLink}}, oder tippe im Community-Tab auf „BEITRETEN“ und gib den Code {{inviteCode}} ein.',
  company: {
    'create-your-team-title': 'Erstelle dein eigenes Team',
    'create-your-team-subtitle': 'Möchtest du ein Team leiten? Lade deine Kollegen ein und leg los.',
    'create-your-team-button': 'Team erstellen',
    'join-team-title': 'Noch kein Team?',
    'join-team-subtitle': 'Gemeinsam geht es leichter. Tritt einem der Teams deines Unternehmens bei.',
    'join-team-button': 'Team beitreten',
    teams: { 'join-team': 'Tritt einem der Teams bei' },
  },
  'impact-partners': {
    title: 'Impact-Partner',
    subtitle: 'Tu mit deinem Unternehmen etwas fürs Klima',
    'tab-company': 'Unternehmen',
    'tab-team': 'Teams',
    'tab-your-team': 'Dein Team',
    'leaderboard-explainer-all-habits':
      'Für die Rangliste zählt, wie viel CO₂ die Teams im Schnitt mit allen aktiven Gewohnheiten einsparen.',
    'leaderboard-explainer-challenge-habits':
      'Für die Rangliste zählt, wie viel CO₂ die Teams im Schnitt mit den Gewohnheiten der aktuellen Herausforderung einsparen.',
    'your-team': {
      title: 'Dein Team',
      'leaderboard-title': 'Rangliste',
      'join-conversation-title': 'Rede mit',
      'join-conversation-subtitle': 'Tauscht Ideen aus und feuert euch gegenseitig an.',
      'not-your-team-title': 'Nicht dein Team?',
      'leave-button': 'Team verlassen',
      'share-title': 'Lade deine Kollegen ein',
      'share-subtitle': 'Teile den Einladungscode mit deinen Kollegen.',
      'share-button': 'Code teilen',
      'invite-link-title': 'Komm in mein Team bei sylva',
      'invite-link-message':
        'Komm in mein Team! Lade die App herunter und öffne diesen Link: {{inviteLink}}, oder tippe im Community-Tab auf „BEITRETEN“ und gib den Code {{inviteCode}} ein.',
    },
    'team-stats-header': {
      headline: 'Dein Team',
      'you-are-team-lead': 'Du leitest <bold>dieses Team</bold>.',
      'team-locked':
        'Dein Team ist <bold>gesperrt</bold>. Niemand kann beitreten, bis du unten auf das <bold>Schloss</bold> tippst.',
      'team-unlocked':
        'Dein Team ist <bold>offen</bold>. Tippe unten auf das <bold>Schloss</bold>, um es zu sperren.',
      'edit-action': 'Bearbeiten',
      'lock-action': 'Sperren',
      'unlock-action': 'Entsperren',
      'invite-action': 'Einladen',
      'leave-action': 'Verlassen',
      'members-action': 'Mitglieder',
      'share-action': 'Teilen',
      'team-lead': '<bold>Teamleiter</bold> - ',
      'team-lead_plural': '<bold>Teamleiter</bold> - {{teamLeaders}}',
      'team-lead_one': '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>Teamleiter</bold> - {{teamLeaders}}',
      'team-lead_other':
        '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>Teamleiter</bold> - {{teamLeaders}}',
      'team-members': '<bold>{{members}}</bold> Mitglied',
      'team-members_plural': '<bold>{{members}}</bold> Mitglieder',
      'team-members_one': '',
      'team-members_other': '',
      'active-members': '<bold>{{members}}</bold> aktives Mitglied',
      'active-members_plural': '<bold>{{members}}</bold> aktive Mitglieder',
      'active-members_one':
        '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{members}}</bold> aktives Mitglied',
      'active-members_other':
        '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{members}}</bold> aktive Mitglieder',
      'colleagues-invited':
        '<bold>{{colleaguesInvited}}</bold> Kollege eingeladen. <bold>1 Setzling gratis</bold> für jede erfolgreiche Einladung.',
      'colleagues-invited_plural':
        '<bold>{{colleaguesInvited}}</bold> Kollegen eingeladen. <bold>1 Setzling gratis</bold> für jede erfolgreiche Einladung.',
      'colleagues-invited_one':
        '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{colleaguesInvited}}</bold> Kollege eingeladen. <bold>1 Setzling gratis</bold> für jede erfolgreiche Einladung.',
      'colleagues-invited_other':
        '<nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><nbsp/><bold>{{colleaguesInvited}}</bold> Kollegen eingeladen. <bold>1 Setzling gratis</bold> für jede erfolgreiche Einladung.',
    },
    company: {
      'active-members_one': 'Aktives<br />Mitglied',
      'active-members_other': 'Aktive<br />Mitglieder',
      'trees-planted_one': 'Baum gepflanzt',
      'trees-planted_other': 'Bäume gepflanzt',
      'climate-actions_one': 'Klimaaktion',
      'climate-actions_other': 'Klimaaktionen',
      'members-title': 'Mitglieder',
      'members-subtitle': 'Alle in deinem Unternehmen, die mitmachen',
      'teams-title': 'Teams',
      'teams-subtitle': 'Sieh nach, wie es bei den Teams läuft',
      button: 'Zur Unternehmensseite',
    },
    'confirmation-overlay': {
      'leave-team-header': 'Möchtest du dieses Team verlassen?',
      'delete-team-header': 'Möchtest du dieses Team löschen? Das lässt sich nicht rückgängig machen.',
      'make-admin-header': 'Möchtest du das ausgewählte Mitglied zum Teamleiter machen?',
      'make-admin-header_plural': 'Möchtest du die ausgewählten Mitglieder zu Teamleitern machen?',
      'remove-member-header': 'Möchtest du das ausgewählte Mitglied entfernen?',
      'remove-member-header_plural': 'Möchtest du die ausgewählten Mitglieder entfernen?',
      'cancel-button': 'Abbrechen',
      'confirm-button': 'Bestätigen',
      'yes-button': 'Ja',
      'no-button': 'Nein',
      'remove-button': 'Entfernen',
      'delete-team-button': 'Team löschen',
    },
    'no-team-yet': {
      title: 'Noch kein Team',
      subtitle: 'Erstelle dein eigenes Team oder tritt einem bei, das deine Kollegen erstellt haben.',
      'create-team-button': 'Team erstellen',
      'join-team-button': 'Team beitreten',
    },
    'create-team': {
      title: 'Erstelle dein eigenes Team',
      subtitle: 'Teile den Code, und deine Kollegen können beitreten.',
    },
    'kem-offers': {
      subtitle: 'Angebote, die deine Gewohnheiten leichter machen',
      'top-bar-title': 'KEM Angebote',
      'top-bar-title-6riVUderADavIvEvUZiR': 'Pomarel Angebote',
      'top-bar-title-zEZU1rU1vudArUzaZa2D': 'KEM Angebote',
      'energyAware-title': 'Energie sparen',
      'greenCommute-title': 'Klimafreundlich zur Arbeit',
      'hybridWorking-title': 'Hybrides Arbeiten',
      'paperSaver-title': 'Papier sparen',
      'energy-aware': {
        'first-paragraph':
          '<p>KEM hilft seinen Mitarbeitenden beim Energiesparen, bei der Arbeit und zu Hause.</p>',
        'second-paragraph':
          '<p>Schalte bei der Arbeit Licht, Bildschirm und Ladegeräte aus, wenn du gehst, und sag der Haustechnik Bescheid, wenn Heizung und Kühlung gleichzeitig laufen.</p>',
        'third-paragraph':
          '<p>Zu Hause zeigt ein Energiecheck, wo am meisten verloren geht. Mitarbeitende von KEM bekommen ihn günstiger.</p>',
        'third-paragraph-button': 'Zum Energiecheck',
        'fourth-paragraph':
          '<p>Alle Angebote findest du im Intranet von KEM: <em>Startseite → Nachhaltigkeit → Energie</em>.</p><lastp>Noch Fragen? Frag den hauseigenen Assistenten nach <em>Energieangeboten</em>.</lastp>',
      },
      'green-commute': {
        'first-paragraph':
          '<p>KEM zahlt einen Teil deines Abos für Bus und Bahn.</p><p>Für Tage, an denen du ein Auto brauchst, verleiht Kelvaro eines stundenweise: <em>Intranet → Mobilität → Carsharing</em>.</p>',
        'first-paragraph-button': 'Zum Carsharing',
        'second-paragraph':
          '<p>Oder lease über KEM ein Fahrrad und fahr damit auch in deiner Freizeit.</p><p>So geht es: <em>Intranet → Mobilität → Fahrradleasing</em>. Der hauseigene Assistent hilft dir beim <em>Fahrradleasing</em>.</p>',
        'second-paragraph-button': 'Zum Fahrradleasing',
      },
      'hybrid-working':
        '<p>Jeder Tag zu Hause spart einen Arbeitsweg. Sprich mit deinem Team ab, an welchen Tagen ihr euch trefft.</p><p>Die Regeln stehen im Intranet: <em>Personal → Arbeitszeit → Hybrides Arbeiten</em>.</p><lastp>Für einen Platz an den anderen Tagen frag den hauseigenen Assistenten nach der <em>Platzbuchung</em>.</lastp>',
      'paper-saver':
        '<p>Lies am Bildschirm, und wenn du drucken musst, dann beidseitig.</p><lastp>Der hauseigene Assistent zeigt dir, wie du die <em>Gehaltsabrechnung ohne Papier</em> bekommst.</lastp>',
    },
    'bonus-task': {
      title: 'Bonusaufgaben',
      'check-it-out-subtitle': 'Schau sie dir an',
      'complete-subtitle': 'Erledige die Aufgabe und verdiene einen Bonus',
      'log-button': 'Eintragen',
      answer: 'Das hast du super gemacht!',
      answer_plural: 'Gute Arbeit!',
    },
    'bonus-tasks': {
      title_climateCollage: 'Klima-Collage',
      title_neutralCarbonPassport: 'Klimaneutral-Pass',
      title_reuse: 'Wiederverwenden',
      description_climateCollage:
        'In diesem Workshop bei ORV legst du mit deinen Kollegen Karte für Karte die Ursachen und Folgen des Klimawandels aus. Er dauert 3<nbsp>Stunden, und niemand braucht Vorwissen.',
      description_neutralCarbonPassport:
        'Der „Klimaneutral-Pass“ ist ein eigenes Programm von ORV. Erfahre, wie ORV seine Emissionen senken will und was du in deinem Arbeitsalltag beitragen kannst.',
      description_reuse:
        'Auf der Wiederverwendungsplattform von ORV geben Teams weiter, was sie nicht mehr brauchen: Schreibtische, Bildschirme, Werkzeug. Schau hinein, bevor du etwas Neues bestellst, und biete an, was bei euch herumsteht.',
      'how-was-it-subtitle': 'Wie war es?',
    },
    'challeng-progress-card': { button: 'Fortschritt ansehen' },
    challenge: {
      title: 'Herausforderungen',
      subtitle: 'Erreicht die Ziele gemeinsam und verdient Belohnungen',
      'challenge-title': 'Herausforderung',
      'bonus-task-title': 'Bonusaufgabe',
    },
    'challenge-details': {
      checkpoint_kg: '{{title}}kg',
      checkpoint_lb: '{{title}}lb',
      checkpoint_t: '{{title}}t',
      checkpoint_ton: '{{title}}t',
      'progress-text_kg': '{{value, number}}<unitWrapper>kg</unitWrapper> CO₂ {{challengeProgressText}}',
      'progress-text_lb': '{{value, number}}<unitWrapper>lb</unitWrapper> CO₂ {{challengeProgressText}}',
      'progress-text_t': '{{value, number}}<unitWrapper>t</unitWrapper> CO₂ {{challengeProgressText}}',
      'progress-text_ton': '{{value, number}}<unitWrapper>t</unitWrapper> CO₂ {{challengeProgressText}}',
    },
    'challenge-details-orv': {
      heading: 'Herausforderung',
      'title-company-progress': 'Fortschritt des Unternehmens',
      'company-progress-explainer': 'Was alle in deinem Unternehmen zusammen eingespart haben.',
      'title-team-progress': 'Fortschritt des Teams',
      'team-progress': '{{progress, percent}}',
      'title-your-progress': 'Dein Fortschritt',
      'your-progress-explainer': 'Was du mit deinen täglichen Bewertungen beigetragen hast.',
      'find-active-habit-button': 'Aktive Gewohnheit finden',
      ...family(
        Habit,
        'habit-name_*',
        (id) => `$t(app:onboarding.company-challenge-overlay.habit-name_${id})`,
      ),
    },
    'challenge-progress-card-kem': {
      'title-company-progress': 'Fortschritt des Unternehmens',
      'title-your-progress': 'Dein Fortschritt',
    },
    'edit-group': { heading: 'Gruppe bearbeiten' },
    'edit-team': { heading: 'Team bearbeiten' },
    'join-group': {
      title: 'Tritt deinem Unternehmen bei',
      subtitle: 'Gib den Einladungscode ein, den du von deinem Unternehmen bekommen hast.',
    },
    'join-team': { title: 'Tritt einem der Teams bei', 'join-button': 'Beitreten' },
    'manage-members': {
      title: 'Mitglieder verwalten',
      'edit-button': 'Bearbeiten',
      'make-admin-button': 'Zum Teamleiter machen',
      'remove-button': 'Entfernen',
      'cancel-button': 'Abbrechen',
    },
    offers: {
      'card-title': 'KEM Angebote',
      title: 'Angebote',
      subtitle: 'Jeden Monat neu',
      'title-6riVUderADavIvEvUZiR': 'Pomarel Angebote',
      'title-zEZU1rU1vudArUzaZa2D': 'KEM Angebote',
    },
    'team-leader-board': {
      'average-emissions-title': 'Durchschnittlich eingespartes CO₂',
      'show-all-button': 'Alle anzeigen',
      'dismiss-button': 'Weniger anzeigen',
      footprint_kg: '{{footprintValue}}kg CO₂',
      footprint_lb: '{{footprintValue}} Pfund CO₂',
      footprint_t: '{{footprintValue}}t CO₂',
      footprint_ton: '{{footprintValue}}t CO₂',
      footprint_seedling: '{{footprintValue}}🌱',
    },
  },
  groups: {
    title: 'Gruppen',
    'title-small': 'sylva Gruppen',
    subtitle: 'Tu mit deinen Freunden etwas fürs Klima',
    'create-button': 'Gruppe erstellen',
    'create-button-small': 'Erstellen',
    'join-button': 'Gruppe beitreten',
    'join-button-small': 'Beitreten',
    edit: {
      'heading-create': 'Erstellen',
      'heading-create-group': 'Gruppe erstellen',
      'heading-edit': 'Gruppe bearbeiten',
      'name-placeholder': 'Name der Gruppe',
      'explainer-text': 'Gib deiner Gruppe einen Namen und ein Bild und lade dann deine Freunde ein.',
      button: 'Speichern',
    },
    'join-group': {
      subtitle: 'Gib den Einladungscode ein',
      instructions:
        'Der Code sind die letzten 4 Ziffern des Einladungslinks, den dir dein Freund geschickt hat.',
    },
    'invite-link': {
      title: 'Komm in meine Gruppe bei sylva',
      message:
        'Komm in meine Gruppe bei sylva! Öffne diesen Link: {{inviteLink}}, oder tippe im Community-Tab auf „BEITRETEN“ und gib den Code {{inviteCode}} ein.',
    },
    'better-together': {
      title: 'Gemeinsam geht es besser',
      explainer:
        'Für die Rangliste der Gruppe zählt, wie viel CO₂ die Mitglieder laut ihren täglichen Bewertungen einsparen.',
      'explainer-for-habits-tab':
        'Für die Rangliste der Gruppe zählt, wie viel CO₂ die Mitglieder laut ihren täglichen Bewertungen im Tab „Gewohnheiten“ einsparen.',
      'explainer-for-timeline-tab':
        'Für die Rangliste der Gruppe zählt, wie viel CO₂ die Mitglieder laut ihren täglichen Bewertungen im Tab „Home“ einsparen.',
      'add-your-friends': 'Füge deine Freunde hinzu',
      'share-button': 'Freunde einladen',
    },
    'user-leader-board': {
      'seedlings-earned-title': 'Insgesamt verdiente Setzlinge',
      'total-emission-title': 'Insgesamt eingespartes CO₂',
      'yearly-footprint-title': 'Fußabdruck pro Jahr',
      'show-all-button': 'Alle anzeigen',
      'dismiss-button': 'Weniger anzeigen',
      footprint_kg: '{{footprintValue}}kg CO₂',
      footprint_lb: '{{footprintValue}} Pfund CO₂',
      footprint_t: '{{footprintValue}}t CO₂',
      footprint_ton: '{{footprintValue}}t CO₂',
      footprint_seedling: '{{footprintValue}}🌱',
    },
    'team-leader-board': {
      'seedlings-earned-title': 'Verdiente Setzlinge',
      'average-seedlings-earned-title': 'Durchschnittlich verdiente Setzlinge',
    },
  },
  'team-actions': {
    'unhandled-error': 'Ups! Da ist etwas schiefgelaufen.',
    'leave-group-error': 'Du bist kein Mitglied dieses Teams, oder es existiert nicht mehr.',
  },
  'create-edit-group': {
    'photo-permissions': {
      title: 'sylva möchte auf deine Fotos zugreifen',
      byline: 'So kannst du dein Profilbild und die Bilder deiner Gruppen auswählen.',
      'byline-allow-in-settings':
        'So kannst du dein Profilbild und die Bilder deiner Gruppen auswählen. Erlaube es in den Einstellungen.',
      'allow-button': 'Erlauben',
      'allow-in-settings-button': 'In den Einstellungen erlauben',
      'deny-button': 'Nicht jetzt',
    },
  },
  'grow-your-network': {
    title: 'Erweitere dein Netzwerk',
    subtitle: 'Lade andere ein und verdiene Setzlinge',
    invite: {
      button: 'Freunde einladen',
      description: 'Du bekommst 1 🌱 gratis für jede erfolgreiche Einladung.',
      'friends-invited': '{{friends, number}}<br /><byline>Freund<br />eingeladen</byline>',
      'friends-invited_plural': '{{friends, number}}<br /><byline>Freunde<br />eingeladen</byline>',
      'colleagues-invited': '{{friends, number}}<br /><byline>Kollege<br />eingeladen</byline>',
      'colleagues-invited_plural': '{{friends, number}}<br /><byline>Kollegen<br />eingeladen</byline>',
    },
    'invite-friends': {
      button: 'Freunde einladen',
      description: 'Du bekommst 1 🌱 gratis für jeden Freund, der mitmacht.',
    },
    'invite-colleagues': {
      button: 'Kollegen einladen',
      description: 'Du bekommst 1 🌱 gratis für jeden Kollegen, der mitmacht.',
    },
  },
  'invite-your-colleagues': {
    title: 'Lade deine Kollegen ein',
    subtitle: 'Je mehr von euch mitmachen, desto mehr erreicht ihr.',
  },
  'leaderboard-box-item': family(NAMES, 'placeholder-name_*', (name) => name),
  'leaderboard-bubble-item': family(NAMES, 'placeholder-name_*', (name) => name),
  tooltip: { kpis: 'Das sind die KPIs aller Teams in deinem Unternehmen.' },
};
