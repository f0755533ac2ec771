import { BROWSER_SERVICES_URL } from './settings';

interface Options {
  method?: 'POST' | 'PATCH';
  token?: string;
  /** Sent as JSON. A member that is `null` removes the stored value. */
  body?: object;
}

const TIME_LIMIT = 3000;

export const browserServiceUrl = (path: string) => `${BROWSER_SERVICES_URL}/browser-services/${path}`;

/** Some services have libraries only for phones. In a browser this asks the host that stands in for them. */
export async function askBrowserService(path: string, options: Options = {}): Promise<Response> {
  if (!BROWSER_SERVICES_URL) throw new Error('This build has no services for browsers');
  const { method, token, body } = options;
  const response = await fetch(browserServiceUrl(path), {
    method,
    headers: { ...(token && { Authorization: token }), ...(body && { 'Content-Type': 'application/json' }) },
    body: body && JSON.stringify(body),
    signal: AbortSignal.timeout(TIME_LIMIT),
  });
  if (!response.ok) throw new Error(`${response.status}: ${await response.text()}`);
  return response;
}
