/*
 * Maps the app's HTTP requests to the functions that carry them out. Two tables hold the routes,
 * keyed by method and path, and `backend` registers both on one Express router. For the first
 * table the account is found from the request and its basic documents are ensured before the task
 * runs; the second gets only the body. One wrapper turns results into responses and passes errors
 * on.
 */
import { type Request, type RequestHandler, Router } from 'express';
import { sender } from '../accounts/tokens';
import { type Account, type Cloud, Refusal } from '../cloud';
import {
  consumeInvitation,
  createGroupInvite,
  denyInvitation,
  fetchInvitation,
  inviteUsersByEmail,
} from './invitations';
import { createPaymentIntent } from './payments';
import { plantTrees, validateVIN } from './planting';
import { dailyActions, dailyReview } from './reviews';
import { contentReward, welcomeReward } from './rewards';
import { createTeam, deleteGroup, joinGroupOrTeam, leaveGroup, removeMembers } from './teams';
import {
  deleteUser,
  fetchAuthProvider,
  magicSignIn,
  sendWelcomeEmail,
  updateDisplayName,
  welcomeAccount,
} from './users';

type Body = Record<string, unknown>;
/**
 * Tasks return their answer and throw a `Refusal` when they decline; they do not touch the
 * response themselves.
 */
type Task = (cloud: Cloud, sender: Account, body: Body) => unknown;

/** Requests of signed-in users. A string is sent as text, `undefined` as an empty answer, all else as JSON. */
const TASKS: Record<string, Task> = {
  'POST /groups/createTeam': createTeam,
  'POST /groups/deleteGroup': deleteGroup,
  'POST /groups/joinGroupOrTeam': joinGroupOrTeam,
  'POST /groups/leaveGroup': leaveGroup,
  'POST /groups/removeMembers': removeMembers,
  'POST /tasks/createGroupInvite': createGroupInvite,
  'POST /tasks/inviteUsersByEmail': inviteUsersByEmail,
  'POST /tasks/fetchInvitation': fetchInvitation,
  'POST /tasks/consumeInvitation': consumeInvitation,
  'POST /tasks/denyInvitation': denyInvitation,
  'POST /tasks/dailyReview': dailyReview,
  'POST /tasks/dailyActions': dailyActions,
  'POST /tasks/welcomeReward': welcomeReward,
  'POST /tasks/contentReward': contentReward,
  'POST /tasks/plantTrees': plantTrees,
  'POST /tasks/validateVIN': validateVIN,
  'POST /stripe/create-payment-intent': createPaymentIntent,
  'POST /users/updateDisplayName': updateDisplayName,
  'POST /updateEmailToCustomerList': () => undefined,
  'PUT /tasks/deleteUser': deleteUser,
  'GET /email/welcome': sendWelcomeEmail,
};

/** Requests that need no sign-in. */
const OPEN_TASKS: Record<string, (cloud: Cloud, body: Body) => unknown> = {
  'POST /magicSignIn': magicSignIn,
  'POST /tasks/fetchAuthProvider': fetchAuthProvider,
};

/** The app expects JSON from these even when they fail. */
const ALWAYS_JSON = [
  '/magicSignIn',
  '/tasks/consumeInvitation',
  '/tasks/denyInvitation',
  '/tasks/contentReward',
];

/** Puts an error's text into an object, so that the server sends it as JSON. */
function asJson(error: Error & Partial<Refusal>): Error {
  // The error's own `body` comes first, its message second. "User Not Found" becomes `{ message:
  // 'User Not Found' }`, while a body that is not a string stays as it is, since `Object.assign`
  // ignores `false`.
  const { body = error.message } = error;
  return Object.assign(error, typeof body === 'string' && { body: { message: body } });
}

const answerWith =
  (run: (request: Request) => unknown): RequestHandler =>
  (request, response) => {
    try {
      // The result is used without waiting for it, so a task has to have its answer ready when it
      // returns.
      const answer = run(request);
      if (typeof answer === 'string') response.type('text/plain').send(answer);
      else if (answer === undefined) response.end();
      else response.json(answer);
    } catch (error) {
      // Thrown again inside the handler, so that Express hands it to its error handling. The list
      // holds paths without the method.
      throw ALWAYS_JSON.includes(request.path) ? asJson(error as Error) : error;
    }
  };

/** The company's own backend. */
export function backend(cloud: Cloud): Router {
  const router = Router();
  const add = (name: string, run: (request: Request) => unknown) => {
    // A key such as "PUT /tasks/deleteUser" gives the router method `put` and the path. The cast
    // below checks nothing, so a new key must start with GET, POST or PUT and have one space.
    const [method = '', path = ''] = name.split(' ');
    router[method.toLowerCase() as 'get' | 'post' | 'put'](path, answerWith(run));
  };
  for (const [name, task] of Object.entries(TASKS))
    add(name, (request) => {
      const account = sender(cloud, request);
      // Runs before each task, so that tasks find the user's document and public profile even on
      // the very first request.
      welcomeAccount(cloud, account);
      // Tasks destructure the body, which would throw on undefined; a GET request, for instance,
      // may come without one.
      return task(cloud, account, request.body ?? {});
    });
  // No account is known here, so nothing is prepared. `magicSignIn` calls `welcomeAccount` itself
  // where it needs to.
  for (const [name, task] of Object.entries(OPEN_TASKS)) add(name, ({ body }) => task(cloud, body ?? {}));
  return router;
}
