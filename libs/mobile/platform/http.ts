import { withoutNulls } from '@sylva/util';
import { networkFailure } from './network-failure';

export interface Request {
  method?: 'GET' | 'POST' | 'PUT';
  headers?: Record<string, string>;
  /** Sent as JSON; members without a value are left out. */
  body?: object;
  /** Milliseconds after which the request counts as lost. */
  timeLimit?: number;
}

export interface Answer {
  /** Whether the status is one of success. */
  ok: boolean;
  status: number;
  statusText: string;
  text: string;
  /** The text read as JSON, without members that are null; fails when it is none. */
  json<T>(): T;
}

/** Phones have no limit of their own, and would wait for ever on a connection that has died. */
const TIME_LIMIT = 60_000;

/** Sends a request and waits for the whole answer, whatever its status. */
export async function request(
  url: string,
  { method, headers, body, timeLimit = TIME_LIMIT }: Request = {},
): Promise<Answer> {
  const json = body && JSON.stringify(body, (_name, value) => value ?? undefined);
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeLimit);
  try {
    const response = await fetch(url, { method, headers, body: json, signal: abort.signal });
    const { ok, status, statusText } = response;
    const text = await response.text();
    return { ok, status, statusText, text, json: () => withoutNulls(JSON.parse(text)) };
  } catch {
    throw networkFailure();
  } finally {
    clearTimeout(timer);
  }
}
