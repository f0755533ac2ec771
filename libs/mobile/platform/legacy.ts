/*
 * Derives addresses and sign-on tables from `settings` once, when the module loads. The provider
 * ids in `AuthProvider` come from `ssoConfig`, so the two cannot differ. The hook at the end
 * stands apart and follows the app's state.
 */
import { SSOProvider as Provider } from '@sylva/types';
import { ProviderId } from 'firebase/auth';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { settings } from './settings/settings';

/** Published settings that nothing in the app reads. */

export const COMPLETE_SURVEY_API = `${settings.APP_ENGINE_URL}/tasks/completeSurvey`;
export const GROUPS_API = `${settings.APP_ENGINE_URL}/groups`;
export const DYNAMIC_LINKS_URL = `https://${settings.DYNAMIC_LINKS_URL_PREFIX}`;

/**
 * The imported enum is renamed to `Provider` because this one has its name.
 */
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

/**
 * The e-mail domain is the key; its value is in turn a key of `SSO_CONFIG`.
 */
export const SSO_PROVIDER = { [settings.SSO_EMAIL_DOMAIN]: SSOProvider.quenda };

/**
 * Only `providerID` depends on the deployment.
 */
const configured = (provider: Provider) => ({
  providerID: `oidc.${provider}`,
  issuer: settings.SSO_ISSUER,
  clientId: settings.SSO_CLIENT_ID,
  callback: `${settings.WEB_APP_URL}/invite/cb`,
});

/** What this build knows of the customer's sign-on, for each deployment of it. */
export const ssoConfig = {
  [Provider.quendaDev]: configured(Provider.quendaDev),
  [Provider.quendaStaging]: configured(Provider.quendaStaging),
  [Provider.quendaProduction]: configured(Provider.quendaProduction),
};

export const AuthProvider = {
  [Provider.quendaDev]: ssoConfig[Provider.quendaDev].providerID,
  [Provider.quendaStaging]: ssoConfig[Provider.quendaStaging].providerID,
  [Provider.quendaProduction]: ssoConfig[Provider.quendaProduction].providerID,
  ...ProviderId,
};

export function useAppState() {
  // The event tells only of later changes, so the first value is read directly.
  const [state, setState] = useState(AppState.currentState);
  useEffect(() => {
    // `setState` receives the new state as the event's argument.
    const subscription = AppState.addEventListener('change', setState);
    return () => subscription.remove();
  }, []);
  return state;
}
