/*
 * Holds the Spanish wording for inviting colleagues, creating or joining a team, confirming a
 * site, signing in and being welcomed. Nearly all of it is constant text, but two values come from
 * the shared addresses module: a sample address built from a Spanish word, and the support address
 * set into a sign-in error. Both are worked out once, when the module loads, so the finished
 * object holds plain strings. The English catalogue is imported for its type alone and serves as
 * the yardstick in the closing `satisfies`, which checks the object yet keeps its own inferred
 * type.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Invita a los miembros de tu equipo',
    text: 'Invita con un enlace o por correo electrónico:',
    'cta-button': 'Siguiente',
    'heading-link': 'Enlace directo',
    'disabled-if-locked': '(desactivado: equipo bloqueado)',
    'cta-copy': 'Copiar',
    'cta-copied': 'Copiado',
    'heading-email': 'Invitación por correo electrónico',
    'placeholder-email': sampleAddress('ejemplo'),
    'cta-invite': 'invitación',
    'heading-add-note': 'Añadir una nota (opcional)',
    'placeholder-note': 'Escriba su mensaje aquí...',
  },
  'email-sent': '¡Su invitación por correo electrónico fue enviada!',
  'email-invalid': 'Introduce una dirección de correo electrónico válida.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: '¡Felicitaciones!',
    text: 'Se ha creado tu equipo:',
  },
  'create-team-screen': {
    title: 'Empecemos por personalizar tu equipo',
    heading: 'Elige una foto genial y ponle un nombre divertido:',
    'cta-button': 'Siguiente',
  },
  'change-site-confirmation': { title: 'Cambiar de sitio' },
  'change-site': {
    text: 'Te invitaron a {{currentSite}}. ¿Está seguro de que desea cambiar a {{newSite}}?',
    'cta-confirm': 'Confirmar',
    'cta-cancel': 'No',
  },
  'confirm-site-screen': {
    title: 'Por favor confirma tu información',
    'display-name': 'Nombre para mostrar:',
    'heading-site': 'Elige tu sitio:',
    'default-site': 'Por favor seleccione un sitio...',
    'heading-department': 'Elige tu departamento:',
    'select-department-default': 'Por favor seleccione un departamento...',
    'select-department-sales': 'Ventas',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Digital y comercio electrónico',
    'select-department-commercial': 'Comercial',
    'select-department-finance': 'Finanzas',
    'select-department-global_procurement': 'Adquisiciones globales',
    'select-department-gm': 'GM',
    'select-department-hr': 'HORA',
    'select-department-marketing_commercialisation_and_insights':
      'Marketing, comercialización y conocimientos',
    'select-department-it': 'ÉL',
    'select-department-r_and_d': 'I+D',
    'select-department-supply_chain': 'Cadena de suministro',
    'select-department-sustainability': 'Sostenibilidad',
    'select-department-strategy_and_transformation': 'Estrategia y Transformación',
    'select-department-corporate_affairs': 'Asuntos Corporativos',
    'select-department-health_and_safety': 'Salud y Seguridad',
    'select-department-facilities_and_security': 'Instalaciones y seguridad',
    'select-department-franchise': 'Franquicia',
    'select-department-legal': 'Legal',
    'select-department-nrm': 'MRN',
    'select-department-supply_chain_management': 'Gestión de la cadena de suministro',
    'cta-button': 'Confirmar',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Serás el primer miembro de este equipo, ¡no olvides invitar a tus amigos!',
    'footer-small-team': 'Este equipo todavía es pequeño, ¡un buen lugar para lograr un gran impacto!',
    'footer-team-on-rise':
      'Este equipo está en ascenso, ¡tus habilidades serían una incorporación bienvenida!',
    'footer-full-team': 'Este equipo ya está bastante lleno, ¿por qué no llevas tu talento a otro?',
    button: 'Únete {{teamName}}',
  },
  'join-team-screen': {
    title: '¡Mejor juntos!',
    description:
      'Estos son los equipos de tu empresa. Elige uno que aún tenga plazas libres o crea el tuyo. Lo ideal son equipos de 10 a 15 miembros.',
    'team-leaderboard': { action: 'Ver todo' },
  },
  company: {
    'create-team': {
      content: '¡Comparte el código con tus compañeros de equipo para empezar a actuar juntos!',
    },
  },
  'join-team-success-modal': {
    title: '¡Felicidades!',
    subtitle: '¡Ahora eres miembro del equipo {{team}}\u00a0!',
    caption:
      'Prepárese para comenzar su viaje de sostenibilidad: <bold>“{{challenge}}”</bold> es el desafío de su equipo.',
    caption_noActiveChallenge: 'Prepárese para comenzar su viaje de sostenibilidad con su equipo.',
    'cool-button': 'Iniciar Reto',
  },
  'welcome-screen': {
    title: 'Bienvenido a sylva x {{customerName}}',
    title_quenda: 'Bienvenido a ZELKORA impulsado por sylva',
    text: '¡Felicitaciones, <bold>{{userName}}</bold>! Ahora eres parte de la comunidad <bold>{{customerName}}</bold> y <bold>{{teamName}}</bold> ¡equipo!',
    text_no_userName:
      '¡Felicitaciones! Ahora eres parte de la comunidad <bold>{{customerName}}</bold> y <bold>{{teamName}}</bold> ¡equipo!',
    text_no_team:
      '¡Felicitaciones, <bold>{{userName}}</bold>! ¡Ahora eres parte de la comunidad <bold>{{customerName}}</bold>!',
    text_no_team_no_userName:
      '¡Felicitaciones! ¡Ahora eres parte de la comunidad <bold>{{customerName}}</bold>!',
    cta: '¡Empecemos!',
  },
  'sign-in-screen': {
    'enter-email-title': '¡Bienvenidos a Sylva!',
    'enter-email-subtitle': 'Nos alegra verte aquí, ¡los pequeños pasos tienen un gran impacto!',
    'sso-select': 'Seleccione proveedor de SSO',
    text: 'o',
    'enter-email-input': 'Ingrese el correo electrónico del trabajo',
    'return-key-label': 'Inicia sesión',
    'enter-email-error': 'Introduce una dirección de correo electrónico válida.',
    'enter-email-not-work-email':
      'Ingrese su correo electrónico de trabajo o seleccione el proveedor de SSO de su empresa.',
    'company-select': 'Seleccionar empresa',
    'terms-and-conditions':
      'Soy consciente de que, al crear una cuenta, acepto los <tc>T&C</tc> y <pp>Política de privacidad</pp> de sylva.',
    'enter-email-button': 'Siguiente',
    'terms-and-conditions-error': 'Lea y acepte los T&C y la Política de Privacidad.',
    'enter-email-error-user-not-found': `¡Uy! No hemos encontrado su cuenta. \n\n¿Se ha registrado su empresa en la plataforma sylva? Escríbanos a ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error': 'Inicie sesión con su correo electrónico en lugar de usar SSO.',
    'unhandled-error': '¡Uy! Algo salió mal.',
    'team-locked':
      'El equipo al que te han invitado está bloqueado en este momento y no puedes unirte a él. Enseguida podrás elegir otro equipo o crear el tuyo.',
  },
  'invite-team-member-modal': { 'decline-button': 'Rechazar', 'accept-button': 'Aceptar' },
  'welcome-reward': {
    heading: 'Recompensa de bienvenida',
    subheading_one:
      'Por registrarte recibirás {{amount}} crédito para una plántula. Úselo para restaurar hábitats en diferentes proyectos.',
    subheading_other:
      'Por registrarte recibirás {{amount}} créditos para plántulas. Úselos para restaurar hábitats en diferentes proyectos.',
    text: 'Tu próximo desafío aún no ha comenzado. ¡Aprovecha para explorar la aplicación y ganar plántulas invitando a gente a tu equipo!',
    buttonText: 'Restaurar',
  },
} satisfies Catalogue<typeof english, 'es'>;
