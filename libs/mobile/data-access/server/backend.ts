import { type Answer, request } from '@sylva/platform';
import { forUser, getUserAuthToken, watchUser } from './user';

interface Sending {
  method?: 'POST' | 'PUT' | 'GET';
  /** In whose name, if in anybody's. */
  token?: string;
  body?: object;
  /** Milliseconds after which the request counts as lost. */
  timeLimit?: number;
}

/** The most that the user waits for a change. */
const TIME_LIMIT = 20_000;
/** The same for what cannot be undone, and better not tried again without need. */
export const LONG_TIME_LIMIT = 60_000;

/** Sends something to the backend, which may refuse it. */
export const send = (url: string, { method = 'POST', token, body, timeLimit = TIME_LIMIT }: Sending) =>
  request(url, {
    method,
    headers: { ...(token && { Authorization: token }), 'Content-Type': 'application/json' },
    body,
    timeLimit,
  });

/** How a voucher's code is refused. Any other answer with the same status is about the token. */
export const NOT_ELIGIBLE = 'Not eligible';

interface UserSending extends Omit<Sending, 'token'> {
  /** What has to be over before. */
  after?: Promise<unknown>;
}

/**
 * The same in the name of whoever is signed in now. A token that came while the device's clock was ahead passes for
 * good here long after its end, so one that is refused is replaced.
 */
export async function sendWithToken(url: string, { after, ...sending }: UserSending): Promise<Answer> {
  const isStillThere = watchUser();
  const attempt = (token: string) => send(url, { ...sending, token });
  const [token] = await Promise.all([getUserAuthToken(), after]);
  const answer = await attempt(token);
  const isTokenRefused = answer.status === 401 && answer.text !== NOT_ELIGIBLE;
  return isTokenRefused && isStillThere() ? attempt(await getUserAuthToken(true)) : answer;
}

/** The same, and only that user hears of the answer. */
export const sendAsUser = (url: string, body?: object, sending?: UserSending) =>
  forUser(sendWithToken(url, { ...sending, body }));

/** Makes a refusal an error. */
export function accepted(answer: Answer, reason = answer.text): Answer {
  if (!answer.ok) throw new Error(`${answer.status}: ${reason}`);
  return answer;
}

/** Has the backend do something for the signed-in user, and gives its answer. */
export const ask = async (...sending: Parameters<typeof sendAsUser>) =>
  accepted(await sendAsUser(...sending));
