/*
 * Provides the Italian texts for signing in, confirming a site and joining or creating a team,
 * grouped by screen in one nested object. Most entries are fixed strings, but two depend on the
 * addresses module: the email placeholder calls sampleAddress, and the account-not-found message
 * inserts supportAddress. Both are resolved once when the module loads, unlike the double-brace
 * placeholders, which remain in the text until a message is shown. The two type imports vanish at
 * compile time and serve the satisfies check at the end.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Invita i membri del tuo team',
    text: 'Condividi il link diretto o manda un invito via email:',
    'cta-button': 'Avanti',
    'heading-link': 'Link diretto',
    'disabled-if-locked': '(disattivato: squadra bloccata)',
    'cta-copy': 'Copia',
    'cta-copied': 'Copiato',
    'heading-email': 'Invito via email',
    'placeholder-email': sampleAddress('collega'),
    'cta-invite': 'Invitare',
    'heading-add-note': 'Aggiungi una nota (facoltativa)',
    'placeholder-note': 'Scrivi qui il tuo messaggio...',
  },
  'email-sent': 'Il tuo invito è stato inviato via email!',
  'email-invalid': 'Si prega di inserire un indirizzo email valido.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Congratulazioni!',
    text: 'La tua squadra è stata creata:',
  },
  'create-team-screen': {
    title: 'Per iniziare, personalizza la squadra',
    heading: 'Scegli una bella foto e dai al tuo team un nome divertente:',
    'cta-button': 'Avanti',
  },
  'change-site-confirmation': { title: 'Cambia sito' },
  'change-site': {
    text: 'Sei stato invitato a {{currentSite}}. Sei sicuro di voler passare a {{newSite}}?',
    'cta-confirm': 'Confermare',
    'cta-cancel': 'No',
  },
  'confirm-site-screen': {
    title: 'Conferma i tuoi dati',
    'display-name': 'Nome visualizzato:',
    'heading-site': 'Scegli il tuo sito:',
    'default-site': 'Seleziona un sito...',
    'heading-department': 'Scegli il tuo dipartimento:',
    'select-department-default': 'Seleziona un dipartimento...',
    'select-department-sales': 'Vendite',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Digitale ed e-commerce',
    'select-department-commercial': 'Commerciale',
    'select-department-finance': 'Finanza',
    'select-department-global_procurement': 'Acquisti globali',
    'select-department-gm': 'GM',
    'select-department-hr': 'Risorse umane',
    'select-department-marketing_commercialisation_and_insights':
      'Marketing, commercializzazione e analisi di mercato',
    'select-department-it': 'Informatica',
    'select-department-r_and_d': 'Ricerca e sviluppo',
    'select-department-supply_chain': 'Catena di fornitura',
    'select-department-sustainability': 'Sostenibilità',
    'select-department-strategy_and_transformation': 'Strategia e trasformazione',
    'select-department-corporate_affairs': 'Affari societari',
    'select-department-health_and_safety': 'Salute e sicurezza',
    'select-department-facilities_and_security': 'Strutture e vigilanza',
    'select-department-franchise': 'Franchising',
    'select-department-legal': 'Ufficio legale',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Gestione della catena di fornitura',
    'cta-button': 'Confermare',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Sarai il primo membro di questa squadra: non dimenticare di invitare i tuoi amici!',
    'footer-small-team':
      'Questa squadra è ancora piccola: potrebbe essere il posto giusto per fare la differenza!',
    'footer-team-on-rise': 'Questa squadra è in crescita: le tue capacità sarebbero davvero benvenute!',
    'footer-full-team':
      "Questa squadra comincia a essere un po' affollata: forse un'altra ha bisogno del tuo talento?",
    button: 'Unisciti a {{teamName}}',
  },
  'join-team-screen': {
    title: 'Meglio insieme!',
    description:
      "Ecco le squadre della tua azienda: scegline una con posti liberi o creane una tua. L'ideale sono 10-15 membri.",
    'team-leaderboard': { action: 'Mostra tutto' },
  },
  company: {
    'create-team': {
      content: 'Condividi il codice con i tuoi compagni di squadra per iniziare ad agire insieme!',
    },
  },
  'join-team-success-modal': {
    title: 'Congratulazioni!',
    subtitle: 'Ora sei un membro del team {{team}}\u00a0!',
    caption: 'Preparati: il tuo percorso di sostenibilità inizia con la sfida <bold>"{{challenge}}"</bold>',
    caption_noActiveChallenge: 'Preparati a iniziare il tuo percorso di sostenibilità insieme al tuo team.',
    'cool-button': 'Inizia la sfida',
  },
  'welcome-screen': {
    title: 'Benvenuto in sylva x {{customerName}}',
    title_quenda: 'Benvenuto su ZELKORA alimentato da sylva',
    text: 'Congratulazioni, <bold>{{userName}}</bold>! Ora fai parte della community <bold>{{customerName}}</bold> e della <bold>{{teamName}}</bold> squadra!',
    text_no_userName:
      'Congratulazioni! Ora fai parte della comunità <bold>{{customerName}}</bold> e della squadra <bold>{{teamName}}</bold>!',
    text_no_team:
      'Congratulazioni, <bold>{{userName}}</bold>! Ora fai parte della comunità <bold>{{customerName}}</bold>\u00a0!',
    text_no_team_no_userName: 'Congratulazioni! Ora fai parte della comunità <bold>{{customerName}}</bold>!',
    cta: 'Iniziamo!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Benvenuto a sylva!',
    'enter-email-subtitle': 'Siamo felici di vederti qui: i piccoli passi hanno un grande impatto!',
    'sso-select': 'Seleziona Fornitore SSO',
    text: 'oppure',
    'enter-email-input': "Inserisci l'email di lavoro",
    'return-key-label': 'Accedi',
    'enter-email-error': 'Si prega di inserire un indirizzo email valido.',
    'enter-email-not-work-email':
      'Inserisci la tua email di lavoro o seleziona il fornitore SSO della tua azienda.',
    'company-select': "Selezionare l'azienda",
    'terms-and-conditions':
      'Sono consapevole che creando un account accetto i <tc>Termini e condizioni</tc> e <pp>Informativa sulla privacy</pp> di sylva.',
    'enter-email-button': 'Avanti',
    'terms-and-conditions-error': "Leggi e accetta i Termini e condizioni e l'Informativa sulla privacy.",
    'enter-email-error-user-not-found': `Oops! Non abbiamo trovato il tuo account. \n\nLa tua azienda è registrata sulla piattaforma sylva? Scrivici a ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error': "Accedi con la tua email invece che con l'SSO.",
    'unhandled-error': 'Oops! Qualcosa è andato storto.',
    'team-locked':
      "La squadra dell'invito è stata bloccata e al momento non accetta nuovi membri. Tra un attimo potrete scegliere un'altra squadra o crearne una vostra.",
  },
  'invite-team-member-modal': { 'decline-button': 'Rifiutare', 'accept-button': 'Accettare' },
  'welcome-reward': {
    heading: 'Premio di benvenuto',
    subheading_one:
      "Per l'iscrizione ti verranno assegnate {{amount}} piantina. Usalo per ripristinare gli habitat in diversi progetti.",
    subheading_other:
      "Per l'iscrizione ti verranno assegnate {{amount}} piantine. Usali per ripristinare gli habitat in diversi progetti.",
    text: "La tua prossima sfida non è ancora iniziata. Nel frattempo esplora l'app e guadagna piantine invitando altre persone nella tua squadra!",
    buttonText: 'Ristabilire',
  },
} satisfies Catalogue<typeof english, 'it'>;
