import { decodePart } from '@sylva/util';
import { atom } from 'jotai';

/** The address that the app was opened with, if any. */
export const initialLinkState = atom<string | null>(null);

/** The parameters of an address that opened the app. Unlike `getUrlParameters` it ends at a second "?". */
export const getSearchParams = (address: string): Record<string, string> =>
  Object.fromEntries(
    (address.split('?')[1]?.split('&') ?? []).map((piece) => {
      const [key = '', value = ''] = piece.split('=');
      return [decodePart(key), decodePart(value)];
    }),
  );
