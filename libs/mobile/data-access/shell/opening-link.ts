import { INVITE_LINK_PREFIX, links } from '@sylva/platform';
import { decodePart } from '@sylva/util';
import { queryOptions, skipToken } from '@tanstack/react-query';
import { atom } from 'jotai';
import { queryClient } from '../server/query-client';

/**
 * The id of the invitation whose link the user has followed and that has yet to be shown; null for none. Like all
 * records it stays on the device for a week, for this user only: the phone may end the app during onboarding.
 */
export const unseenInvitationQuery = queryOptions<string | null>({
  queryKey: ['unseen-invitation'],
  queryFn: skipToken,
});

const linkState = atom<string | null>(null);

/** The address that the app was opened with, if any. Set it to null once it has been used. */
export const initialLinkState = atom(
  (get) => get(linkState),
  (_get, set, link: string | null) => {
    // Otherwise the app would open the same address for the next user.
    if (!link) links.forgetOpeningLink();
    const invitation = invitationIn(link);
    if (!link || invitation) queryClient.setQueryData(unseenInvitationQuery.queryKey, invitation ?? null);
    set(linkState, link);
  },
);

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
