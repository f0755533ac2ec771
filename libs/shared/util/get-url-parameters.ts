import { decodePart } from './decode-part';

/** The parameters of a link's query; a text without "?" is read as a query itself. */
export const getUrlParameters = (url: string): Record<string, string> =>
  Object.fromEntries(
    url
      .slice(url.indexOf('?') + 1)
      .split('&')
      .map((piece) => {
        const [key = '', ...value] = piece.split('=');
        return [key, decodePart(value.join('='))];
      }),
  );
