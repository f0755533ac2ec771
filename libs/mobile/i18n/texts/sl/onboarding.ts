/*
 * Supplies the Slovene texts for signing in, confirming a site and department, and creating,
 * joining or inviting to a team, up to the welcome reward. Most of it is constant text, but two
 * entries are completed while the module loads: the e-mail placeholder calls sampleAddress with a
 * Slovene word, and the message for an unknown account embeds supportAddress. Those two are
 * therefore real imports, while the catalogue and the English texts are imported as types only.
 * Placeholders in double braces remain in the strings until a screen supplies values. The
 * satisfies clause ties the result to the shape of the English texts.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Povabite člane svoje ekipe',
    text: 'Povabite ljudi z neposredno povezavo ali po e-\u2060pošti:',
    'cta-button': 'Naprej',
    'heading-link': 'Neposredna povezava',
    'disabled-if-locked': '(onemogočeno, če je ekipa zaklenjena)',
    'cta-copy': 'Kopiraj',
    'cta-copied': 'Kopirano',
    'heading-email': 'E-\u2060poštno povabilo',
    'placeholder-email': sampleAddress('primer'),
    'cta-invite': 'Povabi',
    'heading-add-note': 'Dodajte sporočilo (neobvezno)',
    'placeholder-note': 'Tukaj napišite svoje sporočilo ...',
  },
  'email-sent': 'Vaše e-\u2060poštno povabilo je bilo poslano!',
  'email-invalid': 'Vnesite veljaven e-\u2060poštni naslov.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'čestitke!',
    text: 'Vaša ekipa je bila ustvarjena:',
  },
  'create-team-screen': {
    title: 'Začnimo s podobo ekipe',
    heading: 'Izberite kul sliko in dajte svoji ekipi zabavno ime:',
    'cta-button': 'Naprej',
  },
  'change-site-confirmation': { title: 'Zamenjajte spletna mesta' },
  'change-site': {
    text: 'Povabljeni ste bili na spletno mesto {{currentSite}}. Ste prepričani, da želite preklopiti na {{newSite}}?',
    'cta-confirm': 'Potrdi',
    'cta-cancel': 'ne',
  },
  'confirm-site-screen': {
    title: 'Potrdite svoje podatke',
    'display-name': 'Prikazno ime:',
    'heading-site': 'Izberite svojo stran:',
    'default-site': 'Izberite spletno mesto ...',
    'heading-department': 'Izberite svoj oddelek:',
    'select-department-default': 'Izberite oddelek ...',
    'select-department-sales': 'Prodaja',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Digitalno poslovanje in e-trgovina',
    'select-department-commercial': 'Komerciala',
    'select-department-finance': 'Finance',
    'select-department-global_procurement': 'Globalna nabava',
    'select-department-gm': 'GM',
    'select-department-hr': 'HR',
    'select-department-marketing_commercialisation_and_insights': 'Trženje, komercializacija in vpogledi',
    'select-department-it': 'IT',
    'select-department-r_and_d': 'raziskave in razvoj',
    'select-department-supply_chain': 'Dobavna veriga',
    'select-department-sustainability': 'Trajnost',
    'select-department-strategy_and_transformation': 'Strategija in preobrazba',
    'select-department-corporate_affairs': 'Korporativne zadeve',
    'select-department-health_and_safety': 'zdravje in varnost',
    'select-department-facilities_and_security': 'Objekti in varovanje',
    'select-department-franchise': 'Franšiza',
    'select-department-legal': 'Pravna služba',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Upravljanje dobavne verige',
    'cta-button': 'Potrdi',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Prvi član te ekipe boš ti, zato ne pozabi povabiti prijateljev!',
    'footer-small-team': 'Ta ekipa je za zdaj majhna, zato imate lahko v njej še posebno velik vpliv!',
    'footer-team-on-rise': 'Ta ekipa je v vzponu in vaše sposobnosti bi ji prišle zelo prav!',
    'footer-full-team': 'V tej ekipi postaja malo tesno. Morda bi vaši talenti prišli prav kateri drugi?',
    button: 'Pridruži se ekipi {{teamName}}',
  },
  'join-team-screen': {
    title: 'Skupaj je bolje!',
    description:
      'Tukaj so ekipe vašega podjetja. Izberite ekipo, ki ima še prosta mesta, ali ustvarite svojo. Idealna ekipa ima 10-15 članov.',
    'team-leaderboard': { action: 'Poglej vse' },
  },
  company: {
    'create-team': { content: 'Delite kodo s svojimi soigralci in začnite skupaj ukrepati!' },
  },
  'join-team-success-modal': {
    title: 'Čestitke!',
    subtitle: 'Zdaj ste član ekipe {{team}}!',
    caption: 'Pripravite se na začetek svoje trajnostne poti z izzivom <bold>“{{challenge}}”</bold>.',
    caption_noActiveChallenge: 'Pripravite se na začetek trajnostne poti s svojo ekipo.',
    'cool-button': 'Začnite izziv',
  },
  'welcome-screen': {
    title: 'Dobrodošli pri sylva x {{customerName}}',
    title_quenda: 'Dobrodošli v ZELKORA, ki ga poganja sylva',
    text: 'Čestitke, <bold>{{userName}}</bold>! Zdaj ste del skupnosti <bold>{{customerName}}</bold> in ekipe <bold>{{teamName}}</bold>!',
    text_no_userName:
      'čestitke! Zdaj ste del skupnosti <bold>{{customerName}}</bold> in ekipe <bold>{{teamName}}</bold>!',
    text_no_team:
      'Čestitke, <bold>{{userName}}</bold>! Zdaj ste del skupnosti <bold>{{customerName}}</bold>!',
    text_no_team_no_userName: 'čestitke! Zdaj ste del skupnosti <bold>{{customerName}}</bold>!',
    cta: 'Začnimo!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Dobrodošli v sylva!',
    'enter-email-subtitle': 'Veseli smo, da ste tukaj. Majhni koraki imajo velik vpliv!',
    'sso-select': 'Izberite ponudnika SSO',
    text: 'ali',
    'enter-email-input': 'Službeni e-\u2060poštni naslov',
    'return-key-label': 'Prijava',
    'enter-email-error': 'Vnesite veljaven e-\u2060poštni naslov.',
    'enter-email-not-work-email':
      'Vnesite svoj službeni e-\u2060poštni naslov ali izberite ponudnika SSO svojega podjetja.',
    'company-select': 'Izberite podjetje',
    'terms-and-conditions':
      'Zavedam se, da z ustvarjanjem računa sprejemam <tc>T&C</tc> in <pp>politiko zasebnosti</pp> družbe sylva.',
    'enter-email-button': 'Naprej',
    'terms-and-conditions-error': 'Preberite in sprejmite T&C ter politiko zasebnosti.',
    'enter-email-error-user-not-found': `Ups. Vašega računa nismo našli. \n\nJe vaše podjetje prijavljeno na platformo sylva? Pišite nam na ${supportAddress}`,
    'enter-email-no-sso-invalid-email-error': 'Namesto s SSO se prijavite s svojim e-\u2060poštnim naslovom.',
    'unhandled-error': 'Ups, nekaj je šlo narobe.',
    'team-locked':
      'Ekipa, v katero ste bili povabljeni, je trenutno zaklenjena in se ji ne morete pridružiti. Čez trenutek boste lahko izbrali drugo ekipo ali ustvarili svojo.',
  },
  'invite-team-member-modal': { 'decline-button': 'Zavrni', 'accept-button': 'Sprejmi' },
  'welcome-reward': {
    heading: 'Nagrada dobrodošlice',
    subheading_one:
      'Za prijavo prejmete nagrado {{amount}} sadike. Z njo obnovite habitate v različnih projektih.',
    subheading_other:
      'Za prijavo prejmete nagrado {{amount}} sadik. Z njimi obnovite habitate v različnih projektih.',
    text: 'Vaš naslednji izziv se še ni začel. Izkoristite čas, raziščite aplikacijo in zaslužite sadike tako, da v svojo ekipo povabite druge!',
    buttonText: 'Obnovi',
  },
} satisfies Catalogue<typeof english, 'sl'>;
