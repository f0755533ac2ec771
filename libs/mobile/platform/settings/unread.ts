/*
 * Derives addresses and sign-on tables from `settings` once, when the module loads. In development
 * they therefore follow the ports that the page names. The tables join on `SSOProvider`: an e-mail
 * domain leads to a provider, and that to its configuration.
 */
import { settings } from './settings';

/** Part of the published settings, but nothing in the app reads them. */

export const COMPLETE_SURVEY_API = `${settings.APP_ENGINE_URL}/tasks/completeSurvey`;
export const CONSUME_INVITATION = `${settings.APP_ENGINE_URL}/tasks/consumeInvitation`;
export const GROUPS_API = `${settings.APP_ENGINE_URL}/groups`;
export const DYNAMIC_LINKS_URL = `https://${settings.DYNAMIC_LINKS_URL_PREFIX}`;

export enum SSOProvider {
  quenda = 'quenda',
}

export const SSO_CONFIG = {
  [SSOProvider.quenda]: {
    oidcSuffix: settings.SSO_OIDC_SUFFIX,
    issuer: settings.SSO_ISSUER,
    clientId: settings.SSO_CLIENT_ID,
  },
};

export const SSO_PROVIDER = { [settings.SSO_EMAIL_DOMAIN]: SSOProvider.quenda };
