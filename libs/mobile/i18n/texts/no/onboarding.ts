/*
 * Provides the Norwegian texts for the way into the app: signing in, confirming site and
 * department, creating or joining a team, inviting members and the welcome screens. They form one
 * constant object built when the module loads. Two strings take an address from the shared
 * addresses module at that moment, the e-mail placeholder through sampleAddress and the
 * user-not-found error through supportAddress, so neither needs a value from the caller.
 * Double-brace values such as {{teamName}} stay in the text as placeholders to be filled at
 * lookup. The English texts are imported as a type, for the compile-time check that closes the
 * object.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Inviter teammedlemmene dine',
    text: 'Del direktelenken, eller inviter folk på e-\u2060post:',
    'cta-button': 'Neste',
    'heading-link': 'Direkte kobling',
    'disabled-if-locked': '(deaktivert når teamet er låst)',
    'cta-copy': 'Kopier',
    'cta-copied': 'Kopiert',
    'heading-email': 'E-\u2060postinvitasjon',
    'placeholder-email': sampleAddress('eksempel'),
    'cta-invite': 'Inviter',
    'heading-add-note': 'Legg til en melding (valgfritt)',
    'placeholder-note': 'Skriv meldingen din her ...',
  },
  'email-sent': 'E-\u2060postinvitasjonen din er sendt!',
  'email-invalid': 'Vennligst skriv inn en gyldig e-\u2060postadresse.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Gratulerer!',
    text: 'Teamet ditt er opprettet:',
  },
  'create-team-screen': {
    title: 'Gi teamet et eget preg',
    heading: 'Velg et kult bilde og gi teamet ditt et morsomt navn:',
    'cta-button': 'Neste',
  },
  'change-site-confirmation': { title: 'Bytt sted' },
  'change-site': {
    text: 'Du ble invitert til {{currentSite}}. Er du sikker på at du vil bytte til {{newSite}}?',
    'cta-confirm': 'Bekreft',
    'cta-cancel': 'Nei',
  },
  'confirm-site-screen': {
    title: 'Vennligst bekreft opplysningene dine',
    'display-name': 'Visningsnavn:',
    'heading-site': 'Velg stedet ditt:',
    'default-site': 'Vennligst velg et sted ...',
    'heading-department': 'Velg avdelingen din:',
    'select-department-default': 'Vennligst velg en avdeling ...',
    'select-department-sales': 'Salg',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Digitalt og e-handel',
    'select-department-commercial': 'Kommersielt',
    'select-department-finance': 'Økonomi',
    'select-department-global_procurement': 'Globale innkjøp',
    'select-department-gm': 'GM',
    'select-department-hr': 'HR',
    'select-department-marketing_commercialisation_and_insights': 'Marked, kommersialisering og innsikt',
    'select-department-it': 'DEN',
    'select-department-r_and_d': 'FoU',
    'select-department-supply_chain': 'Forsyningskjede',
    'select-department-sustainability': 'Bærekraft',
    'select-department-strategy_and_transformation': 'Strategi og transformasjon',
    'select-department-corporate_affairs': 'Corporate Affairs',
    'select-department-health_and_safety': 'Helse og sikkerhet',
    'select-department-facilities_and_security': 'Eiendom og sikkerhet',
    'select-department-franchise': 'Franchise',
    'select-department-legal': 'Juridisk',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Supply Chain Management',
    'cta-button': 'Bekreft',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Du blir det første medlemmet i dette teamet, så husk å invitere vennene dine!',
    'footer-small-team': 'Dette teamet er fortsatt lite. Her kan du virkelig gjøre en forskjell!',
    'footer-team-on-rise': 'Dette teamet er i vekst, og du vil være en velkommen forsterkning!',
    'footer-full-team':
      'Det begynner å bli trangt i dette teamet. Kanskje et annet team har bruk for talentene dine?',
    button: 'Bli med i {{teamName}}',
  },
  'join-team-screen': {
    title: 'Bedre sammen!',
    description:
      'Her er teamene i selskapet ditt. Velg et team som har ledige plasser, eller opprett ditt eget. Det ideelle er 10 til 15 medlemmer i hvert team.',
    'team-leaderboard': { action: 'Vis alle' },
  },
  company: {
    'create-team': { content: 'Del koden med teamet ditt, og sett i gang sammen!' },
  },
  'join-team-success-modal': {
    title: 'Gratulerer!',
    subtitle: 'Du er nå medlem av teamet {{team}}!',
    caption: 'Gjør deg klar til å starte bærekraftsreisen din med utfordringen <bold>“{{challenge}}”</bold>.',
    caption_noActiveChallenge: 'Gjør deg klar til å starte bærekraftsreisen sammen med teamet ditt.',
    'cool-button': 'Start utfordringen',
  },
  'welcome-screen': {
    title: 'Velkommen til sylva x {{customerName}}',
    title_quenda: 'Velkommen til ZELKORA drevet av sylva',
    text: 'Gratulerer, <bold>{{userName}}</bold>! Du er nå en del av <bold>{{customerName}}</bold>-samfunnet og teamet <bold>{{teamName}}</bold>!',
    text_no_userName:
      'Gratulerer! Du er nå en del av <bold>{{customerName}}</bold>-samfunnet og teamet <bold>{{teamName}}</bold>!',
    text_no_team:
      'Gratulerer, <bold>{{userName}}</bold>! Du er nå en del av <bold>{{customerName}}</bold>-samfunnet!',
    text_no_team_no_userName: 'Gratulerer! Du er nå en del av <bold>{{customerName}}</bold>-samfunnet!',
    cta: 'La oss komme i gang!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Velkommen til sylva!',
    'enter-email-subtitle': 'Så hyggelig å se deg her! Små skritt kan gjøre en stor forskjell.',
    'sso-select': 'Velg SSO-leverandør',
    text: 'eller',
    'enter-email-input': 'Skriv inn jobb-e-\u2060post',
    'return-key-label': 'Logg inn',
    'enter-email-error': 'Vennligst skriv inn en gyldig e-\u2060postadresse.',
    'enter-email-not-work-email':
      'Skriv inn jobb-e-\u2060postadressen din, eller velg SSO-leverandøren til selskapet ditt.',
    'company-select': 'Velg Firma',
    'terms-and-conditions':
      'Jeg er klar over at jeg godtar <tc>T&Cs</tc> og <pp>personvernerklæringen</pp> til sylva når jeg oppretter en konto.',
    'enter-email-button': 'Neste',
    'terms-and-conditions-error': 'Vennligst les og godta T&C og personvernerklæringen.',
    'enter-email-error-user-not-found': `Oops. Vi kunne ikke finne kontoen din. \n\nHar selskapet ditt meldt seg på sylva-plattformen? Kontakt oss på ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error': 'Logg på med e-\u2060postadressen din i stedet for SSO.',
    'unhandled-error': 'Oops! Noe gikk galt.',
    'team-locked':
      'Teamet du er invitert til, er låst akkurat nå, så du kan ikke bli med. Om et øyeblikk kan du velge et annet team eller opprette ditt eget.',
  },
  'invite-team-member-modal': { 'decline-button': 'Avslå', 'accept-button': 'Godta' },
  'welcome-reward': {
    heading: 'Velkomstbelønning',
    subheading_one:
      'Du får {{amount}} frøplante fordi du har meldt deg på. Bruk den til å restaurere habitater i ulike prosjekter.',
    subheading_other:
      'Du får {{amount}} frøplanter fordi du har meldt deg på. Bruk dem til å restaurere habitater i ulike prosjekter.',
    text: 'Den neste utfordringen din har ikke startet ennå. Bruk tiden til å bli kjent med appen, og tjen frøplanter ved å invitere folk til teamet ditt!',
    buttonText: 'Restaurere',
  },
} satisfies Catalogue<typeof english, 'no'>;
