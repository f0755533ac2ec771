/*
 * Holds the French wording for signing in, confirming a site and department, joining or creating a
 * team, inviting colleagues and receiving the welcome reward. Strings are grouped by screen or
 * modal, and a lookup walks the nested keys down to one string. Two kinds of value meet here:
 * addresses imported from a shared module, which are put in once when the module loads, and
 * {{...}} placeholders, which stay in the text to be filled at display time. Some messages come as
 * families of suffixed keys, so that a sentence can be chosen according to which data is
 * available.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Invitez les membres de votre équipe',
    text: 'Invitez vos collègues par lien direct ou par e-\u2060mail\u00a0:',
    'cta-button': 'Suivant',
    'heading-link': 'Lien direct',
    'disabled-if-locked': "(désactivé si l'équipe est verrouillée)",
    'cta-copy': 'Copie',
    'cta-copied': 'Copié',
    'heading-email': 'Invitation par e-\u2060mail',
    'placeholder-email': sampleAddress('exemple'),
    'cta-invite': 'Inviter',
    'heading-add-note': 'Ajouter une note (facultatif)',
    'placeholder-note': 'Ecrivez votre message ici...',
  },
  'email-sent': 'Votre invitation a été envoyée par e-\u2060mail\u00a0!',
  'email-invalid': "Rentrez une adresse e-\u2060mail valide, s'il vous plaît.",
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Toutes nos félicitations!',
    text: 'Votre équipe a été créée\u00a0:',
  },
  'create-team-screen': {
    title: 'Commençons par le personnaliser',
    heading: 'Choisissez une photo sympa et donnez un nom amusant à votre équipe\u00a0:',
    'cta-button': 'Suivant',
  },
  'change-site-confirmation': { title: 'Changer de site' },
  'change-site': {
    text: 'Votre invitation concerne le site {{currentSite}}. Êtes-vous sûr de vouloir passer au site {{newSite}}\u00a0?',
    'cta-confirm': 'Confirmer',
    'cta-cancel': 'Non',
  },
  'confirm-site-screen': {
    title: 'Veuillez confirmer vos informations',
    'display-name': 'Afficher un nom:',
    'heading-site': 'Choisissez votre site\u00a0:',
    'default-site': 'Veuillez sélectionner un site...',
    'heading-department': 'Choisissez votre département\u00a0:',
    'select-department-default': 'Veuillez sélectionner un département...',
    'select-department-sales': 'Ventes',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Numérique et commerce électronique',
    'select-department-commercial': 'Commercial',
    'select-department-finance': 'Finance',
    'select-department-global_procurement': "L'approvisionnement mondial",
    'select-department-gm': 'Directeur général',
    'select-department-hr': 'HEURE',
    'select-department-marketing_commercialisation_and_insights':
      'Marketing, commercialisation et informations',
    'select-department-it': 'IL',
    'select-department-r_and_d': 'R&D',
    'select-department-supply_chain': "Chaîne d'approvisionnement",
    'select-department-sustainability': 'Durabilité',
    'select-department-strategy_and_transformation': 'Stratégie & Transformation',
    'select-department-corporate_affairs': 'Affaires corporatives',
    'select-department-health_and_safety': 'Santé et sécurité',
    'select-department-facilities_and_security': 'Installations et sécurité',
    'select-department-franchise': 'La franchise',
    'select-department-legal': 'Légal',
    'select-department-nrm': 'GRN',
    'select-department-supply_chain_management': "Gestion de la chaîne d'approvisionnement",
    'cta-button': 'Confirmer',
  },
  'join-team-overview-screen': {
    'footer-no-members':
      "Vous serez le premier membre de cette équipe, n'oubliez pas d'inviter vos amis\u00a0!",
    'footer-small-team':
      "Cette équipe est encore petite, c'est peut-être l'endroit idéal pour faire la différence\u00a0!",
    'footer-team-on-rise':
      'Cette équipe est en plein essor, vos compétences y seraient les bienvenues\u00a0!',
    'footer-full-team':
      "Cette équipe commence à être un peu à l'étroit, une autre équipe aurait peut-être besoin de vos talents\u00a0?",
    button: 'Rejoignez {{teamName}}',
  },
  'join-team-screen': {
    title: 'Mieux ensemble!',
    description:
      "Voici les équipes de votre entreprise. Choisissez-en une où il reste de la place ou créez la vôtre. L'idéal est de 10-15 membres par équipe.",
    'team-leaderboard': { action: 'Voir tout' },
  },
  company: {
    'create-team': {
      content: 'Partagez le code avec vos coéquipiers et commencez à agir ensemble\u00a0!',
    },
  },
  'join-team-success-modal': {
    title: 'Bravo!',
    subtitle: "Vous êtes maintenant membre de l'équipe {{team}}\u00a0!",
    caption:
      'Préparez-vous à commencer votre parcours de développement durable avec le défi <bold>«{{challenge}}»</bold>.',
    caption_noActiveChallenge:
      'Préparez-vous à commencer votre parcours de développement durable avec votre équipe.',
    'cool-button': 'Démarrer le défi',
  },
  'welcome-screen': {
    title: 'Bienvenue sur sylva x {{customerName}}',
    title_quenda: 'Bienvenue sur ZELKORA propulsé par sylva',
    text: "Félicitations, <bold>{{userName}}</bold>\u00a0! Vous faites maintenant partie de la communauté <bold>{{customerName}}</bold> et de l'équipe <bold>{{teamName}}</bold>\u00a0!",
    text_no_userName:
      "Toutes nos félicitations! Vous faites maintenant partie de la communauté <bold>{{customerName}}</bold> et de l'équipe <bold>{{teamName}}</bold>\u00a0!",
    text_no_team:
      'Félicitations, <bold>{{userName}}</bold>\u00a0! Vous faites maintenant partie de la communauté <bold>{{customerName}}</bold>\u00a0!',
    text_no_team_no_userName:
      'Toutes nos félicitations! Vous faites maintenant partie de la communauté <bold>{{customerName}}</bold>\u00a0!',
    cta: 'Commençons!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Bienvenue chez Sylva\u00a0!',
    'enter-email-subtitle': 'Ravis de vous voir ici\u00a0! Les petits pas ont de grands effets.',
    'sso-select': 'Sélectionnez le fournisseur SSO',
    text: 'ou',
    'enter-email-input': 'Entrez votre adresse e-\u2060mail professionnelle',
    'return-key-label': 'Se connecter',
    'enter-email-error': "Rentrez une adresse e-\u2060mail valide, s'il vous plaît.",
    'enter-email-not-work-email':
      'Veuillez entrer votre adresse e-\u2060mail professionnelle ou sélectionner le fournisseur SSO de votre entreprise.',
    'company-select': 'Choisir une entreprise',
    'terms-and-conditions':
      "Je comprends qu'en créant un compte, j'accepte les <tc>Conditions générales</tc> et la <pp>Politique de confidentialité</pp> de sylva.",
    'enter-email-button': 'Suivant',
    'terms-and-conditions-error':
      'Veuillez lire et accepter les Conditions générales et la Politique de confidentialité.',
    'enter-email-error-user-not-found': `Oops. Nous n'avons pas trouvé votre compte. \n\nVotre entreprise est-elle inscrite sur la plateforme sylva\u00a0? Écrivez-nous à ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error':
      'Veuillez vous connecter avec votre adresse e-\u2060mail plutôt que par SSO.',
    'unhandled-error': "Oups, quelque chose s'est mal passé.",
    'team-locked':
      "L'équipe qui vous invite est actuellement verrouillée et n'accepte plus de membres. Dans un instant, vous pourrez en choisir une autre ou créer la vôtre.",
  },
  'invite-team-member-modal': { 'decline-button': 'Déclin', 'accept-button': 'Accepter' },
  'welcome-reward': {
    heading: 'Récompense de bienvenue',
    subheading_one:
      'Pour votre inscription, vous recevez {{amount}} plant. Utilisez-le pour restaurer des habitats dans différents projets.',
    subheading_other:
      'Pour votre inscription, vous recevez {{amount}} plants. Utilisez-les pour restaurer des habitats dans différents projets.',
    text: "Votre prochain défi n'a pas encore commencé. Profitez-en pour explorer l'application et gagner des plants en invitant des personnes dans votre équipe\u00a0!",
    buttonText: 'Restaurer',
  },
} satisfies Catalogue<typeof english, 'fr'>;
