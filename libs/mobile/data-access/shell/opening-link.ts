import { INVITE_LINK_PREFIX, links } from '@sylva/platform';
import { decodePart } from '@sylva/util';
import { queryOptions, skipToken } from '@tanstack/react-query';
import { atom, type createStore } from 'jotai';
import { queryClient } from '../server/query-client';

/** The address that the app was opened with, if any. */
export const initialLinkState = atom<string | null>(null);

/**
 * The id of the invitation whose link the user has followed and that has yet to be shown; null for none. Like all
 * records it stays on the device for a week, for this user only: the phone may end the app during onboarding.
 */
export const unseenInvitationQuery = queryOptions<string | null>({
  queryKey: ['unseen-invitation'],
  queryFn: skipToken,
});

/** Keeps the invitation that a link stands for, if any, until it has been shown. */
export function keepInvitation(link: string) {
  const id = invitationIn(link);
  if (id) queryClient.setQueryData(unseenInvitationQuery.queryKey, id);
}

/** Call this when the invitation of a link has been shown or used. Otherwise the next user would get it as well. */
export function forgetInvitation({ set }: ReturnType<typeof createStore>) {
  queryClient.setQueryData(unseenInvitationQuery.queryKey, null);
  set(initialLinkState, null);
  links.forgetOpeningLink();
}

/** The parameters of an address that opened the app. Unlike `getUrlParameters` it ends at a second "?". */
export const getSearchParams = (address: string): Record<string, string> =>
  Object.fromEntries(
    (address.split('?')[1]?.split('&') ?? []).map((piece) => {
      const [key = '', value = ''] = piece.split('=');
      return [decodePart(key), decodePart(value)];
    }),
  );

export const isInvitation = (link: string) => link.startsWith(INVITE_LINK_PREFIX);

/** The id of the invitation that a link stands for. */
export const invitationIn = (link: string | null): string | undefined =>
  link && isInvitation(link) ? getSearchParams(link).id || undefined : undefined;

/** The reverse of `invitationIn`. */
export const linkOfInvitation = (id: string) => `${INVITE_LINK_PREFIX}?id=${encodeURIComponent(id)}`;
