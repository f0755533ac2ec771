import { type Answer, request } from '@sylva/platform';
import { forUser, getUserAuthToken } from './user';

interface Sending {
  method?: 'POST' | 'PUT' | 'GET';
  /** In whose name, if in anybody's. */
  token?: string;
  body?: object;
  /** Milliseconds after which the request counts as lost. */
  timeLimit?: number;
}

/** The most that the user waits for a change. Phones have no limit of their own. */
export const TIME_LIMIT = 20_000;

/** Sends something to the backend, which may refuse it. */
export const send = (url: string, { method = 'POST', token, body, timeLimit }: Sending) =>
  request(url, {
    method,
    headers: { ...(token && { Authorization: token }), 'Content-Type': 'application/json' },
    body,
    timeLimit,
  });

/** The same in the name of the signed-in user. */
export const sendAsUser = (url: string, body?: object) =>
  forUser(getUserAuthToken().then((token) => send(url, { token, body, timeLimit: TIME_LIMIT })));

/** Makes a refusal an error. */
export function accepted(answer: Answer, reason = answer.text): Answer {
  if (!answer.ok) throw new Error(`${answer.status}: ${reason}`);
  return answer;
}

/** Has the backend do something for the signed-in user, and gives its answer. */
export const ask = async (...sending: Parameters<typeof sendAsUser>) =>
  accepted(await sendAsUser(...sending));
