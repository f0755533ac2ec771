import { accounts, AUTH_SCHEME, request, signOn, WEB_APP_URL } from '@sylva/platform';
import { queryOptions, useQuery } from '@tanstack/react-query';
import { accepted } from '../server/backend';

/** A way to sign in, as the web app lists it. */
export interface AuthProvider {
  /** Such as "oidc.birch", for a company's identity provider. */
  id: string;
  name: string;
  icon?: string;
  issuer: string;
  clientId: string;
}

interface Customer {
  id: string;
  name: string;
  icon?: string;
  banner?: string;
}

const ICON_SIZE = 64;

const pictureAt = (uri: string | undefined) => (uri ? { uri, width: ICON_SIZE, height: ICON_SIZE } : null);

const byName = (one: { name: string }, other: { name: string }) => one.name.localeCompare(other.name);

async function readList<T>(path: string): Promise<T[]> {
  const answer = await request(`${WEB_APP_URL}${path}`);
  return accepted(answer, answer.statusText).json();
}

export const getAuthProviders = () => readList<AuthProvider>('/auth/providers');

export async function getCustomerMetadataForIDs(ids: string[]): Promise<Customer[]> {
  if (!ids.length) return [];
  return readList(`/customers?${ids.map((id) => `id=${encodeURIComponent(id)}`).join('&')}`);
}

export const authProvidersQuery = queryOptions({
  queryKey: ['web', 'authProviders'],
  queryFn: getAuthProviders,
  select: (providers) =>
    providers.map(({ icon, ...provider }) => ({ ...provider, image: pictureAt(icon) })).sort(byName),
});

export const customersQuery = (ids: string[]) =>
  queryOptions({
    queryKey: ['web', 'customerMetadataForIDs', ids],
    queryFn: () => getCustomerMetadataForIDs(ids),
    select: (customers) =>
      customers
        .map(({ id, name, icon, banner }) => ({
          id,
          name,
          image: pictureAt(icon),
          banner: pictureAt(banner),
        }))
        .sort(byName),
    enabled: ids.length > 0,
  });

export const useAuthProviderMetadata = () => useQuery(authProvidersQuery).data;

/** The companies to choose from. Until one is known, its id serves as its name. */
export function useCustomerMetadata(ids: string[]) {
  const { data: known = [] } = useQuery(customersQuery(ids));
  return ids.map((id) => known.find((one) => one.id === id) ?? { id, name: id }).sort(byName);
}

/** Signs in at the company's identity provider. */
export async function signInWithSSO(
  { id, issuer, clientId }: Omit<AuthProvider, 'icon'>,
  email: string,
): Promise<accounts.User> {
  const redirect = id.startsWith('oidc.quenda') ? `${AUTH_SCHEME}:/` : `${AUTH_SCHEME}://cb/`;
  const idToken = await signOn({ issuer, clientId, redirect, loginHint: email });
  return accounts.signInWithProvider(`oidc.${id.split('.')[1]}`, idToken);
}
