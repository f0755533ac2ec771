/*
 * Supplies the Dutch wording for joining the app: signing in, confirming a site and department,
 * creating or joining a team, inviting members and receiving the first reward. Most entries are
 * fixed strings, but two depend on the addresses module, which is therefore a real import beside
 * the type-only ones. Those two are worked out once, when the module loads, and stay the same
 * afterwards. Names in double braces are left in the strings as placeholders for values known only
 * at display time. The closing satisfies clause compares the object with the English texts during
 * compilation and adds nothing at run time.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Nodig je teamleden uit',
    text: 'Deel de directe link of nodig mensen uit per e-\u2060mail:',
    'cta-button': 'volgende',
    'heading-link': 'Directe link',
    'disabled-if-locked': '(team is vergrendeld)',
    'cta-copy': 'Kopiëren',
    'cta-copied': 'Gekopieerd',
    'heading-email': 'Uitnodiging per e-\u2060mail',
    'placeholder-email': sampleAddress('collega'),
    'cta-invite': 'Uitnodigen',
    'heading-add-note': 'Voeg een bericht toe (optioneel)',
    'placeholder-note': 'Schrijf hier je bericht...',
  },
  'email-sent': 'Je uitnodiging is per e-\u2060mail verstuurd!',
  'email-invalid': 'Voer een geldig e-\u2060mailadres in.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Gefeliciteerd!',
    text: 'Je team is aangemaakt:',
  },
  'create-team-screen': {
    title: 'Geef je team eerst een eigen gezicht',
    heading: 'Kies een mooie foto en een leuke naam voor je team:',
    'cta-button': 'volgende',
  },
  'change-site-confirmation': { title: 'Van site wisselen' },
  'change-site': {
    text: 'Je bent uitgenodigd voor {{currentSite}}. Weet u zeker dat u wilt overschakelen naar {{newSite}}?',
    'cta-confirm': 'Bevestigen',
    'cta-cancel': 'Nee',
  },
  'confirm-site-screen': {
    title: 'Controleer uw gegevens',
    'display-name': 'Weergavenaam:',
    'heading-site': 'Kies uw site:',
    'default-site': 'Selecteer een site...',
    'heading-department': 'Kies uw afdeling:',
    'select-department-default': 'Selecteer een afdeling...',
    'select-department-sales': 'Verkoop',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Digitaal & E-commerce',
    'select-department-commercial': 'Commercieel',
    'select-department-finance': 'Financiën',
    'select-department-global_procurement': 'Wereldwijde inkoop',
    'select-department-gm': 'GM',
    'select-department-hr': 'HR',
    'select-department-marketing_commercialisation_and_insights': 'Marketing, Commercialisering & Inzichten',
    'select-department-it': 'ICT',
    'select-department-r_and_d': 'R&D',
    'select-department-supply_chain': 'Toeleveringsketen',
    'select-department-sustainability': 'Duurzaamheid',
    'select-department-strategy_and_transformation': 'Strategie & Transformatie',
    'select-department-corporate_affairs': 'Bedrijfsaangelegenheden',
    'select-department-health_and_safety': 'Gezondheid & Veiligheid',
    'select-department-facilities_and_security': 'Faciliteiten & Beveiliging',
    'select-department-franchise': 'Franchise',
    'select-department-legal': 'Juridische zaken',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Beheer van de toeleveringsketen',
    'cta-button': 'Bevestigen',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Je wordt het eerste lid van dit team, dus nodig vooral je vrienden uit!',
    'footer-small-team': 'Dit team is nog klein, dus hier kun je veel impact maken!',
    'footer-team-on-rise': 'Dit team groeit flink en kan jouw talenten goed gebruiken!',
    'footer-full-team':
      'Dit team raakt aardig vol. Misschien kan een ander team jouw talenten beter gebruiken?',
    button: 'Word lid van {{teamName}}',
  },
  'join-team-screen': {
    title: 'Samen kom je verder!',
    description:
      'Dit zijn de teams van je bedrijf. Kies een team met vrije plekken of maak je eigen team. Een team van 10 tot 15 leden is ideaal.',
    'team-leaderboard': { action: 'Bekijk alles' },
  },
  company: {
    'create-team': { content: 'Deel de code met je teamgenoten en kom samen in actie!' },
  },
  'join-team-success-modal': {
    title: 'Gefeliciteerd!',
    subtitle: 'Je bent nu lid van het team {{team}}!',
    caption: 'Je duurzaamheidsreis begint met de uitdaging <bold>“{{challenge}}”</bold>.',
    caption_noActiveChallenge: 'Maak je klaar om met je team aan je duurzaamheidsreis te beginnen.',
    'cool-button': 'Start uitdaging',
  },
  'welcome-screen': {
    title: 'Welkom bij sylva x {{customerName}}',
    title_quenda: 'Welkom bij ZELKORA, mogelijk gemaakt door sylva',
    text: 'Gefeliciteerd, <bold>{{userName}}</bold>! U hoort nu bij de community van <bold>{{customerName}}</bold> en bij het team <bold>{{teamName}}</bold>!',
    text_no_userName:
      'Gefeliciteerd! U hoort nu bij de community van <bold>{{customerName}}</bold> en bij het team <bold>{{teamName}}</bold>!',
    text_no_team:
      'Gefeliciteerd, <bold>{{userName}}</bold>! U hoort nu bij de community van <bold>{{customerName}}</bold>!',
    text_no_team_no_userName: 'Gefeliciteerd! U hoort nu bij de community van <bold>{{customerName}}</bold>!',
    cta: 'Aan de slag!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Welkom bij sylva!',
    'enter-email-subtitle': 'Fijn dat u er bent. Kleine stappen hebben een grote impact!',
    'sso-select': 'Selecteer SSO-provider',
    text: 'of',
    'enter-email-input': 'Zakelijk e-\u2060mailadres',
    'return-key-label': 'Aanmelden',
    'enter-email-error': 'Voer een geldig e-\u2060mailadres in.',
    'enter-email-not-work-email':
      'Voer uw zakelijke e-\u2060mailadres in of selecteer de SSO-provider van uw bedrijf.',
    'company-select': 'Selecteer bedrijf',
    'terms-and-conditions':
      'Ik ben me ervan bewust dat ik, door een account aan te maken, akkoord ga met de <tc>Algemene Voorwaarden</tc> en <pp>Privacybeleid</pp> van sylva.',
    'enter-email-button': 'volgende',
    'terms-and-conditions-error': 'Lees en accepteer de Algemene Voorwaarden en het Privacybeleid.',
    'enter-email-error-user-not-found': `Oeps. We konden uw account niet vinden. \n\nHeeft uw bedrijf zich aangemeld bij het sylva-platform? Neem contact met ons op via ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error': 'Meld u aan met uw e-\u2060mailadres in plaats van via SSO.',
    'unhandled-error': 'Oeps! Er is iets misgegaan.',
    'team-locked':
      'Het team waarvoor u bent uitgenodigd, is vergrendeld en neemt nu geen nieuwe leden aan. U kunt zo meteen een ander team kiezen of uw eigen team maken.',
  },
  'invite-team-member-modal': { 'decline-button': 'afwijzen', 'accept-button': 'accepteren' },
  'welcome-reward': {
    heading: 'Welkom beloning',
    subheading_one:
      'Voor je aanmelding krijg je {{amount}} zaailing. Gebruik die om habitats in verschillende projecten te herstellen.',
    subheading_other:
      'Voor je aanmelding krijg je {{amount}} zaailingen. Gebruik ze om habitats in verschillende projecten te herstellen.',
    text: 'Je volgende uitdaging is nog niet begonnen. Kijk intussen rond in de app en verdien zaailingen door mensen uit te nodigen voor je team!',
    buttonText: 'Herstellen',
  },
} satisfies Catalogue<typeof english, 'nl'>;
