import { type Answer, request } from './http';
import { WEB_APP_URL } from './settings';

const LINKS_URL = `${WEB_APP_URL}/links`;

function contentOf<Content>({ ok, status, text, json }: Answer): Content {
  if (ok) return json();
  const error = new Error(`${status}: ${text}`);
  throw status === 404 ? Object.assign(error, { code: 'dynamicLinks/not-found' }) : error;
}

/** The long link behind a short one. `code` is the last part of the short link. */
export async function resolve(code: string): Promise<string> {
  const answer = await request(`${LINKS_URL}/${encodeURIComponent(code)}`);
  return contentOf<{ link: string }>(answer).link;
}

interface LongLink {
  link: string;
  /** The beginning of the short link. */
  prefix?: string;
  /** The apps that open it. */
  android?: { packageName: string };
  ios?: { appStoreId: string; bundleId: string };
  /** How it shows in messages. */
  preview?: { title: string; text: string; image: string };
}

/** A short link that leads to a long one. */
export async function shorten(long: LongLink): Promise<string> {
  const headers = { 'Content-Type': 'application/json' };
  const answer = await request(LINKS_URL, { method: 'POST', headers, body: long });
  return contentOf<{ shortLink: string }>(answer).shortLink;
}
