/*
 * Holds the Portuguese wording for joining: signing in, choosing a site, creating or joining a
 * team, inviting people and the welcome messages. The values are plain strings grouped by screen,
 * with two taken from the shared addresses module while this module loads: the sample address in
 * the invite field and the support address in the account-not-found message. Double-brace
 * placeholders such as {{teamName}} stay in the strings for values supplied when a text is shown.
 * The English object is imported as a type, so it serves the compile-time check and adds no
 * runtime import here.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Convide os membros da sua equipe',
    text: 'Convide pessoas compartilhando o link direto ou por e-\u2060mail:',
    'cta-button': 'Avançar',
    'heading-link': 'Link direto',
    'disabled-if-locked': '(desativado: equipe bloqueada)',
    'cta-copy': 'cópia de',
    'cta-copied': 'Copiado',
    'heading-email': 'Convite por e-\u2060mail',
    'placeholder-email': sampleAddress('exemplo'),
    'cta-invite': 'Convidar',
    'heading-add-note': 'Adicione uma mensagem (opcional)',
    'placeholder-note': 'Escreva sua mensagem aqui...',
  },
  'email-sent': 'Seu convite foi enviado por e-\u2060mail!',
  'email-invalid': 'Insira um endereço de e-\u2060mail válido.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Parabéns!',
    text: 'Sua equipe foi criada:',
  },
  'create-team-screen': {
    title: 'Vamos começar personalizando sua equipe',
    heading: 'Escolha uma foto legal e dê um nome divertido à sua equipe:',
    'cta-button': 'Avançar',
  },
  'change-site-confirmation': { title: 'Mudar de site' },
  'change-site': {
    text: 'Você recebeu um convite para {{currentSite}}. Tem certeza de que deseja mudar para {{newSite}}?',
    'cta-confirm': 'confirme',
    'cta-cancel': 'Não',
  },
  'confirm-site-screen': {
    title: 'Confirme suas informações',
    'display-name': 'Nome de exibição:',
    'heading-site': 'Escolha seu site:',
    'default-site': 'Selecione um site...',
    'heading-department': 'Escolha seu departamento:',
    'select-department-default': 'Selecione um departamento...',
    'select-department-sales': 'Vendas',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Digital e Comércio Eletrônico',
    'select-department-commercial': 'Comercial',
    'select-department-finance': 'Finanças',
    'select-department-global_procurement': 'Compras Globais',
    'select-department-gm': 'GM',
    'select-department-hr': 'RH',
    'select-department-marketing_commercialisation_and_insights': 'Marketing, Comercialização e Insights',
    'select-department-it': 'ISTO',
    'select-department-r_and_d': 'P&D',
    'select-department-supply_chain': 'Cadeia de Suprimentos',
    'select-department-sustainability': 'Sustentabilidade',
    'select-department-strategy_and_transformation': 'Estratégia e Transformação',
    'select-department-corporate_affairs': 'Assuntos Corporativos',
    'select-department-health_and_safety': 'Saúde e Segurança do Trabalho',
    'select-department-facilities_and_security': 'Instalações e Segurança',
    'select-department-franchise': 'Franquias',
    'select-department-legal': 'Jurídico',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Gestão da Cadeia de Suprimentos',
    'cta-button': 'confirme',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Você será a primeira pessoa desta equipe, não se esqueça de convidar seus amigos!',
    'footer-small-team': 'Esta equipe ainda é pequena, um bom lugar para fazer uma grande diferença!',
    'footer-team-on-rise': 'Esta equipe está crescendo, seus talentos seriam muito bem-vindos!',
    'footer-full-team':
      'Esta equipe está ficando um pouco cheia, que tal levar seus talentos para outra equipe?',
    button: 'Entrar em {{teamName}}',
  },
  'join-team-screen': {
    title: 'Juntos é melhor!',
    description:
      'Estas são as equipes da sua empresa. Escolha uma que ainda tenha vagas ou crie a sua. O ideal são 10 a 15 membros por equipe.',
    'team-leaderboard': { action: 'Ver tudo' },
  },
  company: {
    'create-team': {
      content: 'Compartilhe o código com seus colegas de equipe e comecem a agir juntos!',
    },
  },
  'join-team-success-modal': {
    title: 'Parabéns!',
    subtitle: 'Agora você faz parte da equipe {{team}}!',
    caption:
      'Prepare-se para começar sua jornada de sustentabilidade com o desafio <bold>“{{challenge}}”</bold>',
    caption_noActiveChallenge: 'Prepare-se para começar sua jornada de sustentabilidade com sua equipe.',
    'cool-button': 'Começar desafio',
  },
  'welcome-screen': {
    title: 'Bem vindo ao sylva x {{customerName}}',
    title_quenda: 'Bem-vindo ao ZELKORA desenvolvido por sylva',
    text: 'Parabéns, <bold>{{userName}}</bold>! Agora você faz parte da comunidade <bold>{{customerName}}</bold> e da equipe <bold>{{teamName}}</bold>!',
    text_no_userName:
      'Parabéns! Agora você faz parte da comunidade <bold>{{customerName}}</bold> e da equipe <bold>{{teamName}}</bold>!',
    text_no_team:
      'Parabéns, <bold>{{userName}}</bold>! Agora você faz parte da comunidade <bold>{{customerName}}</bold>!',
    text_no_team_no_userName: 'Parabéns! Agora você faz parte da comunidade <bold>{{customerName}}</bold>!',
    cta: 'Vamos começar!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Bem-vindo ao sylva!',
    'enter-email-subtitle': 'Que bom ver você aqui, pequenos passos têm grande impacto!',
    'sso-select': 'Selecionar provedor de SSO',
    text: 'ou',
    'enter-email-input': 'Seu e-\u2060mail de trabalho',
    'return-key-label': 'Entrar',
    'enter-email-error': 'Insira um endereço de e-\u2060mail válido.',
    'enter-email-not-work-email':
      'Insira seu e-\u2060mail de trabalho ou selecione o provedor de SSO da sua empresa.',
    'company-select': 'Selecionar empresa',
    'terms-and-conditions':
      "Estou ciente de que, ao criar uma conta, estou aceitando os <tc>T&C's</tc> e a <pp>Política de Privacidade</pp> do sylva.",
    'enter-email-button': 'Avançar',
    'terms-and-conditions-error': 'Leia e aceite os T&C e a Política de Privacidade.',
    'enter-email-error-user-not-found': `Ops. Não encontramos sua conta. \n\nA sua empresa já se inscreveu na plataforma sylva? Contate-nos em ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error':
      'Inicie sessão com o seu e-\u2060mail em vez de utilizar o SSO.',
    'unhandled-error': 'Ops, algo deu errado.',
    'team-locked':
      'A equipa para a qual recebeu o convite está bloqueada e não aceita novos membros. Daqui a pouco, pode escolher outra equipa ou criar a sua própria equipa.',
  },
  'invite-team-member-modal': { 'decline-button': 'Declínio', 'accept-button': 'Aceitar' },
  'welcome-reward': {
    heading: 'Recompensa de boas-vindas',
    subheading_one:
      'Por se inscrever, você ganha {{amount}} mudas em créditos. Use-o para restaurar habitats em diferentes projetos.',
    subheading_other:
      'Por se inscrever, você ganha {{amount}} mudas em créditos. Use-os para restaurar habitats em diferentes projetos.',
    text: 'Seu próximo desafio ainda não começou. Aproveite para explorar o aplicativo e ganhar mudas convidando pessoas para sua equipe!',
    buttonText: 'Restaurar',
  },
} satisfies Catalogue<typeof english, 'pt'>;
