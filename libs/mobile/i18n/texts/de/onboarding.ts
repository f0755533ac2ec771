/*
 * Supplies the German wording for the onboarding namespace: signing in, confirming a site,
 * inviting members, and creating or joining a team. Most values are fixed strings, but two draw on
 * the shared address module when this module loads, so addresses are changed there and not in the
 * translation. The remaining gaps, written in double braces, are filled by i18next at each lookup.
 * The English texts are imported as a type alone and set the shape this object is checked against.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Laden Sie Ihre Teammitglieder ein',
    text: 'Laden Sie andere per E-\u2060Mail oder Link ein:',
    'cta-button': 'Weiter',
    'heading-link': 'Direkter Link',
    'disabled-if-locked': '(nicht verfügbar, wenn das Team gesperrt ist)',
    'cta-copy': 'Kopieren',
    'cta-copied': 'Kopiert',
    'heading-email': 'Einladung per E-\u2060Mail',
    'placeholder-email': sampleAddress('colleague'),
    'cta-invite': 'Einladen',
    'heading-add-note': 'Nachricht hinzufügen (optional)',
    'placeholder-note': 'Schreibe deine Nachricht hier...',
  },
  'email-sent': 'Ihre Einladung wurde per E-\u2060Mail verschickt!',
  'email-invalid': 'Bitte geben Sie eine gültige E-\u2060Mail-Adresse ein.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Herzlichen Glückwunsch!',
    text: 'Ihr Team wurde erstellt:',
  },
  'create-team-screen': {
    title: 'Gestalten Sie zuerst Ihr Team',
    heading: 'Wählen Sie ein cooles Bild und geben Sie Ihrem Team einen lustigen Namen:',
    'cta-button': 'Weiter',
  },
  'change-site-confirmation': { title: 'Standort wechseln' },
  'change-site': {
    text: 'Sie wurden zu {{currentSite}} eingeladen. Möchten Sie wirklich zu {{newSite}} wechseln?',
    'cta-confirm': 'Bestätigen',
    'cta-cancel': 'Nein',
  },
  'confirm-site-screen': {
    title: 'Bitte bestätigen Sie Ihre Angaben',
    'display-name': 'Anzeigename:',
    'heading-site': 'Wählen Sie Ihre Website:',
    'default-site': 'Bitte wählen Sie eine Site aus...',
    'heading-department': 'Wählen Sie Ihre Abteilung:',
    'select-department-default': 'Bitte wählen Sie eine Abteilung aus...',
    'select-department-sales': 'Verkäufe',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Digital & E-Commerce',
    'select-department-commercial': 'Kommerziell',
    'select-department-finance': 'Finanzen',
    'select-department-global_procurement': 'Weltweite Beschaffung',
    'select-department-gm': 'GM',
    'select-department-hr': 'Personalwesen',
    'select-department-marketing_commercialisation_and_insights':
      'Marketing, Kommerzialisierung und Einblicke',
    'select-department-it': 'IT',
    'select-department-r_and_d': 'Forschung und Entwicklung',
    'select-department-supply_chain': 'Lieferkette',
    'select-department-sustainability': 'Nachhaltigkeit',
    'select-department-strategy_and_transformation': 'Strategie & Transformation',
    'select-department-corporate_affairs': 'Unternehmensangelegenheiten',
    'select-department-health_and_safety': 'Gesundheit & Sicherheit',
    'select-department-facilities_and_security': 'Einrichtungen und Sicherheit',
    'select-department-franchise': 'Franchise',
    'select-department-legal': 'Legal',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Lieferkettenmanagement',
    'cta-button': 'Bestätigen',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Du wärst das erste Mitglied in diesem Team. Lade dann unbedingt deine Freunde ein!',
    'footer-small-team': 'Dieses Team ist noch klein. Hier können Sie besonders viel bewirken!',
    'footer-team-on-rise': 'Dieses Team ist im Aufwind. Ihre Fähigkeiten wären eine willkommene Ergänzung!',
    'footer-full-team':
      'In diesem Team wird es langsam eng. Vielleicht könnte ein anderes Team Ihre Talente gebrauchen?',
    button: '{{teamName}} beitreten',
  },
  'join-team-screen': {
    title: 'Gemeinsam geht es besser!',
    description:
      'Hier sind die Teams Ihres Unternehmens. Wählen Sie ein Team, das noch freie Plätze hat, oder erstellen Sie Ihr eigenes. Ideal sind Teams mit 10 bis 15 Mitgliedern.',
    'team-leaderboard': { action: 'Mehr' },
  },
  company: {
    'create-team': {
      content: 'Geben Sie den Code an Ihre Teamkollegen weiter und legen Sie gemeinsam los!',
    },
  },
  'join-team-success-modal': {
    title: 'Glückwunsch!',
    subtitle: 'Sie sind jetzt Mitglied im Team {{team}}!',
    caption: 'Ihre Nachhaltigkeitsreise beginnt mit der Challenge <bold>„{{challenge}}”</bold>',
    caption_noActiveChallenge: 'Machen Sie sich bereit für die Nachhaltigkeitsreise mit Ihrem Team.',
    'cool-button': 'Challenge starten',
  },
  'welcome-screen': {
    title: 'Willkommen bei sylva x {{customerName}}',
    title_quenda: 'Willkommen bei ZELKORA powered by sylva',
    text: 'Herzlichen Glückwunsch, <bold>{{userName}}</bold>! Sie gehören jetzt zur Community von <bold>{{customerName}}</bold> und zum Team <bold>{{teamName}}</bold>!',
    text_no_userName:
      'Herzlichen Glückwunsch! Sie gehören jetzt zur Community von <bold>{{customerName}}</bold> und zum Team <bold>{{teamName}}</bold>!',
    text_no_team:
      'Herzlichen Glückwunsch, <bold>{{userName}}</bold>! Sie gehören jetzt zur Community von <bold>{{customerName}}</bold>!',
    text_no_team_no_userName:
      'Herzlichen Glückwunsch! Sie gehören jetzt zur Community von <bold>{{customerName}}</bold>!',
    cta: 'Lass uns loslegen!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Willkommen bei sylva!',
    'enter-email-subtitle': 'Schön, dass Sie hier sind. Kleine Schritte bewirken Großes!',
    'sso-select': 'SSO-Anbieter auswählen',
    text: 'oder',
    'enter-email-input': 'Geschäftliche E-\u2060Mail eingeben',
    'return-key-label': 'Einloggen',
    'enter-email-error': 'Bitte geben Sie eine gültige E-\u2060Mail-Adresse ein.',
    'enter-email-not-work-email':
      'Bitte geben Sie Ihre geschäftliche E-\u2060Mail-Adresse ein oder wählen Sie den SSO-Anbieter Ihres Unternehmens aus.',
    'company-select': 'Unternehmen auswählen',
    'terms-and-conditions':
      "Mir ist bewusst, dass ich mit dem Erstellen eines Kontos die <tc>AGB's</tc> und die <pp>Datenschutzerklärung</pp> von sylva akzeptiere.",
    'enter-email-button': 'Weiter',
    'terms-and-conditions-error': "Bitte lesen und akzeptieren Sie die AGB's und die Datenschutzerklärung.",
    'enter-email-error-user-not-found': `Hoppla. Wir konnten Ihr Konto nicht finden. \n\nIst Ihr Unternehmen auf der Sylva-Plattform registriert? Schreiben Sie uns an ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error':
      'Bitte loggen Sie sich mit Ihrer E-\u2060Mail-Adresse statt über SSO ein.',
    'unhandled-error': 'Hoppla, etwas ist schiefgelaufen.',
    'team-locked':
      'Das Team, in das Sie eingeladen wurden, ist derzeit gesperrt und nimmt keine neuen Mitglieder auf. Sie können gleich ein anderes Team wählen oder Ihr eigenes erstellen.',
  },
  'invite-team-member-modal': { 'decline-button': 'Ablehnen', 'accept-button': 'Annehmen' },
  'welcome-reward': {
    heading: 'Willkommensbelohnung',
    subheading_one:
      'Für Ihre Registrierung erhalten Sie {{amount}} Setzling. Stellen Sie damit Lebensräume in verschiedenen Projekten wieder her.',
    subheading_other:
      'Für Ihre Registrierung erhalten Sie {{amount}} Setzlinge. Stellen Sie damit Lebensräume in verschiedenen Projekten wieder her.',
    text: 'Ihre nächste Herausforderung hat noch nicht begonnen. Sehen Sie sich so lange in der App um und verdienen Sie Setzlinge, indem Sie andere in Ihr Team einladen!',
    buttonText: 'Wiederherstellen',
  },
} satisfies Catalogue<typeof english, 'de'>;
