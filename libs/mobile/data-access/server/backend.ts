import { type Answer, RefusedAnswer, request } from '@sylva/platform';
import { forUser, getUserAuthToken, watchUser } from './user';

interface Sending {
  method?: 'POST' | 'PUT' | 'GET';
  /** The signed-in user's token, if the request needs one. */
  token?: string;
  body?: object;
  /** Milliseconds after which the request counts as lost. */
  timeLimit?: number;
}

/** How long the user waits for an answer at most, in milliseconds. */
const TIME_LIMIT = 20_000;
/** For requests that cannot be undone. Waiting longer is better than sending them twice. */
export const LONG_TIME_LIMIT = 60_000;

/** Sends a request to the backend. A refusal is returned like any other answer, and does not throw. */
export const send = (url: string, { method = 'POST', token, body, timeLimit = TIME_LIMIT }: Sending) =>
  request(url, {
    method,
    headers: { ...(token && { Authorization: token }), 'Content-Type': 'application/json' },
    body,
    timeLimit,
  });

/** The backend's text when it refuses a voucher's code, with status 401. Any other 401 is about the token. */
export const NOT_ELIGIBLE = 'Not eligible';

interface UserSending extends Omit<Sending, 'token'> {
  /** The request is sent only after this. */
  after?: Promise<unknown>;
}

/**
 * Sends a request as the signed-in user. If the backend refuses the token, tries once more with a fresh one: after the
 * device's clock was ahead, an expired token can still look valid here.
 */
export async function sendWithToken(url: string, { after, ...sending }: UserSending): Promise<Answer> {
  const isStillThere = watchUser();
  const attempt = (token: string) => send(url, { ...sending, token });
  const [token] = await Promise.all([getUserAuthToken(), after]);
  const answer = await attempt(token);
  const isTokenRefused = answer.status === 401 && answer.text !== NOT_ELIGIBLE;
  return isTokenRefused && isStillThere() ? attempt(await getUserAuthToken(true)) : answer;
}

/** Like `sendWithToken`, but the promise never settles if the user changes meanwhile. */
export const sendAsUser = (url: string, body?: object, sending?: UserSending) =>
  forUser(sendWithToken(url, { ...sending, body }));

/** Throws if the backend has refused the request. */
export function accepted(answer: Answer, reason = answer.text): Answer {
  if (!answer.ok) throw new RefusedAnswer(answer.status, `${answer.status}: ${reason}`);
  return answer;
}

/** Sends a request as the signed-in user. Throws if the backend refuses it. */
export const ask = async (...sending: Parameters<typeof sendAsUser>) =>
  accepted(await sendAsUser(...sending));
