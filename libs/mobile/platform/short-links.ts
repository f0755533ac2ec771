import { type Answer, request } from './http';
import { WEB_APP_URL } from './settings';

const LINKS_URL = `${WEB_APP_URL}/links`;

function contentOf<Content>({ ok, status, text, json }: Answer): Content {
  if (ok) return json();
  const error = new Error(`${status}: ${text}`);
  throw status === 404 ? Object.assign(error, { code: 'dynamicLinks/not-found' }) : error;
}

/** The link that the last part of a short link stands for. */
export async function resolve(code: string): Promise<string> {
  const answer = await request(`${LINKS_URL}/${encodeURIComponent(code)}`);
  return contentOf<{ link: string }>(answer).link;
}

/** A short link that leads to `link`. */
export async function shorten(link: string): Promise<string> {
  const headers = { 'Content-Type': 'application/json' };
  const answer = await request(LINKS_URL, { method: 'POST', headers, body: { link } });
  return contentOf<{ shortLink: string }>(answer).shortLink;
}
